import { deposit } from './vi/deposit';
import { detail } from './vi/detail';
import { policy } from './vi/policy';
import { transactions } from './vi/transactions';
import { withdrawal } from './vi/withdrawal';

export default {
  ...deposit,
  ...detail,
  ...policy,
  ...transactions,
  ...withdrawal,
  common: { ...transactions.common, ...withdrawal.common },
} as const;
