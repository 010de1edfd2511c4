import { useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { replaceSteps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import { formatNumber, inDong } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WFacts,
  WSubmitButton,
  WTotalLine,
  WUnclearResult,
} from '@/libs/ui';
import { createBuyRequest } from '../../api/market';
import { saveTradingBuyInfo } from '../../state';

const ID = 're_trading_buy_confirm_screen';

/** What is over once the request exists: nobody comes back to a button that would send it again. */
const STEPS = [
  'RETradingPropertyDetailScreen',
  'RETradingBuyInputScreen',
  'RETradingBuyConfirmScreen',
] as const;

export const RETradingBuyConfirmScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // It stays on the screen while the next one opens.
  const [offer] = useState(useAppSelector(({ re }) => re.tradingBuyInfo));
  const [isUnclear, setIsUnclear] = useState(false);
  const { id, price, buyingShare = 1, investment_package } = offer ?? {};
  const amount = inDong(buyingShare * (price ?? 0));

  const [placeOnce, isPlacing] = usePlacing(async () => {
    const { answer, refusal } = await createBuyRequest({
      sell_request: id ?? '',
      num_of_shares: buyingShare,
      price: price ?? 0,
    });
    if (refusal) return showFailure(refusal);
    if (!answer) return setIsUnclear(true);
    dispatch(saveTradingBuyInfo(null));
    return () => replaceSteps(STEPS, 'RETradingBuyPaymentInfoScreen', { id: answer, fromTradingFlow: true });
  });

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('trading_buy_confirm.title')} testIDScreen={ID} />
      {isUnclear ? (
        <WUnclearResult
          title={t('trading_buy_confirm.unclear_title')}
          description={t('trading_buy_confirm.unclear_description')}
          label={t('trading_buy_confirm.see_requests')}
          accessibilityLabel="see_requests"
          onPress={() => replaceSteps(STEPS, 'RETradingManagementScreen')}
          testIDScreen={ID}
        />
      ) : (
        <>
          <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 16 }}>
            <WFacts
              facts={[
                [t('trading_buy_confirm.row_1'), investment_package?.offer?.property?.name],
                [t('trading_buy_confirm.row_2'), inDong(price)],
                [t('trading_buy_confirm.row_3'), formatNumber(buyingShare)],
                [t('trading_buy_confirm.row_4'), amount],
              ]}
            />
            <Text color={themeColors.text70}>{t('trading_buy_confirm.note')}</Text>
          </ScrollView>
          <WSubmitButton
            separateLine
            header={<WTotalLine label={t('trading_buy_input.header_submit_button')} amount={amount} />}
            label={t('common.confirm')}
            accessibilityLabel="confirm"
            testIDScreen={ID}
            disabled={isPlacing}
            onPress={placeOnce}
          />
        </>
      )}
    </Box>
  );
};
