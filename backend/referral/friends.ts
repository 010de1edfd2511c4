// What friends hear of each other: that one of them has invested, never in what or how much.
import { contactsOf } from '../contacts/index.ts';
import type { Customer } from '../frame/customer.ts';
import { defineState, type Store } from '../frame/store.ts';
import { midnight } from '../frame/workingDays.ts';
import { fullNameOf } from '../gifts/gifts.ts';
import type { NewsName } from '../notifications/news.ts';
import { allNotices, notify } from '../notifications/notify.ts';
import type { CreateUserSharePermissionInput } from '../schema/generated/app.d.ts';
import { whoBrought } from './referrals.ts';

const INVESTED: NewsName[] = ['saved', 'fund_bought', 'shares_bought', 'real_estate_bought'];

/** What customers have agreed to. Whoever was never asked has not. */
export const sharePermissions = defineState(
  'referral.sharePermissions',
  () => new Map<string, CreateUserSharePermissionInput>(),
);

/** Whether a customer doesn't want friends to hear of what they have. */
export const isPrivate = (store: Store, customerId: string) =>
  sharePermissions(store).get(customerId)?.share_my_investment === false;

const news = defineState('referral.friendsNews', () => ({
  /** How many notices have been looked at; nothing before the first look, which tells nobody of the past. */
  seen: undefined as number | undefined,
  /** The day of a customer's investment that friends have heard of last. */
  toldOf: new Map<string, number>(),
}));

const hasInContacts = (store: Store, owner: Customer, other: Customer) =>
  contactsOf(store, owner).some(({ customer }) => customer === other);

/** Who invited the customer, and whoever is in the customer's contacts and has the customer in theirs. */
const friendsOf = (store: Store, customer: Customer) => {
  const friends = contactsOf(store, customer)
    .flatMap((contact) => contact.customer ?? [])
    .filter((friend) => hasInContacts(store, friend, customer));
  return new Set([...friends, whoBrought(store, customer.id) ?? []].flat());
};

/** Tells friends who want to know, once a day, of those who let them. */
export const tellFriends = (store: Store) => {
  const notices = allNotices(store);
  const { toldOf, ...before } = news(store);
  const fresh = notices.slice(before.seen ?? notices.length);
  news(store).seen = notices.length;
  for (const { customerId, news: what, at, isMoved } of fresh) {
    const customer = store.customers.get(customerId);
    const isShared = sharePermissions(store).get(customerId)?.share_my_investment;
    const hasInvested = INVESTED.includes(what) && !isMoved;
    if (!customer || !isShared || !hasInvested || toldOf.get(customerId) === midnight(at)) continue;
    toldOf.set(customerId, midnight(at));
    for (const friend of friendsOf(store, customer))
      if (sharePermissions(store).get(friend.id)?.know_friend_investment)
        notify(store, friend.id, 'friend_invested', { name: fullNameOf(customer), link: 'home', at });
  }
};
