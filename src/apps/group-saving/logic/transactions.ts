/*
 * Turns a transaction record into what a history row shows: label and icon, signed amount, and
 * status text with colours. The kind comes from the description and what triggered the
 * transaction, while the sign and the status wording follow its type. The functions keep no state
 * and can be called in any order.
 */
import type { Icon } from 'phosphor-react-native';
import { ArrowDownIcon } from 'phosphor-react-native/src/icons/ArrowDown';
import { ArrowUpIcon } from 'phosphor-react-native/src/icons/ArrowUp';
import { HandCoinsIcon } from 'phosphor-react-native/src/icons/HandCoins';
import type { TextKey } from '@/core/texts';
import { inDong } from '@/core/utils';
import { SAVING_HISTORY_MAP, savingStatusOf } from '@/libs/ui';

interface Transaction {
  type?: string | null;
  description?: string | null;
  status?: string | null;
  paymentConfirmed?: boolean | null;
  autoTriggerSource?: string | null;
  triggerType?: string | null;
  totalAmount?: number | null;
}

type Kind = 'deposit' | 'withdrawal' | 'settlement';

/**
 * Keyed by every kind, so a new kind doesn't compile until it has a label and an icon.
 */
const LOOKS: Record<Kind, { label: TextKey; icon: Icon }> = {
  deposit: { label: 'saving_history.deposit', icon: ArrowDownIcon },
  withdrawal: { label: 'saving_history.withdraw', icon: ArrowUpIcon },
  settlement: { label: 'saving_history.settlement', icon: HandCoinsIcon },
};

export const kindOf = ({ description, autoTriggerSource, triggerType }: Transaction): Kind => {
  // A missing or unknown description counts as a deposit too.
  if (description !== 'withdrawal') return 'deposit';
  return autoTriggerSource === 'settle_group' && triggerType === 'auto' ? 'settlement' : 'withdrawal';
};

export const lookOf = (transaction: Transaction) => LOOKS[kindOf(transaction)];

/** Money that went into the group has a plus. */
export const signedTotal = ({ type, totalAmount }: Transaction) =>
  `${(type ?? 'outcome') === 'outcome' ? '+' : '-'}${inDong(totalAmount)}`;

/** How it stands, with its colours. A transfer that the customer has sent wants no payment any more. */
export const statusOf = ({ status, paymentConfirmed, type }: Transaction) => {
  // A missing status is read as new, and a missing type takes the outcome wording below, matching
  // the plus sign that such a transaction gets.
  const state = savingStatusOf({ status: status ?? 'new', confirmed_payment: paymentConfirmed }) ?? '';
  return {
    text: SAVING_HISTORY_MAP[type === 'income' ? 'income' : 'outcome'][state],
    color: SAVING_HISTORY_MAP.textColor[state],
    ground: SAVING_HISTORY_MAP.badgeColor[state],
  };
};
