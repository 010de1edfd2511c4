import { useImperativeHandle, useRef, type Ref } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromCDN } from '@/core/utils';
import { Box, type BoxProps } from '../../atoms/Box';
import { CloseButton } from '../../atoms/CloseButton';
import { Image } from '../../atoms/Image';
import { Text } from '../../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { BottomSheet, type BottomSheetRef } from '../../molecules/BottomSheet';
import { BottomSheetScrollView } from '../../molecules/sheetParts';
import { Caption } from '../info/Caption';

interface RiskyInvestmentBottomSheetProps {
  variant?: 'low' | 'normal' | 'high';
  testIDScreen?: string;
  ref?: Ref<BottomSheetRef | null>;
}

const Panel = (props: BoxProps) => (
  <Box
    gap={8}
    padding={16}
    marginTop={SCREEN_PADDING_HORIZONTAL}
    borderRadius={16}
    backgroundColor={themeColors.primary5}
    {...props}
  />
);

/** Explains how risky a product is. */
export const RiskyInvestmentBottomSheet = ({
  variant = 'low',
  testIDScreen = '',
  ref,
}: RiskyInvestmentBottomSheetProps) => {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  useImperativeHandle<BottomSheetRef | null, BottomSheetRef | null>(ref, () => sheet.current, []);
  return (
    <BottomSheet ref={sheet} handleHeight={0} snapPoints={['85%']} enableDynamicSizing={false}>
      <BottomSheetScrollView showsVerticalScrollIndicator={false}>
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingTop={72} paddingBottom={48}>
          <Text bold size={20} lineHeight={30} textAlign="center">
            {t(`risky_investment.title.${variant}`)}
          </Text>
          <Panel>
            <Image
              source={{ uri: fromCDN(`static/mavelo-apps-v2/onboarding/risky-${variant}.png`) }}
              width="100%"
              height={200}
              resizeMode="contain"
            />
            <Caption textAlign="center">{t('risky_investment.simulator_chart')}</Caption>
          </Panel>
          <Panel>
            <Text bold size={16} lineHeight={24}>
              {t(`risky_investment.${variant}`)}
            </Text>
            <Text size={16} lineHeight={24}>
              {t(`risky_investment.risky_description.${variant}`)}
            </Text>
            <Text bold size={16} lineHeight={24} marginTop={16}>
              {t(`risky_investment.main_affecting_factors_title.${variant}`)}
            </Text>
            <Text size={16} lineHeight={24}>
              {t(`risky_investment.main_affecting_factors_description.${variant}`)}
            </Text>
          </Panel>
        </Box>
      </BottomSheetScrollView>
      <CloseButton
        position="absolute"
        top={24}
        right={16}
        padding={6}
        borderRadius={16}
        backgroundColor={themeColors.primary5}
        onPress={() => sheet.current?.close()}
        testID={`${testIDScreen}.risky_investment_close.touch_area`}
      />
    </BottomSheet>
  );
};
