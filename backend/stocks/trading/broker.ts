// The customer's full account at the broker: whole shares, orders with a price of their own, and codes by SMS.
import { callerName } from '../../frame/caller.ts';
import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { refuse } from '../../frame/errors.ts';
import { address } from '../../frame/links.ts';
import type { Store } from '../../frame/store.ts';
import { ZONE } from '../../frame/workingDays.ts';
import { maintenance } from '../market/maintenance.ts';
import { boundsOf, stepOf } from '../market/prices.ts';
import { sessionAt } from '../market/sessions.ts';
import { findStock } from '../market/stocks.ts';
import { cancelOrder, ownOrder } from './book.ts';
import { applicationOf, brokerBankOf, openingOf } from './brokerApplications.ts';
import { checkBrokerCode, sendBrokerCode, spendBrokerCode } from './brokerCodes.ts';
import { checkLimitOrder, placeLimitOrder, sideNamed } from './placing.ts';
import {
  accountOf,
  isOpen,
  numberOf,
  openOrdersOf,
  ordersOf,
  sumOf,
  type Order,
  type OrderStatus,
  type StockAccount,
} from './records.ts';
import { holdingsOf, proportionsOf, worthOf } from './values.ts';

/**
 * NEW and QUEUED share a code, so the app can't tell them apart. The Record type makes the
 * compiler ask for a code when a status is added.
 */
const LETTERS: Record<OrderStatus, string> = {
  NEW: 'QE',
  QUEUED: 'QE',
  PENDING_ACCEPTED: 'PA',
  FULLY_FILLED: 'FF',
  CANCELLED: 'CA',
  EXPIRED: 'EX',
  REJECTED: 'BJ',
};

/** "23/12/2026 14:05", in Vietnam. */
const written = (time: number | null | undefined) => {
  if (!time) return null;
  // `toISOString` writes UTC, so the time is shifted by the zone first and the digits then read as
  // local time: 07:05 UTC comes out as 14:05.
  const [date = '', hour = ''] = new Date(time + ZONE).toISOString().split('T');
  return `${date.split('-').toReversed().join('/')} ${hour.slice(0, 5)}`;
};

/**
 * What was asked for, without fees; an order that has no quantity or no price counts as 0.
 */
const valueOf = ({ quantity, price }: Order) => (quantity ?? 0) * (price ?? 0);

/**
 * The amount placed is quantity times price until the order is filled, and the value of the fill
 * afterwards: 200 shares placed at 25,000 show 5,000,000, but 4,980,000 once filled at 24,900.
 */
const toBrokerOrder = (order: Order) => ({
  order_id: numberOf(order),
  stock_code: order.code,
  order_type: order.kind,
  bidask_type: order.side === 'BUY' ? 'B' : 'S',
  status: LETTERS[order.status],
  price_placed: order.price,
  quantity: order.quantity,
  executed_quantity: order.fill?.quantity ?? 0,
  average_price: order.fill?.price ?? null,
  matching_price: order.fill?.price ?? null,
  // The broker names no tax of its own.
  commission: order.fill ? order.fill.fee + order.fill.tax : null,
  total_amount_placed: order.fill?.value ?? valueOf(order),
  total_pending_amount: isOpen(order) ? valueOf(order) : 0,
  input_time: written(order.createdAt),
  matching_time: written(order.fill?.at),
  edit_cancel_deadline: written(order.cancellableAt),
});

/**
 * Stands in while the opening is under way and there is no account to value yet.
 */
const EMPTY = { cash: 0, shares: 0, total: 0 };

/** The customer's account, or the opening of one. */
const toBrokerAccount = (context: Context) => {
  const { store } = context;
  const customer = callerOf(context);
  // Refuses only whoever has neither an account nor an application. Someone who is still applying
  // gets an answer with null for id and number, and zero balances.
  const opening = openingOf(store, customer) ?? refuse('trading_account_not_exist');
  const account = accountOf(store, customer, 'broker');
  const { cash, shares, total } = account ? worthOf(store, account) : EMPTY;
  const bank = brokerBankOf(store, customer);
  return {
    id: account?.id ?? null,
    ...opening,
    trading_partner: 'ACBS',
    trading_account_number: account?.number ?? null,
    buying_power: cash,
    total_account_balance: total,
    total_available_market_value: shares,
    account_holder_name: applicationOf(store, customer)?.holder ?? customer.kyc?.full_name ?? null,
    bank_account_bank_name: bank?.name ?? null,
    bank_account_number: bank?.number ?? null,
    portfolio: {
      docs: (account ? holdingsOf(store, account) : []).map((holding) => ({
        ...holding,
        name: holding.name?.[context.language],
        logo: address(holding.logo, context),
      })),
    },
    proportion: account ? proportionsOf(store, account) : [],
  };
};

/**
 * Undefined for whoever has no account: the lists below answer that with nothing in them, while
 * placing or cancelling an order is refused.
 */
const brokerAccount = (context: Context) => accountOf(context.store, callerOf(context), 'broker');

const newestFirst = (orders: Order[], limit?: number | null, skip?: number | null) => {
  const start = skip ?? 0;
  // Expects the orders oldest first, and `toReversed` copies them, so the caller's list keeps its
  // order. Of five orders, a skip of 2 and a limit of 2 give the third and the second. A limit of
  // null or 0 means all the rest.
  return orders.toReversed().slice(start, limit ? start + limit : undefined);
};

export const LOT = 100;
export const MOST_SHARES = 500_000;

interface BrokerWish {
  bidask_type: string;
  stock_code: string;
  price: number;
  quantity: number;
}

/** The broker takes orders while the market trades, by the day's prices that it shows, in whole lots. */
const placeAtBroker = (store: Store, account: StockAccount, wish: BrokerWish) => {
  // The checks run from the general to the particular, and the first that fails decides which
  // error the app gets. Nothing is written before `placeLimitOrder`, so a refusal leaves no trace
  // of the order.
  const { stock_code: code, quantity, price } = wish;
  const side = sideNamed(wish.bidask_type);
  const stock = findStock(code) ?? refuse('stock_not_found');
  if (maintenance(store).ws_transaction) refuse('place_order_being_maintenance');
  if (sessionAt(store.clock.now()).status === 'CLOSED') refuse('not_available_lo_time');
  // Written as a negated range so that a quantity that is no number is refused too. 100 and
  // 500,000 pass; 0 and 50 are out of range, and 150 is no whole number of lots.
  if (!(quantity >= LOT && quantity <= MOST_SHARES) || quantity % LOT) refuse('quantity_out_of_range');
  // The step is asked for with the price itself. With a step of 50, a price of 25,030 leaves 30
  // and is refused, while 25,050 passes.
  if (price % stepOf(stock, price)) refuse('invalid_lo_price');
  const order = { code, side, quantity, price };
  checkLimitOrder(store, account, order, boundsOf(store, code));
  return placeLimitOrder(store, account, order);
};

export const broker: Resolvers<'ws-stock'> = {
  Query: {
    check_existing_acbs_account: (_, __, context) => !!brokerAccount(context),
    get_stock_trading_account: (_, __, context) => toBrokerAccount(context),
    get_stock_account_total_balance_history: (_, __, context) => {
      const account = brokerAccount(context);
      return account ? { total_growth: worthOf(context.store, account).growth } : null;
    },
    get_pending_stock_transactions: (_, { input }, context) => {
      const account = brokerAccount(context);
      const open = (account ? openOrdersOf(context.store, account.id) : []).filter(
        ({ code }) => !input?.stock_code || input.stock_code === code,
      );
      // The sum covers all open orders that match, even when the limit cuts the list below it.
      return {
        total_pending_buy_amount: sumOf(open.map(({ held }) => held.value + held.fee)),
        docs: newestFirst(open, input?.limit).map(toBrokerOrder),
      };
    },
    get_stock_transactions_history: (_, { input }, context) => {
      const account = brokerAccount(context);
      const { instrument, order_no, limit, skip } = input ?? {};
      // The dash before the number makes the match a whole one: 26120001 finds its order, but its
      // last digits alone find nothing.
      const orders = (account ? ordersOf(context.store, account.id) : []).filter(
        (order) =>
          (!instrument || order.code === instrument) && (!order_no || order.id.endsWith(`-${order_no}`)),
      );
      // With five orders, a limit of 2 and a skip of 2, 4 is less than 5 and more follow; with a
      // skip of 4 none do. Without a limit the list is complete, so there is never a next page.
      return {
        has_next: !!limit && (skip ?? 0) + limit < orders.length,
        docs: newestFirst(orders, limit, skip).map(toBrokerOrder),
      };
    },
  },
  Mutation: {
    create_stock_order: (_, { input }, context) => {
      if (!input) return null;
      const { store } = context;
      const customer = callerOf(context);
      const account = brokerAccount(context) ?? refuse('trading_account_not_exist');
      // The code is checked before the order is looked at, and spent only after it has been
      // placed. If the order is refused, say for its price, the customer can correct it and use
      // the same code while it lasts.
      checkBrokerCode(store, customer, input.otp, callerName(context));
      const order = placeAtBroker(store, account, input);
      spendBrokerCode(store, customer);
      return { status: LETTERS[order.status], order_no: numberOf(order) };
    },
    cancel_stock_order: (_, { input }, context) => {
      const { store } = context;
      const customer = callerOf(context);
      checkBrokerCode(store, customer, input?.otp ?? '', callerName(context));
      // The number is turned back into the id that `recordOrder` gives. The search covers the
      // broker account alone, so an order from another account, or a customer without this one,
      // ends in `order_not_found`. A refusal here leaves the code unspent as well.
      cancelOrder(store, ownOrder(store, brokerAccount(context), `stock-order-${input?.order_no}`));
      spendBrokerCode(store, customer);
      return { status: 'success' };
    },
  },
};

export const brokerCodes: Resolvers<'frs-stock'> = {
  Mutation: {
    send_phone_otp: (_, __, context) => {
      // A new code takes the place of the one before, which no longer works. The phone it went to
      // is returned for the app to show.
      const phone = sendBrokerCode(context.store, callerOf(context));
      return { status: 'success', message: '', phone };
    },
  },
};
