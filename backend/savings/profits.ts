import type { Store } from '../frame/store.ts';
import { notify } from '../notifications/notify.ts';
import { payDueProfits } from './flexible.ts';
import { freshMovements } from './movements.ts';

/** Pays the profits that are due, and tells of them: once for all packages that received theirs at the same time. */
export const payAndTellProfits = (store: Store) => {
  payDueProfits(store);
  const profits = freshMovements(store).filter(({ description }) => description === 'savings_interest');
  for (const [first, ...others] of Map.groupBy(
    profits,
    ({ customerId, at }) => `${customerId} ${at}`,
  ).values()) {
    if (!first) continue;
    const { customerId, at } = first;
    const amount = others.reduce((sum, profit) => sum + profit.amount, first.amount);
    notify(store, customerId, 'month_profit', { amount, link: `fs-transaction-detail/${first.id}`, at });
  }
};
