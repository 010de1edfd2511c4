// What customers hold of funds with us, and their orders.
import { defineState, type Store } from '../frame/store.ts';

/** Units that were bought at one time. */
export interface Lot {
  units: number;
  /** What they cost, in whole dong. */
  cost: number;
  at: number;
}

/** What a customer has of one fund. Units that an order sells are in that order. */
export interface FundAccount {
  id: string;
  customerId: string;
  fundCode: string;
  lots: Lot[];
}

interface Order {
  id: string;
  code: string;
  accountId: string;
  customerId: string;
  fundCode: string;
  createdAt: number;
  /** When its batch closes; orders are traded together. */
  closesAt?: number;
  /** In dong, with two decimals; known once it is traded. */
  unitPrice?: number;
  /** Whole dong. */
  fee?: number;
  /** When its result was known. */
  executedAt?: number;
}

export interface BuyOrder extends Order {
  side: 'buy';
  status: 'waiting' | 'blocked' | 'submitted' | 'traded' | 'success' | 'cancelled';
  /** Whole dong, the reward included. */
  amount: number;
  rewardAmount: number;
  /** What a transfer must say. */
  content: string;
  units?: number;
  /** The customer has said that the money was sent. */
  declaredAt?: number;
  paidAt?: number;
  cancelledAt?: number;
  /** The money came after the order had ended. */
  lateAt?: number;
}

export type ReceiveMethod = 'bank_transfer' | 'flexible_savings';

export interface SellOrder extends Order {
  side: 'sell';
  status: 'blocked' | 'submitted' | 'traded' | 'withdrawing' | 'success';
  closesAt: number;
  lots: Lot[];
  units: number;
  receiveMethod: ReceiveMethod;
  /** What the customer is paid, less fee and tax. */
  amount?: number;
  tax?: number;
  paidAt?: number;
}

export type FundOrder = BuyOrder | SellOrder;

const state = defineState('funds', () => ({ accounts: [] as FundAccount[], orders: [] as FundOrder[] }));

export const allOrders = (store: Store) => state(store).orders;

/** A customer's orders, the latest first. */
export const ordersOf = (store: Store, customerId: string) =>
  state(store)
    .orders.filter((order) => order.customerId === customerId)
    .reverse();

export const ordersIn = (store: Store, account: FundAccount) =>
  ordersOf(store, account.customerId).filter(({ accountId }) => accountId === account.id);

/** In the order in which they were opened. */
export const accountsOf = (store: Store, customerId: string) =>
  state(store).accounts.filter((account) => account.customerId === customerId);

export const openAccount = (store: Store, customerId: string, fundCode: string) => {
  const { accounts } = state(store);
  const held = accountsOf(store, customerId).find((account) => account.fundCode === fundCode);
  if (held) return held;
  const account: FundAccount = { id: `mf-account-${accounts.length + 1}`, customerId, fundCode, lots: [] };
  accounts.push(account);
  return account;
};

export const accountOf = (store: Store, { accountId }: FundOrder) =>
  state(store).accounts.find(({ id }) => id === accountId)!;

export const nextNumber = (store: Store) => String(310_001 + state(store).orders.length);

export const isUnpaid = (order: FundOrder) =>
  order.side === 'buy' && !order.paidAt && order.status !== 'cancelled';

const PENDING: FundOrder['status'][] = ['waiting', 'blocked', 'submitted', 'traded'];
export const isPending = ({ status }: FundOrder) => PENDING.includes(status);

export const sumOf = (values: number[]) => values.reduce((sum, value) => sum + value, 0);
/** Customers order units with two decimals. */
export const rounded = (units: number) => Math.round(units * 100) / 100;
/** The books count them to eight: every dong of an order buys its part. */
export const exact = (units: number) => Math.round(units * 1e8) / 1e8;
export const unitsFor = (money: number, unitPrice: number) => exact(money / unitPrice);
/** What customers read and can sell, which is never more than there is. */
export const readable = (units: number) => Math.floor(Math.round(units * 1e8) / 1e6) / 100;
export const exactUnitsIn = (lots: Lot[]) => exact(sumOf(lots.map(({ units }) => units)));
export const unitsIn = (lots: Lot[]) => readable(exactUnitsIn(lots));
/** In whole dong. */
export const valueAt = (unitPrice: number, lots: Lot[]) => Math.round(exactUnitsIn(lots) * unitPrice);
export const costOf = (lots: Lot[]) => sumOf(lots.map(({ cost }) => cost));

/**
 * Takes units out of lots, those first that were held longest; each leaves with its part of the cost. With the last
 * units goes what is too little to be sold alone.
 */
export const splitLots = (lots: Lot[], wanted: number) => {
  let left = wanted === unitsIn(lots) ? Infinity : wanted;
  const parts = lots.map((lot) => {
    const units = Math.min(lot.units, left);
    left = exact(left - units);
    const cost = units === lot.units ? lot.cost : Math.round((lot.cost * units) / lot.units);
    return {
      taken: { ...lot, units, cost },
      kept: { ...lot, units: exact(lot.units - units), cost: lot.cost - cost },
    };
  });
  const some = ({ units }: Lot) => units > 0;
  return {
    taken: parts.map((part) => part.taken).filter(some),
    kept: parts.map((part) => part.kept).filter(some),
  };
};
