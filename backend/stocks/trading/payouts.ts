// Money on its way from the broker or the partner to a customer's bank account.
import { payOut } from '../../bank/statement.ts';
import { hasActed } from '../../frame/outside.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { move } from '../../ledger/ledger.ts';
import { notify } from '../../notifications/notify.ts';
import { recordCash } from './accounts.ts';
import { accounts, sumOf, type StockAccount } from './records.ts';

/** Who pays, and the portfolio that the money leaves. */
const PORTFOLIOS = { RODIZO: 'stock-portfolio/RODIZO', ACBS: 'stock-portfolio/WS' } as const;

interface Payout {
  /** Holds the money in the books meanwhile. */
  id: string;
  amount: number;
  fee?: number;
  firm: keyof typeof PORTFOLIOS;
}

const leaving = defineState('stocks.payouts', () => ({
  all: [] as (Payout & { customerId: string; since: number })[],
}));

/** Takes the money out of an account at once; the bank pays it seconds later. */
export const payFrom = (store: Store, account: StockAccount, payout: Payout & { message: string }) => {
  const { message, ...rest } = payout;
  const { id, amount, fee = 0 } = rest;
  const from = accounts.cash(account.id);
  move(store, { from, to: id, amount, memo: 'withdrawal' });
  move(store, { from, to: accounts.fees, amount: fee, memo: 'withdrawal' });
  recordCash(store, account, { type: 'WITHDRAW', amount, fee, message });
  leaving(store).all.push({ ...rest, customerId: account.customerId, since: store.clock.now() });
};

export const payWithdrawals = (store: Store) => {
  const state = leaving(store);
  const due = state.all.filter(({ since }) => hasActed(store, 'payouts', since, 5));
  if (!due.length) return;
  state.all = state.all.filter((one) => !due.includes(one));
  for (const { id, customerId, amount, firm } of due) {
    payOut(store, { from: id, customerId, amount, code: firm });
    notify(store, customerId, 'paid_out', { amount, link: PORTFOLIOS[firm] });
  }
};

/** What is on its way to a customer. */
export const leavingOf = (store: Store, customerId: string) =>
  sumOf(
    leaving(store)
      .all.filter((one) => one.customerId === customerId)
      .map(({ amount }) => amount),
  );
