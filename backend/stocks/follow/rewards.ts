// What the first steps with stocks earn: opening the own account, the first money in it, the first shares.
import type { Customer } from '../../frame/customer.ts';
import { defineState, type Store } from '../../frame/store.ts';
import type { StockUserRewardStatus } from '../../schema/generated/frs-stock.d.ts';
import { accountOf, ordersOf, stateOf } from '../trading/records.ts';

export const STEPS = ['CREATE_FRS_ACCOUNT', 'FRS_DEPOSIT', 'BUY_FRS_STOCK'] as const;
export type Step = (typeof STEPS)[number];

/** The rewards that customers have claimed: customer and step. */
const claimed = defineState('stocks.rewards', () => new Set<string>());

/** Which of the steps a customer has taken. */
export const stepsOf = (store: Store, customer: Pick<Customer, 'id'>): Record<Step, boolean> => {
  const account = accountOf(store, customer, 'own');
  const moves = stateOf(store).cash.filter(({ accountId }) => accountId === account?.id);
  return {
    CREATE_FRS_ACCOUNT: !!account,
    FRS_DEPOSIT: moves.some(({ type, status }) => type === 'DEPOSIT' && status === 'SUCCESS'),
    BUY_FRS_STOCK: !!account && ordersOf(store, account.id).some(({ side, fill }) => side === 'BUY' && fill),
  };
};

/** The reward for opening the account is paid at once. */
const statusOf = (store: Store, { id }: Pick<Customer, 'id'>, step: Step, isTaken: boolean) => {
  if (!isTaken) return 'IN_PROGRESS';
  return step === 'CREATE_FRS_ACCOUNT' || claimed(store).has(`${id} ${step}`) ? 'CLAIMED' : 'CLAIMABLE';
};

export const rewardsOf = (store: Store, customer: Pick<Customer, 'id'>) => {
  const taken = stepsOf(store, customer);
  return STEPS.map((step): { step: Step; status: StockUserRewardStatus } => ({
    step,
    status: statusOf(store, customer, step, taken[step]),
  }));
};
