// One-time codes. A code belongs to the phone number or e-mail address that it was sent to. Checking it leaves it
// usable; the step that it was asked for uses it up.
import { refuse } from '../frame/errors.ts';
import { randomDigits, sameText } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { contactOf } from './contacts.ts';
import { sendMessage } from './messages.ts';

const CODE_LIFE = 5 * 60_000;
const GUESSES = 5;

interface Code {
  code: string;
  expiresAt: number;
  guesses: number;
}

const codesOf = defineState('identity.codes', () => new Map<string, Code>());

/** What tests read in place of the phone or the mailbox. */
export const sentCode = (store: Store, contact: string) => codesOf(store).get(contactOf(contact))?.code;

/** Sends a new code to a phone number or an e-mail address. The one before no longer counts. */
export const sendCode = (store: Store, contact: string, length = 6) => {
  const to = contactOf(contact) || refuse('invalid_contact');
  if (length < 4 || length > 8) refuse('invalid_otp_length');
  const code = randomDigits(length);
  codesOf(store).set(to, { code, expiresAt: store.clock.now() + CODE_LIFE, guesses: GUESSES });
  sendMessage(store, to, `${code} là mã xác thực Mavelo của bạn, có hiệu lực trong 5 phút.`);
};

/** Whether this is the code that was sent. A wrong guess counts. */
export const isRightCode = (store: Store, contact: string, guess: string) => {
  const sent = codesOf(store).get(contactOf(contact));
  if (!sent || sent.expiresAt <= store.clock.now() || sent.guesses === 0) return false;
  if (sameText(guess, sent.code)) return true;
  sent.guesses -= 1;
  return false;
};

/** Refuses a wrong code. */
export const checkCode = (store: Store, contact: string, guess: string) => {
  if (!isRightCode(store, contact, guess)) refuse('invalid_otp');
};

/** Refuses a wrong code and uses up a right one. Call it when nothing else can refuse the step any more. */
export const spendCode = (store: Store, contact: string, guess: string) => {
  checkCode(store, contact, guess);
  codesOf(store).delete(contactOf(contact));
};
