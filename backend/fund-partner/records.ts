// What the fund partner keeps of each customer.
import type { BankInfo } from '../frame/customer.ts';
import { defineState, type Store } from '../frame/store.ts';
import type { Lot } from '../funds/records.ts';

export interface Account {
  id: string;
  customerId: string;
  /** What the partner says to the registration. */
  action: 'PENDING' | 'APPROVED' | 'REJECTED';
  reason: string | null;
  createdAt: number;
  updatedAt: number;
  number: string;
  /** Where its money goes, as registered: a new account at Mavelo changes nothing here. */
  bank: BankInfo | null;
  /** Where its contract is read. */
  contract: string;
  /** The code that was sent for the signature. */
  code?: { digits: string; expiresAt: number };
  /** From then on the customer can trade. */
  signedAt?: number;
  /** What the codes of its orders follow from. */
  key: string;
  /** When a higher limit was asked for. */
  upgradeAskedAt?: number;
}

/** What a customer has of one fund. Units that an order sells are in that order. */
export interface Holding {
  id: string;
  customerId: string;
  fundCode: string;
  createdAt: number;
  lots: Lot[];
}

interface AnyOrder {
  id: string;
  customerId: string;
  holdingId: string;
  fundCode: string;
  status: 'NEW' | 'PROCESSING' | 'SUCCESS' | 'FAILED' | 'EXPIRED';
  createdAt: number;
  updatedAt: number;
  /** When the batch closes that it is traded in. */
  closesAt?: number;
  /** Once it is traded: what a unit cost, in dong with two decimals, and how many there were. */
  nav?: number;
  units?: number;
  /** Whole dong, as all amounts. */
  value?: number;
  fee?: number;
}

export interface Subscription extends AnyOrder {
  type: 'SUBSCRIPTION';
  amount: number;
  /** What a transfer must say. */
  content: string;
  target: 'INTERNAL' | 'EXTERNAL';
  receivedAt?: number;
}

export interface Redemption extends AnyOrder {
  type: 'REDEMPTION';
  lots: Lot[];
  closesAt: number;
  tax?: number;
  /** What the customer is paid. */
  proceeds?: number;
}

export type Order = Subscription | Redemption;

export const stateOf = defineState('fund-partner.books', () => ({
  /** By customer, as the next two. */
  accounts: new Map<string, Account>(),
  /** Where the customer's latest selfie is sent to, and where it lies then. */
  selfies: new Map<string, { address: string; path: string }>(),
  /** Why the partner refuses this customer's account and orders: for tests. */
  refusals: new Map<string, string>(),
  holdings: [] as Holding[],
  orders: [] as Order[],
}));

export const accountOf = (store: Store, customerId: string) => stateOf(store).accounts.get(customerId);

/** Nothing is paid any more to whoever has left. */
export const forgetBank = (store: Store, customerId: string) => {
  const account = accountOf(store, customerId);
  if (account) account.bank = null;
};

/** In the order in which they were placed, as the next ones. */
export const ordersOf = (store: Store, customerId: string) =>
  stateOf(store).orders.filter((order) => order.customerId === customerId);

export const ordersIn = (store: Store, { id }: Holding) =>
  stateOf(store).orders.filter(({ holdingId }) => holdingId === id);

const isOpen = ({ status }: Order) => status === 'NEW' || status === 'PROCESSING';

/** Those with units, or with an order that is under way. */
export const holdingsOf = (store: Store, customerId: string) =>
  stateOf(store).holdings.filter(
    (holding) =>
      holding.customerId === customerId && (holding.lots.length > 0 || ordersIn(store, holding).some(isOpen)),
  );

/** The same with those that were sold. */
export const holdingsEverOf = (store: Store, customerId: string) =>
  stateOf(store).holdings.filter(
    (holding) =>
      holding.customerId === customerId &&
      (holding.lots.length > 0 ||
        ordersIn(store, holding).some((order) => isOpen(order) || order.status === 'SUCCESS')),
  );

/** The app shows an order by the last digits. */
export const nextId = (store: Store) => `dc-order-${20_310_001 + stateOf(store).orders.length}`;

/** The customer's holding of a fund; the first order creates it. */
export const holdingIn = (store: Store, customerId: string, fundCode: string) => {
  const { holdings } = stateOf(store);
  const known = holdings.find((one) => one.customerId === customerId && one.fundCode === fundCode);
  if (known) return known;
  const createdAt = store.clock.now();
  const id = `dc-holding-${holdings.length + 1}`;
  const holding: Holding = { id, customerId, fundCode, createdAt, lots: [] };
  holdings.push(holding);
  return holding;
};

export const change = <Of extends Order | Account>(store: Store, record: Of, changes: Partial<Of>) =>
  Object.assign(record, changes, { updatedAt: store.clock.now() });
