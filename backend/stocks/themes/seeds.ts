/*
 * Gives the seeded investor a yearly subscription to the banks basket that began 29 days before
 * the store's present. The money goes through request and pay as a customer's would, dated back to
 * the start, while the subscription itself is entered directly, with no wait and no notice.
 */
import type { Store } from '../../frame/store.ts';
import { DAY } from '../../frame/workingDays.ts';
import { seededCustomers } from '../../identity/seeds.ts';
import { endOf, pay, plansOf, request, subscriptionsOf } from './subscriptions.ts';

/** Whoever holds a basket has paid for it. */
export const seedThemes = (store: Store) => {
  const { id: customerId } = seededCustomers.investor;
  const startedAt = store.clock.now() - 29 * DAY;
  const themeId = 'theme-banks';
  const { id: planId, cost: amount } = plansOf({ id: themeId }).find(({ type }) => type === 'YEAR')!;
  const payment = request(store, { customerId, themeId, planId, amount, createdAt: startedAt });
  pay(store, payment, startedAt);
  subscriptionsOf(store).subscriptions.push({
    id: payment.id.replace('payment', 'subscription'),
    customerId,
    themeId,
    planId,
    createdAt: startedAt,
    changedAt: startedAt,
    startedAt,
    endsAt: endOf(startedAt, 'YEAR'),
    unsubscribedAt: null,
  });
};
