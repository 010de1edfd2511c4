import type { ReactNode } from 'react';
import { setRodizoPlaceOrderInfo } from '@/apps/stock/state';
import { STTimeIcon } from '@/assets/icons/STTimeIcon';
import { useBackHandler } from '@/core/hooks';
import { isComing, popTo, useRouteParams } from '@/core/navigation';
import { useRodizoRequestOrder } from '@/core/securities';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Box, Center, InfinityLoading, STCheckSuccess, STButton, STSafeAreaView, STText } from '@/libs/ui';
import { CloseCircle } from '../../components/AmountScreen';
import { ErrorMark } from '../../components/ErrorMark';
import { useProgress, type Progress } from './useProgress';

const leave = () => popTo('STTransferStockSelectionScreen');

/** The customer reads that it is done before the next page opens, in ms. */
const DONE_SHOWS = 500;

const MARKS: Partial<Record<Progress, ReactNode>> = {
  slow: <STTimeIcon />,
  failed: <ErrorMark />,
  finished: <STCheckSuccess />,
};

/** A stock is being sold, and its money moves to the partner, where the customer buys it back. */
export const STTransferStockProcessScreen = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { id = '', code = '' } = useRouteParams('STTransferStockProcessScreen');
  const { orderPrice = 0, orderQuantity = 0 } = useAppSelector(({ stock }) => stock.stockTransferInfo) ?? {};
  const { openOrderWebview } = useRodizoRequestOrder();
  const buyBack = () =>
    void openOrderWebview({
      symbol: code,
      orderType: 'buy',
      orderPlaceType: 'LO',
      price: orderPrice,
      quantity: orderQuantity,
      warningWhenCancel: true,
    });
  const progress = useProgress(id, ({ logo }) => {
    setTimeout(() => {
      dispatch(setRodizoPlaceOrderInfo({ stockIcon: logo ?? '' }));
      if (!isComing('STRodizoWebview')) buyBack();
    }, DONE_SHOWS);
  });
  const mark = MARKS[progress];
  const words = t(`stock.transfer_stock_process.${progress}`);
  useBackHandler(() => {
    leave();
    return true;
  });
  return (
    <STSafeAreaView>
      <CloseCircle onPress={leave} />
      {mark ? (
        <>
          <Center flex={1} padding={32} gap={24}>
            {mark}
            <STText bold size={16} lineHeight={24} textAlign="center">
              {words}
            </STText>
          </Center>
          <Box padding={24} paddingTop={12}>
            <STButton title={t('common.return')} accessibilityLabel="return" onPress={leave} />
          </Box>
        </>
      ) : (
        <InfinityLoading content={words} />
      )}
    </STSafeAreaView>
  );
};
