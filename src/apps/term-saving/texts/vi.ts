import { accounts } from './vi/accounts';
import { payment } from './vi/payment';
import { purchase } from './vi/purchase';
import { withdrawal } from './vi/withdrawal';

export default {
  ...accounts,
  ...payment,
  ...purchase,
  ...withdrawal,
  common: { ...accounts.common, ...purchase.common, ...withdrawal.common },
} as const;
