// The term of a group: it begins for all groups of a campaign at once, earns until its end, and pays into each member's
// flexible savings.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { hasLeft } from '../identity/accounts.ts';
import { nameForOthers } from '../identity/messages.ts';
import type { Notice } from '../notifications/notify.ts';
import { daysHeld, paidUntil, payIntoFlexible, payProfitInto, profitOf } from '../savings/term.ts';
import { heldBy, rateOfGroup, savedInGroups } from './balances.ts';
import { campaignOf, campaignsOf, isFrozen, isOpen, PREMATURE_RATE, type Campaign } from './campaigns.ts';
import { cancelUnpaid, paidBy } from './deposits.ts';
import {
  accountOf,
  formGroup,
  groupOf,
  groupsOf,
  groupsWith,
  isFreeFor,
  leave,
  memberIn,
  membersOf,
  presentIn,
  savedBy,
  type Group,
  type Member,
} from './groups.ts';
import { record } from './transactions.ts';

/** One alone is no group. */
const FEWEST_SAVERS = 2;

/**
 * A member whose term hasn't begun borrows the campaign's start, which lets `profitAtMaturity`
 * work before then. Callers that must know whether the term has begun have to look at
 * `member.startedAt` itself.
 */
const termOf = (store: Store, { startedAt, groupPid }: Member) => {
  const { startsAt, maturesAt } = campaignOf(store, groupOf(store, groupPid).campaignPid);
  return { startedAt: startedAt ?? startsAt, maturesAt };
};

/** What an account pays at the end of the term. */
export const profitAtMaturity = (store: Store, member: Member) => {
  const { startedAt, maturesAt } = termOf(store, member);
  const rate = rateOfGroup(store, groupOf(store, member.groupPid));
  // Only whole days earn: a term of 90 days and 12 hours counts as 90.
  return profitOf(savedBy(store, member), rate, Math.floor((maturesAt - startedAt) / DAY));
};

/**
 * Tests the member's own `startedAt`, because `termOf` would fill in the campaign's start. Savings
 * whose term hasn't begun count zero days.
 */
const earnedAt = (store: Store, member: Member, rate: number) =>
  profitOf(savedBy(store, member), rate, member.startedAt ? daysHeld(store, termOf(store, member)) : 0);

/** What a customer's groups hold for them now. */
export const groupSavings = (store: Store, customerId: string) => {
  const held = groupsWith(store, customerId).flatMap((group) => {
    const member = memberIn(group, customerId);
    return member ? { member, rate: rateOfGroup(store, group) } : [];
  });
  // The interest uses each group's own rate, so it can differ from what `previewWithdrawal` shows,
  // which applies `PREMATURE_RATE`.
  return {
    totalBalance: savedInGroups(store, customerId),
    interestAmount: held.reduce((sum, { member, rate }) => sum + earnedAt(store, member, rate).net, 0),
  };
};

/** Pays an account out into flexible savings. */
const payOutOf = (
  store: Store,
  member: Member,
  {
    group: { name },
    cause,
    rate,
    at,
    news = 'into_flexible',
  }: {
    group: Group;
    cause: NonNullable<Group['endedBy']>;
    rate: number;
    at: number;
    news?: Notice['news'];
  },
) => {
  // Read before anything is paid, since the payments below draw on these savings. With nothing
  // saved there is no payment, no notice and no record, and the undefined result tells `withdraw`
  // to record the exit itself.
  const amount = savedBy(store, member);
  if (amount === 0) return undefined;
  const isWhole = cause === 'settle_group';
  // A settlement earns for the full term however late it runs; other causes earn for the days held
  // so far. For a settlement `rate` reaches only the record, because `profitAtMaturity` looks up
  // the group's rate itself, so callers must pass that same rate.
  const { interest, tax, net } = isWhole ? profitAtMaturity(store, member) : earnedAt(store, member, rate);
  const from = accountOf(member);
  // The profit goes into the member's account first, as the next payment takes savings and profit
  // out of it together.
  payProfitInto(store, { account: from, interest, tax, code: member.code, at });
  const description = `savings_deposit_from_group_savings_${cause}`;
  // Stays unset for a member whose term never began.
  const earnsFrom = member.startedAt && paidUntil(store, termOf(store, member));
  payIntoFlexible(store, member, {
    from,
    amount: amount + net,
    at,
    earnsFrom,
    description,
    told: { news, name: nameForOthers(name) },
  });
  // The record keeps the savings and the profit apart. Savings of 1,000,000 with a net profit of
  // 5,000 move 1,005,000 into flexible savings, but `amount` here is 1,000,000.
  return record(store, member, {
    kind: isWhole ? 'settlement' : 'withdrawal',
    status: 'success',
    at,
    amount,
    rewardAmount: 0,
    interestRate: rate,
    interest,
    tax,
    trigger: cause === 'withdraw_early' ? undefined : cause,
  });
};

/**
 * Everything is dated to the campaign's start, even if this runs later. Unpaid deposits are
 * cancelled before payers are counted. One payer among three members ends the group and returns
 * the money without interest; two are enough to start it.
 */
const start = (store: Store, group: Group, campaign: Campaign) => {
  const { startsAt: at } = campaign;
  const members = presentIn(group);
  for (const member of members) cancelUnpaid(store, member);
  if (members.filter((member) => paidBy(store, member) > 0).length < FEWEST_SAVERS) {
    Object.assign(group, { endedAt: at, endedBy: 'deactivate_at_cp_start' });
    const news = 'group_not_started';
    for (const member of members)
      payOutOf(store, member, { group, cause: 'deactivate_at_cp_start', rate: 0, at, news });
    return;
  }
  group.startedAt = at;
  group.interestRate = rateOfGroup(store, group);
  // Members without savings stay in the group but get no start, so they earn nothing.
  for (const member of members) if (savedBy(store, member) > 0) member.startedAt = at;
};

/** The same friends again, in a campaign that is open now: those who stayed, and are in no other group there. */
const goOn = (store: Store, group: Group, savers: Member[]) => {
  const { key } = campaignOf(store, group.campaignPid);
  const open = campaignsOf(store).filter((campaign) => isOpen(store, campaign));
  // The campaign with the same key comes first, then whichever open one is listed first. Without
  // an open campaign the group simply has no successor.
  const next = open.find((campaign) => campaign.key === key) ?? open[0];
  if (!next) return;
  const admin = savers.filter(({ customerId }) => customerId === group.adminId);
  // The set keeps the order of insertion and drops the administrator's second entry: savers B, A,
  // C with A as administrator become A, B, C. If the administrator isn't among the savers, their
  // order stays.
  const customerIds = [...new Set([...admin, ...savers])]
    .map(({ customerId }) => customerId)
    .filter(isFreeFor(store, next.pid));
  const { name, image } = group;
  if (customerIds.length > 0)
    group.nextPid = formGroup(store, { name, image, campaignPid: next.pid, customerIds }).pid;
};

const settle = (store: Store, group: Group, { maturesAt: at }: Campaign) => {
  const rate = rateOfGroup(store, group);
  // Taken before the payouts, because `goOn` needs the same list afterwards. Members who saved
  // nothing are neither paid nor carried on.
  const savers = presentIn(group).filter((member) => savedBy(store, member) > 0);
  for (const member of savers) payOutOf(store, member, { group, cause: 'settle_group', rate, at });
  Object.assign(group, { endedAt: at, endedBy: 'settle_group' });
  if (group.rolloverMethod === 'extend_group') goOn(store, group, savers);
};

/** Whoever has closed their account is in no group any more; they had no money there. */
const dismissClosed = (store: Store, group: Group) => {
  for (const member of presentIn(group)) {
    if (!hasLeft(store, member.customerId)) continue;
    cancelUnpaid(store, member);
    leave(store, group, member, 'deactivate_at_cp_start');
  }
};

/** Begins and ends the terms that are due. */
export const keepTerms = (store: Store) => {
  const now = store.clock.now();
  for (const group of groupsOf(store)) {
    const campaign = campaignOf(store, group.campaignPid);
    // Comes before `start`, so that closed accounts are gone when the payers are counted.
    if (!group.endedAt) dismissClosed(store, group);
    if (!group.endedAt && !group.startedAt && campaign.startsAt <= now) start(store, group, campaign);
    // Worked out after `start` may have run, so a late pass can begin and settle the same group at
    // once. `endedAt` keeps a group from being settled twice.
    const isOver = group.startedAt && !group.endedAt && campaign.maturesAt <= now;
    // A term that is over still waits until `hasActed` confirms the settlements for its maturity;
    // later passes ask again.
    if (isOver && hasActed(store, 'settlements', campaign.maturesAt, 0)) settle(store, group, campaign);
  }
};

/**
 * An unknown account and somebody else's get the same refusal, so the answer doesn't reveal which
 * pids exist.
 */
const ownAccount = (store: Store, customer: Customer, accountPid: string) => {
  const member = membersOf(store).find(({ pid, leftAt }) => pid === accountPid && !leftAt);
  return member?.customerId === customer.id ? member : refuse('account_not_found');
};

export interface WithdrawalWish {
  accountPid: string;
  withdrawalAmount: number;
}

/**
 * Changes nothing, so it serves both the preview and the checks of `withdraw`. The wish must name
 * the exact savings: with 500,000 saved, 400,000 is refused. A member without savings passes with
 * 0.
 */
export const previewWithdrawal = (
  store: Store,
  customer: Customer,
  { accountPid, withdrawalAmount }: WithdrawalWish,
) => {
  const member = ownAccount(store, customer, accountPid);
  const group = groupOf(store, member.groupPid);
  if (!group.startedAt || group.endedAt) refuse('account_ended');
  if (isFrozen(store, campaignOf(store, group.campaignPid))) refuse('group_frozen');
  const amount = savedBy(store, member);
  // Whoever leaves takes everything.
  if (withdrawalAmount !== amount) refuse('withdraw_data_changed');
  const { interest, tax, net } = earnedAt(store, member, PREMATURE_RATE);
  return { member, group, amount, interest, tax, total: amount + net };
};

/** Of whoever leaves without having saved. */
const recordNothing = (store: Store, member: Member, { rate, at }: { rate: number; at: number }) =>
  record(store, member, {
    kind: 'withdrawal',
    status: 'success',
    at,
    amount: 0,
    rewardAmount: 0,
    interestRate: rate,
    interest: 0,
    tax: 0,
  });

/** Whoever withdraws leaves the group. */
export const withdraw = (store: Store, customer: Customer, wish: WithdrawalWish) => {
  // Checks everything anew, so an amount that has changed since the customer saw the preview is
  // refused.
  const { member, group, amount } = previewWithdrawal(store, customer, wish);
  // What waits for the contract stays until it is signed.
  if (heldBy(store, member) > amount) refuse('balance_not_enough');
  const cause = 'withdraw_early';
  const at = store.clock.now();
  const terms = { rate: PREMATURE_RATE, at };
  // Either branch yields a transaction, so whoever leaves with nothing saved still gets a record
  // and an answer.
  const transaction =
    payOutOf(store, member, { group, cause, ...terms }) ?? recordNothing(store, member, terms);
  // Leaving comes last, once the account has been paid out or the empty exit recorded.
  leave(store, group, member, cause);
  return transaction;
};

/** The administrator sends somebody away who has saved nothing, or a member leaves. */
export const removeMember = (
  store: Store,
  customer: Customer,
  { groupPid, kickedMemberUid }: { groupPid: string; kickedMemberUid: string },
) => {
  const group = groupOf(store, groupPid);
  const isLeaving = customer.uid === kickedMemberUid;
  if (!isLeaving && group.adminId !== customer.id) refuse('not_group_admin');
  // Members carry customer ids while the request names a uid, so each is looked up among the
  // customers.
  const isMeant = ({ customerId }: Member) => store.customers.get(customerId)?.uid === kickedMemberUid;
  const answer = { pid: group.pid, uid: kickedMemberUid };
  const member = presentIn(group).find(isMeant);
  // Whoever asks again because the answer was lost hears the same.
  if (!member) return group.members.some(isMeant) ? answer : refuse('not_group_member');
  if (paidBy(store, member) > 0) refuse('member_has_saved');
  // Open deposits go before the member does, so none is left waiting for somebody who is no longer
  // in the group. Members who have paid never get here; `withdraw` is their way out.
  cancelUnpaid(store, member);
  leave(store, group, member, 'deactivate_at_cp_start');
  return answer;
};
