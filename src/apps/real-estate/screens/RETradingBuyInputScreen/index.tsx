import { useState } from 'react';
import { navigate } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { saveTradingBuyInfo } from '@/core/state/slices/re';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WSubmitButton,
  WTotalLine,
} from '@/libs/ui';
import { Line, PlainCard } from '../../components/Card';
import { Columns } from '../../components/Columns';
import { PropertyHead } from '../../components/PropertyHead';
import { ShareStepper } from '../../components/ShareStepper';

const ID = 're_trading_buy_input_screen';

/** How many shares of an offer the customer takes. */
export const RETradingBuyInputScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const offer = useAppSelector(({ re }) => re.tradingBuyInfo);
  const [buyingShare, setBuyingShare] = useState(1);
  const property = offer?.investment_package?.offer?.property;
  const price = offer?.price ?? 0;
  const goOn = () => {
    dispatch(saveTradingBuyInfo({ buyingShare }));
    navigate('RETradingBuyConfirmScreen');
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar
        title={t('trading_buy_input.title', { propertyName: property?.name ?? '' })}
        testIDScreen={ID}
      />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 24 }}>
        <PlainCard>
          <PropertyHead property={property} />
          <Line />
          <Columns
            columns={[
              {
                label: t('trading_buy_input.label_price'),
                value: inDong(price),
                color: themeColors.primary100,
              },
              {
                label: t('trading_buy_input.label_seller'),
                value: offer?.user?.first_name ?? '--',
                isName: true,
              },
            ]}
          />
        </PlainCard>
        <ShareStepper
          label={t('trading_buy_input.label_input')}
          limit="trading_buy_input.max_selling_share"
          most={offer?.shares_left ?? offer?.num_of_shares ?? 1}
          value={buyingShare}
          onChange={setBuyingShare}
          testIDScreen={ID}
        />
      </ScrollView>
      <WSubmitButton
        separateLine
        header={
          <WTotalLine
            label={t('trading_buy_input.header_submit_button')}
            amount={inDong(buyingShare * price)}
          />
        }
        label={t('common.continue')}
        accessibilityLabel="continue"
        testIDScreen={ID}
        onPress={goOn}
      />
    </Box>
  );
};
