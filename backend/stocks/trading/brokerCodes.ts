// The broker's own codes by SMS: for orders, and on its pages.
import type { Customer } from '../../frame/customer.ts';
import { refuse } from '../../frame/errors.ts';
import { randomDigits, sameText } from '../../frame/secrets.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { phoneForCodes } from '../../identity/codes.ts';
import { guess } from '../../identity/guesses.ts';
import { sendCodeMessage } from '../../identity/messages.ts';
import { languageOf } from '../../notifications/notify.ts';

const LIFE = 5 * 60_000;
export const CODE_LENGTH = 4;
/** In the broker's own words, which the app recognises. */
const WRONG_CODE = 'Invalid code';
/** Wrong ones that a code outlives, whoever types them: four digits are soon tried from many networks. */
const MOST_WRONG = 20;

const codesOf = defineState(
  'stocks.broker-codes',
  () => new Map<string, { code: string; expiresAt: number; wrong?: number }>(),
);

/** What tests read in place of the phone. */
export const sentBrokerCode = (store: Store, customerId: string) => codesOf(store).get(customerId)?.code;

export const sendBrokerCode = (store: Store, customer: Customer) => {
  const { id } = customer;
  const code = randomDigits(CODE_LENGTH);
  const to = phoneForCodes(store, customer);
  codesOf(store).set(id, { code, expiresAt: store.clock.now() + LIFE });
  sendCodeMessage(store, to, {
    code,
    what: ['mã xác thực ACBS của bạn', 'your ACBS code'],
    language: languageOf(store, id),
    firm: 'ACBS',
  });
  return to;
};

/** Before that no further code is sent to a number that was only typed in. */
const PAUSE = 30_000;

export const sendBrokerCodeOnce = (store: Store, customer: Customer) => {
  const known = codesOf(store).get(customer.id);
  if (!known || known.expiresAt - LIFE + PAUSE <= store.clock.now()) sendBrokerCode(store, customer);
};

/**
 * Refuses a wrong code. A right one serves until `spendBrokerCode`. `guesser` is whose tries a wrong one uses up: the
 * broker's pages open for whoever knows a phone number.
 */
export const checkBrokerCode = (store: Store, { id }: Customer, typed: string, guesser: string) => {
  const sent = codesOf(store).get(id);
  if (!sent || sent.expiresAt <= store.clock.now() || (sent.wrong ?? 0) >= MOST_WRONG)
    return refuse(WRONG_CODE);
  if (guess(store, `broker code of ${id} by ${guesser}`, () => sameText(typed, sent.code))) return;
  sent.wrong = (sent.wrong ?? 0) + 1;
  refuse(WRONG_CODE);
};

export const spendBrokerCode = (store: Store, { id }: Customer) => void codesOf(store).delete(id);
