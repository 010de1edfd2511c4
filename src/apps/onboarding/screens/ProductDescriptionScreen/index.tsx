import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ArrowTrendUpIcon } from '@/assets/icons/ArrowTrendUpIcon';
import { BuildingColumnsIcon } from '@/assets/icons/BuildingColumnsIcon';
import { ChartCandlestickIcon } from '@/assets/icons/ChartCandlestickIcon';
import { ChartLineUpIcon } from '@/assets/icons/ChartLineUpIcon';
import { ChartPieIcon } from '@/assets/icons/ChartPieIcon';
import { MagnifyingGlassIcon } from '@/assets/icons/MagnifyingGlassIcon';
import { MoneyBillIcon } from '@/assets/icons/MoneyBillIcon';
import { PersonIcon } from '@/assets/icons/PersonIcon';
import { PiggyBackIcon } from '@/assets/icons/PiggyBackIcon';
import { goBack, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { fromCDN } from '@/core/utils';
import { Box, CloseButton, getWidth, ScrollView, WSubmitButton } from '@/libs/ui';
import { ProductDescription } from '../../components/ProductDescription';

const ID = 'product_description_screen';
const PICTURES = 'static/mavelo-apps-v2/referral';

const PRODUCTS = {
  sa: {
    texts: 'saving',
    picture: { file: 'illus_Saving.png', width: getWidth(100 / 1.7), height: 220 },
    icons: [PiggyBackIcon, BuildingColumnsIcon, MoneyBillIcon],
  },
  mf: {
    texts: 'mf',
    picture: { file: 'illus_MF.png', width: getWidth(100), height: 267 },
    icons: [ChartLineUpIcon, MagnifyingGlassIcon, ChartPieIcon],
  },
  st: {
    texts: 'stock',
    picture: { file: 'illus_Stock.png', width: getWidth(50), height: 185 },
    icons: [ArrowTrendUpIcon, ChartCandlestickIcon, PersonIcon],
  },
} as const;

const useGoOn = () => {
  const logEvent = useLogEvent();
  return () => {
    logEvent('favorite_product', { product_type: 'fs' });
    goBack();
  };
};

/** What a kind of product is. */
export const ProductDescriptionScreen = () => {
  const { t } = useTranslation();
  const goOn = useGoOn();
  const { top } = useSafeAreaInsets();
  const { product } = useRouteParams('ProductDescriptionScreen') ?? {};
  const shown = product && PRODUCTS[product];
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <ScrollView showsVerticalScrollIndicator={false} bounces={false}>
        {shown ? (
          <ProductDescription
            image={fromCDN(`${PICTURES}/${shown.picture.file}`)}
            imageWidth={shown.picture.width}
            imageHeight={shown.picture.height}
            title={t(`onboarding_find_referral.${shown.texts}_description_title`)}
            descriptions={shown.icons.map((Icon, index) => ({
              icon: <Icon width={24} height={24} fill={themeColors.primary100} />,
              label: t(`onboarding_find_referral.${shown.texts}_description_${(index + 1) as 1 | 2 | 3}`),
            }))}
          />
        ) : null}
      </ScrollView>
      <WSubmitButton
        label={t('common.continue')}
        accessibilityLabel="continue"
        testIDScreen={ID}
        onPress={goOn}
      />
      <CloseButton
        position="absolute"
        top={top + 16}
        right={16}
        padding={6}
        borderRadius={16}
        backgroundColor={themeColors.background700}
        onPress={goBack}
        testID={`${ID}.close.touch_area`}
      />
    </Box>
  );
};
