import type { ReactNode } from 'react';
import { STTimeIcon } from '@/assets/icons/STTimeIcon';
import { useBackHandler } from '@/core/hooks';
import { popTo, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Box, Center, InfinityLoading, STCheckSuccess, STButton, STSafeAreaView, STText } from '@/libs/ui';
import { CloseCircle } from '../../components/AmountScreen';
import { ErrorMark } from '../../components/ErrorMark';
import { useBuyBack } from '../../logic/useBuyBack';
import { useProgress, type Progress } from './useProgress';

const leave = () => popTo('STTransferStockSelectionScreen');

const MARKS: Partial<Record<Progress, ReactNode>> = {
  take_time: <STTimeIcon />,
  error: <ErrorMark />,
  finished: <STCheckSuccess />,
};

/** A stock is being sold, and its money moves to the partner, where the customer buys it back. */
export const STTransferStockProcessScreen = () => {
  const { t } = useTranslation();
  const { id = '', code = '' } = useRouteParams('STTransferStockProcessScreen');
  const { orderPrice = 0, orderQuantity = 0 } = useAppSelector(({ stock }) => stock.stockTransferInfo) ?? {};
  const buyBack = useBuyBack();
  const progress = useProgress(id, (request) => {
    void buyBack(request, { symbol: code, price: orderPrice, quantity: orderQuantity });
  });
  const mark = MARKS[progress];
  const words = t(`stock.transfer_stock_process.${progress}`);
  useBackHandler(leave);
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
