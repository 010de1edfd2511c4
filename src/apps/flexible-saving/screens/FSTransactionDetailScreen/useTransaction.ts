import { useWQuery } from '@/core/graphql';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { TRANSACTION_BY_ID, TRANSACTION_STATUS, useReadDepositWithdraw } from '../../api/transactions';
import { rowStatusOf, toDetail } from '../../logic/movements';

const NO_IDS: string[] = [];

/** The movement that was chosen in a list, or the deposit or withdrawal whose id the screen was opened with. */
export const useTransaction = () => {
  const { depositWithdrawId: id } = useRouteParams('FSTransactionDetailScreen');
  const chosen = useAppSelector(({ fs }) => fs.fsTransactionDetail);
  const readMovement = useReadDepositWithdraw();
  const { data: movement, state, retry: read } = useFocusedRead(() => readMovement(id));
  // Another movement is no answer to a link's id.
  const opened = id ? movement && toDetail(movement) : chosen;
  const transactionIds = opened?.ids ?? NO_IDS;
  const variables = { input: { limit: 1, page: 1, filter: { transactionIds } } };
  // Without ids the server would answer some other transaction.
  const isUnnamed = transactionIds.length === 0;
  const { data } = useWQuery(TRANSACTION_BY_ID, { variables, skip: isUnnamed });
  // How far a movement of a list has come may have changed since.
  const { data: later, refetch } = useWQuery(TRANSACTION_STATUS, {
    variables,
    skip: isUnnamed || !!id || opened?.status !== 'new',
    onError: () => undefined,
  });
  const known = later?.transactions?.docs?.[0];
  const transaction = opened && { ...opened, status: known ? rowStatusOf(known) : opened.status };
  useWhile(transaction?.status === 'new', id ? read : refetch);
  return {
    transaction,
    state,
    read,
    reward: transaction?.type === 'deposit' ? (data?.transactions?.docs?.[0]?.reward_amount ?? 0) : 0,
  };
};
