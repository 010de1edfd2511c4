// What customers move between their own sub-accounts: it is there at once, and costs nothing.
import type { Customer } from '../../frame/customer.ts';
import type { Store } from '../../frame/store.ts';
import { move } from '../../ledger/ledger.ts';
import { recordCash } from '../trading/accounts.ts';
import { sellableOf } from '../trading/book.ts';
import { debtOf } from '../trading/loans.ts';
import { accounts, type StockAccount } from '../trading/records.ts';
import { transferShares } from '../trading/transfers.ts';
import { batching, findSubAccount, refusalOf, type Refusal } from './subAccounts.ts';

export const MIN_TRANSFER = 10_000;

/**
 * Moves the cash in the ledger, then records it on both sides. All checks come before the first
 * change, so a refusal leaves everything as it was.
 */
export const transferCash = (
  store: Store,
  customer: Customer,
  {
    amount,
    source_account,
    destination_account,
  }: Record<'source_account' | 'destination_account', string> & {
    amount: number;
  },
): Refusal | undefined => {
  const source = findSubAccount(store, customer, source_account);
  const receiver = findSubAccount(store, customer, destination_account);
  if (!source || !receiver) return 'account_not_found';
  // Compares the objects themselves, so looking up one number twice has to give the same object.
  if (source === receiver) return 'duplicate_account';
  // No fee is passed, so all of the free cash can go: with 500,000 free, 500,000 passes and
  // 500,001 does not. What is owed on a margin sub-account is not free.
  const refusal = refusalOf(store, source, { amount, least: MIN_TRANSFER });
  if (refusal) return refusal;
  const message = `Chuyển tiền từ ${source.number} đến ${receiver.number}`;
  const [from, to] = [accounts.cash(source.id), accounts.cash(receiver.id)];
  move(store, { from, to, amount, memo: message });
  // The receiver marks both records as internal. The daily limit for withdrawals leaves out
  // records that have one, so these transfers don't use it up.
  const about = { amount, message, receiver: receiver.number };
  recordCash(store, source, { type: 'WITHDRAW', ...about });
  recordCash(store, receiver, { type: 'DEPOSIT', ...about });
  return undefined;
};

/** Whole shares that no order holds, and no loan was given for. */
export const transferableOf = (store: Store, account: StockAccount) =>
  (debtOf(store, account) ? [] : account.holdings).map(({ code }) => ({
    code,
    quantity: Math.floor(sellableOf(store, account, code)),
  }));

export const transferStock = (
  store: Store,
  customer: Customer,
  wish: { quantity: number; stock_code: string; sub_account_no: string; receive_sub_account_no: string },
): Refusal | undefined => {
  const { quantity, stock_code: code } = wish;
  const source = findSubAccount(store, customer, wish.sub_account_no);
  const receiver = findSubAccount(store, customer, wish.receive_sub_account_no);
  if (!source || !receiver) return 'account_not_found';
  if (source === receiver) return 'duplicate_account';
  // Asked here directly, because refusalOf, which does it for cash, judges amounts of money.
  if (batching(store).isOn) return 'batching';
  // A share that isn't held counts as 0, and so does any share while the source owes something,
  // since the list is then empty.
  const held = transferableOf(store, source).find((one) => one.code === code)?.quantity ?? 0;
  // Refuses 0, negative numbers and parts of a share such as 0.5, too.
  if (!Number.isSafeInteger(quantity) || quantity < 1 || quantity > held) return 'shares_not_enough';
  transferShares(store, source, receiver, { code, quantity, at: store.clock.now() });
  return undefined;
};
