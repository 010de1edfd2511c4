// The phone books that customers have let the app read. A number is the same however it is written.
import type { Customer } from '../frame/customer.ts';
import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { defineState, type Store } from '../frame/store.ts';
import { LONGEST, plain } from '../frame/texts.ts';
import { findCustomer } from '../identity/accounts.ts';
import { contactOf, phoneOf } from '../identity/contacts.ts';
import { countFriends } from '../identity/lookUps.ts';
import { avatarOf } from '../frame/links.ts';
import { whyInvalid } from '../referral/codes.ts';
import { pageOf } from '../frame/paging.ts';

interface Entry {
  name: string;
  /** As it stands in the phone book. */
  phone: string;
}

export interface Contact extends Entry {
  /** When they are one. */
  customer: Customer | undefined;
}

const phoneBooks = defineState('contacts.phoneBooks', () => new Map<string, Entry[]>());

/** Whoever leaves takes it along. */
export const forgetPhoneBook = (store: Store, customerId: string) =>
  void phoneBooks(store).delete(customerId);

/** Spaces, dashes and the country's code make no other number. */
export const numberOf = (phone: string) => contactOf(phone) || phone;

/** The people in a customer's phone book but the customer, by name, each number once. */
export const contactsOf = (store: Store, owner: Customer): Contact[] => {
  const known = new Map<string, Contact>();
  for (const entry of phoneBooks(store).get(owner.id) ?? []) {
    const customer = findCustomer(store, phoneOf(entry.phone));
    const key = numberOf(entry.phone);
    if (customer !== owner && !known.has(key)) known.set(key, { ...entry, customer });
  }
  return [...known.values()].toSorted((one, other) => one.name.localeCompare(other.name, 'vi'));
};

/** Whether a name or a number holds what somebody looks for, who may leave out a name's marks. */
export const isFound = ({ name, phone }: Entry, search: string | null | undefined) => {
  const wanted = (search ?? '').trim().toLocaleLowerCase('vi');
  const number = /\p{L}/u.test(wanted) ? wanted : wanted.replace(/\s/g, '');
  return (
    [name.toLocaleLowerCase('vi'), plain(name)].some((text) => text.includes(wanted)) ||
    [phone.replace(/\s/g, ''), numberOf(phone)].some((text) => text.includes(number))
  );
};

export const contacts = defineDomain({
  resolvers: {
    app: {
      Query: {
        get_user_contacts: (_, { input }, context) => {
          const { search, is_mavelo_user, is_referable } = input?.filter ?? {};
          const owner = callerOf(context);
          const canRefer = (customer?: Customer) =>
            !!customer && !whyInvalid(context.store, owner, customer.referral_code);
          const rows = contactsOf(context.store, owner)
            .filter((contact) => isFound(contact, search))
            .filter(({ customer }) => typeof is_mavelo_user !== 'boolean' || !!customer === is_mavelo_user)
            .filter(
              ({ customer }) => typeof is_referable !== 'boolean' || canRefer(customer) === is_referable,
            )
            .map(({ name, phone, customer }) => ({
              contact_name: name,
              contact_phone: phone,
              contact_referral_code: customer?.referral_code ?? null,
              is_mavelo_user: !!customer,
              avatar: avatarOf(customer, context),
            }));
          return pageOf(rows, input);
        },
      },
      Mutation: {
        create_user_contacts: (_, { input }, context) => {
          const { id } = callerOf(context);
          const entries = (input?.userContacts ?? []).map(({ name, phone }) => ({
            name: (name ?? '').slice(0, LONGEST.name),
            phone: (phone ?? '').slice(0, LONGEST.name),
          }));
          countFriends(context, entries);
          phoneBooks(context.store).set(id, entries);
          return { status: 'success', message: '' };
        },
      },
    },
  },
});
