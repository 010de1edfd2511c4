// What went out by SMS and e-mail. Nothing leaves the machine: whoever tests or develops reads it here.
import { defineState, type Store } from '../frame/store.ts';
import { withoutOurName } from './ourNames.ts';

export interface Message {
  to: string;
  text: string;
  sentAt: string;
}

const messagesOf = defineState('identity.messages', (): Message[] => []);

export const sendMessage = (store: Store, to: string, text: string) =>
  void messagesOf(store).unshift({ to, text, sentAt: store.clock.date().toISOString() });

interface CodeWords {
  code: string;
  /** What the code is, in both languages: "mã xác thực của bạn", "your code". */
  what: [vi: string, en: string];
  language: 'vi' | 'en';
  /** Who sends it. */
  firm?: string;
}

/** Sends a one-time code. It is good for five minutes, and nobody may ask its owner for it. */
export const sendCodeMessage = (
  store: Store,
  to: string,
  { code, what: [vi, en], language, firm = 'Mavelo' }: CodeWords,
) =>
  sendMessage(
    store,
    to,
    language === 'en'
      ? `${code} is ${en}, valid for 5 minutes. Never share it, not even with staff of ${firm}.`
      : `${code} là ${vi}, có hiệu lực trong 5 phút. Không chia sẻ mã này với bất kỳ ai, kể cả nhân viên ${firm}.`,
  );

const LONGEST_NAME = 40;

/** Seven figures or more, with no letter among them, and the dong that they may be. */
const TO_CALL = /\d(?:[^\p{L}\d]*\d){6,}(?:\s*(?:vn)?đ(?!\p{L}))?/giu;
const YEAR = String.raw`(?:19[3-9]|20\d)\d`;
/** Whole dates and school years have as many: "26/12/2026", and "1 2026-2027" of a class. */
const DATES = new RegExp(
  String.raw`^(?:(?:\d{1,2}/\d{1,2}\s*[-–]\s*)?\d{1,2}([/-])\d{1,2}\1|(?:[1-9]\d?\s)?${YEAR}\s*[-–]\s*)${YEAR}$`,
);
const UNFIT = /(?!(?<=\d)\/\d)[^\p{L}\p{M}\d'’-]|\p{Variation_Selector}/gu;

/**
 * Somebody's name in a message to somebody else, who may never have heard of us. It stands behind our own words, has nothing
 * that a phone makes a link or a number to call of, and makes nobody our support.
 */
export const nameForOthers = (name: string) => {
  const withoutNumbers = name.replace(TO_CALL, (figures) => (DATES.test(figures) ? figures : ' '));
  return withoutOurName(withoutNumbers.replace(UNFIT, ' ').replace(/\s+/g, ' ').trim())
    .slice(0, LONGEST_NAME)
    .trim();
};

/** Within a sentence, for whoever has no name that can be told. */
export const A_FRIEND = { vi: 'một người bạn', en: 'a friend' };

/** The latest first. */
export const sentMessages = (store: Store) => messagesOf(store);
