import { savedFor } from '../bank/unasked.ts';
import { defineDomain, mergeResolvers } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { balanceOf } from '../ledger/ledger.ts';
import { awaitedTransfers, decideContracts, renewMatured } from './contracts.ts';
import { accountOf, decideAccounts } from './opening.ts';
import { accounts, contractsOf, heldIn, stateOf, transactionsOf } from './records.ts';
import { resolvers } from './resolvers.ts';
import { recordResolvers } from './views.ts';
import { payWithdrawals } from './withdrawals.ts';

export const partnerSavings = defineDomain({
  resolvers: { stock: mergeResolvers([resolvers, recordResolvers]) },
  catchUp: (store) => {
    decideAccounts(store);
    decideContracts(store);
    payWithdrawals(store);
    renewMatured(store);
  },
  awaits: awaitedTransfers,
  // The partner takes all that reaches it. What was sent to us instead is saved here.
  owns: (store) =>
    stateOf(store).transactions.flatMap(({ customerId, content }) =>
      content ? savedFor(store, { customerId, content }) : [],
    ),
  holds: (store, customerId) =>
    balanceOf(store, accounts.idle(customerId)) +
    contractsOf(store, customerId).reduce((sum, contract) => sum + heldIn(store, contract), 0),
  controls: (store: Store) => ({
    /** What a customer has there, as the back end keeps it. */
    records: ({ customerId }: { customerId: string }) => ({
      account: accountOf(store, customerId),
      balance: balanceOf(store, accounts.idle(customerId)),
      contracts: contractsOf(store, customerId).map((contract) => ({
        ...contract,
        held: heldIn(store, contract),
      })),
      transactions: transactionsOf(store, customerId),
    }),
    /** From now on the partner refuses the customer's account, contracts and withdrawals; without a reason no longer. */
    refuse: ({ customerId, reason }: { customerId: string; reason?: string }) => {
      const { refusals } = stateOf(store);
      if (reason === undefined) refusals.delete(customerId);
      else refusals.set(customerId, reason);
    },
    /** Holds the opening of accounts or of contracts for a while. */
    maintain: (windows: { windows: { code: string; from: string; to: string }[] }) =>
      void (stateOf(store).maintenance = windows.windows),
  }),
});
