// Instalments and yearly fees: the customer says which are paid now, and the transfer follows.
import { SENT_AFTER } from '../bank/transfers.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { DAY, midnight } from '../frame/workingDays.ts';
import { balanceOf, move } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { accounts as savings } from '../savings/accounts.ts';
import { showReward } from '../savings/rewards.ts';
import { askFor, endBill } from './bills.ts';
import { record } from './packages.ts';
import { propertyOf } from './properties.ts';
import {
  accounts,
  amountDue,
  type Bill,
  type Due,
  nextNumber,
  openBillFor,
  type Package,
  packageOf,
  packagesOf,
  sharesOnSale,
  stateOf,
  type Transaction,
} from './records.ts';

export const codeOf = ({ number }: Package) => `RE${number}`;
export const contentOf = ({ number }: Package) => `MVLRE${number}`;

/**
 * Looks only among the customer's own packages, so somebody else's id is refused like an unknown
 * one.
 */
export const ownPackage = (store: Store, customer: Customer, id: string | null | undefined) =>
  packagesOf(store, customer.id).find((one) => one.id === id) ?? refuse('package_not_found');

export const isOpen = ({ paidAt, cancelledAt }: Transaction) => !paidAt && !cancelledAt;

/**
 * No id means that this kind of due is not wished for, and gives undefined. An id that is given
 * has to name a due of this package that is still unpaid.
 */
const findDue = (dues: Due[], id: string | null | undefined) => {
  if (!id) return undefined;
  const due = dues.find((one) => one.id === id) ?? refuse('installment_not_found');
  return due.paidAt ? refuse('installment_paid') : due;
};

/** Ends what the customer was asked for and has not paid. */
export const endOpenBill = (store: Store, one: Package, at = store.clock.now()) => {
  const bill = openBillFor(store, one.id);
  if (!bill) return;
  endBill(store, bill, at);
  // Once cancelled, these no longer pass isOpen, so settlePackageBill won't take them for part of
  // a later bill.
  for (const transaction of one.transactions.filter(isOpen)) transaction.cancelledAt = at;
};

interface Wish {
  id?: string | null;
  schedule_id?: string | null;
  management_fee_schedule_id?: string | null;
  use_reward?: boolean | null;
}

/**
 * Asks for one transfer that covers an instalment, a fee or both, and records an open transaction
 * for each. The dues themselves stay unpaid until settlePackageBill. All refusals come before the
 * first change, so a wish that is turned down leaves an earlier bill as it was.
 */
export const payInstallment = (store: Store, customer: Customer, wish: Wish) => {
  const one = ownPackage(store, customer, wish.id);
  const installment = findDue(one.installments, wish.schedule_id);
  const fee = findDue(one.fees, wish.management_fee_schedule_id);
  if (!installment && !fee) refuse('installment_not_found');
  // Its price tells what was paid into a share: no instalment may be added while others can buy it.
  if (installment && sharesOnSale(store, one.id) > 0) refuse('package_on_sale');
  // This has to come before askFor: it puts the reward of the earlier bill back, which the new
  // bill may need, and leaves no old transaction open beside the new ones.
  endOpenBill(store, one);

  const now = store.clock.now();
  const amountOf = (due: Due | undefined) => (due ? amountDue(one, due) : 0);
  const bill = askFor(store, customer, {
    id: `re-payment-${nextNumber(store)}`,
    packageId: one.id,
    content: contentOf(one),
    total: amountOf(installment) + amountOf(fee),
    usesReward: !!wish.use_reward,
    sentAt: now + SENT_AFTER,
  });
  // The reward is used up line by line, the instalment first. With a reward of 150, an instalment
  // of 100 and a fee of 80, the lines get 100 and 50. The bill's reward is at most its total, so
  // nothing is left over.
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

/** What was asked for shares that have been sold since was paid by their sale: it goes back. */
const giveBackRest = (store: Store, bill: Bill) => {
  const { customerId, content, rewardAmount } = bill;
  const from = accounts.bill(bill.id);
  const rest = balanceOf(store, from);
  // The reward is made whole first, and only what is beyond it becomes proceeds. With 130 left and
  // a rewardAmount of 50, 50 go to the reward and 80 to the proceeds; with 30 left, all of it goes
  // to the reward.
  const reward = Math.min(rest, rewardAmount);
  const memo = `${content} not due`;
  move(store, { from, to: savings.reward(customerId), amount: reward, memo });
  move(store, { from, to: accounts.proceeds(customerId), amount: rest - reward, memo });
  if (rest > reward) stateOf(store).proceeds.set(customerId, store.clock.now());
  const customer = store.customers.get(customerId);
  if (customer) showReward(store, customer);
  return rest;
};

/** The money has come in. */
export const settlePackageBill = (store: Store, bill: Bill) => {
  // The bill's account must already hold the transfer as well as the reward, since every move
  // below takes from it.
  const one = packageOf(store, bill);
  if (!one) return;
  const now = store.clock.now();
  for (const transaction of one.transactions.filter(isOpen)) {
    transaction.paidAt = now;
    const due = [...one.installments, ...one.fees].find(({ id }) => id === transaction.dueId);
    if (due) {
      due.paidAt = now;
      // Shares may have been sold since the bill was made, so the due is worked out again, and
      // never above what was asked. If 100 were asked and 60 are due now, 60 move on and 40 stay
      // for giveBackRest.
      transaction.amount = Math.min(transaction.amount, amountDue(one, due));
    }
    move(store, {
      from: accounts.bill(bill.id),
      to: transaction.description === 'pay_management_fee' ? savings.fees : accounts.property(one.propertyId),
      amount: transaction.amount,
      memo: `${transaction.id} ${transaction.description}`,
    });
  }
  // giveBackRest has to run after the loop, as it clears whatever the lines have left. The
  // customer is told only what was really used.
  const amount = bill.amount + bill.rewardAmount - giveBackRest(store, bill);
  const { name } = propertyOf(one);
  notify(store, bill.customerId, 'real_estate_paid', { amount, name, link: 'portfolio' });
};

const REMINDED_BEFORE = 7 * DAY;

const tell = (store: Store, one: Package, dues: Due[], isLate = false) => {
  const amount = dues.reduce((sum, due) => sum + amountDue(one, due), 0);
  // This also stops an empty list, for which the earliest day below would be Infinity.
  if (!amount) return;
  // payInstallment refuses instalments while shares are on sale, so the news differs then. Fees
  // can still be paid, and a list of fees alone is not held.
  const isHeld = sharesOnSale(store, one.id) > 0 && dues.some((due) => one.installments.includes(due));
  const news = isHeld ? 'real_estate_due_on_sale' : 'real_estate_due';
  notify(store, one.ownerId, isLate ? 'real_estate_overdue' : news, {
    amount,
    name: propertyOf(one).name,
    day: Math.min(...dues.map(({ at }) => at)),
    link: 'portfolio',
  });
};

/** Tells holders a week ahead what they have to pay, and once more when its day is over. */
export const remindOfDues = (store: Store) => {
  const now = store.clock.now();
  for (const one of stateOf(store).packages) {
    if (!one.shares || !store.customers.has(one.ownerId)) continue;
    const open = [...one.installments, ...one.fees].filter(({ paidAt }) => !paidAt);
    // Late dues are picked and marked before the near ones, so a due that is already late isn't
    // announced as coming too. One due on the 10th is near from the 3rd and late once the 10th is
    // over. The marks toldAt and toldLateAt keep later passes from telling the same again.
    const late = open.filter(({ at, toldLateAt }) => !toldLateAt && midnight(at) + DAY <= now);
    for (const due of late) due.toldLateAt = now;
    const near = open.filter((due) => !due.toldAt && !due.toldLateAt && due.at - REMINDED_BEFORE <= now);
    for (const due of near) due.toldAt = now;
    tell(store, one, near);
    tell(store, one, late, true);
  }
};
