import type { TextKey } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import '../texts';

/** By a code that the server sends; codes that are not listed have no entry. */
type ByCode<Value> = Readonly<Partial<Record<string, Value>>>;

const FINAL = {
  success: 'saving_history.success',
  failed: 'saving_history.failed',
  cancelled: 'saving_history.cancelled',
  expired: 'saving_history.expired',
} as const;

const waitingColors = (color: string) => ({ new: color, pending: color, processing: color });

/** Texts and colours of a savings transaction by its status; money that goes out is the customer's payment. */
export const SAVING_HISTORY_MAP: {
  income: ByCode<TextKey>;
  outcome: ByCode<TextKey>;
  status: ByCode<TextKey>;
  textColor: ByCode<string>;
  badgeColor: ByCode<string>;
} = {
  income: {
    new: 'saving_history.processing',
    pending: 'saving_history.processing',
    processing: 'saving_history.processing',
    ...FINAL,
  },
  outcome: {
    new: 'saving_history.waiting_for_payment',
    pending: 'saving_history.processing',
    processing: 'saving_history.processing',
    ...FINAL,
  },
  status: {
    new: 'saving_history.processing',
    pending: 'saving_history.processing',
    processing: 'saving_history.processing',
    ...FINAL,
  },
  textColor: {
    ...waitingColors(colorSet.warning),
    success: colorSet.positive100,
    get failed() {
      return themeColors.destructiveText;
    },
    cancelled: colorSet.gray600,
    expired: colorSet.gray600,
  },
  badgeColor: {
    ...waitingColors(colorSet.warning10),
    success: colorSet.positive10,
    failed: colorSet.destructive10,
    cancelled: colorSet.gray4,
    expired: colorSet.gray4,
  },
};

interface StatedTransaction {
  status?: string | null;
  confirmed_payment?: boolean | null;
}

/** A purchase whose money the customer has sent is on its way: it wants no payment any more. */
export const savingStatusOf = ({ status, confirmed_payment }: StatedTransaction) =>
  status === 'new' && confirmed_payment ? 'processing' : status;

/** Title and sign of a term-savings movement by its description code. */
export const SAVING_TRANSACTION_DESCRIPTION_MAP: { text: ByCode<TextKey>; amountRefix: ByCode<string> } = {
  text: {
    deposit: 'saving_movement.deposit',
    pay_interest: 'saving_movement.pay_interest',
    reinvest: 'saving_movement.reinvest',
    withdrawal: 'saving_movement.withdrawal',
    settlement: 'saving_movement.settlement',
  },
  amountRefix: { deposit: '+', pay_interest: '+', reinvest: '+', withdrawal: '-', settlement: '-' },
};

export const PAYMENT_METHODS = {
  flexible_savings: {
    type: 'flexible_savings',
    name: 'payment_method.flexible_savings',
    description: 'payment_method.flexible_savings_description',
  },
  bank_transfer: {
    type: 'bank_transfer',
    name: 'payment_method.bank_transfer',
    description: 'payment_method.bank_transfer_description',
  },
  bank_withdraw: {
    type: 'bank_transfer',
    name: 'payment_method.bank_withdraw',
    description: 'payment_method.bank_withdraw_description',
  },
} as const satisfies Record<string, { type: string; name: TextKey; description: TextKey }>;

/** What PIN screens hold before the server has answered. */
export const DEFAULT_REMAINING_ATTEMPTS = 5;
