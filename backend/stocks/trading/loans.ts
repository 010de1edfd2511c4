// What the partner lends for shares on a margin sub-account. A buy that costs more than the cash takes a loan, and each
// evening the cash pays what is owed, the oldest loan first.
import { defineState, type Store } from '../../frame/store.ts';
import { DAY } from '../../frame/workingDays.ts';
import { readBooks } from '../../ledger/ledger.ts';
import { notify } from '../../notifications/notify.ts';
import { moveCash } from './accounts.ts';
import { accounts, cashIn, portfolioOf, stateOf, sumOf, type StockAccount } from './records.ts';
import { worthOf } from './values.ts';

/** How long a loan runs. */
export const LOAN_DAYS = 90;
/** A year, in percent. */
export const LOAN_RATE = 13.5;

export interface Loan {
  id: string;
  accountId: string;
  takenAt: number;
  dueAt: number;
  /** Still owed. */
  principal: number;
  /** With parts of a dong, so that it doesn't matter how often it is counted. */
  interest: number;
  /** Until then its interest has been counted. */
  countedUntil: number;
  paid: number;
}

const book = defineState('stocks.loans', () => ({
  loans: [] as Loan[],
  /** The last evening on which the cash has paid. */
  collectedOn: 0,
}));

const count = (loan: Loan, now: number) => {
  const days = Math.max(0, Math.floor((now - loan.countedUntil) / DAY));
  loan.interest += (loan.principal * LOAN_RATE * days) / 36_500;
  loan.countedUntil += days * DAY;
  return loan;
};

export const loansOf = (store: Store, { id }: StockAccount) =>
  book(store)
    .loans.filter(({ accountId }) => accountId === id)
    .map((loan) => count(loan, store.clock.now()));

export const interestOf = ({ interest }: Loan) => Math.round(interest);
export const owedBy = (loan: Loan) => loan.principal + interestOf(loan);

export const debtOf = (store: Store, account: StockAccount) => sumOf(loansOf(store, account).map(owedBy));

/** All that a customer owes the partner: it is no longer theirs. */
export const owedOf = (store: Store, customerId: string) =>
  sumOf(
    [...stateOf(store).accounts.values()]
      .filter((account) => account.customerId === customerId)
      .map((account) => debtOf(store, account)),
  );

/** Up to half of what is on the account may be borrowed. Below 0 when more than that is owed. */
const creditOf = (store: Store, account: StockAccount) =>
  account.kind === 'margin' ? worthOf(store, account).total - 2 * debtOf(store, account) : 0;

/**
 * What an account can buy for: its cash, and what the partner would lend. Where more is owed than a half, the cash is to pay
 * that: nobody holds shares for the partner's money alone.
 */
export const buyingPowerOf = (store: Store, account: StockAccount) =>
  Math.max(0, cashIn(store, account) + creditOf(store, account));

/**
 * Lends what the cash is too little for; as much as nothing when that is too much. Interest begins with the trading
 * for which the order waits.
 */
export const lendFor = (store: Store, account: StockAccount, cost: number, countedUntil: number) => {
  const missing = cost - cashIn(store, account);
  if (missing <= 0 || missing > creditOf(store, account)) return;
  const { loans } = book(store);
  const takenAt = store.clock.now();
  const id = `MG${String(loans.length + 1).padStart(6, '0')}`;
  moveCash(store, account, { type: 'DEPOSIT', amount: missing, message: id, loan: id });
  const terms = { takenAt, countedUntil, dueAt: takenAt + LOAN_DAYS * DAY };
  loans.push({ id, accountId: account.id, ...terms, principal: missing, interest: 0, paid: 0 });
};

/** What of an account's cash was there by then. */
const cashBy = (store: Store, account: StockAccount, time: number) => {
  const own = accounts.cash(account.id);
  const later = readBooks(store).moves.filter(({ to, at }) => to === own && at > time);
  return Math.max(0, cashIn(store, account) - sumOf(later.map(({ amount }) => amount)));
};

const pay = (store: Store, loan: Loan, at: number) => {
  const account = stateOf(store).accounts.get(loan.accountId)!;
  const cash = cashBy(store, account, at);
  if (!cash) return;
  const amount = Math.min(owedBy(count(loan, at)), cash);
  const interest = Math.min(interestOf(loan), amount);
  loan.interest = Math.max(0, loan.interest - interest);
  loan.principal -= amount - interest;
  loan.paid += amount;
  const { id } = loan;
  moveCash(store, account, { type: 'WITHDRAW', amount, message: id, loan: id, at });
  notify(store, account.customerId, 'loan_paid', { amount, name: id, link: portfolioOf(account), at });
};

/** Five in the afternoon in Vietnam. */
const EVENING = 10 * 60 * 60_000;
const eveningsUntil = (time: number) => Math.floor((time - EVENING) / DAY);

export const collectLoans = (store: Store) => {
  const state = book(store);
  const today = eveningsUntil(store.clock.now());
  if (today <= state.collectedOn) return;
  // Whoever had the money on an evening that was missed owes no interest for the time since.
  for (const loan of state.loans) {
    let evening = Math.max(state.collectedOn, eveningsUntil(loan.takenAt));
    while (owedBy(loan) > 0 && evening < today) pay(store, loan, (evening += 1) * DAY + EVENING);
  }
  state.collectedOn = today;
};
