// What customers change about themselves.
import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { confirmAccounts, isConfirmedAccount, updateBankAccount, type BankAccount } from './bankAccounts.ts';

interface BankInput {
  input?: BankAccount | null;
}

export const profile = defineDomain({
  catchUp: confirmAccounts,
  resolvers: {
    app: {
      Mutation: {
        update_my_bank: (
          _,
          { input, accept_unsupported }: BankInput & { accept_unsupported?: boolean | null },
          context,
        ) => updateBankAccount(context.store, callerOf(context), input ?? {}, !!accept_unsupported),
        verify_bank_info: (_, { input }: BankInput, context) =>
          isConfirmedAccount(context.store, callerOf(context), input ?? {}),
      },
    },
  },
});
