// Friends find each other by their phone books.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { contactsOf, isFound, samePhone, type Contact } from '../contacts/index.ts';
import { contactOf } from '../identity/contacts.ts';
import { sendMessage } from '../identity/messages.ts';
import { notify } from '../notifications/notify.ts';
import { campaignOf } from './campaigns.ts';
import {
  groupOf,
  groupsWith,
  invitedTo,
  memberIn,
  membersOf,
  ownMember,
  presentIn,
  statusOfGroup,
} from './groups.ts';

interface Wanted {
  phoneNumbers?: (string | null | undefined)[] | null;
  groupPid?: string | null;
  isInvited?: boolean | null;
  isMaveloUser?: boolean | null;
  search?: string | null;
}

const isAmong =
  (phones: Wanted['phoneNumbers']) =>
  ({ phone }: Contact) =>
    phones?.some((one) => samePhone(one ?? '', phone)) ?? true;

const fits = (wanted: boolean | null | undefined, is: boolean) =>
  typeof wanted !== 'boolean' || wanted === is;

/** Whom a member can invite; who is in the group already is left out. */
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

interface Invitation {
  groupPid: string;
  phones: string[];
  /** Leads whoever is no customer yet into the group. */
  link: string;
}

/** Friends who are customers get a push that opens the group, everybody else a message. */
export const invite = (store: Store, customer: Customer, { groupPid, phones, link }: Invitation) => {
  const group = groupOf(store, groupPid);
  ownMember(group, customer);
  if (statusOfGroup(group) !== 'new') refuse('campaign_has_been_started');
  const invited = invitedTo(store, group.pid);
  for (const contact of contactsOf(store, customer)) {
    const number = contactOf(contact.phone);
    if (!number || invited.has(number) || !phones.some((phone) => samePhone(phone, contact.phone))) continue;
    invited.add(number);
    if (contact.customer)
      notify(store, contact.customer.id, 'group_invitation', {
        name: `${customer.first_name} · ${group.name}`,
        link: `group-savings/invitation/${group.pid}/${customer.uid}`,
      });
    else sendMessage(store, number, `${customer.first_name} mời bạn vào nhóm tích luỹ trên Mavelo: ${link}`);
  }
};

/** Groups of a campaign that a customer can join, each with the friend who is in it. */
export const groupsOfFriends = (
  store: Store,
  customer: Customer,
  { phoneNumbers, campaignPid }: Wanted & { campaignPid?: string | null },
) => {
  const found = new Map<string, { group: ReturnType<typeof groupOf>; contact: Contact }>();
  for (const contact of contactsOf(store, customer).filter(isAmong(phoneNumbers)))
    for (const group of contact.customer ? groupsWith(store, contact.customer.id) : []) {
      const hasRoom = presentIn(group).length < campaignOf(store, group.campaignPid).groupSize;
      const isWanted = group.campaignPid === campaignPid && statusOfGroup(group) === 'new' && hasRoom;
      if (isWanted && !found.has(group.pid)) found.set(group.pid, { group, contact });
    }
  return [...found.values()];
};
