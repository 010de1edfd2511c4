import type { Translated } from '@/core/texts';
import type vi from './vi';
import { deposit } from './en/deposit';
import { detail } from './en/detail';
import { policy } from './en/policy';
import { transactions } from './en/transactions';
import { withdrawal } from './en/withdrawal';

export default {
  ...deposit,
  ...detail,
  ...policy,
  ...transactions,
  ...withdrawal,
  common: { ...transactions.common, ...withdrawal.common },
} satisfies Translated<typeof vi>;
