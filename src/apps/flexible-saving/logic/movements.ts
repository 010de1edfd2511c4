import type { FSTransactionDetail } from '@/core/state/slices/fs';
import { SAVING_HISTORY_MAP } from '@/libs/ui';

/** Money that leaves the flexible balance. */
export const NEGATIVE_DESCRIPTIONS: readonly string[] = [
  'saving_withdraw_to_insurance',
  'savings_management_fee',
  'savings_withdrawal',
  'saving_withdraw_to_mutual_fund',
  'saving_settlement',
  'saving_withdraw_to_stock',
  'saving_withdraw_to_term_savings',
  'saving_withdraw_to_group_savings',
  'saving_withdraw_to_gap_deduction',
];

const TYPES: Partial<Record<string, FSTransactionDetail['type']>> = {
  savings: 'deposit',
  savings_withdrawal: 'withdraw',
  saving_settlement: 'settlement',
  savings_interest: 'settlement',
};

export const getTransactionType = (description: string) => TYPES[description] ?? 'convert';

export const getAmountType = (description: string): FSTransactionDetail['amountType'] =>
  NEGATIVE_DESCRIPTIONS.includes(description) ? 'negative' : 'positive';

/** A movement as the servers tell of it, in a list or by itself. */
export interface Movement {
  /** Of the transactions that it stands for. */
  ids?: readonly string[] | null;
  transaction_id?: string | null;
  created_at?: string | null;
  amount?: number | null;
  description?: string | null;
  status?: string | null;
  fee_amount?: number | null;
  tax_amount?: number | null;
  gross_interest_amount?: number | null;
}

const DONE = ['approved', 'success'];
const UNDER_WAY = ['new', 'pending', 'processing'];

/** Of a movement by itself: what is neither done nor under way has failed. */
const statusOf = ({ status }: Pick<Movement, 'status'>, other = 'failed') => {
  const known = (status ?? '').toLowerCase();
  if (DONE.includes(known)) return 'success';
  return UNDER_WAY.includes(known) ? 'new' : other;
};

/**
 * Of a list's row, which may have ended in more ways. What waits there under another name is "processing": the same to
 * the customer, but not asked for again, as nobody could tell from such names how it has ended.
 */
export const rowStatusOf = (row: Pick<Movement, 'status'>, isWaiting = false) => {
  const status = (row.status ?? '').toLowerCase();
  if (SAVING_HISTORY_MAP.status[status]) return statusOf(row, status);
  return statusOf(row, isWaiting ? 'processing' : 'failed');
};

/** All that the page of one movement shows. */
export const toDetail = (movement: Movement, status = statusOf(movement)): FSTransactionDetail => {
  const description = movement.description ?? '';
  return {
    ids: [...(movement.ids ?? [])],
    amountType: getAmountType(description),
    description,
    status,
    transactionId: movement.transaction_id ?? '',
    type: getTransactionType(description),
    amount: movement.amount ?? 0,
    createAt: movement.created_at ?? '',
    feeAmount: movement.fee_amount ?? 0,
    grossInterestAmount: movement.gross_interest_amount ?? 0,
    taxAmount: movement.tax_amount ?? 0,
  };
};

/** The month that a profit is for, 1 to 12: it is paid on that month's last evening, by the servers' time. */
export const profitMonth = (createdAt?: string | null) =>
  createdAt ? new Date(createdAt).getUTCMonth() + 1 : undefined;
