// What customers change about themselves.
import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { hasPassword } from '../identity/accounts.ts';
import { deactivate, updatePassword } from './accounts.ts';
import { updateAddress } from './addresses.ts';
import { confirmAccounts, isConfirmedAccount, updateBankAccount } from './bankAccounts.ts';
import { openRequest, receivedFeedback, receiveFeedback } from './feedback.ts';
import { recogniseReturns } from './returns.ts';

export const profile = defineDomain({
  // Runs with store.catchUp(). Bank accounts whose check was held back turn verified here, and
  // customers who came back with a known card are recognised, so neither needs a request from the
  // customer.
  catchUp: (store) => {
    confirmAccounts(store);
    recogniseReturns(store);
  },
  resolvers: {
    app: {
      Mutation: {
        // A missing input becomes an empty object, so the function behind it answers with its own
        // refusal instead of failing on null.
        update_my_address: (_, { input }, context) => updateAddress(callerOf(context), input ?? {}),
        // accept_unsupported may be null or left out; both count as false, and a bank that gets no
        // payouts is then refused.
        update_my_bank: (_, { input, accept_unsupported }, context) =>
          updateBankAccount(context.store, callerOf(context), input ?? {}, !!accept_unsupported),
        // Only asks: unlike update_my_bank it stores nothing and warns nobody, and it answers with
        // true or false instead of a reason.
        verify_bank_info: (_, { input }, context) =>
          isConfirmedAccount(context.store, callerOf(context), input ?? {}),
        update_my_pw: (_, { input }, context) =>
          updatePassword(context.store, callerOf(context), input ?? {}),
        deactivate: (_, __, context) => deactivate(context.store, callerOf(context)),
      },
      User: {
        has_password: (customer, _, { store }) => hasPassword(store, customer),
      },
    },
    'frs-stock': {
      Mutation: {
        // Without files the request is still opened and gets its token, only with an empty list of
        // upload addresses. The origin goes in front of each path, as the app needs whole
        // addresses.
        generate_feedback_request: (_, { files }, context) =>
          openRequest(context.store, callerOf(context), files ?? [], context.origin),
      },
    },
  },
  routes: { '/feedback': receiveFeedback },
  // Gives tests the received list as control.profile.feedback(), since customers have no query for
  // it.
  controls: (store: Store) => ({
    /** What customers have written about the app, as the webhook got it. */
    feedback: () => receivedFeedback(store),
  }),
});
