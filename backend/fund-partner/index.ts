import { sentBackTo } from '../bank/unasked.ts';
import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { unitPriceOf } from '../funds/prices.ts';
import { sumOf, valueAt } from '../funds/records.ts';
import { awaitedTransfers, endUnpaid, paidInto } from './buying.ts';
import { serveContract } from './contract.ts';
import { trade } from './market.ts';
import { decideAccounts } from './opening.ts';
import { accountOf, holdingsOf, ordersOf, stateOf, type Order } from './records.ts';
import { resolvers } from './resolvers.ts';

const heldIn = (store: Store, order: Order) => {
  if (order.type === 'SUBSCRIPTION') return paidInto(store, order);
  return order.status === 'PROCESSING' ? valueAt(unitPriceOf(store, order.fundCode), order.lots) : 0;
};

export const fundPartner = defineDomain({
  resolvers: { stock: resolvers },
  routes: { '/fund-contracts/': serveContract },
  catchUp: (store) => {
    decideAccounts(store);
    endUnpaid(store);
    trade(store);
  },
  awaits: awaitedTransfers,
  owns: (store) =>
    stateOf(store).orders.flatMap((order) => (order.type === 'SUBSCRIPTION' ? sentBackTo(store, order) : [])),
  holds: (store, customerId) =>
    sumOf([
      ...holdingsOf(store, customerId).map(({ lots, fundCode }) =>
        valueAt(unitPriceOf(store, fundCode), lots),
      ),
      ...ordersOf(store, customerId).map((order) => heldIn(store, order)),
    ]),
  controls: (store: Store) => ({
    /** What a customer has there, as the back end keeps it. Tests hold the partner back as "fund partner". */
    records: ({ customerId }: { customerId: string }) => ({
      account: accountOf(store, customerId),
      holdings: holdingsOf(store, customerId),
      orders: ordersOf(store, customerId),
    }),
    /** From now on the partner refuses the customer's account and orders; without a reason no longer. */
    refuse: ({ customerId, reason }: { customerId: string; reason?: string }) => {
      const { refusals } = stateOf(store);
      if (reason === undefined) refusals.delete(customerId);
      else refusals.set(customerId, reason);
    },
  }),
});
