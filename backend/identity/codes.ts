// One-time codes. A code belongs to the phone number or e-mail address that it was sent to. Checking it leaves it
// usable; the step that it was asked for uses it up.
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

interface Code {
  code: string;
  expiresAt: number;
  /** Its owner has typed it. */
  isProven?: boolean;
}

const codesOf = defineState('identity.codes', () => new Map<string, Code>());

/** What tests read in place of the phone or the mailbox. */
export const sentCode = (store: Store, contact: string) => codesOf(store).get(contactOf(contact))?.code;

/** Sends a new code to a phone number or an e-mail address. The one before no longer counts. */
export const sendCode = (store: Store, contact: string, length = SHORTEST) => {
  const to = contactOf(contact) || refuse('invalid_contact');
  if (length < SHORTEST || length > LONGEST) refuse('invalid_otp_length');
  const code = randomDigits(length);
  codesOf(store).set(to, { code, expiresAt: store.clock.now() + CODE_LIFE });
  sendMessage(store, to, `${code} là mã xác thực Mavelo của bạn, có hiệu lực trong 5 phút.`);
};

/** Whether this is the code that was sent. A wrong guess counts; without a code there is nothing to guess. */
export const isRightCode = (store: Store, contact: string, typed: string) => {
  const to = contactOf(contact);
  const sent = codesOf(store).get(to);
  if (!sent || sent.expiresAt <= store.clock.now()) return false;
  const isRight = guess(store, `code to ${to}`, () => sameText(typed, sent.code));
  if (isRight) sent.isProven = true;
  return isRight;
};

/** Refuses a wrong code. */
export const checkCode = (store: Store, contact: string, typed: string) => {
  if (!isRightCode(store, contact, typed)) refuse('invalid_otp');
};

/** Refuses a wrong code and uses up a right one. Call it when nothing else can refuse the step any more. */
export const spendCode = (store: Store, contact: string, typed: string) => {
  checkCode(store, contact, typed);
  codesOf(store).delete(contactOf(contact));
};

/** For a step whose request carries no code: uses up the one that was found right just before, or refuses. */
export const spendProvenCode = (store: Store, ...contacts: (string | null)[]) => {
  const codes = codesOf(store);
  const isProven = (to: string) => {
    const sent = codes.get(to);
    return !!sent?.isProven && sent.expiresAt > store.clock.now();
  };
  codes.delete(contacts.map(contactOf).find(isProven) ?? refuse('invalid_otp'));
};
