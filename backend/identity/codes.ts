// One-time codes. A code belongs to the phone number or e-mail address that it was sent to. Checking it leaves it
// usable; the step that it was asked for uses it up.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { randomDigits, sameText } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { contactOf } from './contacts.ts';
import { guess } from './guesses.ts';
import { sendMessage } from './messages.ts';

const CODE_LIFE = 5 * 60_000;
/** A caller may ask for a longer code, not for one that is easier to guess. */
const SHORTEST = 6;
const LONGEST = 8;
/** So many codes go to a phone or a mailbox within the span: anybody can have them sent there. */
const CODES = 10;
const SPAN = 10 * 60_000;

interface Code {
  to: string;
  code: string;
  expiresAt: number;
  /** Its owner has typed it. */
  isProven?: boolean;
}

const codesOf = defineState('identity.sentCodes', () => ({
  /** By contact; those for withdrawals by customer. */
  sent: new Map<string, Code>(),
  /** When codes were asked for, by contact. */
  times: new Map<string, number[]>(),
}));

/** What tests read in place of the phone or the mailbox. */
export const sentCode = (store: Store, contact: string) =>
  [...codesOf(store).sent.values()].findLast(({ to }) => to === contactOf(contact))?.code;

const send = (store: Store, key: string, to: string, length: number) => {
  const { sent } = codesOf(store);
  const code = randomDigits(length);
  // The latest stands last.
  sent.delete(key);
  sent.set(key, { to, code, expiresAt: store.clock.now() + CODE_LIFE });
  sendMessage(store, to, `${code} là mã xác thực Mavelo của bạn, có hiệu lực trong 5 phút.`);
};

const countCode = (store: Store, to: string) => {
  const { times } = codesOf(store);
  const now = store.clock.now();
  const latest = (times.get(to) ?? []).filter((time) => time > now - SPAN);
  if (latest.length >= CODES) refuse('too_many_codes');
  times.set(to, [...latest, now]);
};

/** Sends a new code to a phone number or an e-mail address. The one before no longer counts. */
export const sendCode = (store: Store, contact: string, length = SHORTEST) => {
  const to = contactOf(contact) || refuse('invalid_contact');
  if (length < SHORTEST || length > LONGEST) refuse('invalid_otp_length');
  countCode(store, to);
  send(store, to, to, length);
};

const isRight = (store: Store, key: string, typed: string) => {
  const code = codesOf(store).sent.get(key);
  if (!code || code.expiresAt <= store.clock.now()) return false;
  const isSame = guess(store, `code to ${key}`, () => sameText(typed, code.code));
  if (isSame) code.isProven = true;
  return isSame;
};

/** Whether this is the code that was sent. A wrong guess counts; without a code there is nothing to guess. */
export const isRightCode = (store: Store, contact: string, typed: string) =>
  isRight(store, contactOf(contact), typed);

/** Refuses a wrong code. */
export const checkCode = (store: Store, contact: string, typed: string) => {
  if (!isRightCode(store, contact, typed)) refuse('invalid_otp');
};

/** Refuses a wrong code and uses up a right one. Call it when nothing else can refuse the step any more. */
export const spendCode = (store: Store, contact: string, typed: string) => {
  checkCode(store, contact, typed);
  codesOf(store).sent.delete(contactOf(contact));
};

/** For a step whose request carries no code: uses up the one that was found right just before, or refuses. */
export const spendProvenCode = (store: Store, ...contacts: (string | null)[]) => {
  const { sent } = codesOf(store);
  const isProven = (to: string) => {
    const code = sent.get(to);
    return !!code?.isProven && code.expiresAt > store.clock.now();
  };
  sent.delete(contacts.map(contactOf).find(isProven) ?? refuse('invalid_otp'));
};

// Anybody can ask for a code to somebody's number, and guess at it. What a customer confirms while signed in has codes of
// its own, so that nobody keeps them from their money that way.

const ownKey = ({ id }: Customer) => `customer ${id}`;

/** Sends the code with which a signed-in customer confirms something. */
export const sendOwnCode = (store: Store, customer: Customer) =>
  send(store, ownKey(customer), contactOf(customer.phone) || refuse('invalid_contact'), SHORTEST);

/** Whether this is that code; a right one is used up. */
export const spendOwnCode = (store: Store, customer: Customer, typed: string) =>
  isRight(store, ownKey(customer), typed) && codesOf(store).sent.delete(ownKey(customer));
