// Flexible savings: one balance, held in packages that each earn at their own rate. A package earns at the end of
// every day; on a month's last day what it has earned is paid into it, less tax.
import { refuse } from '../frame/errors.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY, ZONE } from '../frame/workingDays.ts';
import { balanceOf, move, OUTSIDE } from '../ledger/ledger.ts';
import { checkMerging } from '../system/maintenance.ts';
import { accounts } from './accounts.ts';
import { recordMovement } from './movements.ts';
import { findOffer, FLEXIBLE_OFFER } from './products.ts';

const YEAR = 365;
const TAX_RATE = 0.05;

export interface Package {
  id: string;
  code: string;
  customerId: string;
  /** Yearly fractions: before and after the management fee. */
  interestRate: number;
  netInterestRate: number;
  startedAt: number;
  balance: number;
  /** Profit paid into it so far, after tax. */
  received: number;
  /** Profit before tax that is still to be paid, in parts of a dong, too; a little below 0 after rounding up. */
  earned: number;
  /** The first day that has not earned yet. */
  day: number;
}

const packages = defineState('savings.packages', () => [] as Package[]);

const dayOf = (time: number) => Math.floor((time + ZONE) / DAY);
/** The last second of a day. */
const endOf = (day: number) => (day + 1) * DAY - ZONE - 1000;
const isMonthsLast = (day: number) => new Date((day + 1) * DAY).getUTCDate() === 1;

const afterTax = (earned: number) => {
  const gross = Math.round(earned);
  const tax = Math.round(gross * TAX_RATE);
  return { gross, tax, net: gross - tax };
};

const payProfit = (store: Store, pack: Package, at: number) => {
  const { gross, tax, net } = afterTax(pack.earned);
  if (!gross) return;
  // What was rounded counts next time: many small packages earn no more than a large one.
  pack.earned -= gross;
  const account = accounts.flexible(pack.customerId);
  move(store, { from: OUTSIDE, to: account, amount: gross, memo: `${pack.code} profit`, at });
  move(store, { from: account, to: accounts.tax, amount: tax, memo: `${pack.code} tax`, at });
  pack.balance += net;
  pack.received += net;
  recordMovement(store, {
    customerId: pack.customerId,
    description: 'savings_interest',
    isIncome: true,
    status: 'success',
    at,
    amount: net,
    grossInterest: gross,
    tax,
  });
};

const bringUpToDate = (store: Store, pack: Package) => {
  for (const today = dayOf(store.clock.now()); pack.day < today; pack.day += 1) {
    pack.earned += (pack.balance * pack.netInterestRate) / YEAR;
    if (isMonthsLast(pack.day)) payProfit(store, pack, endOf(pack.day));
  }
};

/** A customer's packages, with every day's profit up to now. */
export const packagesOf = (store: Store, customerId: string) => {
  const own = packages(store).filter((pack) => pack.customerId === customerId);
  for (const pack of own) bringUpToDate(store, pack);
  return own;
};

/** Pays every customer what is due. */
export const payDueProfits = (store: Store) => {
  for (const pack of packages(store)) bringUpToDate(store, pack);
};

export const unpaidProfitOf = (pack: Package) => afterTax(pack.earned).net;

export const flexibleBalanceOf = (store: Store, customerId: string) => {
  packagesOf(store, customerId);
  return balanceOf(store, accounts.flexible(customerId));
};

/** All that a customer can take out now: this month's profit is paid with the last of the money. */
export const withdrawableOf = (store: Store, customerId: string) =>
  packagesOf(store, customerId).reduce((sum, pack) => sum + pack.balance + unpaidProfitOf(pack), 0);

interface Deposit {
  customerId: string;
  amount: number;
  /** The account that pays. */
  from: string;
  memo: string;
  /** The flexible offer; the one on sale unless given. */
  offerId?: string;
  code?: string;
  /** When it came in; now unless given. */
  at?: number;
  /** At once unless given. */
  earnsFrom?: number;
}

/** Puts money into a customer's flexible savings, as a package of its own. */
export const addPackage = (store: Store, deposit: Deposit) => {
  const { customerId, amount, from, memo, offerId, code, at = store.clock.now() } = deposit;
  const { earnsFrom = at } = deposit;
  move(store, { from, to: accounts.flexible(customerId), amount, memo, at });
  const offer = findOffer(offerId ?? FLEXIBLE_OFFER.id) ?? FLEXIBLE_OFFER;
  const all = packages(store);
  const number = 730_001 + all.length;
  const pack: Package = {
    id: `fs-package-${number}`,
    code: code ?? `FS${number}`,
    customerId,
    interestRate: offer.interest_rate,
    netInterestRate: offer.net_interest_rate,
    startedAt: earnsFrom,
    balance: amount,
    received: 0,
    earned: 0,
    day: dayOf(earnsFrom),
  };
  all.push(pack);
  return pack;
};

export interface Taken {
  pack: Package;
  amount: number;
}

/** Takes money out of a customer's packages, from those that earn least first. */
export const takeFromPackages = (
  store: Store,
  { customerId, amount, to, memo }: { customerId: string; amount: number; to: string; memo: string },
): Taken[] => {
  const own = packagesOf(store, customerId).toSorted((a, b) => a.netInterestRate - b.netInterestRate);
  if (amount > flexibleBalanceOf(store, customerId))
    for (const pack of own) payProfit(store, pack, store.clock.now());
  move(store, { from: accounts.flexible(customerId), to, amount, memo });
  let left = amount;
  const taken: Taken[] = [];
  for (const pack of own) {
    const part = Math.min(left, pack.balance);
    if (!part) continue;
    pack.balance -= part;
    left -= part;
    taken.push({ pack, amount: part });
  }
  return taken;
};

/** Gives back what was taken: each package its part. */
export const returnToPackages = (
  store: Store,
  taken: Taken[],
  { from, memo }: { from: string; memo: string },
) => {
  for (const { pack, amount } of taken) {
    bringUpToDate(store, pack);
    pack.balance += amount;
    move(store, { from, to: accounts.flexible(pack.customerId), amount, memo });
  }
};

interface Purchase {
  customerId: string;
  amount: number;
  /** The account of the books that receives it. */
  to: string;
  code: string;
  /** As the history of the flexible savings tells it. */
  description: string;
}

/** Flexible savings pay for something else. */
export const payFromFlexible = (store: Store, { code, description, ...purchase }: Purchase) => {
  const { customerId, amount } = purchase;
  checkMerging(store);
  if (withdrawableOf(store, customerId) < amount) refuse('balance_not_enough');
  takeFromPackages(store, { ...purchase, memo: `${code} paid from flexible savings` });
  const at = store.clock.now();
  recordMovement(store, { customerId, description, isIncome: false, status: 'success', at, amount });
};
