// Parts of the own account that move to a sub-account at the partner: its cash, or the money of one stock. Shares are
// sold at once and without a fee; the money arrives seconds later.
import type { Customer } from '../../frame/customer.ts';
import { refuse } from '../../frame/errors.ts';
import { hasActed } from '../../frame/outside.ts';
import type { Store } from '../../frame/store.ts';
import { accountsOfHolder } from '../../identity/former.ts';
import { balanceOf, move, OUTSIDE } from '../../ledger/ledger.ts';
import { notify, type AppLink } from '../../notifications/notify.ts';
import { priceOf } from '../market/prices.ts';
import { ownAccount, recordCash } from './accounts.ts';
import { recordOrder, sellableOf } from './book.ts';
import { taxOf } from './costs.ts';
import { fillOrder } from './matching.ts';
import {
  accounts,
  cashIn,
  FOR_CONVERSION,
  portfolioOf,
  stateOf,
  sumOf,
  type Conversion,
  type StockAccount,
} from './records.ts';

type Status = Conversion['status'];

/** What happens after the start, and when, in seconds. */
const STEPS: Record<Conversion['type'], readonly (readonly [Status, number])[]> = {
  CASH_TRANSFER: [
    ['WITHDRAWAL_CREATED', 2],
    ['PARTNER_CASH_TRANSFER_RECEIVED', 6],
  ],
  STOCK_TRANSFER: [
    ['ORDER_FORCE_SELL_COMPLETED', 2],
    ['REWARD_DEPOSIT_COMPLETED', 4],
    ['WITHDRAWAL_CREATED', 6],
    ['PARTNER_CASH_TRANSFER_RECEIVED', 9],
  ],
};
/**
 * The last step of both types. A conversion that has it is finished, and `advanceConversions`
 * passes it over.
 */
const ARRIVED = 'PARTNER_CASH_TRANSFER_RECEIVED';

/**
 * Half a percent: 10,000,000 brings 50,000.
 */
const REWARD_RATE = 0.005;
/** A customer gets no more than that, however often money moves. */
const MOST_REWARD = 200_000;

/**
 * A ledger account for each conversion, which holds the money from `start` until `arrive`.
 */
const underWay = (id: string) => `stock-conversion:${id}`;

const conversionsOf = (store: Store, customerId: string) =>
  stateOf(store).conversions.filter((conversion) => conversion.customerId === customerId);

/** What the customer's promotion adds: a reward for what moves, or the tax of the sale. */
const giftFor = (store: Store, { promotion, customerId }: StockAccount, value: number, tax: number) => {
  // The sale still takes the tax; the promotion pays the same amount in beside it.
  if (promotion === 'FREE_TAX') return { reward: 0, taxBack: tax };
  if (promotion !== 'REWARD') return { reward: 0, taxBack: 0 };
  // The limit counts over all accounts that `accountsOfHolder` names for this customer, not just
  // the present one.
  const all = accountsOfHolder(store, customerId).flatMap((id) => conversionsOf(store, id));
  const earlier = sumOf(all.map(({ reward }) => reward));
  // Counted on what is left after tax, and cut to what remains of the limit. A value of 30,000,000
  // with 30,000 tax would bring 149,850, but after earlier rewards of 120,000 it is 80,000. The 0
  // keeps a limit that is used up from turning negative.
  return {
    reward: Math.min(Math.round((value - tax) * REWARD_RATE), Math.max(0, MOST_REWARD - earlier)),
    taxBack: 0,
  };
};

/** What would move now. */
export const previewCash = (store: Store, customer: Customer) => {
  const own = ownAccount(store, customer);
  const cash = cashIn(store, own);
  const { reward } = giftFor(store, own, cash, 0);
  return { cash, reward, total: cash + reward, promotion: own.promotion ?? null };
};

export const previewStock = (store: Store, customer: Customer, code: string, at = store.clock.now()) => {
  const own = ownAccount(store, customer);
  const quantity = sellableOf(store, own, code);
  if (!quantity) refuse('selling_stock_not_available');
  const price = priceOf(store, code, at);
  const value = Math.round(quantity * price);
  const tax = taxOf(value);
  const { reward, taxBack } = giftFor(store, own, value, tax);
  const total = value - tax + taxBack + reward;
  // The tax is shown as the customer bears it, so it is 0 with FREE_TAX. The total has the full
  // tax taken off and then given back, which leaves the value of the sale.
  return { quantity, price, value, tax: tax - taxBack, reward, total, promotion: own.promotion ?? null };
};

interface Start extends Pick<Conversion, 'type' | 'orderId' | 'reward'> {
  to: StockAccount;
  /** What leaves the own account. */
  amount: number;
  /** What the promotion pays beside the reward. */
  taxBack?: number;
  at: number;
}

/**
 * Takes the money out of the own account at once, so it can't be spent twice while it is under
 * way. Whoever calls has to make sure that the cash covers `amount`.
 */
const start = (store: Store, own: StockAccount, { to, amount, reward, taxBack = 0, at, ...rest }: Start) => {
  const { conversions } = stateOf(store);
  // Numbered by the length of the list, so conversions must stay in it, finished ones too, or an
  // id and its ledger account would be used twice.
  const id = `conversion-${conversions.length + 1}`;
  const message = `to_partner_conversion ${to.number}`;
  const holding = underWay(id);
  // Stays PENDING in the customer's history until `arrive` finds it again by its id, which the
  // conversion keeps as `movementId`.
  const movement = recordCash(store, own, { type: 'WITHDRAW', amount, message, status: 'PENDING', at });
  move(store, { from: accounts.cash(own.id), to: holding, amount, memo: message, at });
  // The promotion is paid from outside, not from the customer's cash. With 10,000,000 moved and a
  // reward of 50,000, the conversion holds 10,050,000, the same sum as its `amount`, which
  // `arrive` pays out in full.
  move(store, { from: OUTSIDE, to: holding, amount: reward + taxBack, memo: `${id} promotion`, at });
  // NEW isn't among the STEPS, which is how `advanceConversions` knows to begin with the first.
  const conversion: Conversion = {
    id,
    customerId: own.customerId,
    movementId: movement.id,
    status: 'NEW',
    to: to.number,
    amount: amount + reward + taxBack,
    reward,
    promotion: own.promotion ?? null,
    createdAt: at,
    updatedAt: at,
    ...rest,
  };
  conversions.push(conversion);
  return conversion;
};

/** All cash moves unless an amount is given. */
export const convertCash = (
  store: Store,
  customer: Customer,
  to: StockAccount,
  { amount, at = store.clock.now() }: { amount?: number; at?: number } = {},
) => {
  const own = ownAccount(store, customer);
  const cash = cashIn(store, own);
  const moved = amount ?? cash;
  // Also refuses an empty account, where the default amount is 0.
  if (moved <= 0 || moved > cash) refuse('buying_power_not_enough');
  const { reward } = giftFor(store, own, moved, 0);
  return start(store, own, { type: 'CASH_TRANSFER', to, amount: moved, reward, orderId: null, at });
};

/** All shares of a stock that can be sold are, and the money moves. */
export const convertStock = (
  store: Store,
  customer: Customer,
  to: StockAccount,
  code: string,
  at = store.clock.now(),
) => {
  const own = ownAccount(store, customer);
  // Has to come before the sale is recorded: as an open order it would be taken off what can be
  // sold. It also refuses when there is nothing to sell.
  const { quantity, price, reward } = previewStock(store, customer, code, at);
  const phase = { opensAt: at, endsAt: at, createdAt: at } as const;
  const sale = { code, side: 'SELL', kind: 'MP', quantity, price, origin: FOR_CONVERSION, ...phase } as const;
  const order = recordOrder(store, own, sale);
  // Filled in the same call, so the sale never waits for the market, and `order.fill` is there for
  // the next line.
  fillOrder(store, order, price, at);
  const { value, tax } = order.fill!;
  const taxBack = own.promotion === 'FREE_TAX' ? tax : 0;
  // What the sale brought in cash, and so what can leave again. A sale of 5,000,000 with 5,000 tax
  // moves 4,995,000; with FREE_TAX the promotion adds 5,000 and the full 5,000,000 arrives.
  const amount = value - tax;
  return start(store, own, { type: 'STOCK_TRANSFER', to, amount, reward, taxBack, orderId: order.id, at });
};

const arrive = (store: Store, { id, to, type, amount, customerId, movementId }: Conversion, at: number) => {
  const { accounts: all, cash } = stateOf(store);
  const account = [...all.values()].find(({ number }) => number === to)!;
  const sent = cash.find((movement) => movement.id === movementId);
  if (sent) Object.assign(sent, { status: 'SUCCESS', updatedAt: at });
  const message = 'Nhận tiền từ tài khoản chứng khoán Mavelo';
  // Not done with `moveCash`, which would bring the money from outside: here it comes from the
  // conversion's own ledger account, so the history is written separately.
  move(store, { from: underWay(id), to: accounts.cash(account.id), amount, memo: message, at });
  recordCash(store, account, { type: 'DEPOSIT', amount, message, at });
  // Shares that were sold can be bought back from there.
  const link: AppLink = type === 'STOCK_TRANSFER' ? `conversion/${id}` : portfolioOf(account);
  notify(store, customerId, 'money_at_partner', { amount, link, at });
};

/** Does what has become due. */
export const advanceConversions = (store: Store) => {
  for (const conversion of stateOf(store).conversions.filter(({ status }) => status !== ARRIVED)) {
    const steps = STEPS[conversion.type];
    // For NEW this is -1, so the slice below starts with the first step; otherwise it starts after
    // the one last done.
    const isDone = steps.findIndex(([status]) => status === conversion.status);
    for (const [status, seconds] of steps.slice(isDone + 1)) {
      // The steps stand in order of time, so once one isn't due, the later ones aren't either. A
      // call that comes late goes through several at once.
      if (!hasActed(store, 'securities partner', conversion.createdAt, seconds)) break;
      // Dated when the step was due, not when this ran: cash arrives 6 seconds after the start,
      // even if nobody looks for an hour.
      const at = conversion.createdAt + seconds * 1000;
      Object.assign(conversion, { status, updatedAt: at });
      // The status is already set, so a later call skips this conversion and the money isn't paid
      // out again.
      if (status === ARRIVED) arrive(store, conversion, at);
    }
  }
};

/** What of a customer's money is under way. */
export const heldInConversions = (store: Store, customerId: string) =>
  sumOf(conversionsOf(store, customerId).map(({ id }) => balanceOf(store, underWay(id))));
