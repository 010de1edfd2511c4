// How a package begins, and how its shares go to somebody else.
import type { Store } from '../frame/store.ts';
import { ZONE } from '../frame/workingDays.ts';
import {
  amountDue,
  type Due,
  nextNumber,
  type Package,
  paidPerShare,
  stateOf,
  type Transaction,
} from './records.ts';
import type { Property } from './properties.ts';

/** For so many years a property's profit is promised, and a fee is due. */
const YEARS = 5;

/** The same day of a later month in Vietnam, or the last one of a shorter month. */
const monthsAfter = (start: number, months: number) => {
  const day = new Date(start + ZONE);
  const date = day.getUTCDate();
  day.setUTCMonth(day.getUTCMonth() + months);
  if (day.getUTCDate() !== date) day.setUTCDate(0);
  return day.getTime() - ZONE;
};

/** Bought from the company when it began to sell; what was due by now is paid. */
export const openPackage = (
  store: Store,
  {
    property,
    ownerId,
    shares,
    soldAt,
  }: { property: Property; ownerId: string; shares: number; soldAt: number },
): Package => {
  const now = store.clock.now();
  const number = nextNumber(store);
  const due = (kind: string, months: number, perShare: number): Due => {
    const at = monthsAfter(soldAt, months);
    return { id: `${kind}-${number}-${months}`, at, perShare, paidAt: at <= now ? at : undefined };
  };
  const opened: Package = {
    id: `re-package-${number}`,
    number,
    ownerId,
    propertyId: property.id,
    shares,
    createdAt: soldAt,
    endsAt: monthsAfter(soldAt, YEARS * 12),
    installments: property.plan.map(([months, part]) => due('installment', months, property.price * part)),
    fees: Array.from({ length: YEARS }, (_, year) =>
      due('fee', (year + 1) * 12, property.price * property.fee),
    ),
    transactions: [],
  };
  opened.transactions = opened.installments
    .filter(({ paidAt }) => paidAt !== undefined)
    .map(({ perShare, at }, index) => ({
      id: `RE${number}${index + 1}`,
      description: index ? 'pay_installment' : 'buy_shares',
      amount: Math.round(perShare * shares),
      rewardAmount: 0,
      createdAt: at,
      paidAt: at,
    }));
  stateOf(store).packages.push(opened);
  return opened;
};

const numbered = (one: Package, transaction: Omit<Transaction, 'id'>): Transaction => ({
  ...transaction,
  id: `RE${one.number}${one.transactions.length + 1}`,
});

export const record = (one: Package, transaction: Omit<Transaction, 'id'>) => {
  const recorded = numbered(one, transaction);
  one.transactions.push(recorded);
  return recorded;
};

/** Some shares of a package become another one: its owner has paid their price, and owes what was still open. */
export const passShares = (
  store: Store,
  from: Package,
  { ownerId, shares, price }: { ownerId: string; shares: number; price: number },
) => {
  const at = store.clock.now();
  const number = nextNumber(store);
  const isOpen = ({ paidAt }: Due) => paidAt === undefined;
  const taken = (due: Due): Due => ({ ...due, id: `${due.id}-${number}`, toldAt: undefined });
  const passed: Package = {
    ...from,
    id: `re-package-${number}`,
    number,
    ownerId,
    shares,
    createdAt: at,
    installments: [
      { id: `installment-${number}`, at, perShare: price, paidAt: at },
      ...from.installments.filter(isOpen).map(taken),
    ],
    // What was due by now stays the seller's to pay.
    fees: from.fees.filter((due) => isOpen(due) && due.at > at).map(taken),
    transactions: [],
  };
  const amount = Math.round(price * shares);
  record(passed, { description: 'buy_shares', amount, rewardAmount: 0, createdAt: at, paidAt: at });
  record(from, { description: 'sell_shares', amount, rewardAmount: 0, createdAt: at, paidAt: at });
  for (const due of from.fees) if (isOpen(due) && due.at <= at) due.owed ??= amountDue(from, due);
  from.shares -= shares;
  stateOf(store).packages.push(passed);
  return passed;
};

/** What a seller has gained with each share. */
export const gainOf = (one: Package | undefined, price: number) => price - (one ? paidPerShare(one) : 0);
