import { savedFor } from '../bank/unasked.ts';
import { defineDomain, mergeResolvers } from '../frame/domain.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { readBooks } from '../ledger/ledger.ts';
import { challengeResolvers } from './challenge.ts';
import { serveContract } from './contract.ts';
import { allOrders, awaitedTransfers, cancelExpired, cancelOrder } from './orders.ts';
import { payDueProfits } from './flexible.ts';
import { allSavings } from './balances.ts';
import { flexibleResolvers } from './flexibleResolvers.ts';
import { payWithdrawals } from './payouts.ts';
import { resolvers } from './resolvers.ts';
import { grantReward } from './rewards.ts';
import { seedSavings } from './seeds.ts';
import { settleMatured } from './term.ts';
import { termResolvers } from './termResolvers.ts';
import { approveTermWithdrawal, rejectTermWithdrawal, termWithdrawalsOf } from './termWithdrawals.ts';
import { approveWithdrawal, rejectWithdrawal, setWithdrawalFee, withdrawalsOf } from './withdrawals.ts';

const customerOf = (store: Store, id: string) => store.customers.get(id) ?? refuse('customer_not_found');

export const savings = defineDomain({
  resolvers: { app: mergeResolvers([resolvers, flexibleResolvers, termResolvers, challengeResolvers]) },
  routes: { '/contracts/': serveContract },
  seed: seedSavings,
  catchUp: (store) => {
    cancelExpired(store);
    payWithdrawals(store);
    settleMatured(store);
  },
  awaits: awaitedTransfers,
  owns: (store) => allOrders(store).map((order) => savedFor(store, order)),
  holds: allSavings,
  controls: (store: Store) => ({
    cancelOrder: ({ id }: { id: string }) => {
      const order = allOrders(store).find((one) => one.id === id) ?? refuse('order_not_found');
      cancelOrder(store, customerOf(store, order.customerId), order);
    },
    grantReward: ({ customerId, amount }: { customerId: string; amount: number }) =>
      grantReward(store, customerOf(store, customerId), amount),
    /** A customer's orders, as the back end keeps them. */
    orders: ({ customerId }: { customerId: string }) =>
      allOrders(store).filter((order) => order.customerId === customerId),
    /** A customer's withdrawals from flexible savings; they are paid by themselves unless "payouts" are held. */
    withdrawals: ({ customerId }: { customerId: string }) => withdrawalsOf(store, customerId),
    approveWithdrawal: ({ id }: { id: string }) => approveWithdrawal(store, id),
    rejectWithdrawal: ({ id }: { id: string }) => rejectWithdrawal(store, id),
    setWithdrawalFee: ({ rate }: { rate: number }) => setWithdrawalFee(store, rate),
    /** The same for term savings. */
    termWithdrawals: ({ customerId }: { customerId: string }) => termWithdrawalsOf(store, customerId),
    approveTermWithdrawal: ({ pid }: { pid: string }) => approveTermWithdrawal(store, pid),
    rejectTermWithdrawal: ({ pid }: { pid: string }) => rejectTermWithdrawal(store, pid),
    books: () => {
      payDueProfits(store);
      return readBooks(store);
    },
  }),
});
