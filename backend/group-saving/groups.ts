// Groups and who is in them. Each member has an account of their own in the group.
import type { Customer } from '../frame/customer.ts';
import { fitsToday } from '../frame/daily.ts';
import { refuse } from '../frame/errors.ts';
import { checkedPicture } from '../frame/links.ts';
import { randomToken } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { isTooLong } from '../frame/texts.ts';
import { nameForOthers } from '../identity/messages.ts';
import { balanceOf } from '../ledger/ledger.ts';
import { notify } from '../notifications/notify.ts';
import { campaignOf, hasStarted, isFrozen, isOpen } from './campaigns.ts';

export interface Member {
  /** Of the membership and of its account. */
  pid: string;
  groupPid: string;
  customerId: string;
  code: string;
  /** What a transfer must say. */
  memo: string;
  /** Has never been in a group before. */
  isNew: boolean;
  /** When the account began to earn. */
  startedAt?: number;
  leftAt?: number;
}

export interface Group {
  pid: string;
  code: string;
  name: string;
  image: string;
  campaignPid: string;
  ownerId: string;
  adminId: string;
  /** Those who have left, too. */
  members: Member[];
  rolloverMethod: 'extend_group' | 'dismiss_group';
  startedAt?: number;
  /** Fixed when the term begins. */
  interestRate?: number;
  endedAt?: number;
  endedBy?: 'settle_group' | 'deactivate_at_cp_start' | 'withdraw_early';
  /** The group that goes on where this one has ended. */
  nextPid?: string;
}

const state = defineState('groupSaving.groups', () => ({
  groups: [] as Group[],
  memberships: 0,
  /** Phone numbers by group, in one form. */
  invited: new Map<string, Set<string>>(),
}));

export const groupsOf = (store: Store) => state(store).groups;
export const invitedTo = (store: Store, groupPid: string) => {
  const { invited } = state(store);
  const phones = invited.get(groupPid) ?? new Set<string>();
  invited.set(groupPid, phones);
  return phones;
};

export const groupOf = (store: Store, pid: string | null | undefined) =>
  groupsOf(store).find((group) => group.pid === pid) ?? refuse('group_not_found');

export const statusOfGroup = ({ startedAt, endedAt }: Group) => {
  if (endedAt) return 'inactive';
  return startedAt ? 'active' : 'new';
};

export const presentIn = ({ members }: Group) => members.filter(({ leftAt }) => !leftAt);
export const memberIn = (group: Group, customerId: string | undefined) =>
  presentIn(group).find((member) => member.customerId === customerId);

/** The caller's own place in a group; nobody else's group can be changed. */
export const ownMember = (group: Group, customer: Customer) =>
  memberIn(group, customer.id) ?? refuse('not_group_member');

export const membersOf = (store: Store) => groupsOf(store).flatMap(({ members }) => members);

/** The books' account of a member. */
export const accountOf = ({ pid }: Pick<Member, 'pid'>) => `group:${pid}`;
export const savedBy = (store: Store, member: Member) => balanceOf(store, accountOf(member));
/** Holds what a member pays in until it is saved. */
export const holdingOf = ({ pid }: Pick<Member, 'pid'>) => `group-deposit:${pid}`;

/** The groups that a customer is in, the latest first. */
export const groupsWith = (store: Store, customerId: string) =>
  groupsOf(store)
    .filter((group) => memberIn(group, customerId))
    .reverse();

const isInCampaign = (store: Store, customerId: string, campaignPid: string) =>
  groupsWith(store, customerId).some((group) => group.campaignPid === campaignPid && !group.endedAt);

const addMember = (store: Store, group: Group, customerId: string) => {
  const isNew = !membersOf(store).some((member) => member.customerId === customerId);
  const books = state(store);
  books.memberships += 1;
  const number = 350_000 + books.memberships;
  const member: Member = {
    pid: `gsa-${number}`,
    groupPid: group.pid,
    customerId,
    code: `GS${number}`,
    memo: `MVLGS${number}`,
    isNew,
  };
  group.members.push(member);
  return member;
};

const nameFrom = (text: string | null | undefined) => {
  const name = (text ?? '').trim();
  return name && !isTooLong(name, 'groupName') ? name : refuse('group_name_invalid');
};

export interface GroupWish {
  name?: string | null;
  image?: string | null;
}

/** Forms a group of these customers, who are in no other group of the campaign; the first one looks after it. */
export const formGroup = (
  store: Store,
  { customerIds, ...details }: Pick<Group, 'name' | 'image' | 'campaignPid'> & { customerIds: string[] },
) => {
  const { groups } = state(store);
  const [ownerId = ''] = customerIds;
  const number = 4_001 + groups.length;
  const group: Group = {
    ...details,
    // Whoever knows it can join: only an invitation tells it.
    pid: `gsg-${randomToken().slice(0, 12)}`,
    code: `NHOM${number}`,
    ownerId,
    adminId: ownerId,
    members: [],
    rolloverMethod: 'dismiss_group',
  };
  groups.push(group);
  for (const customerId of customerIds) addMember(store, group, customerId);
  return group;
};

export const isFreeFor = (store: Store, campaignPid: string) => (customerId: string) =>
  !isInCampaign(store, customerId, campaignPid);

export const createGroup = (
  store: Store,
  customer: Customer,
  { campaignPid, ...wish }: GroupWish & { campaignPid?: string | null },
) => {
  const campaign = campaignOf(store, campaignPid);
  if (!isOpen(store, campaign)) refuse('campaign_not_open');
  if (isInCampaign(store, customer.id, campaign.pid)) refuse('member_already_join_in_campaign');
  return formGroup(store, {
    name: nameFrom(wish.name),
    image: wish.image ? checkedPicture(wish.image) : '',
    campaignPid: campaign.pid,
    customerIds: [customer.id],
  });
};

/** A group hears once a day of somebody who comes and goes. */
const TOLD = { name: 'told of joining', most: 1 };
/** Whose name can't be told to others. */
const SOMEBODY = { vi: 'Một người bạn', en: 'Somebody' };

export const joinGroup = (store: Store, customer: Customer, groupPid: string) => {
  const group = groupOf(store, groupPid);
  const campaign = campaignOf(store, group.campaignPid);
  if (memberIn(group, customer.id)) return group;
  if (group.startedAt || group.endedAt || hasStarted(store, campaign)) refuse('campaign_has_been_started');
  if (isInCampaign(store, customer.id, campaign.pid)) refuse('already_joined_another_group');
  if (presentIn(group).length >= campaign.groupSize) refuse('group_size_exceeded');
  const others = presentIn(group);
  const { pid } = addMember(store, group, customer.id);
  // Whoever is in a group sees what the others have saved there.
  if (fitsToday(store, TOLD, `${customer.id} ${group.pid}`, [pid]))
    for (const { customerId } of others)
      notify(store, customerId, 'group_joined', {
        name: nameForOthers(`${customer.last_name} ${customer.first_name}`) || SOMEBODY,
        link: `group-savings/groups/${group.pid}`,
      });
  return group;
};

export const updateGroup = (
  store: Store,
  customer: Customer,
  {
    groupPid,
    ...wish
  }: GroupWish & { groupPid: string; admin?: string | null; expectedRolloverMethod?: string | null },
) => {
  const group = groupOf(store, groupPid);
  ownMember(group, customer);
  const { admin, expectedRolloverMethod: method } = wish;
  if (wish.name) group.name = nameFrom(wish.name);
  if (wish.image) group.image = checkedPicture(wish.image);
  if (method === 'extend_group' || method === 'dismiss_group') {
    if (isFrozen(store, campaignOf(store, group.campaignPid))) refuse('group_frozen');
    group.rolloverMethod = method;
  }
  if (admin) {
    if (group.adminId !== customer.id) refuse('not_group_admin');
    const next = presentIn(group).find(({ customerId }) => store.customers.get(customerId)?.uid === admin);
    group.adminId = next?.customerId ?? refuse('not_group_member');
  }
  return group;
};

/** A group without its administrator gets the next one; without anybody it ends. */
export const leave = (store: Store, group: Group, member: Member, endedBy: Group['endedBy']) => {
  member.leftAt = store.clock.now();
  const [next] = presentIn(group);
  if (!next) Object.assign(group, { endedAt: store.clock.now(), endedBy });
  else if (group.adminId === member.customerId) group.adminId = next.customerId;
};
