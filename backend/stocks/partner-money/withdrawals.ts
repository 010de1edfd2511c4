// Money out of a sub-account to a bank account of the customer: asked for, confirmed by a code, and then paid.
import type { Customer } from '../../frame/customer.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { midnight } from '../../frame/workingDays.ts';
import { sendOwnCode, spendOwnCode } from '../../identity/codes.ts';
import { payFrom } from '../trading/payouts.ts';
import { stateOf, sumOf, type StockAccount } from '../trading/records.ts';
import { payeeAccountsOf } from './bankAccounts.ts';
import { findSubAccount, freeCash, refusalOf, type Refusal } from './subAccounts.ts';

export const MIN_WITHDRAWAL = 10_000;
export const LIMIT_PER_TIME = 500_000_000;
const LIMIT_PER_DAY = 1_000_000_000;

/** The firm's own bank, where a transfer costs nothing. */
const VPBANK = '970432';
const TRANSFER_FEE = 3_300;

/** The last money of a sub-account leaves without a fee when it is so little that the fee would keep it there. */
export const transferFeeOf = (bankId: string, amount: number, free: number) => {
  const isSmallRest = amount === free && amount < MIN_WITHDRAWAL + TRANSFER_FEE;
  return bankId === VPBANK || isSmallRest ? 0 : TRANSFER_FEE;
};

const withdrawals = defineState('partner-money.withdrawals', () => ({
  last: 0,
  /** What the last code of a customer confirms. */
  asked: new Map<string, { id: string; accountId: string; amount: number }>(),
}));

/** What may still leave all of the customer's sub-accounts today. */
export const leftToday = (store: Store, { customerId }: StockAccount) => {
  const { cash, accounts: all } = stateOf(store);
  const today = midnight(store.clock.now());
  const withdrawn = cash.filter(({ accountId, type, receiver, loan, createdAt }) => {
    const account = all.get(accountId);
    const isTheirs = account?.customerId === customerId && ['normal', 'margin'].includes(account.kind);
    return isTheirs && type === 'WITHDRAW' && !receiver && !loan && midnight(createdAt) === today;
  });
  return LIMIT_PER_DAY - sumOf(withdrawn.map(({ amount }) => amount));
};

export interface Wish {
  amount: number;
  sub_account: string;
  bank_id: string;
}

export const checkWithdrawal = (store: Store, customer: Customer, wish: Wish): Refusal | undefined => {
  const { amount, sub_account, bank_id } = wish;
  const account = findSubAccount(store, customer, sub_account);
  if (!account) return 'account_not_found';
  if (!payeeAccountsOf(store, customer).some(({ bankId }) => bankId === bank_id)) return 'bank_not_found';
  if (amount > leftToday(store, account)) return 'over_day_limit';
  if (amount > LIMIT_PER_TIME) return 'over_time_limit';
  const fee = transferFeeOf(bank_id, amount, freeCash(store, account));
  return refusalOf(store, account, { amount, least: MIN_WITHDRAWAL, fee });
};

/** Sends a code that confirms this amount from this sub-account, and nothing else. */
export const askForWithdrawal = (store: Store, customer: Customer, number: string, amount: number) => {
  const account = findSubAccount(store, customer, number);
  const refusal = account
    ? refusalOf(store, account, { amount, least: MIN_WITHDRAWAL })
    : ('account_not_found' as const);
  if (!account || refusal) return { refusal };
  const state = withdrawals(store);
  const id = `partner-withdrawal-${(state.last += 1)}`;
  sendOwnCode(store, customer, 'Rodizo');
  state.asked.set(customer.id, { id, accountId: account.id, amount });
  return { id };
};

export const confirmWithdrawal = (
  store: Store,
  customer: Customer,
  { otp, transaction_id, ...wish }: Wish & { otp: string; transaction_id: string },
): Refusal | undefined => {
  const refusal = checkWithdrawal(store, customer, wish);
  if (refusal) return refusal;
  const { asked } = withdrawals(store);
  const account = findSubAccount(store, customer, wish.sub_account)!;
  const { amount, bank_id } = wish;
  const request = asked.get(customer.id);
  const isMeant =
    request?.id === transaction_id && request.accountId === account.id && request.amount === amount;
  if (!isMeant || !spendOwnCode(store, customer, otp)) return 'invalid_otp';
  asked.delete(customer.id);

  const { number, bankId } = payeeAccountsOf(store, customer).find((one) => one.bankId === bank_id)!;
  const message = `Rút tiền về tài khoản ${number}`;
  payFrom(store, account, {
    id: transaction_id,
    amount,
    fee: transferFeeOf(bankId, amount, freeCash(store, account)),
    message,
    firm: 'RODIZO',
  });
  return undefined;
};
