import { useBackHandler } from '@/core/hooks';
import { goBack, returnTo, useRouteParams } from '@/core/navigation';
import { useOrderPayment } from '@/core/savings';
import { WBankTransferLayout } from '@/libs/ui';

/** How to pay an order for flexible savings or for shares of a fund. */
export const PaymentInfoScreen = () => {
  const { id, type, nextScreen, nextScreenParams } = useRouteParams('PaymentInfoScreen');
  const payment = useOrderPayment({ id, type }, 'PaymentInfoScreen');
  const close = () => {
    if (nextScreen) returnTo(nextScreen, nextScreenParams);
    else goBack();
  };
  useBackHandler(close);
  return (
    <WBankTransferLayout
      {...payment}
      showCountDown={type !== 're'}
      navLeft={null}
      onPressX={close}
      testIDScreen="payment_info_screen"
    />
  );
};
