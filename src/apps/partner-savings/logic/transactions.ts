// How money that moved at the partner is told.
import type { Icon } from 'phosphor-react-native';
import { ArrowDownIcon } from 'phosphor-react-native/src/icons/ArrowDown';
import { ArrowUpIcon } from 'phosphor-react-native/src/icons/ArrowUp';
import type { SavingsTransaction } from '@/core/partner-savings';
import { t, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs } from '@/core/utils';

const WARNING = { color: 'warning100', backgroundColor: 'warning10' } as const;
const POSITIVE = { color: 'positive100', backgroundColor: 'positive10' } as const;
const DESTRUCTIVE = { color: 'destructiveText', backgroundColor: 'destructive10' } as const;
const NEUTRAL = { color: 'text80', backgroundColor: 'primary10' } as const;

/** Names its colours, which follow the look. */
type StatusInfo = { label: TextKey } & (
  typeof WARNING | typeof POSITIVE | typeof DESTRUCTIVE | typeof NEUTRAL
);

interface TypeInfo {
  icon: Icon;
  /** Names the product: {{productName}}. */
  title: TextKey;
  prefixAmount: '+' | '-';
}

const goingOut = (title: TextKey): TypeInfo => ({ icon: ArrowUpIcon, title, prefixAmount: '-' });
const comingIn = (title: TextKey): TypeInfo => ({ icon: ArrowDownIcon, title, prefixAmount: '+' });

const SAVING_KAFI_TRANSACTION_MAP_INFO: {
  status: Record<'DEFAULT', StatusInfo> & Partial<Record<string, StatusInfo>>;
  type: Record<'DEFAULT', TypeInfo> & Partial<Record<string, TypeInfo>>;
} = {
  status: {
    NEW: { label: 'sa_kafi_transaction.transaction_status_new', ...WARNING },
    PENDING: { label: 'sa_kafi_transaction.transaction_status_in_progress', ...WARNING },
    SUCCESS: { label: 'sa_kafi_transaction.transaction_status_success', ...POSITIVE },
    FAILED: { label: 'sa_kafi_transaction.transaction_status_failed', ...DESTRUCTIVE },
    EXPIRED: { label: 'sa_kafi_transaction.transaction_status_expired', ...DESTRUCTIVE },
    CANCELLED: { label: 'sa_kafi_transaction.transaction_status_cancelled', ...DESTRUCTIVE },
    DEFAULT: { label: 'sa_kafi_transaction.transaction_status_default', ...NEUTRAL },
  },
  type: {
    TAX: goingOut('sa_kafi_transaction.tax_label'),
    INTEREST: comingIn('sa_kafi_transaction.interest_label'),
    WITHDRAWAL: goingOut('sa_kafi_transaction.withdraw_label'),
    TERMINATION: goingOut('sa_kafi_transaction.settle_label'),
    PENDING_WITHDRAWAL: goingOut('sa_kafi_transaction.pending_withdraw_label'),
    DEPOSIT: comingIn('sa_kafi_transaction.deposit_label'),
    OPEN: comingIn('sa_kafi_transaction.open_label'),
    PENDING_DEPOSIT: comingIn('sa_kafi_transaction.pending_deposit_label'),
    DEFAULT: comingIn('sa_kafi_transaction.pending_deposit_default'),
  },
};

type Told = Pick<SavingsTransaction, 'type' | 'status' | 'created_at' | 'deposited_at'> & {
  contract?: { maturity_date?: string | null } | null;
};

const labelOfPayment = ({ type, status, deposited_at }: Told): TextKey | undefined => {
  if (type !== 'OPEN' || status !== 'PENDING') return undefined;
  return deposited_at
    ? 'sa_kafi_transaction.deposit.pending_with_deposited'
    : 'sa_kafi_transaction.deposit.pending';
};

const isEarlySettlement = ({ type, created_at, contract }: Told) =>
  type === 'TERMINATION' && !!contract?.maturity_date && dayjs(created_at).isBefore(contract.maturity_date);

/** The look of a transaction, and the texts that name it. */
export const getTransactionInfo = (transaction: Told) => {
  const { status, type } = SAVING_KAFI_TRANSACTION_MAP_INFO;
  const { label, color, backgroundColor } = status[transaction.status ?? ''] ?? status.DEFAULT;
  const { title, ...direction } = type[transaction.type ?? ''] ?? type.DEFAULT;
  return {
    color: themeColors[color],
    backgroundColor: themeColors[backgroundColor],
    ...direction,
    label: labelOfPayment(transaction) ?? label,
    title: isEarlySettlement(transaction) ? ('sa_kafi_transaction.early_settle_label' as const) : title,
  };
};

/** The transactions by month, in their own order. */
export const convertTransactionsToSectionData = <Entry extends Pick<SavingsTransaction, 'created_at'>>(
  transactions: readonly Entry[],
) => {
  const months = new Map<string, { title: string; data: Entry[] }>();
  for (const transaction of transactions) {
    const date = dayjs(transaction.created_at);
    const key = date.format('M/YYYY');
    const values = { month: date.month() + 1, year: date.year() };
    const month = months.get(key) ?? { title: t('sa_kafi_transaction.month', values), data: [] };
    month.data.push(transaction);
    months.set(key, month);
  }
  return [...months.values()];
};
