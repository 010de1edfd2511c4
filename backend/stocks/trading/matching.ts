// What the exchange does with the orders in the book.
import { hasActed } from '../../frame/outside.ts';
import type { Store } from '../../frame/store.ts';
import { move, OUTSIDE } from '../../ledger/ledger.ts';
import { notify } from '../../notifications/notify.ts';
import { accounts as savings } from '../../savings/accounts.ts';
import { showReward } from '../../savings/rewards.ts';
import { priceOf } from '../market/prices.ts';
import { sessionAt } from '../market/sessions.ts';
import { closeOrder, dropOrder, recordOrder } from './book.ts';
import { buyFeeOf, feeOf, splitCost, taxOf } from './costs.ts';
import {
  accounts,
  cashIn,
  FOR_CONVERSION,
  portfolioOf,
  shares,
  stateOf,
  type Fill,
  type Holding,
  type Order,
  type StockAccount,
} from './records.ts';

/**
 * The step with which matchOf goes through the market's prices.
 */
const MINUTE = 60_000;
/** An order is in a customer's hands; this is who fills it. */
const EXCHANGE = 'exchange';

/** Shares come into an account, or leave it with their part of what they cost. */
const changeHolding = (account: StockAccount, code: string, quantity: number, cost = 0) => {
  // A stock that isn't held yet starts from an empty holding, which is not in the account's list;
  // the filter below then removes nothing and the new holding is added.
  const held: Holding = account.holdings.find((holding) => holding.code === code) ?? {
    code,
    quantity: 0,
    cost: 0,
  };
  const left = shares(held.quantity + quantity);
  // This comes before the division below: a sale of something not held ends here, so held.quantity
  // is never 0 there.
  if (left < 0) throw new RangeError(`${account.id} holds too little of ${code}`);
  // A sale takes its share of the cost along: with 10 shares that cost 100,000, selling 4 takes
  // 40,000 and leaves 60,000. Selling all of them takes the whole cost.
  const sold = quantity < 0 ? Math.round((held.cost * -quantity) / held.quantity) : 0;
  const changed = { code, quantity: left, cost: held.cost + cost - sold };
  // The list is replaced, not changed in place. The changed holding moves to its end, and one with
  // nothing left disappears.
  account.holdings = [...account.holdings.filter((holding) => holding !== held), changed].filter(
    (holding) => holding.quantity > 0,
  );
};

/**
 * How much reward was used is known only once buy or sell has run; fillOrder adds it then.
 */
type Priced = Omit<Fill, 'reward'>;

/**
 * Books a purchase and returns how much reward went into it, or null when the cash is too little.
 * Null comes before the first move, so a failed buy leaves money and shares as they were.
 */
const buy = (store: Store, account: StockAccount, order: Order, { value, fee, quantity, at }: Priced) => {
  // What the order has held is free again by now.
  const { fromReward, fromCash } = splitCost(value, fee, {
    cash: cashIn(store, account),
    reward: order.held.reward,
  });
  if (fromCash > cashIn(store, account)) {
    // The order keeps how much was lacking. With a value of 100,000, a fee of 150, cash of 90,000
    // and a held reward of 9,000, the cash would have to give 91,150, so 1,150 is missing.
    order.missing = fromCash - cashIn(store, account);
    return null;
  }
  const cash = accounts.cash(account.id);
  const memo = `${order.id} bought`;
  // The reward goes into the cash first, because value and fee are then both paid from there in
  // full. Together the three moves take exactly fromCash out of the account's own money.
  move(store, { from: savings.reward(account.customerId), to: cash, amount: fromReward, memo, at });
  move(store, { from: cash, to: OUTSIDE, amount: value, memo, at });
  move(store, { from: cash, to: accounts.fees, amount: fee, memo: `${order.id} fee`, at });
  changeHolding(account, order.code, quantity, value);
  return fromReward;
};

/**
 * Takes the same parameters as buy, so that fillOrder can call either. A sale uses no reward,
 * hence the 0, which must not be null: that would mean a failed trade.
 */
const sell = (
  store: Store,
  account: StockAccount,
  order: Order,
  { value, fee, tax, quantity, at }: Priced,
) => {
  const cash = accounts.cash(account.id);
  // The proceeds come in before fee and tax go out, so an account without any other cash can still
  // pay both.
  move(store, { from: OUTSIDE, to: cash, amount: value, memo: `${order.id} sold`, at });
  move(store, { from: cash, to: accounts.fees, amount: fee, memo: `${order.id} fee`, at });
  move(store, { from: cash, to: accounts.tax, amount: tax, memo: `${order.id} tax`, at });
  changeHolding(account, order.code, -quantity);
  return 0;
};

const priceFill = (store: Store, account: StockAccount, order: Order, price: number, at: number): Priced => {
  // An order by amount becomes shares in hundredths, rounded down so that it doesn't cost more
  // than was ordered: 1,000,000 at a price of 30,000 gives 33.33 shares, worth 999,900. A
  // quantity, where there is one, goes before the amount.
  const quantity = order.quantity ?? Math.floor(((order.amount ?? 0) * 100) / price) / 100;
  const value = Math.round(quantity * price);
  const trade = { quantity, price, value, at };
  if (order.side === 'BUY') {
    // The cap on the fee depends on all the money there is for this order, so the reward it holds
    // counts along with the cash.
    const money = cashIn(store, account) + order.held.reward;
    return { ...trade, fee: buyFeeOf(account.kind, value, money), tax: 0 };
  }
  // A sale for a conversion pays no fee, but the tax is still due.
  return {
    ...trade,
    fee: order.origin === FOR_CONVERSION ? 0 : feeOf(account.kind, value),
    tax: taxOf(value),
  };
};

/** Shares change hands, and every dong of it is booked. A buy that the customer can't pay ends without that. */
export const fillOrder = (store: Store, order: Order, price: number, at: number) => {
  const account = stateOf(store).accounts.get(order.accountId)!;
  // Closing must come first: priceFill and buy both read the account's cash, and they would find
  // too little while the order still holds part of it.
  closeOrder(store, order, 'FULLY_FILLED', at);
  const fill = priceFill(store, account, order, price, at);
  const reward = (order.side === 'BUY' ? buy : sell)(store, account, order, fill);
  // The order was already closed as filled; it now ends as EXPIRED instead, without a fill and
  // without a notice that shares were bought.
  if (reward === null) return void dropOrder(store, order, 'EXPIRED', at);
  order.fill = { ...fill, reward };
  account.changedAt = at;
  const customer = store.customers.get(order.customerId);
  if (customer && reward) showReward(store, customer);
  // A first purchase makes the customer an investor, but the status 'cheating' is never
  // overwritten by a trade.
  if (customer && order.side === 'BUY' && customer.status !== 'cheating') customer.status = 'invested';
  notify(store, order.customerId, order.side === 'BUY' ? 'shares_bought' : 'shares_sold', {
    amount: fill.value,
    name: order.code,
    link: portfolioOf(account),
    at,
    isMoved: order.isMoved,
  });
};

/** Shares come into an account that nobody has ordered: a gift, or a company's dividend. They cost nothing. */
export const creditShares = (
  store: Store,
  account: StockAccount,
  given: Pick<Order, 'code' | 'kind' | 'origin'> & { quantity: number },
  at = store.clock.now(),
) => {
  // The market's price goes on record although the value is 0, so the order shows what the shares
  // were worth while no money is moved here.
  const price = priceOf(store, given.code, at);
  const order = recordOrder(store, account, {
    ...given,
    side: 'BUY',
    price,
    opensAt: at,
    endsAt: at,
    createdAt: at,
    status: 'FULLY_FILLED',
    fill: { quantity: given.quantity, price, value: 0, fee: 0, tax: 0, reward: 0, at },
  });
  // Without a cost the quantity grows and the cost stays: 10 shares that cost 100,000 and 2 given
  // ones make 12 that cost 100,000.
  changeHolding(account, given.code, given.quantity);
  account.changedAt = at;
  return order;
};

const suits = ({ kind, side, price }: Order, latest: number) => {
  // Only GTC and LO are bound to their price. Other kinds take whatever the market has, even when
  // a price is noted on them.
  if (price === null || (kind !== 'GTC' && kind !== 'LO')) return true;
  // A limit is the worst price the customer accepts: with 20,000 a buy takes 19,900, while a sale
  // waits for 20,000 or more.
  return side === 'BUY' ? latest <= price : latest >= price;
};

/** The first minute in which the market had a price that suits the order. */
const matchOf = (store: Store, order: Order) => {
  // Prices after the order's end don't count, however late it is looked at.
  const until = Math.min(store.clock.now(), order.endsAt);
  const isNamed = order.kind === 'GTC' || order.kind === 'LO';
  // Orders without a limit, and those whose opening and end are the same moment, get a single
  // look, at the price of opensAt.
  if (!isNamed || order.opensAt === order.endsAt) {
    const price = priceOf(store, order.code, order.opensAt);
    return until >= order.opensAt && suits(order, price) ? { at: order.opensAt, price } : null;
  }
  // The last step is cut to end exactly at until, and Infinity then ends the loop. From 10:00 to
  // 10:02:30 it looks at 10:00, 10:01, 10:02 and 10:02:30.
  for (let at = order.seenUntil; at <= until; at = at < until ? Math.min(at + MINUTE, until) : Infinity) {
    const price = priceOf(store, order.code, at);
    // A price outside the OPENING session fills nothing, even if it suits.
    if (sessionAt(at).status === 'OPENING' && suits(order, price)) return { at, price };
  }
  // The next call goes on from here instead of from the beginning. The maximum keeps the mark from
  // moving back when the order ended before it.
  order.seenUntil = Math.max(order.seenUntil, until);
  return null;
};

/** Fills an order, ends it, or leaves it in the book. */
export const matchOrder = (store: Store, order: Order) => {
  const now = store.clock.now();
  // The change is dated to the moment when it was due, not to now, as the store may be brought up
  // to date much later. It comes before the checks below, so an order that hasn't opened yet
  // changes too.
  if (order.status === 'QUEUED' && order.cancellableAt !== null && order.cancellableAt <= now)
    Object.assign(order, { status: 'PENDING_ACCEPTED', updatedAt: order.cancellableAt });
  if (order.opensAt > now || !hasActed(store, EXCHANGE, order.opensAt, 0)) return;
  const refused = stateOf(store).refused.get(order.customerId);
  // A refusal goes before any price: no match is looked for, and the order ends with the status
  // set for this customer.
  if (refused) return void dropOrder(store, order, refused);
  const match = matchOf(store, order);
  // The match is looked for before the end is checked. An order whose price came in time is
  // therefore filled, dated to that minute, even when nobody looked until after it had ended.
  if (match) fillOrder(store, order, match.price, match.at);
  else if (order.endsAt <= now) dropOrder(store, order, 'EXPIRED', order.endsAt);
};

/** What has become due comes in its order, so that money from a sale is there for the next buy. */
export const matchOrders = (store: Store) => {
  const { open, orders } = stateOf(store);
  // The sort runs on a copy, so orders may leave the book during the loop. Those that open at the
  // same moment keep the order they have in the book.
  const due = [...open].map((id) => orders.get(id)!).toSorted((one, other) => one.opensAt - other.opensAt);
  for (const order of due) matchOrder(store, order);
};
