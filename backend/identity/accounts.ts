import { randomUUID } from 'node:crypto';
import { callerName } from '../frame/caller.ts';
import type { Context } from '../frame/context.ts';
import type { Customer } from '../frame/customer.ts';
import { fitsToday } from '../frame/daily.ts';
import { refuse } from '../frame/errors.ts';
import { opens, randomDigits, seal } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { isTooLong, LONGEST } from '../frame/texts.ts';
import { DAY } from '../frame/workingDays.ts';
import { contactOf, emailOf, phoneOf } from './contacts.ts';
import { guess } from './guesses.ts';
import { forgetTakeOvers } from './sessions.ts';

const SHORTEST_PASSWORD = 8;
const REGISTRATIONS_PER_DEVICE = 5;
/** In a day, from phones that don't say which they are: a mobile carrier is one network, and has many of them. */
const FROM_NETWORK = { name: 'registrations', most: 1_000 };

const accountsOf = defineState('identity.accounts', () => ({
  passwords: new Map<string, string>(),
  registrations: new Map<string, number>(),
}));

/** Whether the customer has proved that this phone number or e-mail address is theirs. */
export const owns = (customer: Customer, contact: string) =>
  (customer.verified_phone && customer.phone === contact) ||
  (customer.verified_email && customer.email === contact);

/** Where letters for the customer go, partners' included: one that was only typed in may be anybody's. */
export const provenEmail = ({ email, verified_email }: Customer) => (verified_email && email) || null;

/** Whose phone number or e-mail address this is. One that was only typed in says nothing about its owner. */
export const findCustomer = (store: Store, contact: string | null | undefined) => {
  const wanted = contactOf(contact);
  return wanted ? [...store.customers.values()].find((customer) => owns(customer, wanted)) : undefined;
};

/** Accounts that somebody else has opened for a phone number. Its owner comes into one by a code. */
const openedFor = defineState('identity.opened', () => new Set<string>());

const OPENED_FOR = 60 * DAY;

/** Nobody has come for so long that the number may be somebody else's, who gets an account without a past. */
export const hasLapsed = (store: Store, { id, phone, verified_phone, created_at }: Customer) =>
  openedFor(store).has(id) &&
  // Customers who came and have left again have no number.
  !!phone &&
  !verified_phone &&
  Date.parse(created_at) + OPENED_FOR <= store.clock.now();

const findOpened = (store: Store, phone: string) =>
  [...openedFor(store)]
    .flatMap((id) => store.customers.get(id) ?? [])
    .find((one) => !one.verified_phone && one.phone === phone && !hasLapsed(store, one));

/** Where something for a phone number goes. */
export const accountFor = (store: Store, phone: string | null | undefined) => {
  const wanted = contactOf(phone);
  return wanted ? (findCustomer(store, wanted) ?? findOpened(store, wanted)) : undefined;
};

const open = (
  store: Store,
  { phone, first_name, email }: Pick<Customer, 'phone' | 'first_name' | 'email'>,
) => {
  const opened = createCustomer(store, { phone, first_name, email });
  openedFor(store).add(opened.id);
  return opened;
};

/** The same for a number that has none yet. */
export const openAccountFor = (
  store: Store,
  phone: string | null | undefined,
  { first_name, email }: { first_name?: string | null; email?: string | null },
) => {
  const number = phoneOf(phone) || refuse('invalid_phone');
  const known = accountFor(store, number);
  if (known) return known;
  const name = first_name?.trim() ? checkedName(first_name) : '';
  return open(store, { phone: number, first_name: name, email: emailOf(email) || null });
};

/** Where something waits for the customer: an account that has lapsed gives way to the number's next one. */
export const openStill = (store: Store, customer: Customer) =>
  hasLapsed(store, customer) ? (accountFor(store, customer.phone) ?? open(store, customer)) : customer;

/**
 * For whoever has proved the number by a code: they are a customer from now on. The e-mail address is what somebody else
 * has typed.
 */
export const takeOpened = (
  store: Store,
  contact: string | null | undefined,
  names: Partial<Customer> = {},
) => {
  const phone = contactOf(contact);
  const opened = findOpened(store, phone);
  const created_at = store.clock.date().toISOString();
  return opened && provePhone(store, Object.assign(opened, names, { email: null, created_at }), phone);
};

/** The same for controls, which name a customer that exists. */
export const knownCustomer = (store: Store, contact: string) =>
  findCustomer(store, contact) ?? refuse('user_not_found');

/** Whoever knew the old one and was about to take the session over can't any more. */
export const setPassword = (store: Store, customer: Customer, password: string) => {
  if (password.length < SHORTEST_PASSWORD) refuse('password_too_short');
  forgetTakeOvers(store, customer.id);
  accountsOf(store).passwords.set(customer.id, seal(password, store.sealCost));
};

/**
 * `guesser` is whose tries a wrong one uses up. They end, and take as long, whether or not there is such an account or
 * password: nobody finds out by them.
 */
export const isPasswordOf = (store: Store, { id }: Pick<Customer, 'id'>, password: string, guesser: string) =>
  guess(store, `password of ${id} by ${guesser}`, () => {
    const sealed = accountsOf(store).passwords.get(id);
    return sealed ? opens(password, sealed) : !seal(password, store.sealCost);
  });

export const hasPassword = (store: Store, { id }: Customer) => accountsOf(store).passwords.has(id);

/** Refuses one account too many from one phone, or in a day from a network, whoever is signed in there. */
export const countRegistration = (
  { store, request }: Context,
  { contact, device }: { contact: string; device: string | null | undefined },
) => {
  const phone = device?.trim();
  if (!phone) {
    const network = callerName({ customer: null, request });
    if (!fitsToday(store, FROM_NETWORK, network, [contactOf(contact)])) refuse('too_many_registrations');
    return;
  }
  const { registrations } = accountsOf(store);
  const before = registrations.get(phone) ?? 0;
  if (before >= REGISTRATIONS_PER_DEVICE) refuse('limit_device_register', { key: 'LIMIT_DEVICE_REGISTER' });
  registrations.set(phone, before + 1);
};

/** "T.Anh", "Mr.Nam": how people cut names and titles short. Only a capital tells them from an address. */
const isShortened = (word: string) =>
  /^(?:[\p{L}\p{M}]{1,3}\.)+\p{Lu}[\p{L}\p{M}]*$/u.test(word) && !/\.(?:com|net|org|vn)$/i.test(word);

/** What a phone makes a link of: others read the name. */
const isLink = (word: string) =>
  /\/\/|www\.|\..*\/|\/.*\./i.test(word) || (/[a-z\d-]\.[a-z]{2,}/i.test(word) && !isShortened(word));

export const plainName = (name: string) =>
  name
    .slice(0, LONGEST.name)
    .replace(/\S+/g, (word) => (isLink(word) ? ' ' : word))
    .trim();

/** Keyboards put a blank behind each name that they suggest. */
export const checkedName = (typed: string | null | undefined) => {
  const name = typed?.trim();
  return name && !isTooLong(name, 'name') && plainName(name) === name ? name : refuse('name_invalid');
};

/** Adds a customer who has just registered. */
export const createCustomer = (store: Store, details: Partial<Customer>): Customer => {
  const customer: Customer = {
    id: randomUUID(),
    uid: randomDigits(10),
    ip_address: '113.161.72.10',
    email: null,
    phone: null,
    first_name: '',
    last_name: '',
    status: 'registered',
    avatar: '/static/avatars/default.svg',
    freshchat_restore_id: null,
    confirm_contract: false,
    contract_signed_at: null,
    documents: [],
    kyc: null,
    bank_info: null,
    user_credits: [],
    verified_phone: false,
    verified_email: false,
    referral_code: `TL${randomDigits(6)}`,
    referred_code: null,
    custom_referral_code: null,
    referral_level: null,
    location: null,
    gift_chance: 0,
    created_at: store.clock.date().toISOString(),
    completed_challenge: null,
    discourse: { is_sign_up: false, sign_up_at: null },
    invested_status: {
      certificate_of_deposit: false,
      savings: false,
      term_savings: false,
      real_estate: false,
      mutual_fund: false,
      group_savings: false,
    },
    ...details,
  };
  store.customers.set(customer.id, customer);
  return customer;
};

/** What was sent for the customer while they had another number still finds them. */
export const changePhone = (customer: Customer, phone: string) => {
  const { phone: before, verified_phone, earlier_phones = [] } = customer;
  if (before && before !== phone && verified_phone) customer.earlier_phones = [before, ...earlier_phones];
  customer.phone = phone;
};

/**
 * Call it when a code has proved that the number is the customer's. Whoever had it before has it no more: what names their
 * orders still finds them there, and all else is the customer's.
 */
export const provePhone = (store: Store, customer: Customer, phone: string) => {
  for (const other of store.customers.values()) {
    if (other === customer || !other.earlier_phones?.includes(phone)) continue;
    other.earlier_phones = other.earlier_phones.filter((one) => one !== phone);
    other.typed_phones = [phone, ...(other.typed_phones ?? [])];
  }
  changePhone(customer, phone);
  customer.verified_phone = true;
  return customer;
};

export const hasLeft = (store: Store, customerId: string) =>
  store.customers.get(customerId)?.status === 'deactivated';

/** What stands in place of a name that is forgotten. */
export const LEFT = { vi: 'Tài khoản đã xoá', en: 'Deleted account' };
export const wordsIfLeft = (customer: Customer | undefined) =>
  customer?.status === 'deactivated' ? LEFT : undefined;

/** Whoever has left can't sign in any more; what the books tell of them stays, without their name. */
export const forgetCustomer = (store: Store, customer: Customer) => {
  accountsOf(store).passwords.delete(customer.id);
  Object.assign(customer, {
    email: null,
    phone: null,
    earlier_phones: [],
    typed_phones: [],
    first_name: '',
    last_name: '',
    status: 'deactivated',
    avatar: null,
    documents: [],
    kyc: null,
    bank_info: null,
    location: null,
    verified_phone: false,
    verified_email: false,
  } satisfies Partial<Customer>);
};
