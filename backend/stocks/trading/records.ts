// What the back end keeps of each customer's stock accounts, and the one book of all orders.
import type { Customer } from '../../frame/customer.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { balanceOf } from '../../ledger/ledger.ts';
import type { AppLink } from '../../notifications/notify.ts';

/** Our own in fractions of shares, the full one at the broker, and the partner's normal and margin ones. */
export type AccountKind = 'own' | 'broker' | 'normal' | 'margin';

export interface Holding {
  code: string;
  quantity: number;
  /** What these shares were bought for, in dong, without fees. */
  cost: number;
}

export interface StockAccount {
  id: string;
  kind: AccountKind;
  customerId: string;
  /** As the customer reads it. */
  number: string;
  openedAt: number;
  changedAt: number;
  holdings: Holding[];
  /** What customer and partner have agreed on about moving the own account there. */
  promotion?: 'FREE_TAX' | 'REWARD';
  acceptedMigrationAt?: number;
}

const PORTFOLIOS = { own: 'FRS', broker: 'WS', normal: 'RODIZO', margin: 'RODIZO' } as const;

/** Where customers find what has happened in an account. Those at the partner go by their numbers. */
export const portfolioOf = ({ kind, number }: StockAccount): AppLink => {
  const portfolio = `stock-portfolio/${PORTFOLIOS[kind]}` as const;
  return PORTFOLIOS[kind] === 'RODIZO' ? `${portfolio}/${number}` : portfolio;
};

export type Side = 'BUY' | 'SELL';
export type OrderStatus =
  'NEW' | 'QUEUED' | 'PENDING_ACCEPTED' | 'FULLY_FILLED' | 'CANCELLED' | 'EXPIRED' | 'REJECTED';

export interface Fill {
  quantity: number;
  price: number;
  /** Quantity times price, in whole dong. */
  value: number;
  fee: number;
  tax: number;
  /** How much of it the reward paid. */
  reward: number;
  at: number;
}

export interface Order {
  id: string;
  accountId: string;
  customerId: string;
  code: string;
  side: Side;
  /** LO names its price. DIV and STG are entries that nobody ordered. */
  kind: 'MP' | 'GTC' | 'ATO' | 'ATC' | 'LO' | 'DIV' | 'STG';
  /** Shares; null when it was ordered by amount. */
  quantity: number | null;
  /** Dong; null when it was ordered by quantity. */
  amount: number | null;
  /** What was shown when it was placed; for GTC and LO the highest price of a buy, and the lowest of a sale. */
  price: number | null;
  status: OrderStatus;
  createdAt: number;
  updatedAt: number;
  /** Until then it can be cancelled. */
  cancellableAt: number | null;
  /** From when on it can be filled, and when it ends without that. */
  opensAt: number;
  endsAt: number;
  /** Up to then no price has suited it. */
  seenUntil: number;
  /** What is set aside for it while it is open, in dong: of the value, and of the fee. */
  held: { value: number; fee: number; reward: number };
  /** What the customer's money was short of, with the fee: the order ended for that. */
  missing?: number;
  fill?: Fill;
  /** "I" for what the customer ordered. */
  origin: string;
  /** It spends what other shares have just brought: nobody invests by it. */
  isMoved?: boolean;
}

/** The origin of a sale whose money moves to the partner: it has no fee. */
export const FOR_CONVERSION = 'partner_conversion';

/** What a customer wants to trade: shares, or an amount of dong for a buy. */
export interface Wish {
  code: string;
  side: Side;
  quantity?: number;
  amount?: number;
  /** The reward pays first. */
  withReward?: boolean;
  /** So many milliseconds later the market gets to it. */
  after?: number;
  /** The money was in shares already. */
  isMoved?: boolean;
}

/** Money that came into an account from outside, or left it. */
export interface CashMovement {
  id: string;
  accountId: string;
  type: 'DEPOSIT' | 'WITHDRAW';
  amount: number;
  status: 'SUCCESS' | 'PENDING' | 'FAILED';
  message: string;
  fee?: number;
  /** Of a transfer between sub-accounts at the partner: the number of the one that receives it. */
  receiver?: string;
  /** The loan that it is, or pays back. */
  loan?: string;
  createdAt: number;
  updatedAt: number;
}

/** A part of the own account that moves to the partner: its cash, or one stock. */
export interface Conversion {
  id: string;
  customerId: string;
  type: 'CASH_TRANSFER' | 'STOCK_TRANSFER';
  status:
    | 'NEW'
    | 'ORDER_FORCE_SELL_COMPLETED'
    | 'REWARD_DEPOSIT_COMPLETED'
    | 'WITHDRAWAL_CREATED'
    | 'PARTNER_CASH_TRANSFER_RECEIVED';
  /** The sub-account that receives it. */
  to: string;
  /** The sale of the stock. */
  orderId: string | null;
  /** The cash movement out of the own account. */
  movementId?: string;
  /** What arrives there. */
  amount: number;
  promotion: 'FREE_TAX' | 'REWARD' | null;
  /** What the promotion has added to it, a tax that it paid aside. */
  reward: number;
  createdAt: number;
  updatedAt: number;
}

/** A basket that was bought, sold or put in order again: one order a stock. */
export interface GroupOrder {
  id: string;
  customerId: string;
  themeId: string;
  side: Side | 'REBALANCE';
  /** What was wished for, in dong; nothing for all of a basket. */
  amount?: number;
  orderIds: string[];
}

export const stateOf = defineState('stocks.trading', () => ({
  /** By id. */
  accounts: new Map<string, StockAccount>(),
  /** By id, the oldest first. */
  orders: new Map<string, Order>(),
  /** The ids of those that are not over. */
  open: new Set<string>(),
  cash: [] as CashMovement[],
  conversions: [] as Conversion[],
  groupOrders: [] as GroupOrder[],
  /** What the exchange does with the orders of a customer, by customer: for tests. */
  refused: new Map<string, 'REJECTED' | 'EXPIRED'>(),
}));

/** The books' accounts. */
export const accounts = {
  cash: (accountId: string) => `stocks:${accountId}`,
  order: (orderId: string) => `stock-order:${orderId}`,
  fees: 'stock-fees',
  tax: 'stock-tax',
};

export const accountId = (customerId: string, kind: AccountKind) => `${kind}-${customerId}`;

export const accountOf = (store: Store, { id }: Pick<Customer, 'id'>, kind: AccountKind) =>
  stateOf(store).accounts.get(accountId(id, kind));

export const cashIn = (store: Store, { id }: StockAccount) => balanceOf(store, accounts.cash(id));

export const ordersOf = (store: Store, id: string) =>
  [...stateOf(store).orders.values()].filter((order) => order.accountId === id);

/** What the customer reads: the digits of the id. */
export const numberOf = ({ id }: Pick<Order, 'id'>) => id.replace(/\D/g, '');

export const isOpen = ({ status }: Order) => ['NEW', 'QUEUED', 'PENDING_ACCEPTED'].includes(status);

export const openOrdersOf = (store: Store, id: string) =>
  [...stateOf(store).open]
    .map((orderId) => stateOf(store).orders.get(orderId)!)
    .filter((order) => order.accountId === id);

/** Shares have two decimals. */
export const shares = (quantity: number) => Math.round(quantity * 100) / 100;

export const sumOf = (values: number[]) => values.reduce((sum, value) => sum + value, 0);
