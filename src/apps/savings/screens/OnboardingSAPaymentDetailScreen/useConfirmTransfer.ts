import { navigate } from '@/core/navigation';
import { usePaymentConfirmation, type OrderReference } from '@/core/savings';

/** Tells the server that the money was sent. The result opens whatever it answered: a failure has been told by then. */
export const useConfirmTransfer = ({ id, type }: OrderReference, paymentId: string) => {
  const { confirmPayment, isConfirming } = usePaymentConfirmation();
  const confirm = async () => {
    const answer = await confirmPayment(type, paymentId);
    if (answer !== undefined) navigate('OnboardingSAPaymentResultScreen', { id, type });
  };
  return { confirm, isConfirming };
};
