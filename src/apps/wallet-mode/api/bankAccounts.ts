import { postOnce } from './calls';
import { zlpApiClient, type CallOptions } from './client';
import type { WalletUser } from './records';

interface NewAccount {
  bankCode: string;
  accountNumber: string;
}

const bare = (accountNumber: string) => accountNumber.replace(/\s/g, '').toUpperCase();

/** Adds an account to which withdrawals can be paid. */
export const addBankAccount = (account: NewAccount, headers: CallOptions['headers']) =>
  postOnce<{ accountNumber?: string }>(
    '/user/update-bank-account',
    { ...account },
    {
      headers,
      lookUp: async () => {
        const { bankAccounts } = await zlpApiClient.get<WalletUser>('/user');
        return bankAccounts?.find(
          ({ accountNumber, bankCode }) =>
            accountNumber === bare(account.accountNumber) && bankCode === account.bankCode,
        );
      },
      idOf: ({ accountNumber }) => accountNumber,
    },
  );
