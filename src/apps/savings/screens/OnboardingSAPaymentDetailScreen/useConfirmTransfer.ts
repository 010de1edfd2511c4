import { useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { usePaymentConfirmation, type OrderReference } from '@/core/savings';

/** Tells the server that the money was sent. The result opens whatever it answered: a failure has been told by then. */
export const useConfirmTransfer = ({ id, type }: OrderReference, paymentId: string) => {
  const { confirmPayment } = usePaymentConfirmation();
  const [confirm, isConfirming] = useSending(async () => {
    await confirmPayment(type, paymentId);
    return () => navigate('OnboardingSAPaymentResultScreen', { id, type });
  });
  return { confirm, isConfirming };
};
