// What the first steps with stocks earn: opening the own account, the first money in it, the first shares.
import type { Customer } from '../../frame/customer.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { formerAccounts } from '../../identity/former.ts';
import { grantReward } from '../../savings/rewards.ts';
import type { StockUserRewardStatus } from '../../schema/generated/frs-stock.d.ts';
import { openAccount } from '../trading/accounts.ts';
import { accountOf, ordersOf, stateOf } from '../trading/records.ts';
import { hasEnded } from '../trading/terminations.ts';

export const STEPS = {
  CREATE_FRS_ACCOUNT: {
    amount: 10_000,
    done: { vi: 'Đã mở tài khoản chứng khoán', en: 'You have opened a stock account' },
    todo: { vi: 'Mở tài khoản chứng khoán Mavelo', en: 'Open a Mavelo stock account' },
    description: 'stock.gift.create_account_description',
  },
  FRS_DEPOSIT: {
    amount: 20_000,
    done: { vi: 'Đã nạp tiền lần đầu', en: 'You have put in your first money' },
    todo: { vi: 'Nạp tiền vào tài khoản chứng khoán Mavelo', en: 'Put money into your Mavelo stock account' },
    description: 'stock.gift.deposit_description',
  },
  BUY_FRS_STOCK: {
    amount: 30_000,
    done: { vi: 'Đã mua cổ phiếu đầu tiên', en: 'You have bought your first shares' },
    todo: { vi: 'Mua cổ phiếu đầu tiên tại Mavelo', en: 'Buy your first shares at Mavelo' },
    description: 'stock.gift.purchase_description',
  },
} as const;
export type Step = keyof typeof STEPS;

/** The rewards that customers have claimed: customer and step. */
const claimed = defineState('stocks.rewards', () => new Set<string>());

/** Which of the steps a customer has taken. */
export const stepsOf = (store: Store, customer: Pick<Customer, 'id'>): Record<Step, boolean> => {
  const account = accountOf(store, customer, 'own');
  const moves = stateOf(store).cash.filter(({ accountId }) => accountId === account?.id);
  return {
    CREATE_FRS_ACCOUNT: !!account,
    FRS_DEPOSIT: moves.some(({ type, status }) => type === 'DEPOSIT' && status === 'SUCCESS'),
    BUY_FRS_STOCK:
      !!account &&
      ordersOf(store, account.id).some(({ side, origin, fill }) => side === 'BUY' && origin === 'I' && fill),
  };
};

/** The reward for opening the account is paid at once. */
const isRewarded = (store: Store, id: string, step: Step) =>
  step === 'CREATE_FRS_ACCOUNT'
    ? stepsOf(store, { id })[step] || hasEnded(store, { id })
    : claimed(store).has(`${id} ${step}`);

const wasRewardedBefore = (store: Store, id: string, step: Step) =>
  formerAccounts(store, id).some((one) => isRewarded(store, one, step));

/** The opening is rewarded once, also when that account has ended. */
const isOver = (store: Store, id: string, step: Step) =>
  wasRewardedBefore(store, id, step) || (step === 'CREATE_FRS_ACCOUNT' && hasEnded(store, { id }));

/** What a customer can earn. */
export const stepsFor = (store: Store, { id }: Pick<Customer, 'id'>) =>
  (Object.keys(STEPS) as Step[]).filter((step) => !isOver(store, id, step));

const statusOf = (store: Store, { id }: Pick<Customer, 'id'>, step: Step, isTaken: boolean) => {
  if (wasRewardedBefore(store, id, step)) return 'CLAIMED';
  if (!isTaken) return 'IN_PROGRESS';
  return isRewarded(store, id, step) ? 'CLAIMED' : 'CLAIMABLE';
};

/** What an account was rewarded with for steps that its holder had been rewarded for before. */
export const rewardedAgain = (store: Store, id: string) =>
  (Object.keys(STEPS) as Step[])
    .filter((step) => isRewarded(store, id, step) && wasRewardedBefore(store, id, step))
    .reduce((sum, step) => sum + STEPS[step].amount, 0);

export const rewardsOf = (store: Store, customer: Pick<Customer, 'id'>) => {
  const taken = stepsOf(store, customer);
  return (Object.keys(STEPS) as Step[]).map((step): { step: Step; status: StockUserRewardStatus } => ({
    step,
    status: statusOf(store, customer, step, taken[step]),
  }));
};

/** Pays the reward of a step that was taken; answers whether there was one to claim. */
export const claimReward = (store: Store, customer: Customer, wanted: string) => {
  const reward = rewardsOf(store, customer).find(({ step }) => step === wanted);
  if (reward?.status !== 'CLAIMABLE') return false;
  claimed(store).add(`${customer.id} ${reward.step}`);
  grantReward(store, customer, STEPS[reward.step].amount);
  return true;
};

/** Opens the customer's own stock account, which is rewarded; whoever has one keeps it. */
export const openOwnAccount = (store: Store, customer: Customer) => {
  const known = accountOf(store, customer, 'own');
  if (known) return known;
  if (!isOver(store, customer.id, 'CREATE_FRS_ACCOUNT'))
    grantReward(store, customer, STEPS.CREATE_FRS_ACCOUNT.amount);
  return openAccount(store, customer, 'own');
};
