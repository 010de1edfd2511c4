import type { Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { seededCustomers } from '../identity/seeds.ts';
import { contractPath } from './contract.ts';
import { createOrder, payOrder, type NewOrder } from './orders.ts';
import { FLEXIBLE_OFFER } from './products.ts';
import { payAndTellProfits } from './profits.ts';
import { grantReward } from './rewards.ts';
import { beginTerm, termAccount } from './term.ts';

interface Saved extends NewOrder {
  daysAgo: number;
}

const flexible = (amount: number, daysAgo: number): Saved => ({
  kind: 'fs',
  productPid: FLEXIBLE_OFFER.id,
  amount,
  daysAgo,
});
const term = (productPid: string, amount: number, daysAgo: number): Saved => ({
  kind: 'ts',
  productPid,
  amount,
  daysAgo,
});

const HOLDINGS: [id: string, savings: Saved[], reward: number][] = [
  [seededCustomers.invested.id, [flexible(12_500_000, 62), term('ts-6m', 30_000_000, 41)], 0],
  [seededCustomers.premium.id, [flexible(280_000_000, 120), term('ts-12m', 950_000_000, 200)], 300_000],
  [seededCustomers.blockedPin.id, [flexible(4_000_000, 15)], 0],
  [seededCustomers.fourDigitPin.id, [flexible(2_200_000, 30)], 0],
];

export const seedSavings = (store: Store) => {
  for (const customer of store.customers.values()) {
    const { contract_signed_at: created_at } = customer;
    if (created_at) customer.documents = [{ url: contractPath(store, customer), created_at }];
  }
  for (const [id, saved, reward] of HOLDINGS) {
    const customer = store.customers.get(id);
    if (!customer) continue;
    for (const { daysAgo, ...wish } of saved) {
      // Bought on that day, so that it has earned since.
      store.clock.advance(-daysAgo * DAY);
      const order = createOrder(store, customer, wish);
      order.declaredAt = order.createdAt;
      payOrder(store, customer, order, order.content);
      // The same profit every day, whichever weekday that one was.
      const account = termAccount(store, order.partId);
      if (account) beginTerm(account, order.createdAt);
      store.clock.advance(daysAgo * DAY);
    }
    if (reward) grantReward(store, customer, reward);
  }
  payAndTellProfits(store);
};
