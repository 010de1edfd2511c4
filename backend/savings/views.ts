// An order as the schema's types show it.
import type { Store } from '../frame/store.ts';
import { due, isWaitingForContract, type Order } from './orders.ts';
import { WITHOUT_CODE, WITHOUT_SHARES } from './otherProducts.ts';
import { findOffer, findProduct } from './products.ts';
import { termAccount } from './term.ts';
import { toAccount, UNSAID } from './termViews.ts';

/**
 * Takes a moment that may not have come yet and gives null for it, unlike the helper of the same
 * name in the term views, which needs a number.
 */
const time = (milliseconds: number | undefined) =>
  milliseconds ? new Date(milliseconds).toISOString() : null;

/**
 * The order of the tests matters: a cancelled order reads 'failed' even if it had become active
 * before.
 */
export const statusOf = (order: Order) => {
  if (order.cancelledAt) return 'failed';
  if (order.activeAt) return 'success';
  // Neither cancelled nor active: 'pending' means the contract is what it waits for, and 'new'
  // covers the rest.
  return isWaitingForContract(order) ? 'pending' : 'new';
};

/**
 * Has a key for each result of statusOf; a status added there needs an entry here and in
 * ACCOUNT_STATUS.
 */
const PACKAGE_STATUS = { new: 'NEW', pending: 'PENDING', success: 'ACTIVE', failed: 'CANCELLED' } as const;

/** The payment of a flexible order. */
const toPackageTransaction = (order: Order) => ({
  ...WITHOUT_CODE,
  id: order.partId,
  amount: order.amount,
  reward_amount: order.rewardAmount,
  created_at: time(order.createdAt),
  confirmed_payment: !!(order.declaredAt ?? order.creditedAt),
  status: statusOf(order),
});

/**
 * An order has a single payment, so the latest transaction and the whole list show the same one.
 * The package goes by order.id, its payment by order.partId.
 */
export const toPackage = (order: Order) => ({
  ...WITHOUT_SHARES,
  id: order.id,
  package_id: order.code,
  prefix_package_id: order.content,
  type: 'savings',
  num_of_shares: null,
  status: PACKAGE_STATUS[statusOf(order)],
  partner_source: 'mavelo',
  offer: findOffer(order.productPid),
  latest_transaction: toPackageTransaction(order),
  transactions: [toPackageTransaction(order)],
});

/**
 * Repeats one order in the several shapes the type asks for: order.code serves as transaction id,
 * deposit token and package id alike. Keys written after the spread win over those of the same
 * name inside it.
 */
export const toPendingOrder = (order: Order) => ({
  __typename: 'TransactionResult' as const,
  ...toPackageTransaction(order),
  ids: [order.partId],
  transaction_id: order.code,
  description: 'savings',
  deposit_withdraw: {
    id: order.partId,
    deposit_token: order.code,
    prefix_deposit_token: order.content,
    amount: order.amount,
  },
  investment_package: toPackage(order),
  buy_request: null,
});

/**
 * Lower case, unlike the package words, so that a paid order reads 'active' just as toAccount puts
 * it.
 */
const ACCOUNT_STATUS = { new: 'new', pending: 'pending', success: 'active', failed: 'failed' } as const;

/** An account that is not paid for yet holds nothing. */
const toTermAccount = (store: Store, order: Order) => {
  // The order's partId is looked up as an account pid. Once an account exists under it, its live
  // state is shown, including how it ended, and the order's own status no longer counts for this
  // part.
  const account = termAccount(store, order.partId);
  if (account) return toAccount(store, account);
  // Mirrors the fields of toAccount, so readers get one shape before and after payment; a field
  // added there belongs here too. The deposit is what was ordered, while the balance stays 0, and
  // there are no dates because the term hasn't begun.
  return {
    pid: order.partId,
    code: order.code,
    memo: order.content,
    status: ACCOUNT_STATUS[statusOf(order)],
    depositAmount: order.amount,
    balance: 0,
    availableBalance: 0,
    withdrawnAmount: 0,
    isFreeze: false,
    startDate: null,
    approvedDate: null,
    maturityDate: null,
    managementFeeRate: 0,
    currentInterestRatePid: null,
    hasPendingWithdraw: false,
    settlementType: order.settlementType,
    settlementProductPid: order.settlementProductPid,
    settlementProduct: findProduct(order.settlementProductPid ?? ''),
    productId: order.productPid,
    product: findProduct(order.productPid),
    previewSettlement: null,
    source: null,
    platform: null,
  };
};

/** The purchase of a term account. */
export const toTermTransaction = (store: Store, order: Order) => ({
  ...UNSAID,
  pid: order.id,
  code: order.code,
  accountId: order.partId,
  uid: order.customerId,
  type: 'outcome',
  description: 'deposit',
  status: statusOf(order),
  amount: due(order),
  originalAmount: order.amount,
  rewardAmount: order.rewardAmount,
  totalAmount: order.amount,
  paymentMethod: order.paymentMethod,
  paymentConfirmed: !!order.declaredAt,
  interestRate: order.interestRate,
  interestAmount: null,
  taxAmount: null,
  feeAmount: null,
  receiveMethod: null,
  withdrawalReason: null,
  settlementRef: null,
  approvedDate: time(order.activeAt),
  createdAt: time(order.createdAt),
  updatedAt: time(order.activeAt ?? order.creditedAt ?? order.declaredAt ?? order.createdAt),
  account: toTermAccount(store, order),
});
