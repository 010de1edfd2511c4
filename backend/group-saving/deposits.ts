// A deposit into a group: paid by reward, from flexible savings or by bank transfer. Money that has come in before the
// service contract is signed waits for it.
import { accountNumbersOf } from '../bank/accounts.ts';
import { SENT_AFTER, type AwaitedTransfer } from '../bank/transfers.ts';
import { giveWay, isOverdue, payUntil } from '../bank/unpaid.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { nameForOthers } from '../identity/messages.ts';
import { move, OUTSIDE } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { accounts } from '../savings/accounts.ts';
import { flexibleSavings, termSavings } from '../savings/balances.ts';
import { payFromFlexible } from '../savings/flexible.ts';
import { saveInstead } from '../savings/orders.ts';
import { checkSavedReward } from '../savings/eligibility.ts';
import { showReward } from '../savings/rewards.ts';
import { payIntoFlexible } from '../savings/term.ts';
import { rateOfGroup, savedInGroups } from './balances.ts';
import { campaignOf, campaignsOf, CAPACITY, hasStarted, type Campaign } from './campaigns.ts';
import { accountOf, groupOf, groupsWith, holdingOf, memberIn, ownMember, type Member } from './groups.ts';
import { depositsOf, due, memberOf, record, transactionsOf, type Transaction } from './transactions.ts';

/**
 * The divisibility test comes last, so 1_050_000 clears a least deposit of 1_000_000 and is
 * refused only for not being a multiple of this.
 */
export const DIVISIBLE_AMOUNT = 100_000;
/** What a customer saves in all stays below it when money comes in by bank. */
export const MOST_BY_BANK = 500_000_000;

/**
 * Cancelled deposits add nothing, so callers can pass a whole history. The amount counts in full,
 * including the part paid by reward.
 */
const sum = (deposits: Transaction[]) =>
  deposits.filter(({ status }) => status !== 'cancelled').reduce((total, { amount }) => total + amount, 0);

/** Nobody has paid it, or says so. */
const mayNeverCome = ({ status, declaredAt }: Transaction) => status === 'new' && declaredAt === undefined;

/**
 * A bank deposit reserves room only once it is declared or has arrived. An order nobody has
 * declared holds no room, so it can't block the next one.
 */
const expected = (deposits: Transaction[]) => sum(deposits.filter((one) => !mayNeverCome(one)));

/** What a campaign still takes from everybody. */
const capacityLeft = (store: Store, { pid }: Campaign) =>
  CAPACITY -
  expected(
    depositsOf(store).filter((one) => groupOf(store, memberOf(store, one).groupPid).campaignPid === pid),
  );

/** What a customer may still put into a campaign; less than the least is nothing. */
export const roomFor = (store: Store, customer: Customer, campaign: Campaign) => {
  const { pid, minAmount, maxAmount } = campaign;
  // Only groups the customer is still in are searched. Without one, nothing of their own is
  // deducted and the limit is the same as for a newcomer.
  const group = groupsWith(store, customer.id).find(({ campaignPid }) => campaignPid === pid);
  const member = group && memberIn(group, customer.id);
  const own = member ? expected(depositsOf(store, member)) : 0;
  // With a maximum of 50 million and 49 million declared, 1 million is left if the campaign as a
  // whole still takes that much. With a maximum of 49.9 million, the 900_000 left is below a least
  // deposit of 1 million, so the result is 0.
  const room = Math.min(maxAmount - own, capacityLeft(store, campaign));
  return room < minAmount ? 0 : room;
};

export const campaignOfProduct = (store: Store, productPid: string | null | undefined) =>
  campaignsOf(store).find((campaign) => campaign.productPid === productPid) ?? refuse('product_not_found');

/** Once the contract is signed, the money is in the account; when the term is over by then, in flexible savings. */
const activate = (store: Store, customer: Customer, deposit: Transaction) => {
  // The whole amount must already lie in the member's holding account: createDeposit and receive
  // both move it there before they call credited.
  const member = memberOf(store, deposit);
  const group = groupOf(store, member.groupPid);
  const { amount, code } = deposit;
  const at = store.clock.now();
  const from = holdingOf(member);
  deposit.status = 'success';
  deposit.activeAt = at;
  // A term can be over before the group is marked as ended, for example while settlement is still
  // due. The second condition catches that, and the description then falls back to settle_group.
  if (group.endedAt || campaignOf(store, group.campaignPid).maturesAt <= at) {
    const description = `savings_deposit_from_group_savings_${group.endedBy ?? 'settle_group'}`;
    payIntoFlexible(store, member, { from, amount, at, description });
  } else {
    move(store, { from, to: accountOf(member), amount, memo: `${code} saved` });
    // Before the group starts there is no start to set. Afterwards the first saved deposit sets
    // it, and later ones leave it unchanged.
    if (group.startedAt) member.startedAt ??= at;
    notify(store, customer.id, 'saved', {
      amount,
      name: nameForOthers(group.name),
      link: `group-savings/groups/${group.pid}`,
    });
  }
  // A customer marked as cheating keeps that mark. This and the flag below are also set when the
  // money went into flexible savings.
  customer.status = customer.status === 'cheating' ? customer.status : 'invested';
  customer.invested_status = { ...customer.invested_status, group_savings: true };
};

/**
 * Sets pending even when the contract is signed, and activate then turns it into success. Without
 * a contract it stays pending until activateWaiting finds it.
 */
const credited = (store: Store, customer: Customer, deposit: Transaction) => {
  deposit.status = 'pending';
  if (customer.confirm_contract) activate(store, customer, deposit);
  else notify(store, customer.id, 'waits_for_contract', { amount: deposit.amount, link: 'saving' });
};

/** Money that has waited for a contract which is signed by now. */
export const activateWaiting = (store: Store) => {
  // Activation changes the status, so running this repeatedly never moves the same money twice.
  for (const deposit of depositsOf(store)) {
    const customer = store.customers.get(deposit.customerId);
    if (deposit.status === 'pending' && customer?.confirm_contract) activate(store, customer, deposit);
  }
};

/** When a customer's deposits were saved: not always in the order in which they were made. */
export const savedAt = (store: Store, customerId: string) =>
  transactionsOf(store, customerId).flatMap(({ activeAt }) => activeAt ?? []);

/** What of a customer's money waits for the contract. */
export const waitingForContract = (store: Store, customerId: string) =>
  sum(transactionsOf(store, customerId).filter(({ status }) => status === 'pending'));

/** The customer says that the money was sent. */
export const declareDeposit = (store: Store, deposit: Transaction) => {
  if (deposit.status === 'cancelled') refuse('order_cancelled');
  // The first declaration stands. Repeating it can't shift the payment deadline, which is worked
  // out from this time.
  deposit.declaredAt ??= store.clock.now();
};

/** Ends what was not paid; its reward goes back. */
const endDeposit = (store: Store, deposit: Transaction, at = store.clock.now()) => {
  // Callers pass only deposits that are still new. Their bank part has not arrived, so the reward
  // is all that has to leave the holding account.
  const { customerId, rewardAmount: amount, code } = deposit;
  const [from, to] = [holdingOf(memberOf(store, deposit)), accounts.reward(customerId)];
  Object.assign(deposit, { status: 'cancelled', endedAt: at });
  move(store, { from, to, amount, memo: `${code} cancelled` });
  const customer = store.customers.get(customerId);
  if (customer) showReward(store, customer);
};

const isUnpaid = ({ status }: Transaction) => status === 'new';

/**
 * Ends declared deposits too, unlike giving way in createDeposit, which touches only undeclared
 * ones.
 */
export const cancelUnpaid = (store: Store, member: Member) => {
  for (const deposit of depositsOf(store, member).filter(isUnpaid)) endDeposit(store, deposit);
};

export const endOverdue = (store: Store) => {
  // The recorded end is the moment the time to pay ran out, not the moment this happens to run.
  for (const deposit of depositsOf(store).filter(isUnpaid))
    if (isOverdue(store, deposit.at, deposit.declaredAt))
      endDeposit(store, deposit, payUntil(deposit.at, deposit.declaredAt));
};

export interface DepositWish {
  groupPid: string;
  productPid: string;
  /**
   * The whole deposit, reward included. Savings or the bank supply the amount less rewardAmount.
   */
  amount: number;
  rewardAmount?: number | null;
  /**
   * Anything other than flexible_savings means a bank transfer, and it is ignored when the reward
   * covers the whole amount.
   */
  paymentMethod?: string | null;
}

const checkAmount = (store: Store, customer: Customer, campaign: Campaign, amount: number) => {
  // The integer test has to be here: NaN would pass each of the other comparisons, because they
  // all come out false for it.
  if (!Number.isSafeInteger(amount) || amount < campaign.minAmount) refuse('amount_too_small');
  if (amount > roomFor(store, customer, campaign)) refuse('amount_too_large');
  if (amount % DIVISIBLE_AMOUNT) refuse('amount_not_divisible');
};

const checkTransfer = (store: Store, { id }: Customer, amount: number) => {
  const saved =
    flexibleSavings(store, id).totalBalance + termSavings(store, id).totalBalance + savedInGroups(store, id);
  // The total must stay strictly below the limit: with 499 million saved, 900_000 by bank is
  // accepted and 1 million is refused.
  if (saved + amount >= MOST_BY_BANK) refuse('amount_too_large');
};

/**
 * All checks run before any money moves. Paying from savings can still refuse, so it comes before
 * older unpaid deposits give way; otherwise a refused deposit would cancel them.
 */
export const createDeposit = (store: Store, customer: Customer, wish: DepositWish) => {
  const { amount } = wish;
  const rewardAmount = wish.rewardAmount ?? 0;
  const group = groupOf(store, wish.groupPid);
  const member = ownMember(group, customer);
  const campaign = campaignOf(store, group.campaignPid);
  if (campaign.productPid !== wish.productPid) refuse('product_not_found');
  if (group.endedAt || hasStarted(store, campaign)) refuse('campaign_has_been_started');
  checkAmount(store, customer, campaign, amount);
  checkSavedReward(store, customer, { rewardAmount, amount });
  const to = holdingOf(member);
  const { code } = member;
  // A reward equal to the amount leaves nothing to pay, so both the bank limit and the payment
  // method are skipped.
  const isFree = rewardAmount === amount;
  const isFromSavings = !isFree && wish.paymentMethod === 'flexible_savings';
  if (!isFree && !isFromSavings) checkTransfer(store, customer, amount - rewardAmount);
  if (isFromSavings)
    payFromFlexible(store, {
      customerId: customer.id,
      amount: amount - rewardAmount,
      to,
      code,
      description: 'saving_withdraw_to_group_savings',
    });
  giveWay(depositsOf(store, member).filter(mayNeverCome), {
    amount,
    room: roomFor(store, customer, campaign),
    end: (deposit) => endDeposit(store, deposit),
  });
  // The reward is set aside at once, even when the bank part is still to come, so it can't be
  // spent a second time. endDeposit returns it.
  move(store, { from: accounts.reward(customer.id), to, amount: rewardAmount, memo: `${code} reward` });
  showReward(store, customer);
  const deposit = record(store, member, {
    kind: 'deposit',
    status: 'new',
    at: store.clock.now(),
    amount,
    rewardAmount,
    interestRate: rateOfGroup(store, group, customer.id),
    interest: 0,
    tax: 0,
    paymentMethod: isFree ? 'reward_only' : isFromSavings ? 'flexible_savings' : 'bank_transfer',
  });
  // A bank transfer stays new here and goes on through receive once the money arrives.
  if (isFree || isFromSavings) credited(store, customer, deposit);
  return deposit;
};

/** What a member has paid in, also while it waits for the contract. */
export const paidBy = (store: Store, member: Member) =>
  sum(depositsOf(store, member).filter(({ status }) => status !== 'new'));

/** Money for what has ended, or for more than a campaign takes, goes into flexible savings. */
const receive = (store: Store, customer: Customer, deposit: Transaction, memo: string) => {
  const amount = due(deposit);
  const member = memberOf(store, deposit);
  const campaign = campaignOf(store, groupOf(store, member.groupPid).campaignPid);
  // An undeclared deposit reserved no capacity, so others may have used it up since. A declared
  // one was counted already and needs no second test.
  if (mayNeverCome(deposit) && deposit.amount > capacityLeft(store, campaign)) endDeposit(store, deposit);
  if (deposit.status === 'cancelled') {
    // Marks the late money as received, which takes the deposit off the awaited transfers.
    deposit.lateAt = store.clock.now();
    return saveInstead(store, customer, { amount, code: deposit.code });
  }
  // The holding account must be filled first, because credited may empty it straight away.
  move(store, { from: OUTSIDE, to: holdingOf(member), amount, memo });
  return credited(store, customer, deposit);
};

export const awaitedTransfers = (store: Store): AwaitedTransfer[] =>
  depositsOf(store)
    .filter(({ status, lateAt }) => status === 'new' || (status === 'cancelled' && !lateAt))
    .flatMap((deposit) => {
      // Cancelled deposits remain awaited until their money has come late once. Those whose
      // customer no longer exists are dropped.
      const customer = store.customers.get(deposit.customerId);
      return customer
        ? {
            id: deposit.pid,
            customerId: customer.id,
            accountNumbers: accountNumbersOf(customer),
            amount: due(deposit),
            content: memberOf(store, deposit).memo,
            sentAt: deposit.declaredAt ?? deposit.at + SENT_AFTER,
            endedAt: deposit.endedAt,
            receive: ({ content }) => receive(store, customer, deposit, content),
          }
        : [];
    });
