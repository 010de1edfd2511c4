import { useState } from 'react';
import { QUEUED_LETTERS } from '@/core/constants/stock';
import { goBack, navigate, replaceSteps, useRouteParams } from '@/core/navigation';
import type { Submitted } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { STPinInputTemplate, STUnclearOrder } from '@/libs/ui';
import { placeTransaction, type PlacedTransaction } from '../api/placingTransactions';
import { ORDER_STEPS } from '../logic/order';
import { placedResult } from '../logic/placedResult';
import { useOrderEvents } from '../logic/useOrderEvents';

type Params = ReturnType<typeof useRouteParams<'STFRSOrderInputPinCode'>>;

const resultOf = (placed: PlacedTransaction, params: Params) => {
  const result = placedResult(placed, params);
  return {
    ...result,
    fromScreen: 'PIN',
    // This result shows thousands of dong.
    stockPrice: result.stockPrice / 1000,
    orderId: placed.order_no ?? '',
    status: placed.status ?? QUEUED_LETTERS,
  };
};

/** The PIN places the order at the older service of the own account. */
export const STFRSOrderInputPinCode = () => {
  const { t } = useTranslation();
  const params = useRouteParams('STFRSOrderInputPinCode');
  const { logAttempt, logCompleted } = useOrderEvents(params);
  const [isUnclear, setIsUnclear] = useState(false);
  const { stock_code, orderType, type, value, buying_power, with_reward } = params;

  const submit = (pin_code: string) => {
    logAttempt();
    return placeTransaction({ stock_code, orderType, type, value, buying_power, with_reward, pin_code });
  };
  const finish = (submitted?: Submitted<PlacedTransaction>) => {
    if (!submitted?.done) return setIsUnclear(true);
    logCompleted(submitted.done);
    return replaceSteps(ORDER_STEPS, 'STOrderSuccess', resultOf(submitted.done, params));
  };

  if (isUnclear) {
    return (
      <STUnclearOrder
        title={t('stock.unclear_order.placing_title')}
        onPress={() =>
          replaceSteps(ORDER_STEPS, 'STOrderMSHistoryScreen', { code: stock_code, initialIndex: 0 })
        }
      />
    );
  }
  return (
    <STPinInputTemplate
      onBack={goBack}
      onSubmit={submit}
      onSuccess={finish}
      handleForgetPin={() => navigate('ForgotPinCodeScreen', { fromScreen: 'STFRSOrderInputPinCode' })}
    />
  );
};
