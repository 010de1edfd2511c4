// Instalments and yearly fees: the customer says which are paid now, and the transfer follows.
import { SENT_AFTER } from '../bank/transfers.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { move } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { accounts as savings } from '../savings/accounts.ts';
import { askFor, endBill } from './bills.ts';
import { record } from './packages.ts';
import { propertyOf } from './properties.ts';
import {
  accounts,
  nextNumber,
  openBillFor,
  packageOf,
  packagesOf,
  sharesOnSale,
  stateOf,
  type Bill,
  type Due,
  type Package,
  type Transaction,
} from './records.ts';

export const codeOf = ({ number }: Package) => `RE${number}`;
export const contentOf = ({ number }: Package) => `MVLRE${number}`;

export const ownPackage = (store: Store, customer: Customer, id: string | null | undefined) =>
  packagesOf(store, customer.id).find((one) => one.id === id) ?? refuse('package_not_found');

export const isOpen = ({ paidAt, cancelledAt }: Transaction) => !paidAt && !cancelledAt;

const findDue = (dues: Due[], id: string | null | undefined) => {
  if (!id) return undefined;
  const due = dues.find((one) => one.id === id) ?? refuse('installment_not_found');
  return due.paidAt ? refuse('installment_paid') : due;
};

/** Ends what the customer was asked for and has not paid. */
const replaceOpen = (store: Store, one: Package) => {
  const bill = openBillFor(store, one.id);
  if (!bill) return;
  endBill(store, bill);
  for (const transaction of one.transactions.filter(isOpen)) transaction.cancelledAt = store.clock.now();
};

interface Wish {
  id?: string | null;
  schedule_id?: string | null;
  management_fee_schedule_id?: string | null;
  use_reward?: boolean | null;
}

export const payInstallment = (store: Store, customer: Customer, wish: Wish) => {
  const one = ownPackage(store, customer, wish.id);
  const installment = findDue(one.installments, wish.schedule_id);
  const fee = findDue(one.fees, wish.management_fee_schedule_id);
  if (!installment && !fee) refuse('installment_not_found');
  // Its price tells what was paid into a share: nothing may be added while others can buy it.
  if (sharesOnSale(store, one.id) > 0) refuse('package_on_sale');
  replaceOpen(store, one);

  const now = store.clock.now();
  const amountOf = (due: Due | undefined) => Math.round((due?.perShare ?? 0) * one.shares);
  const bill = askFor(store, customer, {
    id: `re-payment-${nextNumber(store)}`,
    packageId: one.id,
    content: contentOf(one),
    total: amountOf(installment) + amountOf(fee),
    usesReward: !!wish.use_reward,
    sentAt: now + SENT_AFTER,
  });
  let reward = bill.rewardAmount;
  const lines = [
    { due: installment, description: 'pay_installment' },
    { due: fee, description: 'pay_management_fee' },
  ] as const;
  for (const { due, description } of lines) {
    if (!due) continue;
    const amount = amountOf(due);
    const rewardAmount = Math.min(reward, amount);
    reward -= rewardAmount;
    record(one, { description, amount, rewardAmount, createdAt: now, dueId: due.id });
  }
  return one;
};

/** The money has come in. */
export const settlePackageBill = (store: Store, bill: Bill) => {
  const one = packageOf(store, bill);
  if (!one) return;
  const now = store.clock.now();
  for (const transaction of one.transactions.filter(isOpen)) {
    transaction.paidAt = now;
    const due = [...one.installments, ...one.fees].find(({ id }) => id === transaction.dueId);
    if (due) due.paidAt = now;
    move(store, {
      from: accounts.bill(bill.id),
      to: transaction.description === 'pay_management_fee' ? savings.fees : accounts.property(one.propertyId),
      amount: transaction.amount,
      memo: `${transaction.id} ${transaction.description}`,
    });
  }
  const amount = bill.amount + bill.rewardAmount;
  const { name } = propertyOf(one);
  notify(store, bill.customerId, 'real_estate_paid', { amount, name, link: 'portfolio' });
};

const REMINDED_BEFORE = 7 * DAY;

/** Tells holders a week ahead what they have to pay. */
export const remindOfDues = (store: Store) => {
  const now = store.clock.now();
  for (const one of stateOf(store).packages) {
    if (!one.shares || !store.customers.has(one.ownerId)) continue;
    const near = [...one.installments, ...one.fees].filter(
      ({ at, paidAt, toldAt }) => !paidAt && !toldAt && at - REMINDED_BEFORE <= now,
    );
    for (const due of near) due.toldAt = now;
    const amount = Math.round(near.reduce((sum, { perShare }) => sum + perShare, 0) * one.shares);
    if (!amount) continue;
    const day = Math.min(...near.map(({ at }) => at));
    notify(store, one.ownerId, 'real_estate_due', {
      amount,
      name: propertyOf(one).name,
      day,
      link: 'portfolio',
    });
  }
};
