// What a margin sub-account owes, as the partner tells of it.
import type { Store } from '../../frame/store.ts';
import { DAY, ZONE } from '../../frame/workingDays.ts';
import { interestOf, LOAN_RATE, loansOf, owedBy, type Loan } from '../trading/loans.ts';
import { sumOf, type StockAccount } from '../trading/records.ts';
import { worthOf } from '../trading/values.ts';

/** The part of the account that has to be the customer's own, in percent. */
const SAFE_RATIO = 40;

/**
 * The debt is principal and interest still owed, over all loans. With a total of 100,000,000 and a
 * debt of 70,000,000, rtt is 30, two decimals being kept, and need_pay is 70,000,000 less 60 % of
 * the total: 10,000,000. An account worth nothing gets 100, as there is nothing to divide by.
 */
export const debtIn = (store: Store, account: StockAccount) => {
  const loans = loansOf(store, account);
  const debt = sumOf(loans.map(owedBy));
  const { total } = worthOf(store, account);
  return {
    sub_account_id: account.id,
    remain_original_loan_amount: sumOf(loans.map(({ principal }) => principal)),
    remain_interest_amount: sumOf(loans.map(interestOf)),
    loan_custody_fee: 0,
    other_loan: 0,
    total_loan_value: debt,
    paid_amount: sumOf(loans.map(({ paid }) => paid)),
    rtt: total ? Math.round(((total - debt) / total) * 10_000) / 100 : 100,
    need_pay: Math.max(0, Math.ceil(debt - (total * (100 - SAFE_RATIO)) / 100)),
    used_limit: debt,
  };
};

const statusOf = (loan: Loan, now: number) => {
  // Being paid goes before any date, and at the due moment itself a loan is still INDUE.
  if (!owedBy(loan)) return 'PAID';
  return now > loan.dueAt ? 'PASSDUE' : 'INDUE';
};

/**
 * The zone is added before the UTC date is read, which gives the local day.
 */
const dayOf = (time: number) => new Date(time + ZONE).toISOString().slice(0, 10);
/**
 * Turns 10/03/2027 into 2027-03-10, so that days compare correctly as text. Day and month need
 * their leading zeros for that.
 */
const yearFirst = (day: string) => day.split('/').toReversed().join('-');

interface Wanted {
  status: string;
  from_date: string;
  to_date: string;
}

/** Those that were taken in these days, the last due first. */
export const contractsIn = (store: Store, account: StockAccount, { status, from_date, to_date }: Wanted) => {
  // One reading of the clock serves the filter and the result, so both see the same status.
  const now = store.clock.now();
  return loansOf(store, account)
    .filter((loan) => {
      // Both ends of the period count.
      const day = dayOf(loan.takenAt);
      return statusOf(loan, now) === status && day >= yearFirst(from_date) && day <= yearFirst(to_date);
    })
    .toSorted((one, other) => other.dueAt - one.dueAt)
    .map((loan) => ({
      sub_account_id: account.id,
      loan_id: loan.id,
      tx_date: dayOf(loan.takenAt),
      due_date: dayOf(loan.dueAt),
      interest_rate: LOAN_RATE,
      remain_original_loan_amount: loan.principal,
      remain_interest_amount: interestOf(loan),
      overdue_day: owedBy(loan) ? Math.max(0, Math.floor((now - loan.dueAt) / DAY)) : 0,
      paid_amount: loan.paid,
      status: statusOf(loan, now),
    }));
};
