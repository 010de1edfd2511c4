import { useStockSubcription } from '@/core/graphql';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { getKafiAccountTransaction } from '../../api/transaction';
import { getLastRequest, SUBCRIBE_SAVING_TRANSACTION_STATUS_CHANGED } from '../../api/withdrawals';

const ENDS = ['SUCCESS', 'FAILED'];

/** What was asked for, and how it ends while the customer looks on. News of that may be lost. */
export const useRequest = () => {
  const { transactionId, contractId } = useRouteParams('SavingsKafiRequestResultScreen');
  const { data } = useStockSubcription(SUBCRIBE_SAVING_TRANSACTION_STATUS_CHANGED, {
    variables: { contractId },
  });
  const { data: transaction, refresh } = useFocusedRead(async () => {
    const id = transactionId ?? (await getLastRequest(contractId))?.id;
    return id ? getKafiAccountTransaction(id) : undefined;
  });
  const news = data?.savings_transaction_status_changed;
  const id = transactionId ?? transaction?.id;
  const statuses = [transaction?.status, news?.id === id ? news?.status : undefined];
  const status = statuses.find((one) => one && ENDS.includes(one));
  useWhile(!status, refresh);
  return { id, transaction, status };
};
