// Friends find each other by their phone books.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { countToday } from '../frame/daily.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { contactsOf, isFound, numberOf, type Contact } from '../contacts/index.ts';
import { contactOf } from '../identity/contacts.ts';
import { findsGroup } from '../identity/lookUps.ts';
import { A_FRIEND, nameForOthers, sendMessage } from '../identity/messages.ts';
import { languageOf, notify } from '../notifications/notify.ts';
import { isPrivate } from '../referral/friends.ts';
import { campaignOf } from './campaigns.ts';
import {
  groupOf,
  groupsWith,
  invitedTo,
  isFreeFor,
  memberIn,
  membersOf,
  ownMember,
  presentIn,
  statusOfGroup,
  type Group,
} from './groups.ts';

interface Wanted {
  phoneNumbers?: (string | null | undefined)[] | null;
  groupPid?: string | null;
  isInvited?: boolean | null;
  isMaveloUser?: boolean | null;
  search?: string | null;
}

const isAmong = (phones: Wanted['phoneNumbers']) => {
  const wanted = phones && new Set(phones.map((phone) => numberOf(phone ?? '')));
  return ({ phone }: Contact) => wanted?.has(numberOf(phone)) ?? true;
};

const fits = (wanted: boolean | null | undefined, is: boolean) =>
  typeof wanted !== 'boolean' || wanted === is;

/** Whom a member can invite; whoever is in the group already is left out. */
export const invitable = (store: Store, customer: Customer, wanted: Wanted) => {
  const group = groupOf(store, wanted.groupPid);
  ownMember(group, customer);
  const invited = invitedTo(store, group.pid);
  return contactsOf(store, customer)
    .filter(isAmong(wanted.phoneNumbers))
    .filter((contact) => isFound(contact, wanted.search) && !memberIn(group, contact.customer?.id))
    .map((contact) => ({
      ...contact,
      isInvited: invited.has(contactOf(contact.phone)),
      isNew: !membersOf(store).some(({ customerId }) => customerId === contact.customer?.id),
    }))
    .filter(({ isInvited }) => fits(wanted.isInvited, isInvited))
    .filter((contact) => fits(wanted.isMaveloUser, !!contact.customer));
};

/** Opens the group in the app. */
const tellOf = (store: Store, customerId: string, group: Group, inviter: Customer) =>
  notify(store, customerId, 'group_invitation', {
    name: [inviter.first_name, group.name].map(nameForOthers).filter(Boolean).join(' · ') || A_FRIEND,
    link: `group-savings/invitation/${group.pid}/${inviter.uid}`,
  });

interface Invitation {
  groupPid: string;
  phones: string[];
  /** Leads whoever is no customer yet into the group. */
  link: string;
}

/** Friends whom a customer writes to in a day. */
const INVITATIONS = { name: 'invitations', most: 50 };

/** Friends who are customers get a push that opens the group, everybody else a message. */
export const invite = (store: Store, customer: Customer, { groupPid, phones, link }: Invitation) => {
  const group = groupOf(store, groupPid);
  ownMember(group, customer);
  if (statusOfGroup(group) !== 'new') refuse('campaign_has_been_started');
  const invited = invitedTo(store, group.pid);
  const friends = contactsOf(store, customer)
    .filter(isAmong(phones))
    .map((contact) => ({ ...contact, number: contactOf(contact.phone) }))
    .filter(({ number }) => number && !invited.has(number));
  countToday(
    store,
    INVITATIONS,
    customer.id,
    friends.map(({ number }) => number),
  );
  const name = nameForOthers(customer.first_name);
  // Nobody knows what a stranger speaks: most likely what their friend does.
  const text =
    languageOf(store, customer.id) === 'en'
      ? `You are invited to save on Mavelo, in a group of ${name || A_FRIEND.en}: ${link}`
      : `Bạn được mời vào nhóm tích luỹ trên Mavelo của ${name || A_FRIEND.vi}: ${link}`;
  for (const friend of friends) {
    invited.add(friend.number);
    if (friend.customer) tellOf(store, friend.customer.id, group, customer);
    else sendMessage(store, friend.number, text);
  }
};

interface Reminder {
  groupPid: string;
  customerId: string;
  inviterUid?: string | null;
  at: number;
}

/** Invitations that were put off, by group and customer. */
const reminders = defineState('groupSaving.reminders', () => new Map<string, Reminder>());

/** The customer thinks about an invitation, and hears of it again while there is time to join. */
export const putOff = (
  store: Store,
  customer: Customer,
  { groupPid, inviterUid }: Pick<Reminder, 'groupPid' | 'inviterUid'>,
) => {
  const group = groupOf(store, groupPid);
  const now = store.clock.now();
  const timeLeft = campaignOf(store, group.campaignPid).startsAt - now;
  if (statusOfGroup(group) !== 'new' || timeLeft <= 0) refuse('campaign_has_been_started');
  const at = now + Math.min(DAY, timeLeft / 2);
  reminders(store).set(`${groupPid} ${customer.id}`, { groupPid, customerId: customer.id, inviterUid, at });
};

const canTakeIn = (store: Store, group: Group) =>
  statusOfGroup(group) === 'new' && presentIn(group).length < campaignOf(store, group.campaignPid).groupSize;

export const remindInvited = (store: Store) => {
  for (const [key, { groupPid, customerId, inviterUid, at }] of reminders(store)) {
    if (at > store.clock.now()) continue;
    reminders(store).delete(key);
    const group = groupOf(store, groupPid);
    const members = presentIn(group).flatMap((member) => store.customers.get(member.customerId) ?? []);
    const inviter =
      members.find(({ uid }) => uid === inviterUid) ?? members.find(({ id }) => id === group.adminId);
    if (inviter && canTakeIn(store, group) && isFreeFor(store, group.campaignPid)(customerId))
      tellOf(store, customerId, group, inviter);
  }
};

/** Groups of a campaign that a customer can join, each with the friend who is in it and doesn't hide that. */
export const groupsOfFriends = (
  store: Store,
  customer: Customer,
  { phoneNumbers, campaignPid }: Wanted & { campaignPid?: string | null },
) => {
  const found = new Map<string, { group: ReturnType<typeof groupOf>; contact: Contact }>();
  for (const contact of contactsOf(store, customer).filter(isAmong(phoneNumbers))) {
    const { id } = contact.customer ?? {};
    for (const group of id && !isPrivate(store, id) ? groupsWith(store, id) : []) {
      const isWanted = group.campaignPid === campaignPid && canTakeIn(store, group);
      if (isWanted && !found.has(group.pid) && findsGroup(store, customer, contact.phone))
        found.set(group.pid, { group, contact });
    }
  }
  return [...found.values()];
};
