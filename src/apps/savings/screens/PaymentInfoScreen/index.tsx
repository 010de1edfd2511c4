import { StackActions, useNavigation } from '@react-navigation/native';
import { useBackHandler } from '@/core/hooks';
import { goBack, useRouteParams } from '@/core/navigation';
import { useOrderPayment } from '@/core/savings';
import { WBankTransferLayout } from '@/libs/ui';

/** How to pay an order for flexible savings or for shares of a fund. */
export const PaymentInfoScreen = () => {
  const { id, type, nextScreen, nextScreenParams } = useRouteParams('PaymentInfoScreen');
  const navigation = useNavigation();
  const payment = useOrderPayment({ id, type }, 'PaymentInfoScreen');
  const close = () => {
    if (nextScreen) navigation.dispatch(StackActions.replace(nextScreen, nextScreenParams));
    else goBack();
    return true;
  };
  useBackHandler(() => navigation.isFocused() && close());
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
