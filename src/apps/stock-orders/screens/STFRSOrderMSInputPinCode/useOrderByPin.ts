import { useState } from 'react';
import { STOrderMatchingType, STOrderStatus } from '@/core/constants/stock';
import { usePlacing } from '@/core/hooks';
import { goBack, leaveSteps, replaceSteps, useRouteParams } from '@/core/navigation';
import type { Submitted } from '@/core/stock';
import { t } from '@/core/texts';
import { showError } from '@/core/toast';
import { placeOrder, readAgain, type PlacedOrder } from '../../api/placing';
import { ORDER_STEPS } from '../../logic/order';
import { placedResult } from '../../logic/placedResult';
import { useOrderEvents } from '../../logic/useOrderEvents';

/** The time that the alert takes to go. */
const ALERT_GOES = 400;

type Params = ReturnType<typeof useRouteParams<'STFRSOrderMSInputPinCode'>>;

const resultOf = (order: PlacedOrder, params: Params) => ({
  ...placedResult(order, params),
  fromScreen: params.fromScreen,
  orderId: order.id ?? '',
  status: order.status ?? STOrderStatus.NEW,
  commission: order.commission ?? params.commission ?? null,
});

export const useOrderByPin = () => {
  const params = useRouteParams('STFRSOrderMSInputPinCode');
  const { logAttempt, logCompleted } = useOrderEvents(params);
  const [isRejected, setIsRejected] = useState(false);
  const [isUnclear, setIsUnclear] = useState(false);

  const submit = (pin_code: string) => {
    logAttempt();
    const { stock_code, orderType, type, value, buying_power, with_reward } = params;
    return placeOrder({ stock_code, orderType, type, value, buying_power, with_reward, pin_code });
  };

  const [finish, isReading] = usePlacing(async (submitted?: Submitted<PlacedOrder>) => {
    const placed = submitted?.done;
    if (!placed) return setIsUnclear(true);
    const order = placed.matching_type === STOrderMatchingType.MP ? await readAgain(placed) : placed;
    if (order.status === STOrderStatus.REJECTED) return setIsRejected(true);
    logCompleted(order);
    // Nobody goes back to a PIN that has done its work.
    return () => replaceSteps(ORDER_STEPS, 'STOrderMSSuccess', resultOf(order, params));
  });

  return {
    code: params.stock_code,
    tradingTime: params.tradingTime,
    /** The order is matched at another time, or price, than it was confirmed for. */
    confirmAgain: () => {
      showError(t('stock.frs_confirm.phase_changed'));
      goBack();
    },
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
