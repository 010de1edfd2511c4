// The wallet's one-time codes. Each is sent for one purpose, and only the latest of a purpose counts. Who guesses too
// often, or asks for too many, waits.
import { contactOf } from '../identity/contacts.ts';
import { sendMessage } from '../identity/messages.ts';
import { randomDigits, randomToken, sameText } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { refuseWallet } from './answers.ts';

const MINUTE = 60_000;
const CODE_LIFE = 5 * MINUTE;
const CODE_LENGTH = 6;
const GUESSES = 5;
const BLOCKED_FOR = 30 * MINUTE;
/** So many codes go to a phone within the span. */
const CODES = 6;
const SPAN = 10 * MINUTE;

const PURPOSES = {
  LOGIN: 'đăng nhập',
  WITHDRAW: 'rút tiền',
  UPDATE_BANK_ACCOUNT: 'thêm tài khoản ngân hàng',
};

export type Purpose = keyof typeof PURPOSES;

interface Code {
  requestId: string;
  code: string;
  expiresAt: number;
}

interface Standing {
  wrong: number;
  blockedUntil: number;
  sentAt: number[];
  codes: Partial<Record<Purpose, Code>>;
}

const standings = defineState('wallet.codes', () => new Map<string, Standing>());

const standingOf = (store: Store, phone: string) => {
  const known = standings(store).get(phone) ?? { wrong: 0, blockedUntil: 0, sentAt: [], codes: {} };
  standings(store).set(phone, known);
  return known;
};

const secondsUntil = (store: Store, time: number) => ({
  remainingSeconds: Math.ceil((time - store.clock.now()) / 1000),
});

const isPurpose = (flow: unknown): flow is Purpose =>
  typeof flow === 'string' && Object.hasOwn(PURPOSES, flow);

export const phoneOf = (text: unknown) => {
  const phone = typeof text === 'string' ? contactOf(text) : '';
  return phone && !phone.includes('@') ? phone : refuseWallet('validation_error');
};

/** Sends a code to the wallet's phone; the one before no longer counts. */
export const sendWalletCode = (store: Store, body: Record<string, unknown>) => {
  const phone = phoneOf(body.phone);
  const { flow } = body;
  if (!isPurpose(flow) || body.otpLength !== CODE_LENGTH) return refuseWallet('validation_error');
  const now = store.clock.now();
  const standing = standingOf(store, phone);
  if (standing.blockedUntil > now) refuseWallet('otp_blocked', secondsUntil(store, standing.blockedUntil));
  standing.sentAt = standing.sentAt.filter((time) => time > now - SPAN);
  const [oldest = now] = standing.sentAt;
  if (standing.sentAt.length >= CODES) refuseWallet('otp_limit_exceeded', secondsUntil(store, oldest + SPAN));
  standing.sentAt.push(now);
  const sent = { requestId: randomToken(), code: randomDigits(CODE_LENGTH), expiresAt: now + CODE_LIFE };
  standing.codes[flow] = sent;
  const text = `${sent.code} là mã xác thực ${PURPOSES[flow]} của bạn, có hiệu lực trong 5 phút.`;
  sendMessage(store, phone, `${text} Không chia sẻ mã này với bất kỳ ai.`);
  return { requestId: sent.requestId };
};

/** The phone to which the code of a request went. */
export const phoneOfRequest = (store: Store, purpose: Purpose, requestId: string) => {
  for (const [phone, { codes }] of standings(store))
    if (codes[purpose]?.requestId === requestId) return phone;
  return refuseWallet('otp_expired');
};

/** Refuses a wrong code and uses up a right one. Call it when nothing else can refuse the step any more. */
export const spendWalletCode = (store: Store, phone: string, purpose: Purpose, headers: Headers) => {
  const standing = standingOf(store, phone);
  const now = store.clock.now();
  if (standing.blockedUntil > now) refuseWallet('otp_blocked', secondsUntil(store, standing.blockedUntil));
  const sent = standing.codes[purpose];
  const isMeant = sent?.requestId === headers.get('x-otp-request-id');
  if (!sent || !isMeant || sent.expiresAt <= now) return refuseWallet('otp_expired');
  if (sameText(headers.get('x-otp-code') ?? '', sent.code)) {
    standing.wrong = 0;
    delete standing.codes[purpose];
    return undefined;
  }
  standing.wrong += 1;
  if (standing.wrong < GUESSES)
    return refuseWallet('otp_incorrect', { remainingAttempts: GUESSES - standing.wrong });
  standing.wrong = 0;
  standing.codes = {};
  standing.blockedUntil = now + BLOCKED_FOR;
  return refuseWallet('otp_attempts_exceeded', secondsUntil(store, standing.blockedUntil));
};
