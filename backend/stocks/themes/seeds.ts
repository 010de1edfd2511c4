import type { Store } from '../../frame/store.ts';
import { DAY } from '../../frame/workingDays.ts';
import { seededCustomers } from '../../identity/seeds.ts';
import { endOf, subscriptionsOf } from './subscriptions.ts';

/** Who holds a basket has paid for it. */
export const seedThemes = (store: Store) => {
  const { id: customerId } = seededCustomers.investor;
  const startedAt = store.clock.now() - 29 * DAY;
  subscriptionsOf(store).subscriptions.push({
    id: 'theme-subscription-seeded',
    customerId,
    themeId: 'theme-banks',
    planId: 'theme-banks-year',
    createdAt: startedAt,
    changedAt: startedAt,
    startedAt,
    endsAt: endOf(startedAt, 'YEAR'),
    unsubscribedAt: null,
  });
};
