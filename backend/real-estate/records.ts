// What the back end keeps of real estate. Amounts with "share" in their name are those of one share; they may be
// fractions, and are rounded once they are multiplied.
import { defineState, type Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { propertyOf } from './properties.ts';

/** An instalment or the fee of a year. */
export interface Due {
  id: string;
  at: number;
  perShare: number;
  /** In dong: a fee that was due before some of the shares were sold is asked for as it was. */
  owed?: number;
  paidAt?: number;
  /** The holder was reminded of it. */
  toldAt?: number;
  /** The holder was told that it is overdue. */
  toldLateAt?: number;
}

/** The shares of one property that somebody got at once. */
export interface Package {
  id: string;
  number: number;
  /** A customer, or one of the people who trade by themselves. */
  ownerId: string;
  propertyId: string;
  shares: number;
  createdAt: number;
  /** The end of the time for which the profit is promised: by then it is paid. */
  endsAt: number;
  profitPaidAt?: number;
  installments: Due[];
  fees: Due[];
  transactions: Transaction[];
}

export interface Transaction {
  id: string;
  description: 'buy_shares' | 'pay_installment' | 'pay_management_fee' | 'sell_shares' | 'receive_profit';
  /** The reward included. */
  amount: number;
  rewardAmount: number;
  createdAt: number;
  /** What it pays, where that is still open. */
  dueId?: string;
  paidAt?: number;
  cancelledAt?: number;
}

/** Money that a customer was asked to transfer. */
export interface Bill {
  id: string;
  customerId: string;
  /** What is transferred: without the reward. */
  amount: number;
  rewardAmount: number;
  content: string;
  createdAt: number;
  /** When the customer has sent it. */
  sentAt?: number;
  paidAt?: number;
  endedAt?: number;
  refundedAt?: number;
  buyRequestId?: string;
  packageId?: string;
}

export interface SellRequest {
  __typename: 'SellRequestResult';
  id: string;
  packageId: string;
  sellerId: string;
  shares: number;
  sharesLeft: number;
  /** Of one share. */
  price: number;
  status: 'started' | 'ended' | 'expired' | 'cancelled';
  createdAt: number;
  /** When the last buyer took a part. */
  takenAt?: number;
}

export interface BuyRequest {
  __typename: 'BuyRequestResult';
  id: string;
  number: number;
  buyerId: string;
  sellRequestId: string;
  shares: number;
  status: 'accepted' | 'completed' | 'expired' | 'cancelled';
  createdAt: number;
  billId: string;
}

export const stateOf = defineState('realEstate', () => ({
  count: 0,
  packages: [] as Package[],
  sellRequests: [] as SellRequest[],
  buyRequests: [] as BuyRequest[],
  bills: [] as Bill[],
  /** When a seller's last money came in, by customer, as long as it waits for a bank account. */
  proceeds: new Map<string, number>(),
}));

/** A number for a new record. */
export const nextNumber = (store: Store) => {
  const state = stateOf(store);
  state.count += 1;
  return 510_000 + state.count;
};

/** The books' accounts. */
export const accounts = {
  bill: (id: string) => `real-estate-payment:${id}`,
  property: (id: string) => `real-estate:${id}`,
  proceeds: (customerId: string) => `real-estate-sold:${customerId}`,
};

export const packageOf = (store: Store, { packageId }: { packageId?: string }) =>
  stateOf(store).packages.find(({ id }) => id === packageId);
export const sellRequestOf = (store: Store, { sellRequestId }: Pick<BuyRequest, 'sellRequestId'>) =>
  stateOf(store).sellRequests.find(({ id }) => id === sellRequestId)!;
export const billOf = (store: Store, { billId }: Pick<BuyRequest, 'billId'>) =>
  stateOf(store).bills.find(({ id }) => id === billId)!;

/** A customer's packages, the newest first; those without a share left are over. */
export const packagesOf = (store: Store, ownerId: string) =>
  stateOf(store)
    .packages.filter((one) => one.ownerId === ownerId && one.shares > 0)
    .reverse();

export const amountDue = ({ shares }: Package, { perShare, owed }: Due) =>
  owed ?? Math.round(perShare * shares);

const sum = (dues: readonly Due[]) => dues.reduce((total, { perShare }) => total + perShare, 0);
const isPaid = ({ paidAt }: Due) => paidAt !== undefined;

export const paidPerShare = ({ installments }: Package) => sum(installments.filter(isPaid));
export const paidAmountOf = (one: Package) => Math.round(paidPerShare(one) * one.shares);
export const amountOf = (one: Package) => Math.round(sum(one.installments) * one.shares);
export const isPaidUp = ({ installments }: Package) => installments.every(isPaid);

export const openPerShare = ({ installments }: Package) => sum(installments.filter((due) => !isPaid(due)));
/**
 * What of the property's own price is paid for each share, however much its holder gave a seller: two customers name each
 * other any price.
 */
export const worthPerShare = (one: Package) => propertyOf(one).price - openPerShare(one);
export const worthOf = (one: Package) => Math.round(worthPerShare(one) * one.shares);

/**
 * What each share has earned by a moment, on the property's own price: an instalment that is still open earns nothing until
 * it is paid.
 */
export const interestAt = (one: Package, rate: number, now: number, at = now) => {
  const { installments, shares, endsAt } = one;
  const end = Math.min(at, endsAt);
  const [, ...later] = installments;
  const earned = installments.reduce((total, { perShare, paidAt, at: dueAt }, index) => {
    const from = paidAt ?? Math.max(dueAt, now);
    // The first one may be what a seller was given: it stands for all that the later ones don't pay.
    const counted = index ? perShare : propertyOf(one).price - sum(later);
    return from < end ? total + (counted * rate * Math.floor((end - from) / DAY)) / 365 : total;
  }, 0);
  return Math.round(earned * shares);
};

export const openBillFor = (store: Store, packageId: string) =>
  stateOf(store).bills.find((bill) => bill.packageId === packageId && !bill.paidAt && !bill.endedAt);

/** Shares of a package that others can take, or have taken and not paid yet. */
export const sharesOnSale = (store: Store, packageId: string) => {
  const { sellRequests, buyRequests } = stateOf(store);
  return sellRequests
    .filter((request) => request.packageId === packageId)
    .reduce((total, { id, status, sharesLeft }) => {
      const taken = buyRequests.filter((buy) => buy.sellRequestId === id && buy.status === 'accepted');
      const unpaid = taken.reduce((shares, buy) => shares + buy.shares, 0);
      return total + unpaid + (status === 'started' ? sharesLeft : 0);
    }, 0);
};
