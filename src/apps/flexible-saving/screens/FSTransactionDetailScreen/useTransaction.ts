import { useWQuery } from '@/core/graphql';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import type { FSTransactionDetail } from '@/core/state/slices/fs';
import { TRANSACTION_BY_ID, useReadDepositWithdraw, type DepositWithdraw } from '../../api/transactions';
import { getAmountType, getTransactionType } from '../../logic/movements';

const UNDER_WAY = ['new', 'pending', 'processing'];
const DONE = ['success', 'failed'];

const statusOf = ({ status }: DepositWithdraw) => {
  if (status === 'approved') return 'success';
  return UNDER_WAY.includes(status ?? '') ? 'new' : 'failed';
};

const toDetail = (movement: DepositWithdraw, id?: string): FSTransactionDetail => {
  const description = movement.description ?? '';
  return {
    ids: id ? [id] : [],
    amountType: getAmountType(description),
    description,
    status: statusOf(movement),
    transactionId: movement.deposit_token ?? '',
    type: getTransactionType(description),
    amount: movement.amount ?? 0,
    createAt: movement.created_at ?? '',
    feeAmount: movement.fee_amount ?? 0,
    grossInterestAmount: movement.gross_interest_amount ?? 0,
    taxAmount: movement.tax_amount ?? 0,
  };
};

const NO_IDS: string[] = [];

/** The transaction that was chosen in a list, or the one whose id the screen was opened with. */
export const useTransaction = () => {
  const { depositWithdrawId: id } = useRouteParams('FSTransactionDetailScreen');
  const chosen = useAppSelector(({ fs }) => fs.fsTransactionDetail);
  // Another transaction is no answer to a link's id.
  const listed = id ? undefined : chosen;
  const readMovement = useReadDepositWithdraw();
  const { data: movement, state, retry: read } = useFocusedRead(() => readMovement(id ?? listed?.ids[0]));
  const found = movement && toDetail(movement, id);
  // A list tells more of a transaction; how far it has come may have changed since.
  const transaction = listed ? { ...listed, status: found?.status ?? listed.status } : found;
  useWhile(!!transaction && !DONE.includes(transaction.status ?? ''), read);
  const transactionIds = transaction?.ids ?? NO_IDS;
  const { data } = useWQuery(TRANSACTION_BY_ID, {
    variables: { input: { limit: 1, page: 1, filter: { transactionIds } } },
    // Without ids the server would answer some other transaction's reward.
    skip: transactionIds.length === 0,
  });
  return {
    transaction,
    state,
    read,
    reward: transaction?.type === 'deposit' ? (data?.transactions?.docs?.[0]?.reward_amount ?? 0) : 0,
  };
};
