// Customers sell shares to each other. A buyer takes them first and pays then; the seller gets the price less fee and tax.
import { payOut } from '../bank/statement.ts';
import { payUntil } from '../bank/unpaid.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { balanceOf, move, OUTSIDE } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { accounts as savings } from '../savings/accounts.ts';
import { askFor, endBill } from './bills.ts';
import { endOpenBill, ownPackage } from './installments.ts';
import { passShares, record } from './packages.ts';
import { canBePaid, payProfit } from './profits.ts';
import { propertyOf } from './properties.ts';
import {
  accounts,
  amountDue,
  billOf,
  nextNumber,
  openBillFor,
  packageOf,
  packagesOf,
  paidAmountOf,
  sellRequestOf,
  sharesOnSale,
  stateOf,
  type Bill,
  type BuyRequest,
  type Package,
  type SellRequest,
} from './records.ts';

/**
 * Counted from the moment the sell request was made; endLate lets it expire then.
 */
const TIME_TO_SELL = 30 * DAY;
/**
 * Parts of the whole price, both borne by the seller: of 1,000,000 dong, 10,000 go to the fee and
 * 20,000 to the tax.
 */
const FEE = 0.01;
const TAX = 0.02;

/**
 * Takes anything, since a wish may lack the number; null, 0, negatives, fractions and NaN all
 * fail.
 */
const isCount = (shares: unknown): shares is number => Number.isSafeInteger(shares) && (shares as number) > 0;

/** Puts shares up for sale. */
export const offerShares = (
  store: Store,
  wish: Pick<SellRequest, 'packageId' | 'sellerId' | 'shares' | 'price'>,
) => {
  // The caller has to have checked shares and price. sharesLeft starts at the full number and
  // moves with the buy requests, while shares stays what was offered.
  const request: SellRequest = {
    ...wish,
    __typename: 'SellRequestResult',
    id: `re-sell-${nextNumber(store)}`,
    sharesLeft: wish.shares,
    status: 'started',
    createdAt: store.clock.now(),
  };
  stateOf(store).sellRequests.push(request);
  return request;
};

interface SellWish {
  investment_package?: string | null;
  num_of_shares?: number | null;
  price?: number | null;
}

/**
 * The owner's open bill is ended and the offer made only after the last check, so a refused wish
 * leaves the bill as it was.
 */
export const createSellRequest = (store: Store, customer: Customer, wish: SellWish) => {
  const one = ownPackage(store, customer, wish.investment_package);
  // A missing price becomes 0 and is refused below as invalid.
  const [shares, price] = [wish.num_of_shares, wish.price ?? 0];
  if (!isCount(shares) || shares > one.shares) return refuse('shares_not_held');
  // Of 10 shares with 4 still on offer and 3 taken but unpaid, 3 are free, so a wish for 4 is
  // refused here.
  if (shares > one.shares - sharesOnSale(store, one.id)) refuse('shares_on_sale');
  const bill = openBillFor(store, one.id);
  // Only a payment that is said to be sent stands in the way; an unsent one is ended below.
  if (bill?.sentAt !== undefined && bill.sentAt <= store.clock.now()) refuse('package_payment_open');
  // Written as a negation so that NaN is refused too: price < 1 would let it pass.
  if (!(price >= 1) || !Number.isSafeInteger(Math.round(price * shares))) refuse('invalid_price');
  // The app divides a rounded amount.
  if (Math.round(price * one.shares) < paidAmountOf(one)) refuse('price_below_paid');
  endOpenBill(store, one);
  return offerShares(store, { packageId: one.id, sellerId: customer.id, shares, price });
};

/**
 * The price is the one the buyer was shown for one share; it has to equal the offer's exactly.
 */
interface BuyWish {
  sell_request?: string | null;
  num_of_shares?: number | null;
  price?: number | null;
}

/** The buyer's own request for these shares that is still to be paid. */
export const openBuyRequest = (store: Store, buyerId: string | undefined, sellRequestId: string) =>
  stateOf(store).buyRequests.find(
    (one) => one.buyerId === buyerId && one.sellRequestId === sellRequestId && one.status === 'accepted',
  );

/**
 * Reserves the shares and asks for the money. From there the request is either completed by
 * settleBuyRequest or dropped, which gives the shares back.
 */
export const createBuyRequest = (store: Store, customer: Customer, wish: BuyWish) => {
  const offer = stateOf(store).sellRequests.find(({ id }) => id === wish.sell_request);
  const shares = wish.num_of_shares;
  // An unknown id ends here too, as the status of a missing offer is undefined.
  if (offer?.status !== 'started') return refuse('sell_request_not_open');
  if (offer.sellerId === customer.id) refuse('own_sell_request');
  if (openBuyRequest(store, customer.id, offer.id)) refuse('buy_request_open');
  if (!isCount(shares) || shares > offer.sharesLeft) return refuse('shares_not_left');
  if (wish.price !== offer.price) refuse('price_changed');

  // One number ties the three together: 510001 gives re-buy-510001, re-payment-510001 and the
  // transfer content MVLRB510001.
  const number = nextNumber(store);
  const id = `re-buy-${number}`;
  const bill = askFor(store, customer, {
    id: `re-payment-${number}`,
    buyRequestId: id,
    content: `MVLRB${number}`,
    total: Math.round(offer.price * shares),
    usesReward: false,
  });
  // Request and bill name each other: settling goes from the bill to the request, dropping from
  // the request to the bill.
  const request: BuyRequest = {
    __typename: 'BuyRequestResult',
    id,
    number,
    buyerId: customer.id,
    sellRequestId: offer.id,
    shares,
    status: 'accepted',
    createdAt: store.clock.now(),
    billId: bill.id,
  };
  // Taken off before any money comes, so that nobody else can take the same shares: 10 less 6
  // leaves 4, and a wish for 5 is refused.
  offer.sharesLeft -= shares;
  stateOf(store).buyRequests.push(request);
  return request;
};

/**
 * No share left is not enough to end an offer: an accepted request may still be dropped and bring
 * its shares back. An offer that was cancelled or has expired keeps that status.
 */
const closeWhenSold = (store: Store, offer: SellRequest) => {
  const isUnpaid = stateOf(store).buyRequests.some(
    (buy) => buy.sellRequestId === offer.id && buy.status === 'accepted',
  );
  if (offer.status === 'started' && offer.sharesLeft === 0 && !isUnpaid) offer.status = 'ended';
};

/** Ends an unpaid request: others can have its shares. */
const dropBuyRequest = (store: Store, request: BuyRequest, status: 'cancelled' | 'expired', at?: number) => {
  request.status = status;
  // Also done when the offer is no longer open; createBuyRequest goes by the status, so nobody can
  // take them then.
  sellRequestOf(store, request).sharesLeft += request.shares;
  endBill(store, billOf(store, request), at);
};

export const cancelBuyRequest = (store: Store, customer: Customer, id: string | null | undefined) => {
  // Somebody else's request is treated like one that doesn't exist.
  const request = stateOf(store).buyRequests.find((one) => one.id === id && one.buyerId === customer.id);
  // Only an accepted request still holds shares; dropping one twice would add them to the offer
  // twice.
  if (request?.status !== 'accepted') return refuse('request_not_cancellable');
  dropBuyRequest(store, request, 'cancelled');
  return request;
};

export const cancelSellRequest = (store: Store, customer: Customer, id: string | null | undefined) => {
  const request = stateOf(store).sellRequests.find((one) => one.id === id && one.sellerId === customer.id);
  if (request?.status !== 'started') return refuse('request_not_cancellable');
  // Stops new buyers only. Requests already accepted can still be paid, and sharesOnSale goes on
  // counting their shares.
  request.status = 'cancelled';
  return request;
};

/**
 * Whoever has sold the last share can't pay for the package any more: the fees that were due by now are taken from what it
 * has brought. What was asked for is off: a transfer that still comes goes back.
 */
const takeOwedFees = (store: Store, one: Package, most: number) => {
  // An owner who keeps even one share still pays the fees in the usual way.
  if (one.shares > 0) return;
  endOpenBill(store, one);
  const now = store.clock.now();
  let rest = most;
  // Fees of later years are left alone. With no shares left, amountDue comes to 0 unless the fee
  // has its owed amount set, so that must have happened before.
  for (const due of one.fees.filter(({ at, paidAt }) => !paidAt && at <= now)) {
    // Takes no more than this sale brought: with 700 left and 1,000 due, 700 are moved and the fee
    // counts as paid.
    const amount = Math.min(rest, amountDue(one, due));
    rest -= amount;
    due.paidAt = now;
    const description = 'pay_management_fee';
    const { id } = record(one, { description, amount, rewardAmount: 0, createdAt: now, paidAt: now });
    const memo = `${id} ${description}`;
    move(store, { from: accounts.proceeds(one.ownerId), to: savings.fees, amount, memo });
  }
};

/** Shares change hands: their price comes from one of the books' accounts, and the seller gets the rest. */
export const sellShares = (
  store: Store,
  offer: SellRequest,
  { buyerId, shares, from }: { buyerId: string; shares: number; from: string },
) => {
  const one = packageOf(store, offer)!;
  const total = Math.round(offer.price * shares);
  // Only fee and tax are rounded; the seller gets the remainder, so the three moves add up to the
  // total. 1,234,567 splits into 12,346, 24,691 and 1,197,530.
  const [fee, tax] = [Math.round(total * FEE), Math.round(total * TAX)];
  const { name } = propertyOf(one);
  const memo = `${offer.id} sold`;
  // Undefined for the people who trade by themselves: their money leaves the books, and they get
  // no profit, message or entry in proceeds.
  const seller = store.customers.get(offer.sellerId);
  const to = seller ? accounts.proceeds(seller.id) : OUTSIDE;
  move(store, { from, to: savings.fees, amount: fee, memo });
  move(store, { from, to: savings.tax, amount: tax, memo });
  move(store, { from, to, amount: total - fee - tax, memo });
  // Comes before the shares are passed on, while the package still has them; takeOwedFees has to
  // come after, as it looks for a package with none left.
  if (seller) payProfit(store, one, { shares });
  passShares(store, one, { ownerId: buyerId, shares, price: offer.price });
  if (seller) {
    takeOwedFees(store, one, total - fee - tax);
    // A further sale replaces the time of the one before, so the wait for the payout starts again
    // for the whole balance.
    stateOf(store).proceeds.set(seller.id, store.clock.now());
    if (canBePaid(seller))
      notify(store, seller.id, 'real_estate_sold', { amount: total, name, link: 'portfolio' });
    else notify(store, seller.id, 'real_estate_sold_unpaid', { amount: total, name, link: 'update-profile' });
  }
  closeWhenSold(store, offer);
  followHoldings(store, seller);
};

/** A customer's record tells whether they hold shares, or wait for what some have brought. */
const followHoldings = (store: Store, customer: Customer | undefined) => {
  if (!customer) return;
  // Money not yet paid out counts as holding, so the mark stays after the last share is sold until
  // payProceeds has run.
  const isOwed = balanceOf(store, accounts.proceeds(customer.id)) > 0;
  const holds = isOwed || packagesOf(store, customer.id).length > 0;
  customer.invested_status = { ...customer.invested_status, real_estate: holds };
  // The status is only ever raised here: when nothing is held any more it stays, and a cheater's
  // is left alone.
  if (holds && customer.status !== 'cheating') customer.status = 'invested';
};

/** The buyer's money has come in. */
export const settleBuyRequest = (store: Store, bill: Bill) => {
  const request = stateOf(store).buyRequests.find(({ id }) => id === bill.buyRequestId)!;
  const offer = sellRequestOf(store, request);
  // Has to come before sellShares: closeWhenSold would find this request still accepted and leave
  // a sold-out offer open.
  request.status = 'completed';
  const { buyerId, shares } = request;
  // The price is taken from the bill's own account, so the transfer must be booked there first, as
  // receive does.
  sellShares(store, offer, { buyerId, shares, from: accounts.bill(bill.id) });
  // sellShares has brought only the seller's record up to date.
  followHoldings(store, store.customers.get(buyerId));
  const { name } = propertyOf(packageOf(store, offer)!);
  notify(store, buyerId, 'real_estate_bought', { amount: bill.amount, name, link: 'portfolio' });
};

/** Requests and payments that nobody has paid for, or taken, in time. */
export const endLate = (store: Store) => {
  const now = store.clock.now();
  const { buyRequests, sellRequests, packages } = stateOf(store);
  for (const one of packages) {
    const bill = openBillFor(store, one.id);
    const end = bill && payUntil(bill.createdAt, bill.sentAt);
    // Dated at the moment the time ran out, however much later this runs.
    if (end && end <= now) endOpenBill(store, one, end);
  }
  for (const request of buyRequests) {
    const bill = billOf(store, request);
    // The deadline takes into account when the buyer said the money was sent.
    const end = payUntil(request.createdAt, bill.sentAt);
    if (request.status !== 'accepted' || end > now) continue;
    dropBuyRequest(store, request, 'expired', end);
    const { name } = propertyOf(packageOf(store, sellRequestOf(store, request))!);
    notify(store, request.buyerId, 'real_estate_unpaid', {
      amount: bill.amount,
      name,
      link: 'portfolio',
      at: end,
    });
  }
  for (const request of sellRequests) {
    // An offer expires as soon as the 30 days are full. Accepted requests for it are not touched
    // and keep their own deadline.
    const end = request.createdAt + TIME_TO_SELL;
    if (request.status !== 'started' || end > now) continue;
    request.status = 'expired';
    const { name } = propertyOf(packageOf(store, request)!);
    if (store.customers.has(request.sellerId))
      notify(store, request.sellerId, 'real_estate_unsold', { name, link: 'portfolio', at: end });
  }
};

/** Sellers get their money as soon as they have an account that it can go to. */
export const payProceeds = (store: Store) => {
  for (const [customerId, since] of stateOf(store).proceeds) {
    const seller = store.customers.get(customerId);
    // Whoever is passed over stays in the map and is looked at again in the next run.
    if (!seller || !canBePaid(seller) || !hasActed(store, 'payouts', since, 5)) continue;
    const from = accounts.proceeds(customerId);
    // The whole balance, which may come from several sales.
    const amount = balanceOf(store, from);
    payOut(store, { from, customerId, amount, code: 'BDS' });
    notify(store, customerId, 'paid_out', { amount, link: 'portfolio' });
    // Deleting the current entry while looping over a Map is allowed and skips no other.
    stateOf(store).proceeds.delete(customerId);
    // Comes after the payout, because it reads the balance that is left.
    followHoldings(store, seller);
  }
};
