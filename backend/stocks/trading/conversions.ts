// Parts of the own account that have moved to a sub-account at the partner: its cash, or the money of one stock.
import type { Customer } from '../../frame/customer.ts';
import { refuse } from '../../frame/errors.ts';
import type { Store } from '../../frame/store.ts';
import { priceOf } from '../market/prices.ts';
import { moveCash, ownAccount } from './accounts.ts';
import { recordOrder } from './book.ts';
import { fillOrder } from './matching.ts';
import { cashIn, stateOf, type Conversion, type StockAccount } from './records.ts';

const record = (
  store: Store,
  customer: Customer,
  to: StockAccount,
  rest: Partial<Conversion>,
  at: number,
) => {
  const { conversions } = stateOf(store);
  const conversion: Conversion = {
    id: `conversion-${conversions.length + 1}`,
    customerId: customer.id,
    type: 'CASH_TRANSFER',
    status: 'PARTNER_CASH_TRANSFER_RECEIVED',
    to: to.number,
    orderId: null,
    amount: 0,
    promotion: null,
    createdAt: at,
    updatedAt: at,
    ...rest,
  };
  conversions.push(conversion);
  return conversion;
};

/** The money leaves one account and reaches the other at once. */
export const convertCash = (
  store: Store,
  customer: Customer,
  to: StockAccount,
  amount: number,
  { at = store.clock.now(), ...rest }: Partial<Conversion> & { at?: number } = {},
) => {
  const own = ownAccount(store, customer);
  if (!Number.isSafeInteger(amount) || amount <= 0 || amount > cashIn(store, own))
    refuse('buying_power_not_enough');
  const message = `to_partner_conversion ${to.number}`;
  moveCash(store, own, { type: 'WITHDRAW', amount, message, at });
  moveCash(store, to, { type: 'DEPOSIT', amount, message, at });
  return record(store, customer, to, { amount, ...rest }, at);
};

/** All shares of a stock are sold, and the money moves. */
export const convertStock = (
  store: Store,
  customer: Customer,
  to: StockAccount,
  code: string,
  at = store.clock.now(),
) => {
  const own = ownAccount(store, customer);
  const { quantity } =
    own.holdings.find((holding) => holding.code === code) ?? refuse('selling_stock_not_available');
  const price = priceOf(store, code, at);
  const sale = {
    code,
    side: 'SELL',
    kind: 'MP',
    quantity,
    price,
    opensAt: at,
    endsAt: at,
    createdAt: at,
  } as const;
  const order = recordOrder(store, own, sale);
  fillOrder(store, order, price, at);
  const { value, fee, tax } = order.fill!;
  return convertCash(store, customer, to, value - fee - tax, {
    at,
    type: 'STOCK_TRANSFER',
    orderId: order.id,
  });
};
