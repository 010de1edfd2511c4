import { useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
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
import { readSellRequest } from '../../api/market';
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
  const [chosen, setChosen] = useState(1);
  // Others buy and sell meanwhile.
  const { data: newest } = useFocusedRead(() => readSellRequest(offer?.id ?? ''), {
    about: offer?.id ?? null,
  });
  const property = offer?.investment_package?.offer?.property;
  const price = newest?.price ?? offer?.price ?? 0;
  const most = newest?.shares_left ?? offer?.shares_left ?? offer?.num_of_shares ?? 1;
  const buyingShare = Math.max(1, Math.min(chosen, most));
  const goOn = () => {
    dispatch(saveTradingBuyInfo({ buyingShare, price }));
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
          most={most}
          value={buyingShare}
          onChange={setChosen}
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
