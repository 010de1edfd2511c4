// Who may move what between sub-accounts and out of them.
import type { Customer } from '../../frame/customer.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { debtOf } from '../trading/loans.ts';
import { accountOf, cashIn, type StockAccount } from '../trading/records.ts';

/** Why the firm refuses; the app has a text for each. */
export type Refusal =
  | 'account_not_found'
  | 'amount_too_small'
  | 'balance_not_enough'
  | 'bank_not_found'
  | 'batching'
  | 'duplicate_account'
  | 'invalid_otp'
  | 'over_day_limit'
  | 'over_time_limit'
  | 'shares_not_enough';

export const subAccountsOf = (store: Store, customer: Customer): StockAccount[] =>
  (['normal', 'margin'] as const).flatMap((kind) => accountOf(store, customer, kind) ?? []);

export const findSubAccount = (store: Store, customer: Customer, number: string) =>
  subAccountsOf(store, customer).find((account) => account.number === number);

export const batching = defineState('partner-money.batching', () => ({ isOn: false }));

/** What is owed on a margin sub-account stays there. */
export const freeCash = (store: Store, account: StockAccount) =>
  Math.max(0, cashIn(store, account) - debtOf(store, account));

/** Why an amount can't leave a sub-account; nothing when it can. */
export const refusalOf = (
  store: Store,
  account: StockAccount,
  { amount, least, fee = 0 }: { amount: number; least: number; fee?: number },
): Refusal | undefined => {
  if (batching(store).isOn) return 'batching';
  const free = freeCash(store, account);
  if (!Number.isSafeInteger(amount) || amount < Math.max(1, least)) return 'amount_too_small';
  return amount + fee > free ? 'balance_not_enough' : undefined;
};

export const answer = (refusal?: Refusal) =>
  refusal ? { status: 'failed', error_message: refusal } : { status: 'success', error_message: null };
