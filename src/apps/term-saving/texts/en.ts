import type { Translated } from '@/core/texts';
import { accounts } from './en/accounts';
import { payment } from './en/payment';
import { purchase } from './en/purchase';
import { withdrawal } from './en/withdrawal';
import type vi from './vi';

export default {
  ...accounts,
  ...payment,
  ...purchase,
  ...withdrawal,
  common: { ...accounts.common, ...purchase.common, ...withdrawal.common },
} satisfies Translated<typeof vi>;
