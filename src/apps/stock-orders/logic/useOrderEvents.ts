import { useEffect } from 'react';
import type { useRouteParams } from '@/core/navigation';
import { useFRSAccountInfo } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import { sizeOf } from './order';

type PinParams = ReturnType<typeof useRouteParams<'STFRSOrderInputPinCode'>>;

/** What the analytics learn of an order that the PIN places. */
export const useOrderEvents = (params: PinParams) => {
  const logEvent = useLogEvent();
  const { frsAccountInfo, getFRSAccountInfo } = useFRSAccountInfo();
  useEffect(() => void getFRSAccountInfo(), [getFRSAccountInfo]);
  const { stock_code, orderType, type, value, kindOfOrder, fromScreen } = params;
  const isBuy = orderType === 'Buy';
  const { quantity, amount } = sizeOf(params);
  return {
    logAttempt: () =>
      logEvent('stock_confirm_purchase', {
        stock_code,
        stock_total_amount_placed: amount,
        stock_quantity: quantity,
        stock_bidask_type: isBuy ? 'buy' : 'sell',
        stock_product_type: 'frs',
        account_id: frsAccountInfo?.user_id ?? '',
      }),
    logCompleted: ({ status }: { status?: string | null }) =>
      logEvent(`stock_order_frs_${isBuy ? 'buy' : 'sell'}_completed`, {
        stock_code,
        order_type: kindOfOrder,
        order_status: status,
        ...(isBuy && { stock_amount: type === 'amount' ? value : undefined }),
        stock_quantity: type === 'quantity' ? value : undefined,
        from_screen: fromScreen,
      }),
  };
};
