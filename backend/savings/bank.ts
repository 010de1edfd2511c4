// The bank's side: the accounts that customers transfer to, and what happens with a transfer that arrives.
import type { Customer } from '../frame/customer.ts';
import { defineState, type Store } from '../frame/store.ts';
import { move, OUTSIDE } from '../ledger/ledger.ts';
import { allOrders, due, isUnpaid, payOrder } from './orders.ts';

/** The account that receives the transfers of customers without one of their own. */
export const SHARED_ACCOUNT = {
  bankName: 'BIDV',
  bankCode: 'BIDV',
  bankIdNo: '970418',
  accountNumber: '12010009876543',
  accountName: 'CONG TY CO PHAN MAVELO',
  bankBranch: 'Chi nhánh Sở giao dịch 2',
  bankUrl: '',
  status: 'active',
};

/** A customer's own number at the bank: what comes in there is theirs. */
export const virtualAccountOf = (customer: Customer) =>
  customer.phone
    ? {
        bank_code: 'BIDV',
        bank_id_no: '970418',
        account_number: `963${customer.phone.replace(/\D/g, '').slice(-9)}`,
        account_name: 'MAVELO',
        bank_branch: 'Chi nhánh Sở giao dịch 2',
        bank_url: '',
      }
    : undefined;

export interface Transfer {
  accountNumber: string;
  /** Whole dong. */
  amount: number;
  content: string;
  /** The bank's own number of the transfer; a repeated one is ignored. */
  reference?: string;
}

const bank = defineState(() => ({ references: new Set<string>() }));

// Banks change the case and the spaces, and put words of their own around a content.
const says = (content: string, wanted: string) =>
  new RegExp(`(^|[^A-Z0-9])(QR)?${wanted}($|[^A-Z0-9])`).test(content.toUpperCase());

const accountsOf = (store: Store, customerId: string) => {
  const customer = store.customers.get(customerId);
  return [customer && virtualAccountOf(customer)?.account_number, SHARED_ACCOUNT.accountNumber];
};

/**
 * A transfer arrives. It pays the order that it names, when account and amount agree; money that names none is kept
 * apart until somebody has looked at it.
 */
export const receiveTransfer = (store: Store, transfer: Transfer): { paid: string | null } => {
  const { references } = bank(store);
  if (transfer.reference) {
    if (references.has(transfer.reference)) return { paid: null };
    references.add(transfer.reference);
  }
  const named = allOrders(store).filter((order) => says(transfer.content, order.content));
  const order = named.find(
    (one) =>
      isUnpaid(one) &&
      due(one) === transfer.amount &&
      accountsOf(store, one.customerId).includes(transfer.accountNumber),
  );
  const customer = order && store.customers.get(order.customerId);
  if (order && customer) {
    payOrder(store, customer, order, transfer.content);
    return { paid: order.id };
  }
  // The same transfer, told twice without a number, has done its work already.
  if (named.some((one) => one.creditedAt && due(one) === transfer.amount) && !transfer.reference)
    return { paid: null };
  move(store, { from: OUTSIDE, to: 'unmatched', amount: transfer.amount, memo: transfer.content });
  return { paid: null };
};
