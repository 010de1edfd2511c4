// Money out of a contract: a part of it, or all. The customer asks for it, confirms it with a one-time code or the
// PIN, and the partner pays.
import { hasBankAccount } from '../bank/accounts.ts';
import { payOut } from '../bank/statement.ts';
import { callerOf, type Context } from '../frame/context.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { sendOwnCode, spendOwnCode } from '../identity/codes.ts';
import { spendPinEntry } from '../identity/pins.ts';
import { notify } from '../notifications/notify.ts';
import { payIntoFlexible, payProfitInto, profitOf } from '../savings/term.ts';
import { checkIdentity } from '../savings/withdrawals.ts';
import type { ReceiveMethod } from '../schema/generated/stock.d.ts';
import { daysHeld, earnedBy, ownContract, productOf } from './contracts.ts';
import { DECISION, PARTNER_ACTOR } from './opening.ts';
import { isWithinWorkingTime } from './partner.ts';
import { penaltyOf } from './products.ts';
import {
  accounts,
  changeContract,
  changeTransaction,
  heldIn,
  recordTransaction,
  stateOf,
  transactionsOf,
  type Contract,
  type Transaction,
} from './records.ts';

export const MIN_AMOUNT = 50_000;

const isWithdrawal = ({ type }: Transaction) => type === 'WITHDRAWAL' || type === 'TERMINATION';

const withdrawalsFrom = (store: Store, { id, customerId }: Contract, wanted: Transaction['status']) =>
  transactionsOf(store, customerId).filter(
    (one) => one.contractId === id && isWithdrawal(one) && one.status === wanted,
  );

/** What can still be taken out; money on its way out is gone. */
export const availableIn = (store: Store, contract: Contract) => {
  if (contract.status !== 'APPROVED') return 0;
  const leaving = withdrawalsFrom(store, contract, 'PENDING');
  return heldIn(store, contract) - leaving.reduce((sum, { principal }) => sum + principal, 0);
};

/** What an amount earns that is taken back today. */
export const priceOf = (store: Store, contract: Contract, amount: number) => {
  const days = daysHeld(store, contract);
  const penalty = penaltyOf(productOf(contract));
  if (penalty === undefined) return earnedBy(contract, amount, days);
  return { rate: penalty, ...profitOf(amount, penalty, days) };
};

/** Money goes to the customer's own bank account and to no other. */
const checkPayable = (store: Store, customer: Customer) => {
  checkIdentity(store, customer);
  if (customer.kyc?.status !== 'approved' || !hasBankAccount(customer)) refuse('withdraw_conditions_not_met');
};

export const checkAmount = (store: Store, contract: Contract, amount: number) => {
  const available = availableIn(store, contract);
  if (contract.status !== 'APPROVED' || available === 0) refuse('contract_not_running');
  if (amount > available) refuse('balance_not_enough');
  if (!Number.isSafeInteger(amount) || (amount < MIN_AMOUNT && amount !== available))
    refuse('amount_too_small');
};

/** New requests keep to the partner's hours. Their codes may come later. */
const record = (store: Store, contract: Contract, amount: number, receiveMethod: ReceiveMethod) => {
  if (!isWithinWorkingTime(store)) refuse('partner_closed');
  return recordTransaction(store, {
    customerId: contract.customerId,
    contractId: contract.id,
    type: amount === availableIn(store, contract) ? 'TERMINATION' : 'WITHDRAWAL',
    status: 'NEW',
    amount,
    receiveMethod,
  });
};

/** Asked for again, the same withdrawal gets a new code; another one takes its place. */
export const askForWithdrawal = (store: Store, customer: Customer, contractId: string, amount: number) => {
  const contract = ownContract(store, customer, contractId);
  checkPayable(store, customer);
  checkAmount(store, contract, amount);
  const open = withdrawalsFrom(store, contract, 'NEW');
  const same = open.find(({ principal }) => principal === amount);
  const { id } = same ?? record(store, contract, amount, 'BANK_TRANSFER');
  for (const other of open) if (other !== same) changeTransaction(store, other, { status: 'CANCELLED' });
  sendOwnCode(store, customer);
  stateOf(store).codeFor.set(customer.id, id);
};

/** From here on the partner pays, at today's price. What would leave nothing behind ends the contract. */
const release = (store: Store, contract: Contract, withdrawal: Transaction) => {
  const available = availableIn(store, contract);
  const isEnd = withdrawal.type === 'TERMINATION' || withdrawal.principal === available;
  const principal = isEnd ? available : withdrawal.principal;
  const { interest, tax, net } = priceOf(store, contract, principal);
  changeTransaction(store, withdrawal, {
    type: isEnd ? 'TERMINATION' : 'WITHDRAWAL',
    status: 'PENDING',
    principal,
    profit: interest,
    tax,
    amount: isEnd ? principal + net : principal,
    confirmedAt: store.clock.now(),
  });
  return withdrawal;
};

export const confirmWithdrawal = (store: Store, customer: Customer, contractId: string, code: string) => {
  const contract = ownContract(store, customer, contractId);
  checkPayable(store, customer);
  const [withdrawal] = withdrawalsFrom(store, contract, 'NEW');
  if (!withdrawal) return refuse('order_not_found');
  checkAmount(store, contract, withdrawal.principal);
  if (stateOf(store).codeFor.get(customer.id) !== withdrawal.id) refuse('invalid_otp');
  if (!spendOwnCode(store, customer, code)) refuse('invalid_otp');
  return release(store, contract, withdrawal);
};

interface PinWish {
  contract_id: string;
  /** All of it unless given. */
  amount?: number;
  receive_method: ReceiveMethod;
}

/** The customer has just entered the PIN, which takes the place of a code. */
export const withdrawByPin = (context: Context, wish: PinWish) => {
  const { store, session } = context;
  const customer = callerOf(context);
  const contract = ownContract(store, customer, wish.contract_id);
  const { receive_method, amount = availableIn(store, contract) } = wish;
  if (receive_method === 'BANK_TRANSFER') checkPayable(store, customer);
  checkAmount(store, contract, amount);
  spendPinEntry(store, customer, session);
  return { contract, withdrawal: release(store, contract, record(store, contract, amount, receive_method)) };
};

const linkTo = ({ id }: Transaction) => `kafi/transaction-detail/${id}` as const;

const pay = (store: Store, contract: Contract, withdrawal: Transaction) => {
  const { customerId, code } = contract;
  const { principal, profit: interest, tax, type, receiveMethod } = withdrawal;
  const account = accounts.contract(contract.id);
  const at = store.clock.now();
  payProfitInto(store, { account, interest, tax, code, at });
  const amount = principal + interest - tax;
  if (receiveMethod === 'FLEXIBLE_SAVING') payIntoFlexible(store, contract, { from: account, amount, at });
  else {
    payOut(store, { from: account, customerId, amount, code });
    notify(store, customerId, 'paid_out', { amount, link: linkTo(withdrawal) });
  }

  if (type === 'WITHDRAWAL' && interest > 0) {
    const of = { customerId, contractId: contract.id, status: 'SUCCESS' } as const;
    recordTransaction(store, { ...of, type: 'INTEREST', amount: interest });
    recordTransaction(store, { ...of, type: 'TAX', amount: tax });
  }
  // A withdrawal that was refused, or is still to be paid, has left money behind: the contract goes on.
  const isEmpty = heldIn(store, contract) === 0;
  changeContract(store, contract, isEmpty ? { status: 'TERMINATED', terminatedAt: at } : {});
  changeTransaction(store, withdrawal, { status: 'SUCCESS' });
};

/** The partner pays what was confirmed. */
export const payWithdrawals = (store: Store) => {
  const { transactions, contracts, refusals } = stateOf(store);
  for (const withdrawal of transactions.filter(isWithdrawal)) {
    const { status, confirmedAt, contractId, customerId } = withdrawal;
    if (status !== 'PENDING' || !confirmedAt || !hasActed(store, PARTNER_ACTOR, confirmedAt, DECISION))
      continue;
    const contract = contracts.find(({ id }) => id === contractId);
    if (refusals.has(customerId)) {
      changeTransaction(store, withdrawal, { status: 'FAILED' });
      const { principal: amount } = withdrawal;
      notify(store, customerId, 'withdrawal_refused', { amount, link: linkTo(withdrawal) });
    } else if (contract) pay(store, contract, withdrawal);
  }
};
