import { useFocusedRead, useWhile } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { isUnpaid } from '@/core/partner-savings';
import { getKafiAccountTransaction, type SavingsTransactionDetail } from '../../api/transaction';

/** Where the customer goes on with what was left; nothing when there is nothing left to do. */
const nextStepOf = (transaction: SavingsTransactionDetail) => {
  const contractId = transaction.contract?.id;
  const amount = transaction.initial_amount ?? transaction.amount ?? 0;
  if (!contractId) return undefined;
  if (isUnpaid(transaction)) {
    const payment = { contractId, transactionId: transaction.id, canGoBack: true };
    return () => navigate('SavingsKafiPaymentInfoScreen', payment);
  }
  if (transaction.status !== 'NEW') return undefined;
  const code = { contractId, amount, resendRequest: true };
  if (transaction.type === 'WITHDRAWAL') {
    return () => navigate('SavingsContractWithdrawalConfirmOTPScreen', code);
  }
  return transaction.type === 'TERMINATION'
    ? () => navigate('SavingsContractTerminationConfirmOTPScreen', code)
    : undefined;
};

/** Read on each visit: what was left may be done by now. */
export const useKafiTransaction = () => {
  const { transactionId } = useRouteParams('SavingsKafiTransactionDetailScreen');
  const { data: transaction, ...read } = useFocusedRead(() => getKafiAccountTransaction(transactionId));
  useWhile(transaction?.status === 'PENDING', read.retry);
  return { transaction, ...read, complete: transaction && nextStepOf(transaction) };
};
