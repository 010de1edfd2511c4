// A phone number tells who has it, so that friends find each other. Nobody turns lists of numbers into people by it.
import { callerOf, type Context } from '../frame/context.ts';
import type { Customer } from '../frame/customer.ts';
import { countToday, fitsToday } from '../frame/daily.ts';
import { defineState, type Store } from '../frame/store.ts';
import { contactOf, phoneOf } from './contacts.ts';

type Written = string | null | undefined;

/** People whose names a customer learns in a day. */
const NAMES = { name: 'names by phone number', most: 50 };
/** People of whom a customer learns that they are here. A phone book has fewer, a list of everybody's numbers more. */
const FRIENDS = { name: 'phone book', most: 5_000 };
/** People whose savings groups a customer finds in a day. */
const GROUPS = { name: 'groups by phone number', most: 50 };

/** Call it before a phone number, or a code that stands for it, is answered by a name. */
export const countName = (context: Context, phone: Written) =>
  countToday(context.store, NAMES, callerOf(context).id, [contactOf(phone)]);

/** The numbers that each customer has named last, the latest at the end. */
const namedBy = defineState('identity.named', () => new Map<string, Set<string>>());

export const noteNamed = (store: Store, customerId: string, phone: Written) => {
  const number = phoneOf(phone);
  if (!number) return;
  const others = [...(namedBy(store).get(customerId) ?? [])].filter((one) => one !== number);
  namedBy(store).set(customerId, new Set([...others, number].slice(-NAMES.most)));
};

/** The same as `countName`, where the customer goes on with whoever has the number. */
export const countNamed = (context: Context, phone: Written) => {
  countName(context, phone);
  noteNamed(context.store, callerOf(context).id, phone);
};

/** Whether the caller has named this number. Ids are known to others, and lead to nobody’s number. */
export const hasNamed = (context: Context, phone: Written) =>
  namedBy(context.store)
    .get(callerOf(context).id)
    ?.has(phone ?? '') ?? false;

/** Whoever leaves takes them along. */
export const forgetNamed = (store: Store, customerId: string) => void namedBy(store).delete(customerId);

/** Call it before phone numbers are answered by whether they are customers'. */
export const countFriends = (context: Context, people: { phone?: Written }[]) => {
  const phones = people.map(({ phone }) => contactOf(phone)).filter(Boolean);
  countToday(context.store, FRIENDS, callerOf(context).id, phones);
};

/**
 * Whether the customer still finds the group of whoever has this number. Nobody is refused those that they have found
 * today.
 */
export const findsGroup = (store: Store, { id }: Customer, phone: string) =>
  fitsToday(store, GROUPS, id, [contactOf(phone)]);
