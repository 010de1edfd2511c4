// Whoever holds an unlocked phone can give its owner's account another number or address. So the owner is told at once
// where they were reached before, and what is new resets neither PIN nor password for a day.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { owns } from './accounts.ts';
import { endOf, warnOwner } from './warnings.ts';

/** When each became the customer's, by customer and kind. */
const newOf = defineState('identity.newContacts', () => new Map<string, number>());

type Kind = 'phone' | 'email';
const kindOf = (contact: string): Kind => (contact.includes('@') ? 'email' : 'phone');

/** The customer's phone number for whoever knew it then. One that they have had only since is for them to tell. */
export const phoneKnownAt = (store: Store, { id, phone }: Customer, time: number) =>
  (newOf(store).get(`${id} phone`) ?? 0) <= time ? phone : null;

/** From when on a code that goes there allows a new PIN or password; null when it does already. */
export const resetsFrom = (store: Store, { id }: Customer, kind: Kind) => {
  const time = (newOf(store).get(`${id} ${kind}`) ?? 0) + DAY;
  return time > store.clock.now() ? new Date(time).toISOString() : null;
};

export const refuseNewContact = (store: Store, customer: Customer, contact: string) => {
  const resets_from = resetsFrom(store, customer, kindOf(contact));
  if (resets_from) refuse('contact_is_new', { details: { resets_from } });
};

const written = (time: string) =>
  new Date(time).toLocaleString('en-GB', {
    timeZone: 'Asia/Ho_Chi_Minh',
    dateStyle: 'short',
    timeStyle: 'short',
  });

const hide = {
  phone: endOf,
  email: (address: string) => address.replace(/(?<=^.).*(?=@)/, '***'),
};

const WORDS = {
  phone: { vi: 'số điện thoại', en: 'phone number' },
  email: { vi: 'email', en: 'email address' },
};

/** The number at the bank follows from the phone number. */
const ALSO_NEW = {
  vi: ' Số tài khoản để bạn chuyển tiền vào Mavelo cũng là số mới.',
  en: ' The account number for your transfers to Mavelo is new, too.',
};

/** Call it before a number or an address that the customer has just proved takes the place of the last one. */
export const noteNewContact = (store: Store, customer: Customer, contact: string) => {
  if (owns(customer, contact)) return;
  const kind = kindOf(contact);
  newOf(store).set(`${customer.id} ${kind}`, store.clock.now());
  const until = written(resetsFrom(store, customer, kind)!);
  const { vi, en } = WORDS[kind];
  // A first phone number takes the place of none at the bank.
  const also = kind === 'phone' && customer.verified_phone ? ALSO_NEW : { vi: '', en: '' };
  warnOwner(
    store,
    customer,
    {
      vi: `tài khoản của bạn vừa có ${vi} mới, ${hide[kind](contact)}`,
      en: `your account has a new ${en}, ${hide[kind](contact)}`,
    },
    {
      vi: `Đến ${until}, ${vi} này chưa đặt lại được mã PIN và mật khẩu.${also.vi}`,
      en: `Until ${until} it can’t be used to reset your PIN or password.${also.en}`,
    },
  );
};
