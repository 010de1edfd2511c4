import { useStockSubcription } from '@/core/graphql';
import { useFocusedRead } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { getKafiAccountTransaction } from '../../api/transaction';
import { getLastRequest, SUBCRIBE_SAVING_TRANSACTION_STATUS_CHANGED } from '../../api/withdrawals';

/** What was asked for, and what the partner does with it while the customer looks on. */
export const useRequest = () => {
  const { transactionId, contractId } = useRouteParams('SavingsKafiRequestResultScreen');
  const { data } = useStockSubcription(SUBCRIBE_SAVING_TRANSACTION_STATUS_CHANGED, {
    variables: { contractId },
  });
  const { data: transaction } = useFocusedRead(async () => {
    const id = transactionId ?? (await getLastRequest(contractId))?.id;
    return id ? getKafiAccountTransaction(id) : undefined;
  });
  const subscribedTransaction = data?.savings_transaction_status_changed;
  const id = transactionId ?? transaction?.id;
  return {
    id,
    transaction,
    status:
      subscribedTransaction && subscribedTransaction.id === id
        ? subscribedTransaction.status
        : transaction?.status,
  };
};
