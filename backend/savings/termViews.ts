// Term accounts and what has moved them, as the schema's types show them.
import type { Store } from '../frame/store.ts';
import { findProduct } from './products.ts';
import {
  balanceOfTerm,
  isMaturing,
  profitAtMaturity,
  termAccount,
  type TermAccount,
  type TermMovement,
} from './term.ts';
import { availableOf, prematureRateOf } from './termWithdrawals.ts';

/**
 * Needs a real number: toISOString throws on NaN.
 */
const time = (milliseconds: number) => new Date(milliseconds).toISOString();

/** Of all that is there: a withdrawal that isn't approved yet may be refused. */
const toPreview = (store: Store, account: TermAccount) => {
  // With 1,000,000 in the account at 0.06 over 365 days, interest is 60,000, tax 3,000 and net
  // 57,000. Settlement itself leaves out a held amount, so it can pay less than this while a
  // withdrawal waits.
  const { interest, tax, net } = profitAtMaturity(account, balanceOfTerm(store, account));
  return { interestAmount: interest, taxAmount: tax, feeAmount: 0, netInterestAmount: net };
};

/**
 * Between maturity and settlement the status still reads 'active', while isFreeze is true and
 * availableBalance is 0. Once settled, a withdrawal still waiting shows as a balance that isn't
 * available.
 */
export const toAccount = (store: Store, account: TermAccount) => ({
  pid: account.pid,
  productId: account.productPid,
  code: account.code,
  memo: account.memo,
  status: account.ended ?? 'active',
  depositAmount: account.depositAmount,
  balance: balanceOfTerm(store, account),
  availableBalance: availableOf(store, account),
  withdrawnAmount: account.withdrawnAmount,
  isFreeze: isMaturing(store, account),
  startDate: time(account.startedAt),
  approvedDate: time(account.startedAt),
  maturityDate: time(account.maturesAt),
  managementFeeRate: 0,
  currentInterestRatePid: prematureRateOf(account)?.pid,
  hasPendingWithdraw: account.heldAmount > 0,
  settlementType: account.settlementType,
  settlementProductPid: account.settlementProductPid,
  settlementProduct: findProduct(account.settlementProductPid ?? ''),
  product: findProduct(account.productPid),
  previewSettlement: toPreview(store, account),
  source: null,
  platform: null,
});

/** What nobody has said about a movement. */
export const UNSAID = {
  transferMethod: null,
  notes: null,
  source: null,
  platform: null,
  createdBy: null,
  updatedBy: null,
};

/**
 * Gives null for a movement without a second account, as the lookup then finds none.
 */
const refOf = (account: TermAccount | undefined) =>
  account ? { refId: account.pid, refCode: account.code } : null;

/**
 * A settlement of 1,000,000 with interest 60,000 and tax 3,000 totals 1,057,000. The reinvestment
 * after it has that sum as its amount and zero interest and tax, so the profit isn't counted
 * twice.
 */
export const toMovement = (store: Store, movement: TermMovement) => {
  const { pid, code, accountPid, description, amount, interest, tax, at } = movement;
  // This is the account as it stands now, not as it was when the movement took place.
  const account = termAccount(store, accountPid);
  return {
    ...UNSAID,
    pid,
    code,
    accountId: accountPid,
    uid: movement.customerId,
    type: description === 'reinvest' ? 'outcome' : 'income',
    description,
    status: movement.status as string,
    amount,
    originalAmount: amount,
    rewardAmount: 0,
    totalAmount: amount + interest - tax,
    interestRate: movement.interestRate,
    interestAmount: interest,
    taxAmount: tax,
    feeAmount: 0,
    receiveMethod: movement.receiveMethod,
    withdrawalReason: movement.reason,
    paymentMethod: null,
    paymentConfirmed: null,
    approvedDate: null,
    createdAt: time(at),
    updatedAt: time(at),
    account: account && toAccount(store, account),
    settlementRef: refOf(termAccount(store, movement.otherPid)),
  };
};
