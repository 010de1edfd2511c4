// Term savings: each package is an account of its own that earns until its term ends. What happens then the customer
// has chosen: a new term, or flexible savings.
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { balanceOf, move, OUTSIDE } from '../ledger/ledger.ts';
import { notify, type Notice } from '../notifications/notify.ts';
import { accounts } from './accounts.ts';
import { addPackage } from './flexible.ts';
import { recordMovement } from './movements.ts';
import { findProduct, isForNextTerm } from './products.ts';

const HOUR = 60 * 60 * 1000;
const YEAR = 365;
const TAX_RATE = 0.05;

export interface TermAccount {
  pid: string;
  code: string;
  /** What the transfer that paid for it said. */
  memo: string;
  customerId: string;
  productPid: string;
  interestRate: number;
  depositAmount: number;
  startedAt: number;
  maturesAt: number;
  settlementType: 'term_savings' | 'flexible_savings';
  /** The product of the next term. */
  settlementProductPid: string | null;
  withdrawnAmount: number;
  /** What a withdrawal that waits for its approval will take. */
  heldAmount: number;
  ended?: 'matured' | 'pre_mature_closure';
}

/** Money that has gone out of an account, or into it from another one. */
export interface TermMovement {
  pid: string;
  code: string;
  accountPid: string;
  customerId: string;
  description: 'withdrawal' | 'settlement' | 'reinvest';
  status: 'new' | 'success' | 'failed';
  at: number;
  /** Before the profit. */
  amount: number;
  interestRate: number;
  interest: number;
  tax: number;
  receiveMethod: 'bank_transfer' | 'flexible_savings' | 'term_savings';
  reason?: string | null;
  /** The other account of a new term. */
  otherPid?: string;
}

const state = defineState('savings.terms', () => ({
  accounts: [] as TermAccount[],
  movements: [] as TermMovement[],
}));

export const termAccountsOf = (store: Store, customerId: string) =>
  state(store)
    .accounts.filter((account) => account.customerId === customerId)
    .reverse();

export const termAccount = (store: Store, pid: string | null | undefined) =>
  state(store).accounts.find((account) => account.pid === pid);

export const ownTermAccount = (store: Store, customerId: string, pid: string | null | undefined) => {
  const account = termAccount(store, pid);
  return account?.customerId === customerId ? account : refuse('account_not_found');
};

export const termMovements = (store: Store) => state(store).movements;

export const recordTermMovement = (store: Store, movement: Omit<TermMovement, 'pid' | 'code'>) => {
  const { movements } = state(store);
  const number = 810_001 + movements.length;
  const recorded: TermMovement = { ...movement, pid: `tsm-${number}`, code: `TM${number}` };
  movements.push(recorded);
  return recorded;
};

export const balanceOfTerm = (store: Store, { pid }: TermAccount) => balanceOf(store, accounts.term(pid));

/** What stays in the account whatever becomes of a withdrawal. */
const restOf = (store: Store, account: TermAccount) => balanceOfTerm(store, account) - account.heldAmount;

const wholeHours = (from: number, to: number) => Math.trunc((to - from) / HOUR);

type Term = Pick<TermAccount, 'startedAt' | 'maturesAt'>;

/** Days that an account has earned for, by whole hours left: the app shows the customer the same. */
export const daysHeld = (store: Store, { startedAt, maturesAt }: Term, at = store.clock.now()) => {
  const now = Math.min(Math.max(at, startedAt), maturesAt);
  return Math.floor((wholeHours(startedAt, maturesAt) - wholeHours(now, maturesAt)) / 24);
};

/** From then on money earns elsewhere that leaves an account at some moment: no day is paid for twice. */
export const paidUntil = (store: Store, term: Term, at?: number) =>
  term.startedAt + daysHeld(store, term, at) * DAY;

export const profitOf = (amount: number, rate: number, days: number) => {
  const interest = Math.round(amount * (rate / YEAR) * days);
  const tax = Math.round(interest * TAX_RATE);
  return { interest, tax, net: interest - tax };
};

/** What the whole term pays on an amount. */
export const profitAtMaturity = ({ interestRate, startedAt, maturesAt }: TermAccount, amount: number) =>
  profitOf(amount, interestRate, (maturesAt - startedAt) / DAY);

/** What a term that is over has paid beyond what another rate pays. */
export const paidBeyond = (store: Store, { pid, startedAt, maturesAt }: TermAccount, rate: number) =>
  state(store)
    .movements.filter(({ accountPid, description }) => accountPid === pid && description === 'settlement')
    .reduce((sum, { amount, interest, tax }) => {
      const { net } = profitOf(amount, rate, (maturesAt - startedAt) / DAY);
      return sum + interest - tax - net;
    }, 0);

type Opened = Pick<TermAccount, 'customerId' | 'productPid' | 'settlementProductPid'> & {
  settlementType: string | null;
  amount: number;
  /** The account of the books that pays. */
  from: string;
  at: number;
} & Partial<Pick<TermAccount, 'pid' | 'code' | 'memo'>>;

export const openTermAccount = (store: Store, { amount, from, at, ...wish }: Opened) => {
  const product = findProduct(wish.productPid) ?? refuse('product_not_found');
  const { accounts: all } = state(store);
  const number = 610_001 + all.length;
  const { pid = `tsa-${number}`, code = `TS${number}`, memo = `MVLTS${number}` } = wish;
  const isRolling = wish.settlementType === 'term_savings' && !!wish.settlementProductPid;
  const account: TermAccount = {
    ...wish,
    pid,
    code,
    memo,
    interestRate: product.matureInterestRate.interestRate,
    depositAmount: amount,
    startedAt: at,
    maturesAt: at + product.duration * DAY,
    settlementType: isRolling ? 'term_savings' : 'flexible_savings',
    settlementProductPid: isRolling ? wish.settlementProductPid : null,
    withdrawnAmount: 0,
    heldAmount: 0,
  };
  move(store, { from, to: accounts.term(pid), amount, memo: `${code} opened`, at });
  all.push(account);
  return account;
};

/** Lets the term begin at another moment than when the money came in. */
export const beginTerm = (account: TermAccount, at: number) => {
  account.maturesAt += at - account.startedAt;
  account.startedAt = at;
};

/** Pays a profit into an account of the books, less its tax. */
export const payProfitInto = (
  store: Store,
  {
    account,
    interest,
    tax,
    code,
    at,
  }: { account: string; interest: number; tax: number; code: string; at: number },
) => {
  move(store, { from: OUTSIDE, to: account, amount: interest, memo: `${code} profit`, at });
  move(store, { from: account, to: accounts.tax, amount: tax, memo: `${code} tax`, at });
};

/** Money from an account with a term becomes a part of the flexible savings. */
export const payIntoFlexible = (
  store: Store,
  { customerId, code }: Pick<TermAccount, 'customerId' | 'code'>,
  {
    from,
    amount,
    at,
    earnsFrom = at,
    description = 'ts_reinvest',
    told = { news: 'into_flexible', name: code },
  }: {
    from: string;
    amount: number;
    at: number;
    /** At once unless it has earned elsewhere for longer. */
    earnsFrom?: number;
    description?: string;
    /** What the customer hears of it. */
    told?: Pick<Notice, 'news' | 'name'>;
  },
) => {
  addPackage(store, {
    customerId,
    amount,
    from,
    memo: `${code} settled`,
    at,
    earnsFrom: Math.max(at, earnsFrom),
  });
  const customer = store.customers.get(customerId)!;
  customer.invested_status = { ...customer.invested_status, savings: true };
  const movement = recordMovement(store, {
    customerId,
    description,
    isIncome: true,
    status: 'success',
    at,
    amount,
  });
  const link = `fs-transaction-detail/${movement.id}` as const;
  notify(store, customerId, told.news, { amount, name: told.name, link, at });
};

const reinvest = (store: Store, account: TermAccount, amount: number) => {
  const { customerId, settlementProductPid, maturesAt: at } = account;
  const next = openTermAccount(store, {
    customerId,
    productPid: settlementProductPid ?? account.productPid,
    settlementType: 'term_savings',
    settlementProductPid,
    amount,
    from: accounts.term(account.pid),
    at,
  });
  recordTermMovement(store, {
    accountPid: account.pid,
    otherPid: next.pid,
    customerId,
    description: 'reinvest',
    status: 'success',
    at,
    amount,
    interestRate: next.interestRate,
    interest: 0,
    tax: 0,
    receiveMethod: 'term_savings',
  });
  const link = `term-saving/account-detail/${next.pid}` as const;
  notify(store, customerId, 'next_term', { amount, name: account.code, link, at });
  return next.pid;
};

/** Pays out what a term has come to; the money of a withdrawal that is not decided yet stays behind. */
const settle = (store: Store, account: TermAccount, settlementType = account.settlementType) => {
  const { pid, code, customerId, maturesAt: at } = account;
  account.ended = 'matured';
  const amount = restOf(store, account);
  if (amount === 0) return;
  const { interest, tax, net } = profitAtMaturity(account, amount);
  const from = accounts.term(pid);
  payProfitInto(store, { account: from, interest, tax, code, at });
  const settlement = recordTermMovement(store, {
    accountPid: pid,
    customerId,
    description: 'settlement',
    status: 'success',
    at,
    amount,
    interestRate: account.interestRate,
    interest,
    tax,
    receiveMethod: settlementType,
  });
  if (settlementType === 'term_savings') settlement.otherPid = reinvest(store, account, amount + net);
  else payIntoFlexible(store, account, { from, amount: amount + net, at });
};

/** Its term is over, and it is being settled. */
export const isMaturing = (store: Store, { ended, maturesAt }: TermAccount) =>
  !ended && maturesAt <= store.clock.now();

/** Settles every account whose term is over; a new term may be over, too, by now. */
export const settleMatured = (store: Store) => {
  // The list grows by the new terms while it is read.
  for (const account of state(store).accounts)
    if (isMaturing(store, account) && hasActed(store, 'settlements', account.maturesAt, 0))
      settle(store, account);
};

/** Money that a refused withdrawal leaves after the end of the term gets what the term has paid. */
export const settleLeftOver = (store: Store, account: TermAccount) => {
  if (account.ended) settle(store, account, 'flexible_savings');
};

export const chooseSettlement = (
  store: Store,
  account: TermAccount,
  { settlementType, settlementProductPid }: { settlementType: string; settlementProductPid?: string | null },
) => {
  if (account.ended || isMaturing(store, account)) refuse('account_ended');
  if (settlementType === 'flexible_savings') {
    account.settlementType = 'flexible_savings';
    account.settlementProductPid = null;
    return;
  }
  if (settlementType !== 'term_savings' || !settlementProductPid || !isForNextTerm(settlementProductPid))
    return refuse('product_not_found');
  account.settlementType = 'term_savings';
  account.settlementProductPid = settlementProductPid;
};
