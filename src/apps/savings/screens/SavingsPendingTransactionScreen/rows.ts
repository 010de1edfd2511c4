import type { useFSTransactions, useTSTransactions } from '@/core/savings';
import type { PendingTransaction } from '@/libs/ui';

type Entry<Pages extends () => { data?: { docs: unknown[] } }> = NonNullable<
  ReturnType<Pages>['data']
>['docs'][number];
export type FSOrder = Entry<typeof useFSTransactions>;
export type TSOrder = Entry<typeof useTSTransactions>;

export type PendingRow = Required<PendingTransaction>;

/** The payment of a flexible order goes by its package. */
export const flexibleRow = (order: FSOrder, name: string): PendingRow => ({
  id: order.investment_package?.id ?? '',
  amount: order.amount ?? 0,
  name,
  rate: order.investment_package?.offer?.net_interest_rate ?? null,
  rewardAmount: order.reward_amount ?? 0,
  accountPid: '',
  duration: 0,
  productPid: '',
});

export const termRow = ({ pid, amount, rewardAmount, account }: TSOrder): PendingRow => ({
  id: pid ?? '',
  amount: amount ?? 0,
  name: account?.product?.name ?? '',
  rate: account?.product?.matureInterestRate?.interestRate ?? null,
  rewardAmount: rewardAmount ?? 0,
  accountPid: account?.pid ?? '',
  duration: account?.product?.matureInterestRate?.duration ?? 0,
  productPid: account?.product?.pid ?? '',
});
