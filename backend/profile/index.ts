// What customers change about themselves.
import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { updateAddress } from './addresses.ts';
import { confirmAccounts, isConfirmedAccount, updateBankAccount } from './bankAccounts.ts';

export const profile = defineDomain({
  catchUp: confirmAccounts,
  resolvers: {
    app: {
      Mutation: {
        update_my_address: (_, { input }, context) => updateAddress(callerOf(context), input ?? {}),
        update_my_bank: (_, { input, accept_unsupported }, context) =>
          updateBankAccount(context.store, callerOf(context), input ?? {}, !!accept_unsupported),
        verify_bank_info: (_, { input }, context) =>
          isConfirmedAccount(context.store, callerOf(context), input ?? {}),
      },
    },
  },
});
