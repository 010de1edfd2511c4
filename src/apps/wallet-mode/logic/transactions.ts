import type { Icon } from 'phosphor-react-native';
import { CheckIcon } from 'phosphor-react-native/src/icons/Check';
import { MinusIcon } from 'phosphor-react-native/src/icons/Minus';
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import type { TextKey } from '@/core/texts';
import type { themeColors } from '@/core/theme';

export const ZLPTransactionType = { DEPOSIT: 'DEPOSIT', WITHDRAW: 'WITHDRAW', INTEREST: 'INTEREST' } as const;
export const ZLPTransactionStatus = { SUCCESS: 'SUCCESS', PENDING: 'PENDING', FAILED: 'FAILED' } as const;

type Colour = {
  [Name in keyof typeof themeColors]-?: (typeof themeColors)[Name] extends string ? Name : never;
}[keyof typeof themeColors];

interface Look {
  title?: TextKey;
  sign: '+' | '-' | '';
  color: Colour;
  fill: Colour;
  BadgeIcon: Icon;
}

const LOOKS: Record<string, Look> = {
  DEPOSIT: {
    title: 'zlp_transaction.transaction_descriptions.DEPOSIT',
    sign: '+',
    color: 'primary100',
    fill: 'primary10',
    BadgeIcon: PlusIcon,
  },
  WITHDRAW: {
    title: 'zlp_transaction.transaction_descriptions.WITHDRAW',
    sign: '-',
    color: 'cyan100',
    fill: 'cyan10',
    BadgeIcon: MinusIcon,
  },
  INTEREST: {
    title: 'zlp_transaction.transaction_descriptions.INTEREST',
    sign: '+',
    color: 'green100',
    fill: 'green10',
    BadgeIcon: CheckIcon,
  },
  REINVEST: {
    title: 'zlp_transaction.transaction_descriptions.REINVEST',
    sign: '+',
    color: 'green100',
    fill: 'green10',
    BadgeIcon: PlusIcon,
  },
  SETTLEMENT: {
    title: 'zlp_transaction.transaction_descriptions.SETTLEMENT',
    sign: '+',
    color: 'green100',
    fill: 'green10',
    BadgeIcon: PlusIcon,
  },
  INTEREST_ADJUSTMENT: {
    title: 'zlp_transaction.transaction_descriptions.INTEREST_ADJUSTMENT',
    sign: '+',
    color: 'yellow100',
    fill: 'warning10',
    BadgeIcon: PlusIcon,
  },
};
const OTHER: Look = { sign: '', color: 'mono100', fill: 'mono10', BadgeIcon: PlusIcon };

/** How a kind of transaction is drawn; a kind that is new to the app has no title. */
export const lookOf = (description: string) => LOOKS[description] ?? OTHER;

/** A deposit that waits for the customer's transfer stands out from what others still work on. */
export const STATUS_COLOR: Record<'DEPOSIT' | 'OTHER', Record<string, Colour>> = {
  DEPOSIT: { SUCCESS: 'green100', PENDING: 'primary100', FAILED: 'red100' },
  OTHER: { SUCCESS: 'green100', PENDING: 'yellow100', FAILED: 'red100' },
};

const STATUS_TEXT: Record<string, TextKey> = {
  SUCCESS: 'zlp_transaction.success',
  PENDING: 'zlp_transaction.pending',
  FAILED: 'zlp_transaction.failed',
};

export const statusOf = (description: string, status: string) => {
  const isDeposit = description === ZLPTransactionType.DEPOSIT;
  const isAwaited = isDeposit && status === ZLPTransactionStatus.PENDING;
  return {
    text: isAwaited ? 'zlp_transaction.waiting_deposit' : STATUS_TEXT[status],
    color: STATUS_COLOR[isDeposit ? 'DEPOSIT' : 'OTHER'][status] ?? 'text60',
  } as const;
};
