// A deposit into a group: paid by reward, from flexible savings or by bank transfer. Money that has come in before the
// service contract is signed waits for it.
import { accountNumbersOf } from '../bank/accounts.ts';
import { SENT_AFTER, type AwaitedTransfer } from '../bank/transfers.ts';
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { move, OUTSIDE } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { accounts } from '../savings/accounts.ts';
import { flexibleSavings, termSavings } from '../savings/balances.ts';
import { payFromFlexible } from '../savings/flexible.ts';
import { savePaid } from '../savings/orders.ts';
import { checkSavedReward } from '../savings/eligibility.ts';
import { showReward } from '../savings/rewards.ts';
import { payIntoFlexible } from '../savings/term.ts';
import { campaignOf, campaignsOf, CAPACITY, hasStarted, type Campaign } from './campaigns.ts';
import {
  accountOf,
  groupOf,
  groupsWith,
  memberIn,
  ownMember,
  rateOfGroup,
  savedInGroups,
  type Member,
} from './groups.ts';
import { depositsOf, due, memberOf, record, transactionsOf, type Transaction } from './transactions.ts';

const DIVISIBLE_AMOUNT = 100_000;
/** What a customer saves in all stays below it when money comes in by bank. */
const MOST_BY_BANK = 500_000_000;

/** Holds what a member pays in until it is saved. */
const holdingOf = ({ pid }: Pick<Member, 'pid'>) => `group-deposit:${pid}`;

const sum = (deposits: Transaction[]) =>
  deposits.filter(({ status }) => status !== 'cancelled').reduce((total, { amount }) => total + amount, 0);

/** What a customer may still put into a campaign, unpaid deposits taken into account; less than the least is nothing. */
export const roomFor = (store: Store, customer: Customer, { pid, minAmount, maxAmount }: Campaign) => {
  const isHere = (deposit: Transaction) =>
    groupOf(store, memberOf(store, deposit).groupPid).campaignPid === pid;
  const group = groupsWith(store, customer.id).find(({ campaignPid }) => campaignPid === pid);
  const member = group && memberIn(group, customer.id);
  const own = member ? sum(depositsOf(store, member)) : 0;
  const room = Math.min(maxAmount - own, CAPACITY - sum(depositsOf(store).filter(isHere)));
  return room < minAmount ? 0 : room;
};

export const campaignOfProduct = (store: Store, productPid: string | null | undefined) =>
  campaignsOf(store).find((campaign) => campaign.productPid === productPid) ?? refuse('product_not_found');

/** Once the contract is signed, the money is in the account; when the term is over by then, in flexible savings. */
const activate = (store: Store, customer: Customer, deposit: Transaction) => {
  const member = memberOf(store, deposit);
  const group = groupOf(store, member.groupPid);
  const { amount, code } = deposit;
  const at = store.clock.now();
  const from = holdingOf(member);
  deposit.status = 'success';
  deposit.activeAt = at;
  if (group.endedAt || campaignOf(store, group.campaignPid).maturesAt <= at) {
    const description = `savings_deposit_from_group_savings_${group.endedBy ?? 'settle_group'}`;
    payIntoFlexible(store, member, { from, amount, at, description });
  } else {
    move(store, { from, to: accountOf(member), amount, memo: `${code} saved` });
    if (group.startedAt) member.startedAt ??= at;
    notify(store, customer.id, 'saved', {
      amount,
      name: group.name,
      link: `group-savings/groups/${group.pid}`,
    });
  }
  customer.status = customer.status === 'cheating' ? customer.status : 'invested';
  customer.invested_status = { ...customer.invested_status, group_savings: true };
};

const credited = (store: Store, customer: Customer, deposit: Transaction) => {
  deposit.status = 'pending';
  if (customer.confirm_contract) activate(store, customer, deposit);
  else notify(store, customer.id, 'waits_for_contract', { amount: deposit.amount, link: 'saving' });
};

/** Money that has waited for a contract which is signed by now. */
export const activateWaiting = (store: Store) => {
  for (const deposit of depositsOf(store)) {
    const customer = store.customers.get(deposit.customerId);
    if (deposit.status === 'pending' && customer?.confirm_contract) activate(store, customer, deposit);
  }
};

export const firstSavedAt = (store: Store, customerId: string) =>
  transactionsOf(store, customerId).findLast(({ activeAt }) => activeAt)?.activeAt;

/** What of a customer's money waits for the contract. */
export const waitingForContract = (store: Store, customerId: string) =>
  sum(transactionsOf(store, customerId).filter(({ status }) => status === 'pending'));

/** Money that the customer has sent, and that has not arrived: it comes even when the deposit was cancelled. */
const isSent = ({ status, declaredAt, lateAt }: Transaction) =>
  declaredAt !== undefined && !lateAt && (status === 'new' || status === 'cancelled');

/** The customer says that the money was sent. */
export const declareDeposit = (store: Store, deposit: Transaction) => {
  if (deposit.status === 'cancelled') refuse('order_cancelled');
  deposit.declaredAt ??= store.clock.now();
};

export interface DepositWish {
  groupPid: string;
  productPid: string;
  amount: number;
  rewardAmount?: number | null;
  paymentMethod?: string | null;
}

const checkAmount = (store: Store, customer: Customer, campaign: Campaign, amount: number) => {
  if (!Number.isSafeInteger(amount) || amount < campaign.minAmount) refuse('amount_too_small');
  if (amount > roomFor(store, customer, campaign)) refuse('amount_too_large');
  if (amount % DIVISIBLE_AMOUNT) refuse('amount_not_divisible');
};

const checkTransfer = (store: Store, { id }: Customer, amount: number) => {
  const saved =
    flexibleSavings(store, id).totalBalance + termSavings(store, id).totalBalance + savedInGroups(store, id);
  if (saved + amount >= MOST_BY_BANK) refuse('amount_too_large');
};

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
  move(store, { from: accounts.reward(customer.id), to, amount: rewardAmount, memo: `${code} reward` });
  showReward(store, customer);
  const deposit = record(store, member, {
    kind: 'deposit',
    status: 'new',
    at: store.clock.now(),
    amount,
    rewardAmount,
    interestRate: rateOfGroup(store, group),
    interest: 0,
    tax: 0,
    paymentMethod: isFree ? 'reward_only' : isFromSavings ? 'flexible_savings' : 'bank_transfer',
  });
  if (isFree || isFromSavings) credited(store, customer, deposit);
  return deposit;
};

/** Ends what was not paid; its reward goes back. */
export const cancelUnpaid = (store: Store, member: Member) => {
  const customer = store.customers.get(member.customerId);
  for (const deposit of depositsOf(store, member).filter(({ status }) => status === 'new')) {
    deposit.status = 'cancelled';
    move(store, {
      from: holdingOf(member),
      to: accounts.reward(member.customerId),
      amount: deposit.rewardAmount,
      memo: `${deposit.code} cancelled`,
    });
    if (customer) showReward(store, customer);
  }
};

/** What a member has paid in, also while it waits for the contract. */
export const paidBy = (store: Store, member: Member) =>
  sum(depositsOf(store, member).filter(({ status }) => status !== 'new'));

export const awaitedTransfers = (store: Store): AwaitedTransfer[] =>
  depositsOf(store)
    .filter((deposit) => deposit.status === 'new' || isSent(deposit))
    .flatMap((deposit) => {
      const customer = store.customers.get(deposit.customerId);
      if (!customer) return [];
      const member = memberOf(store, deposit);
      return {
        id: deposit.pid,
        customerId: customer.id,
        accountNumbers: accountNumbersOf(customer),
        amount: due(deposit),
        content: member.memo,
        sentAt: deposit.declaredAt ?? deposit.at + SENT_AFTER,
        receive: ({ content }) => {
          const holding = holdingOf(member);
          const amount = due(deposit);
          move(store, { from: OUTSIDE, to: holding, amount, memo: content });
          if (deposit.status === 'new') return credited(store, customer, deposit);
          // The term has begun without it, or the customer has left: flexible savings take it.
          deposit.lateAt = store.clock.now();
          savePaid(store, customer, { from: holding, amount, memo: `${deposit.code} came late` });
        },
      };
    });
