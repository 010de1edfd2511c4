// The transfers that real estate waits for. Money for something that has ended since goes back at once.
import { sharedFirst } from '../bank/accounts.ts';
import { payOut } from '../bank/statement.ts';
import type { AwaitedTransfer } from '../bank/transfers.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { move, OUTSIDE } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { settlePackageBill } from './installments.ts';
import { accounts, stateOf, type Bill } from './records.ts';
import { settleBuyRequest } from './trading.ts';

const settle = (store: Store, bill: Bill) => {
  // Set first, so that openBillFor and isAwaited no longer find the bill while it is being
  // settled.
  bill.paidAt = store.clock.now();
  if (bill.buyRequestId) settleBuyRequest(store, bill);
  else settlePackageBill(store, bill);
};

const refund = (store: Store, bill: Bill) => {
  const { customerId, amount, content: code } = bill;
  // Takes the bill off the awaited ones; paidAt stays empty, since nothing was bought with the
  // money.
  bill.refundedAt = store.clock.now();
  payOut(store, { from: accounts.bill(bill.id), customerId, amount, code });
  notify(store, customerId, 'real_estate_refunded', { amount, link: 'portfolio' });
};

const receive = (store: Store, bill: Bill, memo: string) => {
  // Booked before anything else, as both refund and settlement take the money out of the bill's
  // account again.
  move(store, { from: OUTSIDE, to: accounts.bill(bill.id), amount: bill.amount, memo });
  if (bill.endedAt) refund(store, bill);
  else settle(store, bill);
};

/**
 * Ended bills are still awaited: a late transfer must be recognised to be sent back. Bills of 0
 * are left to settleCovered.
 */
const isAwaited = ({ amount, paidAt, refundedAt }: Bill) => amount > 0 && !paidAt && !refundedAt;

export const awaitedTransfers = (store: Store): AwaitedTransfer[] =>
  stateOf(store)
    .bills.filter(isAwaited)
    .map((bill) => ({
      id: bill.id,
      customerId: bill.customerId,
      accountNumbers: sharedFirst(store.customers.get(bill.customerId)),
      amount: bill.amount,
      content: bill.content,
      sentAt: bill.sentAt,
      endedAt: bill.endedAt,
      receive: ({ content }) => receive(store, bill, content),
    }));

/** The customer says that the money for a buy request was sent; answers whether the payment is one of these. */
export const declareSent = (store: Store, customer: Customer, id: string | null | undefined) => {
  // A bill of another customer is not found, and the answer is false.
  const bill = stateOf(store).bills.find((one) => one.id === id && one.customerId === customer.id);
  if (bill?.endedAt) refuse('order_cancelled');
  // The first time counts: declaring it again doesn't move the deadline that is worked out from
  // it.
  if (bill) bill.sentAt ??= store.clock.now();
  return !!bill;
};

/** A reward that pays everything needs no transfer. */
export const settleCovered = (store: Store) => {
  // Can run any number of times, since settle sets paidAt.
  for (const bill of stateOf(store).bills)
    if (bill.amount === 0 && !bill.paidAt && !bill.endedAt) settle(store, bill);
};
