// What the back end keeps of each customer's savings at the partner.
import { Followers } from '../frame/followers.ts';
import { definePassingState, defineState, type Store } from '../frame/store.ts';
import { balanceOf } from '../ledger/ledger.ts';
import type { ReceiveMethod } from '../schema/generated/stock.d.ts';

export interface Account {
  id: string;
  customerId: string;
  status: 'PROCESSING' | 'APPROVED' | 'REJECTED' | 'BLOCKED';
  reason: string | null;
  createdAt: number;
  updatedAt: number;
  /** When the customer's code was right: from then on the partner decides. */
  confirmedAt?: number;
  /** Where the customer's transfers arrive. */
  number: string;
}

export interface Contract {
  id: string;
  code: string;
  customerId: string;
  productId: string;
  /** What it was opened with. */
  amount: number;
  /** Of the running term. */
  promotionRate: number;
  /** It was opened with the promotion. */
  isPromoted?: boolean;
  status: 'NEW' | 'PROCESSING' | 'APPROVED' | 'TERMINATED' | 'EXPIRED' | 'FAILED';
  createdAt: number;
  updatedAt: number;
  /** Of the running term. */
  startedAt?: number;
  maturesAt?: number;
  maturedAt?: number;
  terminatedAt?: number;
}

export interface Transaction {
  id: string;
  customerId: string;
  contractId: string | null;
  type: 'OPEN' | 'DEPOSIT' | 'INTEREST' | 'TAX' | 'WITHDRAWAL' | 'TERMINATION';
  status: 'NEW' | 'PENDING' | 'SUCCESS' | 'FAILED' | 'EXPIRED' | 'CANCELLED';
  /** What reaches or leaves the customer. */
  amount: number;
  /** Of it, what was saved. */
  principal: number;
  profit: number;
  tax: number;
  /** What a transfer has to say to be matched. */
  content: string | null;
  receiveMethod: ReceiveMethod | null;
  createdAt: number;
  updatedAt: number;
  /** When the customer's money arrived. */
  depositedAt?: number;
  /** When the customer confirmed that money goes out. */
  confirmedAt?: number;
}

export const stateOf = defineState('partner-savings', () => ({
  /** By customer, as the next two. */
  accounts: new Map<string, Account>(),
  /** The withdrawal that the customer's latest code was sent for. */
  codeFor: new Map<string, string>(),
  /** Why the partner refuses what this customer asks for: for tests. */
  refusals: new Map<string, string>(),
  contracts: [] as Contract[],
  transactions: [] as Transaction[],
  maintenance: [] as { code: string; from: string; to: string }[],
}));

export const followersOf = definePassingState(() => ({
  contracts: new Followers<Contract>(),
  /** By contract. */
  transactions: new Followers<Transaction>(),
}));

export const accounts = {
  /** What is in no contract. */
  idle: (customerId: string) => `partner:${customerId}`,
  contract: (id: string) => `partner-contract:${id}`,
};

export const heldIn = (store: Store, { id }: Contract) => balanceOf(store, accounts.contract(id));

export const contractsOf = (store: Store, customerId: string) =>
  stateOf(store).contracts.filter((contract) => contract.customerId === customerId);

export const transactionsOf = (store: Store, customerId: string) =>
  stateOf(store).transactions.filter((transaction) => transaction.customerId === customerId);

export const changeContract = (store: Store, contract: Contract, change: Partial<Contract>) => {
  Object.assign(contract, { updatedAt: store.clock.now(), ...change });
  followersOf(store).contracts.tell(contract.id, contract);
};

export const changeTransaction = (store: Store, transaction: Transaction, change: Partial<Transaction>) => {
  Object.assign(transaction, { updatedAt: store.clock.now(), ...change });
  if (transaction.contractId) followersOf(store).transactions.tell(transaction.contractId, transaction);
};

type New = Pick<Transaction, 'customerId' | 'contractId' | 'type' | 'status' | 'amount'> &
  Partial<Transaction>;

export const recordTransaction = (store: Store, { createdAt = store.clock.now(), ...given }: New) => {
  const { transactions } = stateOf(store);
  const transaction: Transaction = {
    principal: given.amount,
    profit: 0,
    tax: 0,
    content: null,
    receiveMethod: null,
    createdAt,
    updatedAt: createdAt,
    ...given,
    id: `kafi-transaction-${26_000_001 + transactions.length}`,
  };
  transactions.push(transaction);
  return transaction;
};
