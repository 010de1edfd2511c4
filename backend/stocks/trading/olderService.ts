// The older service of the own account: the same book, in its letters.
import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { address } from '../../frame/links.ts';
import { openOwnAccount } from '../gifts/rewards.ts';
import { findStock } from '../market/stocks.ts';
import { cashCode, depositMessage, ownAccount, virtualAccountOf } from './accounts.ts';
import { waitingToSell } from './book.ts';
import { feeIn, orderedValue, rewardIn } from './orderService.ts';
import { byPin } from './pinned.ts';
import { cancelOwnOrder, placeOrder, sideNamed } from './placing.ts';
import {
  accountOf,
  numberOf,
  openOrdersOf,
  ordersOf,
  stateOf,
  sumOf,
  type CashMovement,
  type Conversion,
  type Order,
  type OrderStatus,
  type StockAccount,
  type Wish,
} from './records.ts';
import { checkBuying } from './switches.ts';
import { reportsOf } from './terminations.ts';
import { holdingsOf, proportionsOf, worthOf } from './values.ts';

/**
 * A time of 0 counts as no time, just like null.
 */
const iso = (time: number | null | undefined) => (time ? new Date(time).toISOString() : null);

/**
 * Several states share a letter: QE stands for NEW and QUEUED, EX for EXPIRED and REJECTED. A
 * filter by letter therefore brings both of them.
 */
const LETTERS: Record<OrderStatus, string> = {
  NEW: 'QE',
  QUEUED: 'QE',
  PENDING_ACCEPTED: 'PA',
  FULLY_FILLED: 'FF',
  CANCELLED: 'CA',
  EXPIRED: 'EX',
  REJECTED: 'EX',
};

/**
 * What depends on a fill is null until there is one, except executed_quantity, which is 0. A sum
 * and a price of the fill come from the order's single fill, so average_price and matching_price
 * are the same.
 */
const toTransaction = (order: Order) => ({
  id: order.id,
  account_id: order.accountId,
  user_id: order.customerId,
  market: 'HOSE',
  // What nobody ordered has come at the market's price.
  matching_type: order.kind === 'DIV' || order.kind === 'STG' ? 'MP' : order.kind,
  bidask_type: order.side === 'BUY' ? 'B' : 'S',
  stock_code: order.code,
  currency: 'VND',
  price: order.price,
  quantity: order.quantity,
  trading_partner: 'MAVELO',
  total_amount_placed: order.fill?.value ?? null,
  status: LETTERS[order.status],
  buying_power: null,
  order_no: numberOf(order),
  commission: feeIn(order),
  average_price: order.fill?.price ?? null,
  executed_quantity: order.fill?.quantity ?? 0,
  matching_price: order.fill?.price ?? null,
  matching_time: iso(order.fill?.at),
  total_pending_amount: orderedValue(order),
  created_at: iso(order.createdAt),
  updated_at: iso(order.updatedAt),
  origin: order.origin,
  tax_amount: order.fill?.tax ?? null,
  reward_amount: rewardIn(order),
  cancelable_at: iso(order.cancellableAt),
});

/**
 * The same code goes into one of two fields, depending on the direction of the money; the other
 * one is null.
 */
const toCash = ({ id, type, amount, status, message, createdAt, updatedAt }: CashMovement) => ({
  withdraw_transaction_id: type === 'WITHDRAW' ? cashCode(id) : null,
  deposit_transaction_id: type === 'DEPOSIT' ? cashCode(id) : null,
  amount,
  status,
  type,
  transfer_message: message,
  created_at: iso(createdAt),
  updated_at: iso(updatedAt),
});

const logoOf = (code: string, context: Context) => address(findStock(code)?.logo, context);

const toConversion = (conversion: Conversion, context: Context) => {
  // A conversion may have no order. Then there is no sale to read from: stock, quantity, price and
  // logo stay null, and the tax is 0.
  const sale = stateOf(context.store).orders.get(conversion.orderId ?? '');
  return {
    id: conversion.id,
    code: conversion.id.replace('conversion-', 'MVLCD').toUpperCase(),
    status: conversion.status,
    type: conversion.type,
    created_at: iso(conversion.createdAt),
    updated_at: iso(conversion.updatedAt),
    partner_sub_account_code: conversion.to,
    deposit_id: `${conversion.id}-in`,
    withdraw_id: `${conversion.id}-out`,
    instrument: sale?.code ?? null,
    executed_quantity: sale?.fill?.quantity ?? null,
    promotion_type: conversion.promotion,
    average_matching_price: sale?.fill?.price ?? null,
    total_amount_placed: sale?.fill?.value ?? null,
    reward_amount: conversion.reward,
    tax_amount: sale?.fill?.tax ?? 0,
    logo: sale ? logoOf(sale.code, context) : null,
    total_transfer_amount: conversion.amount,
  };
};

/** What a sale brings is counted with this much less while it waits, for the price may fall. */
const SAFETY = 0.95;

/**
 * What the customer's money and shares in open orders count for; whoever adds it to the balance, and cuts the sum to whole
 * dong, has all.
 */
const inOpenOrders = (orders: Order[]) => {
  // A buy counts in full. For a sale the discount is taken out again: an ordered value of 95,000
  // counts as 95,000 / 0.95 = 100,000. An order whose value isn't known counts as 0.
  const values = orders.map((order) => {
    const value = orderedValue(order) ?? 0;
    return order.side === 'BUY' ? value : value / SAFETY;
  });
  // The division may end just below a whole dong.
  return Math.floor(sumOf(values) + 1e-6);
};

/**
 * Builds the whole view of the account. Value, holdings and open orders are all read from the
 * store at the time of the call, so the parts fit together.
 */
const toAccount = (account: StockAccount, context: Context) => {
  const { store } = context;
  const customer = callerOf(context);
  const { cash, shares, total } = worthOf(store, account);
  // All open orders are taken off the balance, while only the buys among them make up pending_buy.
  const open = openOrdersOf(store, account.id);
  const buys = open.filter(({ side }) => side === 'BUY');
  // An order by amount may have no quantity yet; it adds 0 here, though its money is counted in
  // the balance above.
  const waitingToBuy = (code: string) =>
    sumOf(buys.filter((order) => order.code === code).map(({ quantity }) => quantity ?? 0));
  return {
    id: account.id,
    user_id: customer.id,
    status: 'APPROVED',
    trading_account_number: account.number,
    cash_holdings: {
      buying_power: cash,
      total_available_market_value: shares,
      total_account_balance: total - inOpenOrders(open),
    },
    portfolio: holdingsOf(store, account).map((holding) => ({
      ...holding,
      name: holding.name?.[context.language],
      logo: logoOf(holding.code, context),
      pending_buy: waitingToBuy(holding.code),
      pending_sell: waitingToSell(store, account, holding.code),
    })),
    proportion: proportionsOf(store, account),
    created_at: iso(account.openedAt),
    updated_at: iso(account.changedAt),
    deposit_message: depositMessage(store, customer),
    virtual_account: virtualAccountOf(store, customer),
    frs_partner_convert_promotion_type: account.promotion ?? null,
    frs_migration_accept_timestamp: iso(account.acceptedMigrationAt),
  };
};

/** A page of rows, the newest first; 0 means all. What is made up for later is written behind newer rows. */
const pageOf = <Row extends { createdAt: number }>(
  rows: Row[],
  { limit, skip }: { limit?: number | null; skip?: number | null } = {},
) => {
  const start = skip ?? 0;
  // With 35 rows, a skip of 20 and a limit of 10 the page holds rows 20 to 29, and has_next is
  // true since 30 is below 35. Without a limit the page runs to the last row and has_next is
  // false.
  const end = limit ? start + limit : rows.length;
  // Sorting upwards and then reversing is not the same as sorting downwards: of rows with the same
  // createdAt, the one written last comes first this way.
  const sorted = rows.toSorted((one, other) => one.createdAt - other.createdAt).toReversed();
  return { docs: sorted.slice(start, end), has_next: end < rows.length };
};

/**
 * One object shared by all answers. The queries spread it into a new one, so their own fields
 * never end up in it.
 */
const done = { status: 'success', message: '' };

/**
 * A customer may have no own account. The queries below then answer with null, an empty list or a
 * failure instead of throwing.
 */
const callersAccount = (context: Context) => accountOf(context.store, callerOf(context), 'own');

/** An order that the PIN releases. */
const orderByPin = (context: Context, pin: string, work: () => Order) => {
  // The order is turned into the service's letters only if there is one; the rest of byPin's
  // answer goes out unchanged.
  const { result, ...answer } = byPin(context, pin, work);
  return { ...answer, payload: result && toTransaction(result) };
};

const place = (context: Context, pin: string, wish: Omit<Wish, 'side'> & { side: string }) => {
  const { store } = context;
  const customer = callerOf(context);
  // Reading the side and checking whether buying is allowed belong to the work handed to byPin, so
  // they go through the same PIN handling as placing the order itself.
  return orderByPin(context, pin, () => {
    const side = sideNamed(wish.side);
    checkBuying(context, side);
    // The side that was read replaces the text from the request, so it has to come after the
    // spread.
    return placeOrder(store, customer, ownAccount(store, customer), { ...wish, side });
  });
};

/**
 * The caller's own account goes along with the id, so the cancelling is tied to that account and
 * not to the id alone.
 */
const cancel = (context: Context, id: string, pin: string) =>
  orderByPin(context, pin, () => cancelOwnOrder(context.store, callersAccount(context), id));

export const olderService: Resolvers<'frs-stock'> = {
  Query: {
    get_frs_stock_account: (_, __, context) => {
      const account = callersAccount(context);
      return account ? toAccount(account, context) : null;
    },
    get_frs_stock_account_total_balance_history: (_, __, context) => {
      const account = callersAccount(context);
      // The whole growth object goes into one field here, while get_user_total_account_balance
      // spreads the same object beside the total.
      return { total_growth: account ? worthOf(context.store, account).growth : null };
    },
    get_user_total_account_balance: (_, __, context) => {
      const account = callersAccount(context);
      // A missing account is told in status and message here, where the two queries above answer
      // with null.
      if (!account) return { status: 'failed', message: 'frs_account_not_found', payload: null };
      const { total, growth } = worthOf(context.store, account);
      return { ...done, payload: { total_account_balance: total, ...growth } };
    },
    get_frs_stock_transactions: (_, { input }, context) => {
      const account = callersAccount(context);
      const { statuses, stock_code } = input ?? {};
      // Filters come before the page is cut, so skip, limit and has_next count only the orders
      // that fit. An empty list of statuses filters nothing, the same as none.
      const orders = (account ? ordersOf(context.store, account.id) : []).filter(
        ({ status, code }) =>
          (!statuses?.length || statuses.includes(LETTERS[status])) && (!stock_code || stock_code === code),
      );
      const { docs, has_next } = pageOf(orders, input ?? {});
      return { ...done, has_next, docs: docs.map(toTransaction) };
    },
    get_frs_stock_transaction: (_, { order_no }, context) => {
      const account = callersAccount(context);
      // The search goes by the number that numberOf gives an order, not by its id, and only
      // through the caller's own account.
      const order = account && ordersOf(context.store, account.id).find((one) => numberOf(one) === order_no);
      return { doc: order ? toTransaction(order) : null };
    },
    get_cash_transactions: (_, { input }, context) => {
      const account = callersAccount(context);
      // Without an account the id to compare with is undefined, which fits no movement, so the
      // list is empty.
      const own = stateOf(context.store).cash.filter(({ accountId }) => accountId === account?.id);
      const { docs, has_next } = pageOf(own, input ?? {});
      return { ...done, has_next, docs: docs.map(toCash) };
    },
    get_frs_partner_conversion_request: (_, { id }, context) => {
      const { id: customerId } = callerOf(context);
      // The customer is compared as well as the id, so somebody else's conversion gives null, just
      // like one that doesn't exist.
      const conversion = stateOf(context.store).conversions.find(
        (one) => one.id === id && one.customerId === customerId,
      );
      return conversion ? toConversion(conversion, context) : null;
    },
    get_list_frs_partner_conversion_request: (_, { input }, context) => {
      const { id: customerId } = callerOf(context);
      const own = stateOf(context.store).conversions.filter(
        (one) =>
          one.customerId === customerId &&
          (!input?.type || one.type === input.type) &&
          (!input?.status?.length || input.status.includes(one.status)),
      );
      const { docs } = pageOf(own, input ?? {});
      // The total counts all conversions that fit the filters, not just those on this page.
      return { ...done, total: own.length, docs: docs.map((one) => toConversion(one, context)) };
    },
    termination_reports: (_, __, context) => reportsOf(context.store, callerOf(context)),
  },
  Mutation: {
    create_frs_stock_account: (_, __, context) => {
      openOwnAccount(context.store, callerOf(context));
      return { status: 'APPROVED', message: '' };
    },
    accept_tnc_frs_migration: (_, __, context) => {
      const account = ownAccount(context.store, callerOf(context));
      // Only the first acceptance sets the time; a repeated call keeps it and still answers with
      // success.
      account.acceptedMigrationAt ??= context.store.clock.now();
      return done;
    },
    // This one gives the money to spend and the next one the number of shares; priceFill works out
    // the quantity for an order by amount. Without input both answer null and place nothing.
    create_frs_stock_order_by_amount_placed_v2: (_, { input }, context) =>
      input
        ? place(context, input.pin_code, {
            code: input.stock_code,
            side: input.bidask_type,
            amount: input.amount_placed,
            withReward: !!input.with_reward,
          })
        : null,
    create_frs_stock_order_by_quantity_v2: (_, { input }, context) =>
      input
        ? place(context, input.pin_code, {
            code: input.stock_code,
            side: input.bidask_type,
            quantity: input.quantity,
            withReward: !!input.with_reward,
          })
        : null,
    // Both names lead to the same cancelling. The kind of order isn't compared with the name here.
    cancel_frs_gtc_order: (_, { order_id, pin_code }, context) => cancel(context, order_id, pin_code),
    cancel_ato_atc_order: (_, { order_id, pin_code }, context) => cancel(context, order_id, pin_code),
  },
};
