// What the wallet's customers hold: one savings account each, and its transactions.
import { midnight } from '../frame/workingDays.ts';
import { defineState, type Store } from '../frame/store.ts';
import { balanceOf } from '../ledger/ledger.ts';

export const SCHEME = {
  pid: 'wallet-daily',
  name: { vi: 'Số dư sinh lời', en: 'Earning balance' },
  productType: 'NFS',
  status: 'ACTIVE',
  /** A yearly fraction. */
  interestRate: 0.05,
};

export type Kind = 'DEPOSIT' | 'WITHDRAW' | 'INTEREST';

export interface WalletTransaction {
  pid: string;
  code: string;
  phone: string;
  description: Kind;
  status: 'PENDING' | 'SUCCESS' | 'FAILED';
  /** Whole dong. */
  totalAmount: number;
  createdAt: number;
  /** When a deposit ended that nobody had paid. */
  endedAt?: number;
  /** What a deposit earns, and from when. */
  rate: number | null;
  earnsFrom: number | null;
  /** What the transfer of a deposit has to say. */
  bankMemo: string | null;
}

export interface WalletAccount {
  pid: string;
  phone: string;
  /** What earns today: the money that has been there since its first minute. */
  earning: number;
  /** The start of the first day that has not earned yet. */
  day: number;
}

export const walletRecords = defineState('wallet.records', () => ({
  accounts: new Map<string, WalletAccount>(),
  transactions: [] as WalletTransaction[],
  maintenance: { deposit: false, withdraw: false },
}));

/** In the ledger. */
export const ledgerOf = {
  savings: (phone: string) => `wallet savings ${phone}`,
  /** On its way to the customer's bank. */
  payouts: (phone: string) => `wallet payouts ${phone}`,
};

export const savedBy = (store: Store, phone: string) => balanceOf(store, ledgerOf.savings(phone));

/** Opened with the first deposit. */
export const openAccount = (store: Store, phone: string) => {
  const { accounts } = walletRecords(store);
  const pid = `wallet-account-${accounts.size + 1}`;
  const account = accounts.get(phone) ?? { pid, phone, earning: 0, day: midnight(store.clock.now()) };
  accounts.set(phone, account);
  return account;
};

const LETTERS: Record<Kind, string> = { DEPOSIT: 'VN', WITHDRAW: 'VR', INTEREST: 'VL' };

export const record = (
  store: Store,
  {
    phone,
    description,
    ...facts
  }: Pick<WalletTransaction, 'phone' | 'description' | 'totalAmount'> & Partial<WalletTransaction>,
) => {
  const { transactions } = walletRecords(store);
  const number = 510_001 + transactions.length;
  const transaction: WalletTransaction = {
    pid: `wallet-transaction-${number}`,
    code: `${LETTERS[description]}${number}`,
    phone,
    description,
    status: 'PENDING',
    createdAt: store.clock.now(),
    rate: null,
    earnsFrom: null,
    bankMemo: null,
    ...facts,
  };
  transactions.push(transaction);
  return transaction;
};

/** The latest first. */
export const transactionsOf = (store: Store, phone: string) =>
  walletRecords(store)
    .transactions.filter((one) => one.phone === phone)
    .toReversed()
    .toSorted((one, other) => other.createdAt - one.createdAt);
