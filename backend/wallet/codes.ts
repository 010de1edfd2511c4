// The wallet's one-time codes. Each is sent for one purpose, and checked for the request that asked for it. Customers who
// are signed in and guess too often wait. Anybody can try to sign in with somebody else's number: wrong guesses there use
// up the guesser's own code, never the owner's.
import { languageIn } from '../frame/context.ts';
import { NEW_NUMBERS } from '../identity/codes.ts';
import { phoneOf } from '../identity/contacts.ts';
import { sendCodeMessage } from '../identity/messages.ts';
import { callerName } from '../frame/caller.ts';
import { fitsToday, noteOwn } from '../frame/daily.ts';
import { randomDigits, randomToken, sameText } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { DAY, midnight } from '../frame/workingDays.ts';
import { refuseWallet } from './answers.ts';
import { walletOwner } from './sessions.ts';

const MINUTE = 60_000;
const CODE_LIFE = 5 * MINUTE;
/** A used code still signs in for a moment: the answer may have been lost on its way. */
const GRACE = MINUTE;
const CODE_LENGTH = 6;
const GUESSES = 5;
const BLOCKED_FOR = 30 * MINUTE;
/** So many codes of a purpose go to a phone within the span, for each who asks. */
const CODES = 6;
const SPAN = 10 * MINUTE;

const PURPOSES = {
  LOGIN: ['mã xác thực đăng nhập của bạn', 'your code to sign in'],
  WITHDRAW: ['mã xác thực rút tiền của bạn', 'your code to withdraw money'],
  UPDATE_BANK_ACCOUNT: ['mã xác thực thêm tài khoản ngân hàng của bạn', 'your code to add a bank account'],
} satisfies Record<string, [vi: string, en: string]>;

export type Purpose = keyof typeof PURPOSES;

interface Code {
  requestId: string;
  code: string;
  askedBy?: string;
  expiresAt: number;
  /** How many are left. */
  guesses: number;
}

interface Standing {
  phone: string;
  purpose: Purpose;
  /** Guesses since the last right one. */
  wrong: number;
  blockedUntil: number;
  /** By who has asked. */
  askedAt: Map<string, number[]>;
  codes: Code[];
}

const standings = defineState('wallet.codes', () => new Map<string, Standing>());

const standingOf = (store: Store, phone: string, purpose: Purpose) => {
  const key = `${purpose} ${phone}`;
  const known = standings(store).get(key) ?? {
    phone,
    purpose,
    wrong: 0,
    blockedUntil: 0,
    askedAt: new Map<string, number[]>(),
    codes: [],
  };
  standings(store).set(key, known);
  return known;
};

const secondsUntil = (store: Store, time: number) => ({
  remainingSeconds: Math.ceil((time - store.clock.now()) / 1000),
});

const isPurpose = (flow: unknown): flow is Purpose =>
  typeof flow === 'string' && Object.hasOwn(PURPOSES, flow);

const phoneIn = (text: unknown) =>
  (typeof text === 'string' && phoneOf(text)) || refuseWallet('validation_error');

/** Sends a code to the wallet's phone. Only its owner asks for more than to sign in. */
export const sendWalletCode = (store: Store, request: Request, body: Record<string, unknown>) => {
  const phone = phoneIn(body.phone);
  const { flow } = body;
  if (!isPurpose(flow) || body.otpLength !== CODE_LENGTH) return refuseWallet('validation_error');
  if (flow !== 'LOGIN' && walletOwner(store, request) !== phone)
    return refuseWallet('invalid_access_token', undefined, 401);
  const now = store.clock.now();
  const standing = standingOf(store, phone, flow);
  if (standing.blockedUntil > now) refuseWallet('otp_blocked', secondsUntil(store, standing.blockedUntil));
  const caller = callerName({ customer: null, request });
  const latest = (standing.askedAt.get(caller) ?? []).filter((time) => time > now - SPAN);
  const [oldest = now] = latest;
  if (latest.length >= CODES) refuseWallet('otp_limit_exceeded', secondsUntil(store, oldest + SPAN));
  // Customers who are signed in write to no stranger.
  if (flow === 'LOGIN' && !fitsToday(store, NEW_NUMBERS, caller, [phone]))
    refuseWallet('otp_limit_exceeded', secondsUntil(store, midnight(now) + DAY));
  standing.askedAt.set(caller, [...latest, now]);
  const [requestId, code] = [randomToken(), randomDigits(CODE_LENGTH)];
  // Under attack each code is good for one guess.
  const guesses = standing.wrong < GUESSES ? GUESSES : 1;
  standing.codes = standing.codes.filter(({ expiresAt }) => expiresAt > now);
  standing.codes.push({ requestId, code, askedBy: caller, expiresAt: now + CODE_LIFE, guesses });
  sendCodeMessage(store, phone, { code, what: PURPOSES[flow], language: languageIn(request) });
  return { requestId };
};

/** The phone to which the code of a request went. */
export const phoneOfRequest = (store: Store, purpose: Purpose, requestId: string) => {
  for (const standing of standings(store).values())
    if (standing.purpose === purpose && standing.codes.some((code) => code.requestId === requestId))
      return standing.phone;
  return refuseWallet('otp_expired');
};

/** Refuses a wrong code and uses up a right one. Call it when nothing else can refuse the step any more. */
export const spendWalletCode = (store: Store, phone: string, purpose: Purpose, headers: Headers) => {
  const standing = standingOf(store, phone, purpose);
  const now = store.clock.now();
  if (standing.blockedUntil > now) refuseWallet('otp_blocked', secondsUntil(store, standing.blockedUntil));
  const sent = standing.codes.find(({ requestId }) => requestId === headers.get('x-otp-request-id'));
  if (!sent?.guesses || sent.expiresAt <= now) return refuseWallet('otp_expired');
  if (sameText(headers.get('x-otp-code') ?? '', sent.code)) {
    if (sent.askedBy) noteOwn(store, NEW_NUMBERS, sent.askedBy, phone);
    const used = { ...sent, expiresAt: Math.min(sent.expiresAt, now + GRACE) };
    Object.assign(standing, { wrong: 0, codes: purpose === 'LOGIN' ? [used] : [] });
    return undefined;
  }
  sent.guesses -= 1;
  standing.wrong += 1;
  const isOwner = purpose !== 'LOGIN';
  if (isOwner && standing.wrong >= GUESSES) {
    Object.assign(standing, { wrong: 0, codes: [], blockedUntil: now + BLOCKED_FOR });
    refuseWallet('otp_attempts_exceeded', secondsUntil(store, standing.blockedUntil));
  }
  const remainingAttempts = isOwner ? GUESSES - standing.wrong : sent.guesses;
  return remainingAttempts
    ? refuseWallet('otp_incorrect', { remainingAttempts })
    : refuseWallet('otp_expired');
};
