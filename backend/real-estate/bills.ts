// What customers are asked to transfer.
import type { Customer } from '../frame/customer.ts';
import type { Store } from '../frame/store.ts';
import { balanceOf, move } from '../ledger/ledger.ts';
import { accounts as savings } from '../savings/accounts.ts';
import { showReward } from '../savings/rewards.ts';
import { accounts, stateOf, type Bill } from './records.ts';

interface NewBill extends Pick<Bill, 'id' | 'content' | 'sentAt' | 'buyRequestId' | 'packageId'> {
  total: number;
  /** The reward pays what it can. */
  usesReward: boolean;
}

/**
 * Splits the total between a transfer and the reward, so that amount and rewardAmount together are
 * the total: with a total of 500 and 120 in the reward account, 380 are asked for and 120 come
 * from the reward.
 */
export const askFor = (store: Store, customer: Customer, { total, usesReward, ...wish }: NewBill): Bill => {
  const rewardAmount = usesReward ? Math.min(total, balanceOf(store, savings.reward(customer.id))) : 0;
  const bill: Bill = {
    ...wish,
    customerId: customer.id,
    amount: total - rewardAmount,
    rewardAmount,
    createdAt: store.clock.now(),
  };
  const memo = `${bill.content} reward`;
  // The reward's part waits in the bill's own account from now on, so a later bill can't spend it
  // as well.
  move(store, { from: savings.reward(customer.id), to: accounts.bill(bill.id), amount: rewardAmount, memo });
  showReward(store, customer);
  stateOf(store).bills.push(bill);
  return bill;
};

/** Nothing is asked for any more; the reward goes back. */
export const endBill = (store: Store, bill: Bill, at = store.clock.now()) => {
  // Call this once for a bill: each call moves the whole rewardAmount back.
  bill.endedAt = at;
  const memo = `${bill.content} ended`;
  const [from, to] = [accounts.bill(bill.id), savings.reward(bill.customerId)];
  move(store, { from, to, amount: bill.rewardAmount, memo });
  // The ledger is put right even if the store has no customer with this id; only the display is
  // left out then.
  const customer = store.customers.get(bill.customerId);
  if (customer) showReward(store, customer);
};
