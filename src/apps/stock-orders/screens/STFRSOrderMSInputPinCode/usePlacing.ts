import { useEffect, useState } from 'react';
import { PENDING_ORDER_STATUES, STOrderMatchingType, STOrderStatus } from '@/core/constants/stock';
import { leaveSteps, replaceSteps, useRouteParams } from '@/core/navigation';
import { useFRSAccountInfo } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import type { Submitted } from '../../api/outcome';
import { placeOrder, readAgain, type PlacedOrder } from '../../api/placing';
import { sizeOf, ORDER_STEPS } from '../../logic/order';

/** The time that the alert takes to go. */
const ALERT_GOES = 400;

type Params = ReturnType<typeof useRouteParams<'STFRSOrderMSInputPinCode'>>;

/** What the result screen shows. */
const resultOf = (order: PlacedOrder, params: Params) => {
  const isPending = PENDING_ORDER_STATUES.includes(order.status ?? '');
  return {
    fromScreen: params.fromScreen,
    kindOfOrder: 'MP',
    stockCode: params.stock_code,
    stockPrice: (isPending ? order.price : order.matching_price) ?? 0,
    amount: (isPending ? order.total_pending_amount : order.total_amount_placed) ?? 0,
    stockQuantity: order.quantity ?? 0,
    orderType: params.orderType,
    orderId: order.id ?? '',
    type: params.type,
    logo: params.logo,
    bidaskType: params.orderType === 'Buy' ? 'B' : 'S',
    rewardBalance: params.rewardBalance,
    usingRewardBalance: order.reward_amount ?? 0,
    status: order.status ?? STOrderStatus.NEW,
    taxAmount: order.tax_amount ?? 0,
    matchingType: order.matching_type ?? STOrderMatchingType.MP,
    buyType: params.type,
    commission: order.commission ?? params.commission,
  } as const;
};

const useEvents = (params: Params) => {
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
    logCompleted: ({ status }: PlacedOrder) =>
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

export const usePlacing = () => {
  const params = useRouteParams('STFRSOrderMSInputPinCode');
  const { logAttempt, logCompleted } = useEvents(params);
  const [isReading, setIsReading] = useState(false);
  const [isRejected, setIsRejected] = useState(false);
  const [isUnclear, setIsUnclear] = useState(false);

  const submit = (pin_code: string) => {
    logAttempt();
    const { stock_code, orderType, type, value, buying_power, with_reward } = params;
    return placeOrder({ stock_code, orderType, type, value, buying_power, with_reward, pin_code });
  };

  const finish = async (submitted?: Submitted<PlacedOrder>) => {
    const placed = submitted?.done;
    if (!placed) return setIsUnclear(true);
    setIsReading(true);
    const order = placed.matching_type === STOrderMatchingType.MP ? await readAgain(placed) : placed;
    setIsReading(false);
    if (order.status === STOrderStatus.REJECTED) return setIsRejected(true);
    logCompleted(order);
    // Nobody goes back to a PIN that has done its work.
    return replaceSteps(ORDER_STEPS, 'STOrderMSSuccess', resultOf(order, params));
  };

  return {
    code: params.stock_code,
    submit,
    finish,
    isReading,
    isUnclear,
    isRejected,
    leaveRejected: () => {
      setIsRejected(false);
      setTimeout(() => leaveSteps(ORDER_STEPS), ALERT_GOES);
    },
  };
};
