// Orders of the own account. An open one holds what it needs: money and reward, or shares.
import type { Customer } from '../../frame/customer.ts';
import { refuse } from '../../frame/errors.ts';
import type { Store } from '../../frame/store.ts';
import { balanceOf, move } from '../../ledger/ledger.ts';
import { accounts as savings } from '../../savings/accounts.ts';
import { showReward } from '../../savings/rewards.ts';
import { maintenance } from '../market/maintenance.ts';
import { boundsOf, priceOf, stepOf } from '../market/prices.ts';
import { isSettling, nextSessionStart, sessionAt } from '../market/sessions.ts';
import { findStock } from '../market/stocks.ts';
import { cancelOrder, ownOrder, recordOrder, sellableOf } from './book.ts';
import { buyFeeOf, feeOf, feeRateOf, splitCost } from './costs.ts';
import { buyingPowerOf, lendFor } from './loans.ts';
import { matchOrder } from './matching.ts';
import { accounts, cashIn, shares, type Order, type Side, type StockAccount, type Wish } from './records.ts';

export const LEAST_SHARES = 0.01;
export const MOST_SHARES = 100;
export const LEAST_VALUE = 10_000;
/** The step in which a price is rounded down to what the money is enough for. */
const PRICE_STEP = 10;

type Phase = Pick<Order, 'kind' | 'opensAt' | 'endsAt' | 'cancellableAt'>;

const kindAt = (now: number) => {
  const { status } = sessionAt(now);
  if (status === 'ATO' || status === 'ATC') return status;
  return status === 'OPENING' ? 'MP' : 'GTC';
};

/** How an order is matched that is placed now. */
const phaseAt = (now: number): Phase => {
  if (isSettling(now)) refuse('can_not_place_order_in_eod_settlement');
  const kind = kindAt(now);
  const { endsAt } = sessionAt(now);
  if (kind === 'ATO' || kind === 'ATC') return { kind, opensAt: endsAt, endsAt, cancellableAt: endsAt };
  const opensAt = kind === 'MP' ? now : nextSessionStart(now, 'OPENING');
  const lastOrders = nextSessionStart(opensAt, 'ATC');
  // At noon it can be cancelled until the afternoon's trading, at night until the morning's auction.
  const cancellableAt = kind === 'MP' ? lastOrders : Math.min(opensAt, nextSessionStart(now, 'ATO'));
  return { kind, opensAt, endsAt: lastOrders, cancellableAt };
};

/** Orders of open trading are never under maintenance. */
const checkMaintenance = (store: Store, kind: Order['kind']) => {
  const { gtc_order, ato_order, atc_order } = maintenance(store);
  if (kind === 'GTC' && gtc_order) refuse('gtc_order_is_under_maintenance');
  if ((kind === 'ATO' && ato_order) || (kind === 'ATC' && atc_order)) refuse('place_order_being_maintenance');
};

const checkSize = ({ side, quantity, amount }: Wish, price: number) => {
  if (quantity === undefined && side === 'SELL') refuse('can_not_place_sell_order_by_amount');
  if (quantity === undefined && !Number.isSafeInteger(amount)) refuse('invalid_amount_placed');
  if (quantity !== undefined && shares(quantity) !== quantity) refuse('quantity_out_of_range');
  const wanted = quantity ?? (amount ?? 0) / price;
  const isTooMuch = side === 'BUY' ? wanted >= MOST_SHARES : wanted > MOST_SHARES;
  if (!(wanted >= LEAST_SHARES) || isTooMuch) refuse('quantity_out_of_range');
  if (side === 'BUY' && (amount ?? wanted * price) < LEAST_VALUE) refuse('total_amount_lower_than_min');
};

const SIDES = new Map<string, Side>([
  ['B', 'BUY'],
  ['S', 'SELL'],
]);

/** The side that one of the older services' letters stands for. */
export const sideNamed = (letter: string) => SIDES.get(letter) ?? refuse('invalid_bidask_type');

/** What the order is marked with; for one that waits for the next session the worst price that it accepts. */
const markedPrice = (
  store: Store,
  { kind: account }: StockAccount,
  { code, side, quantity }: Wish,
  { kind, opensAt }: Phase,
  money: number,
) => {
  if (kind === 'ATO' || kind === 'ATC') return null;
  const latest = priceOf(store, code);
  if (kind === 'MP') return latest;
  const { floor, ceiling } = boundsOf(store, code, opensAt);
  if (side === 'SELL') return floor;
  if (quantity === undefined) return ceiling;
  const affordable = money / quantity / (1 + feeRateOf(account));
  return Math.max(latest, Math.min(ceiling, Math.floor(affordable / PRICE_STEP) * PRICE_STEP));
};

interface Means {
  cash: number;
  reward: number;
}

/** What a buy sets aside. In an auction that may be too little: it is paid when the auction ends. */
const setAside = (store: Store, { kind }: StockAccount, wish: Wish, price: number | null, means: Means) => {
  const value = wish.amount ?? Math.round((wish.quantity ?? 0) * (price ?? priceOf(store, wish.code)));
  const fee = price === null ? 0 : buyFeeOf(kind, value, means.cash + means.reward);
  const { fromReward, fromCash } = splitCost(value, fee, means);
  if (price !== null && fromCash > means.cash) refuse('buying_power_not_enough');
  const cash = Math.min(fromCash, means.cash);
  return { value: cash + fromReward - fee, fee, reward: fromReward };
};

const NOTHING = { value: 0, fee: 0, reward: 0 };

type Entry = Phase & Pick<Order, 'code' | 'side' | 'quantity' | 'amount' | 'price' | 'isMoved'>;

/** Writes an order into the book with the money that it holds, and fills it when the market is ready. */
const enter = (store: Store, account: StockAccount, entry: Entry, held: Order['held']) => {
  const order = recordOrder(store, account, { ...entry, held });
  const [to, memo] = [accounts.order(order.id), `${order.id} placed`];
  const fromCash = held.value + held.fee - held.reward;
  move(store, { from: accounts.cash(account.id), to, amount: fromCash, memo });
  move(store, { from: savings.reward(account.customerId), to, amount: held.reward, memo });
  const customer = store.customers.get(account.customerId);
  if (customer && held.reward) showReward(store, customer);
  matchOrder(store, order);
  return order;
};

const checkShares = (store: Store, account: StockAccount, { code, side, quantity }: Wish) => {
  if (side === 'SELL' && (quantity ?? 0) > sellableOf(store, account, code))
    refuse('selling_stock_not_available');
};

/** Places an order on the own account. */
export const placeOrder = (store: Store, customer: Customer, account: StockAccount, wish: Wish) => {
  const { code, side, quantity = null, amount = null, after = 0, isMoved } = wish;
  const stock = findStock(code) ?? refuse('stock_not_found');
  if (side === 'BUY' && !stock.isOnSale) refuse('stock_is_inactive');
  checkSize(wish, priceOf(store, code));
  checkShares(store, account, wish);
  const now = phaseAt(store.clock.now());
  const phase = { ...now, opensAt: Math.min(now.opensAt + after, now.endsAt) };
  checkMaintenance(store, phase.kind);
  const means = {
    cash: cashIn(store, account),
    reward: wish.withReward ? balanceOf(store, savings.reward(customer.id)) : 0,
  };
  const price = markedPrice(store, account, wish, phase, means.cash + means.reward);
  const held = side === 'BUY' ? setAside(store, account, wish, price, means) : NOTHING;
  return enter(store, account, { ...phase, code, side, quantity, amount, price, isMoved }, held);
};

/** Cancels an order of the own account. Maintenance holds that as it would hold a new order. */
export const cancelOwnOrder = (store: Store, account: StockAccount | undefined, id: string) => {
  const now = store.clock.now();
  if (!isSettling(now)) checkMaintenance(store, kindAt(now));
  const order = ownOrder(store, account, id);
  cancelOrder(store, order);
  return order;
};

/** An order with a price of its own stands for one trading day: this one up to its last auction, else the next. */
const tradingDay = (now: number) => {
  const { status, endsAt } = sessionAt(now);
  if (status === 'ATC') return { opensAt: endsAt, endsAt };
  const opensAt = status === 'OPENING' ? now : nextSessionStart(now, 'OPENING');
  return { opensAt, endsAt: nextSessionStart(opensAt, 'ATC') };
};

/** Between which prices such an order can stand, in which steps, and until when. */
export const limitsOf = (store: Store, code: string) => {
  const stock = findStock(code) ?? refuse('stock_not_found');
  const { opensAt, endsAt } = tradingDay(store.clock.now());
  return { ...boundsOf(store, code, opensAt), step: stepOf(stock, priceOf(store, code)), endsAt };
};

type LimitWish = Pick<Wish, 'code' | 'side'> & { quantity: number; price: number };

/** Refuses an order that the exchange or the account would not take. */
export const checkLimitOrder = (
  store: Store,
  account: StockAccount,
  wish: LimitWish,
  { floor, ceiling }: ReturnType<typeof boundsOf> = limitsOf(store, wish.code),
) => {
  const { side, quantity, price } = wish;
  if (!Number.isSafeInteger(quantity) || quantity < 1) refuse('quantity_out_of_range');
  if (!(price >= floor && price <= ceiling)) refuse('price_out_of_range');
  checkShares(store, account, wish);
  const means = { cash: buyingPowerOf(store, account), reward: 0 };
  if (side === 'BUY') setAside(store, account, wish, price, means);
};

/** An order with a price of its own, at the broker or the partner. */
export const placeLimitOrder = (store: Store, account: StockAccount, wish: LimitWish) => {
  if (!findStock(wish.code)) refuse('stock_not_found');
  checkShares(store, account, wish);
  const { opensAt, endsAt } = tradingDay(store.clock.now());
  if (wish.side === 'BUY') {
    const value = Math.round(wish.quantity * wish.price);
    lendFor(store, account, value + feeOf(account.kind, value), opensAt);
  }
  const means = { cash: cashIn(store, account), reward: 0 };
  const held = wish.side === 'BUY' ? setAside(store, account, wish, wish.price, means) : NOTHING;
  const phase = { kind: 'LO', opensAt, endsAt, cancellableAt: endsAt } as const;
  return enter(store, account, { ...phase, ...wish, amount: null }, held);
};
