import { useState } from 'react';
import { QUEUED_LETTERS } from '@/core/constants/stock';
import { replaceSteps, useRouteParams } from '@/core/navigation';
import { requestBrokerCode, type Submitted } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { STOTPTemplate, STUnclearOrder } from '@/libs/ui';
import { placeBrokerOrder, type PlacedOrder } from '../api/placing';
import { ORDER_STEPS } from '../logic/steps';

/** A code from an SMS sends the order to the broker. */
export const STWSOrderInputOTP = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { fromScreen, logo, account_id, ...order } = useRouteParams('STWSOrderInputOTP');
  const [isUnclear, setIsUnclear] = useState(false);
  const { stock_code, price, quantity, bidask_type } = order;
  const isBuy = bidask_type === 'B';
  const amount = price * quantity;

  const finish = (submitted?: Submitted<PlacedOrder>) => {
    const placed = submitted?.done;
    if (!placed) return setIsUnclear(true);
    logEvent('stock_confirm_purchase', {
      stock_code,
      stock_total_amount_placed: amount,
      stock_quantity: quantity,
      stock_bidask_type: isBuy ? 'buy' : 'sell',
      stock_product_type: 'ws',
      account_id,
    });
    logEvent(isBuy ? 'stock_order_ws_buy_completed' : 'stock_order_ws_sell_completed', {
      stock_code,
      order_type: 'LO',
      stock_quantity: quantity,
      stock_amount: amount,
      order_status: placed.status,
    });
    return replaceSteps(ORDER_STEPS, 'STOrderSuccess', {
      fromScreen,
      kindOfOrder: 'LO',
      stockCode: stock_code,
      stockPrice: price / 1000,
      amount,
      stockQuantity: quantity,
      orderType: isBuy ? 'Buy' : 'Sell',
      orderId: placed.order_no ?? '',
      logo,
      bidaskType: bidask_type,
      usingRewardBalance: 0,
      status: placed.status || QUEUED_LETTERS,
    });
  };

  if (isUnclear) {
    return (
      <STUnclearOrder
        title={t('stock.unclear_order.placing_title')}
        onPress={() =>
          replaceSteps(ORDER_STEPS, 'STOrderMSHistoryScreen', { code: stock_code, initialIndex: 1 })
        }
      />
    );
  }
  return (
    <STOTPTemplate
      errorAlertTitle={t('stock.st_order_not_matched_label')}
      onRequestOTP={requestBrokerCode}
      onSubmit={(otp) => placeBrokerOrder({ ...order, otp })}
      onSuccess={finish}
    />
  );
};
