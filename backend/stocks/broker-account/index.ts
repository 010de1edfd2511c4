// The customer's way into the full account at the broker, and that of the money in and out.
import { callerOf } from '../../frame/context.ts';
import { defineDomain, type Resolvers } from '../../frame/domain.ts';
import type { Store } from '../../frame/store.ts';
import { applyAtBroker, openingOf } from '../trading/brokerApplications.ts';
import { accountOf } from '../trading/records.ts';
import { awaitedDeposits, receivingBanks } from './banks.ts';
import { decide, noteSeen, PREFIX, refuseCustomer, reportCheck } from './opening.ts';
import { servePages } from './pages.ts';
import { brokerHotlines } from './withdrawals.ts';

const resolvers: Resolvers<'ws-stock'> = {
  Query: { get_bank_list: () => ({ docs: receivingBanks() }) },
  Mutation: {
    create_stock_account: (_, __, context) => {
      const { store } = context;
      const customer = callerOf(context);
      if (!accountOf(store, customer, 'broker')) applyAtBroker(store, customer);
      return {
        status: openingOf(store, customer)?.status ?? null,
        is_blocked: false,
        error_message: null,
      };
    },
    update_stock_account: (_, { input }, context) => {
      const { store } = context;
      const customer = callerOf(context);
      const { ekyc_status, is_first_approval_visit } = input ?? {};
      if (is_first_approval_visit === false) noteSeen(store, customer);
      if (!accountOf(store, customer, 'broker')) {
        const application = applyAtBroker(store, customer);
        // The broker has the signature itself, and needs no word of the app's.
        if (ekyc_status) reportCheck(store, application, ekyc_status);
      }
      return { status: openingOf(store, customer)?.status ?? null };
    },
  },
};

export const brokerAccount = defineDomain({
  resolvers: { 'ws-stock': resolvers },
  routes: { [PREFIX]: servePages },
  catchUp: decide,
  awaits: awaitedDeposits,
  hotlines: brokerHotlines,
  controls: (store: Store) => ({
    /** The broker won't open an account for this customer. */
    refuse: ({ customerId }: { customerId: string }) => refuseCustomer(store, customerId),
  }),
});
