import { defineDomain, mergeResolvers } from '../../frame/domain.ts';
import { refuse } from '../../frame/errors.ts';
import type { Store } from '../../frame/store.ts';
import { awaitedDeposits, moveCash, openAccount } from './accounts.ts';
import { dropOrder } from './book.ts';
import { broker, brokerCodes } from './broker.ts';
import { sentBrokerCode } from './brokerCodes.ts';
import { matchOrders } from './matching.ts';
import { olderService } from './olderService.ts';
import { orderService } from './orderService.ts';
import { partner } from './partner.ts';
import { leavingOf, payWithdrawals } from './payouts.ts';
import { placeLimitOrder } from './placing.ts';
import { cashIn, ordersOf, stateOf, type AccountKind } from './records.ts';
import { seedTrading } from './seeds.ts';
import { REPORTS_FOLDER, serveReport } from './terminations.ts';
import { heldInStocks } from './values.ts';

interface Whose {
  customerId: string;
  account: AccountKind;
}

const accountFor = (store: Store, { customerId, account }: Whose) =>
  openAccount(store, store.customers.get(customerId) ?? refuse('user_not_found'), account);

export const trading = defineDomain({
  resolvers: {
    stock: mergeResolvers([orderService, partner]),
    'frs-stock': mergeResolvers([olderService, brokerCodes]),
    'ws-stock': broker,
  },
  routes: { [REPORTS_FOLDER]: serveReport },
  seed: seedTrading,
  catchUp: (store) => {
    matchOrders(store);
    payWithdrawals(store);
  },
  awaits: awaitedDeposits,
  holds: (store, customerId) => heldInStocks(store, customerId) + leavingOf(store, customerId),
  controls: (store: Store) => ({
    /** An account as the back end keeps it; it is opened when there is none. */
    records: (whose: Whose) => {
      const account = accountFor(store, whose);
      return { account, cash: cashIn(store, account), orders: ordersOf(store, account.id) };
    },
    /** Money comes into an account. */
    deposit: ({ amount, ...whose }: Whose & { amount: number }) =>
      moveCash(store, accountFor(store, whose), { type: 'DEPOSIT', amount, message: 'Nạp tiền' }),
    /** An order with a price of its own, at the broker or the partner. It is filled once the market has that price. */
    placeLimitOrder: ({ customerId, account, ...wish }: Whose & Parameters<typeof placeLimitOrder>[2]) =>
      placeLimitOrder(store, accountFor(store, { customerId, account }), wish),
    /** The exchange ends all orders of a customer that it would fill; without a status no longer. */
    refuse: ({ customerId, status }: { customerId: string; status?: 'REJECTED' | 'EXPIRED' }) => {
      const { refused } = stateOf(store);
      if (status) refused.set(customerId, status);
      else refused.delete(customerId);
    },
    /** An open order ends now. */
    endOrder: ({ id, status }: { id: string; status: 'REJECTED' | 'EXPIRED' }) =>
      dropOrder(store, stateOf(store).orders.get(id) ?? refuse('order_not_found'), status),
    /** The code with which an order at the broker is cancelled. */
    sentCode: ({ customerId }: { customerId: string }) => sentBrokerCode(store, customerId),
  }),
});
