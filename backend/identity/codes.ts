// One-time codes. A code belongs to the phone number or e-mail address that it was sent to. Checking it leaves it
// usable; the step that it was asked for uses it up.
import { callerName } from '../frame/caller.ts';
import type { Context } from '../frame/context.ts';
import type { Customer } from '../frame/customer.ts';
import { fitsToday, noteOwn } from '../frame/daily.ts';
import { refuse } from '../frame/errors.ts';
import { randomDigits, sameText } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { languageOf, type Language } from '../notifications/notify.ts';
import { contactOf } from './contacts.ts';
import { guess } from './guesses.ts';
import { sendCodeMessage } from './messages.ts';

const CODE_LIFE = 5 * 60_000;
/** A caller may ask for a longer code, not for one that is easier to guess. */
const SHORTEST = 6;
const LONGEST = 8;
/** So many codes go to a phone or a mailbox within the span, for each who asks: anybody can have them sent there. */
const CODES = 10;
const SPAN = 10 * 60_000;
/**
 * Phone numbers and addresses that somebody names in a day, to send a code there or to learn whether they are known.
 * Strangers' ones: a mobile carrier's customers share a network, and whoever types the code in has named their own.
 */
export const NEW_NUMBERS = { name: 'codes', most: 50 };
/** So often a code is compared with what others type than whoever has asked for it. */
const GUESSES_OF_OTHERS = 3;

interface Code {
  to: string;
  code: string;
  /** Whose measure for the day it takes from. */
  askedBy?: string;
  expiresAt: number;
  /** Its owner has typed it. */
  isProven?: boolean;
  /** It confirms what a signed-in customer does, and nothing else. */
  isOwn?: boolean;
  /** How many are left. */
  guessesOfOthers: number;
}

const codesOf = defineState('identity.codes', () => ({
  /** By contact and who has asked; those that customers have asked for themselves by customer. */
  sent: new Map<string, Code>(),
  /** When codes were asked for, by contact and who has asked. */
  times: new Map<string, number[]>(),
}));

type Caller = Pick<Context, 'store' | 'customer' | 'request'>;

const keyOf = (caller: Caller, to: string) => `${to} by ${callerName(caller)}`;

/** What tests read in place of the phone or the mailbox. */
export const sentCode = (store: Store, contact: string) =>
  [...codesOf(store).sent.values()].findLast(({ to }) => to === contactOf(contact))?.code;

interface Wanted {
  to: string;
  length: number;
  language: Language;
  askedBy?: string;
  isOwn?: boolean;
  /** Who sends it. */
  firm?: string;
}

const send = (store: Store, key: string, wanted: Wanted) => {
  const { to, length, language, askedBy, isOwn, firm = 'Mavelo' } = wanted;
  const { sent } = codesOf(store);
  const now = store.clock.now();
  for (const [old, { expiresAt }] of sent) if (expiresAt <= now) sent.delete(old);
  const code = randomDigits(length);
  // The latest stands last.
  sent.delete(key);
  const expiresAt = now + CODE_LIFE;
  sent.set(key, { to, code, askedBy, isOwn, expiresAt, guessesOfOthers: GUESSES_OF_OTHERS });
  const what: [string, string] = [`mã xác thực ${firm} của bạn`, `your ${firm} code`];
  sendCodeMessage(store, to, { code, language, what, firm });
};

/** Call it before a code goes to somebody, or anybody learns whether a customer has the number. */
export const countNumber = (caller: Caller, contact: string) =>
  fitsToday(caller.store, NEW_NUMBERS, callerName(caller), [contactOf(contact)]) ||
  // Others may have used up what a network has, a café's for example.
  refuse(caller.customer ? 'too_many_today' : 'too_many_from_network');

const countCode = (store: Store, key: string) => {
  const { times } = codesOf(store);
  const now = store.clock.now();
  const latest = (times.get(key) ?? []).filter((time) => time > now - SPAN);
  if (latest.length >= CODES) refuse('too_many_codes');
  times.set(key, [...latest, now]);
};

/** Sends a new code to a phone number or an e-mail address. The one that the caller had sent there no longer counts. */
export const sendCode = (caller: Caller & Pick<Context, 'language'>, contact: string, length = SHORTEST) => {
  const to = contactOf(contact) || refuse('invalid_contact');
  if (length < SHORTEST || length > LONGEST) refuse('invalid_otp_length');
  countCode(caller.store, keyOf(caller, to));
  const askedBy = callerName(caller);
  send(caller.store, keyOf(caller, to), { to, length, language: caller.language, askedBy });
};

const isOpen = (store: Store, code: Code | undefined): code is Code =>
  code !== undefined && code.expiresAt > store.clock.now();

const isRight = (store: Store, code: Code, { guesser, typed }: { guesser: string; typed: string }) => {
  const isSame = guess(store, `code to ${guesser}`, () => sameText(typed, code.code));
  if (isSame) code.isProven = true;
  return isSame;
};

/** The code that the caller has asked for, or, after a change of the network or a sign-in, one that was sent before. */
const codeFor = (caller: Caller, to: string) => {
  const { sent } = codesOf(caller.store);
  const key = keyOf(caller, to);
  if (isOpen(caller.store, sent.get(key))) return { key, isTheirs: true };
  const [other] =
    [...sent].findLast(
      ([, code]) => code.to === to && !code.isOwn && code.guessesOfOthers > 0 && isOpen(caller.store, code),
    ) ?? [];
  return other === undefined ? undefined : { key: other, isTheirs: false };
};

/** The key of the code that was typed. A wrong guess counts; without a code there is nothing to guess. */
const findTyped = (caller: Caller, contact: string, typed: string) => {
  const to = contactOf(contact);
  const found = codeFor(caller, to);
  const code = found && codesOf(caller.store).sent.get(found.key);
  if (!code) return undefined;
  if (isRight(caller.store, code, { guesser: keyOf(caller, to), typed })) {
    for (const name of [callerName(caller), code.askedBy ?? []].flat())
      noteOwn(caller.store, NEW_NUMBERS, name, to);
    return found.key;
  }
  if (!found.isTheirs) code.guessesOfOthers -= 1;
  return undefined;
};

export const isRightCode = (caller: Caller, contact: string, typed: string) =>
  findTyped(caller, contact, typed) !== undefined;

/** Refuses a wrong code. */
export const checkCode = (caller: Caller, contact: string, typed: string) => {
  if (!isRightCode(caller, contact, typed)) refuse('invalid_otp');
};

/** Refuses a wrong code and uses up a right one. Call it when nothing else can refuse the step any more. */
export const spendCode = (caller: Caller, contact: string, typed: string) =>
  void codesOf(caller.store).sent.delete(findTyped(caller, contact, typed) ?? refuse('invalid_otp'));

/** The key of the code that was found right last. */
const findProven = (store: Store, contacts: (string | null)[]) => {
  const wanted = contacts.map(contactOf);
  const [key] =
    [...codesOf(store).sent].findLast(
      ([, code]) => wanted.includes(code.to) && code.isProven && !code.isOwn && isOpen(store, code),
    ) ?? [];
  return key;
};

/** For a step whose request carries no code: uses up the one that was found right just before, or refuses. */
export const spendProvenCode = (store: Store, ...contacts: (string | null)[]) =>
  void codesOf(store).sent.delete(findProven(store, contacts) ?? refuse('invalid_otp'));

/** For a step that may have begun with a code. */
export const forgetProvenCode = (store: Store, ...contacts: (string | null)[]) =>
  void codesOf(store).sent.delete(findProven(store, contacts) ?? '');

// Anybody can ask for a code to somebody's number, and guess at it. What a customer confirms while signed in has codes of
// its own, so that nobody keeps them from their money that way.

const ownKey = ({ id }: Customer) => `customer ${id}`;

/** Where those codes go, a partner's included. A number that was only typed in may be anybody's: it gets no more than others. */
export const phoneForCodes = (store: Store, customer: Customer) => {
  const to = contactOf(customer.phone) || refuse('invalid_contact');
  if (!customer.verified_phone) countCode(store, `${to} by ${ownKey(customer)}`);
  return to;
};

/** Sends the code with which a signed-in customer confirms something, at a partner perhaps. */
export const sendOwnCode = (store: Store, customer: Customer, firm?: string) =>
  send(store, ownKey(customer), {
    to: phoneForCodes(store, customer),
    length: SHORTEST,
    language: languageOf(store, customer.id),
    isOwn: true,
    firm,
  });

/** Whether this is that code; a right one is used up. */
export const spendOwnCode = (store: Store, customer: Customer, typed: string) => {
  const [key, { sent }] = [ownKey(customer), codesOf(store)];
  const code = sent.get(key);
  return isOpen(store, code) && isRight(store, code, { guesser: key, typed }) && sent.delete(key);
};
