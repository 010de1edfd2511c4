import { goBack, navigate, replaceSteps } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { STErrorAlert, STLoading, STPinInputTemplateForOrderMS, STUnclearOrder } from '@/libs/ui';
import { ORDER_STEPS } from '../../logic/order';
import { useOrderByPin } from './useOrderByPin';

/** The PIN places the order. */
export const STFRSOrderMSInputPinCode = () => {
  const { t } = useTranslation();
  const { code, tradingTime, confirmAgain, submit, finish, isReading, isUnclear, isRejected, leaveRejected } =
    useOrderByPin();
  if (isUnclear) {
    return (
      <STUnclearOrder
        title={t('stock.unclear_order.placing_title')}
        onPress={() => replaceSteps(ORDER_STEPS, 'STOrderMSHistoryScreen', { code, initialIndex: 0 })}
      />
    );
  }
  return (
    <>
      <STPinInputTemplateForOrderMS
        tradingTime={tradingTime}
        onPhaseChange={confirmAgain}
        onBack={goBack}
        onSubmit={submit}
        onSuccess={finish}
        handleForgetPin={() => navigate('ForgotPinCodeScreen', { fromScreen: 'STFRSOrderInputPinCode' })}
      />
      {isReading && <STLoading />}
      <STErrorAlert
        visible={isRejected}
        title={t('stock.st_order_not_matched_label')}
        message={t('stock.order_error.invalid_instrument_total_volume')}
        onRequestClose={leaveRejected}
      />
    </>
  );
};
