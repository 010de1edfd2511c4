// The one way to tell a customer something: it stands in the app's notifications, and a push says it at once.
import type { STOCK_DEEP_LINK_CATEGORY } from '../../src/core/constants/stock/codes.ts';
import type { Category } from '../../src/core/links/constants.ts';
import { dayOf } from '../frame/dates.ts';
import { inDong } from '../frame/dong.ts';
import { defineState, type Store } from '../frame/store.ts';
import { deviceOf } from '../identity/sessions.ts';
import { sendPush } from '../push/index.ts';
import { NEWS, type NewsName } from './news.ts';

export type Language = 'vi' | 'en';

const PERIODS = {
  WEEK: { vi: '1 tuần', en: '1 week' },
  MONTH: { vi: '1 tháng', en: '1 month' },
  QUARTER: { vi: '3 tháng', en: '3 months' },
  YEAR: { vi: '1 năm', en: '1 year' },
};

/** By the end of the link that opens their portfolio. */
const STOCK_ACCOUNTS: Record<string, string | undefined> = { FRS: 'Mavelo', WS: 'ACBS', RODIZO: 'Rodizo' };

/** What the words speak of. */
interface Facts {
  /** Whole dong. */
  amount?: number;
  /** In each language, where it has several. */
  name?: string | Readonly<Record<Language, string>>;
  day?: number;
  percent?: number;
  period?: keyof typeof PERIODS;
}

interface Meaning {
  /** It was a gift, or the customer's already: nobody has invested by it. */
  isMoved?: boolean;
}

export interface Notice extends Facts, Meaning {
  id: string;
  customerId: string;
  news: NewsName;
  /** What it opens in the app, or "". */
  link: string;
  at: number;
  readAt?: number;
}

const state = defineState('notifications', () => ({
  notices: [] as Notice[],
  /** The language in which a customer last used the app. */
  languages: new Map<string, Language>(),
}));

/** What all customers were told, as it was said. */
export const allNotices = (store: Store): readonly Notice[] => state(store).notices;

/** A customer's notices, the latest first. */
export const noticesOf = (store: Store, customerId: string) =>
  state(store)
    .notices.filter((notice) => notice.customerId === customerId)
    .reverse()
    .toSorted((one, other) => other.at - one.at);

export const speak = (store: Store, customerId: string, language: Language) =>
  void state(store).languages.set(customerId, language);

export const languageOf = (store: Store, customerId: string) =>
  state(store).languages.get(customerId) ?? 'vi';

export const wordsOf = (notice: Notice, language: Language) => {
  const { news, amount = 0, name = '', day, percent, period = 'WEEK' } = notice;
  const facts: Record<string, string | undefined> = {
    amount: inDong(amount),
    name: typeof name === 'string' ? name : name[language],
    account: STOCK_ACCOUNTS[notice.link.match(/stock-portfolio\/(\w+)/)?.[1] ?? ''],
    day: day === undefined ? undefined : dayOf(day),
    percent: percent?.toLocaleString('en-US'),
    period: PERIODS[period][language],
  };
  const fill = (text: string) => text.replace(/\{(\w+)\}/g, (_, fact: string) => facts[fact] ?? '');
  const { heading, content } = NEWS[news][language];
  return { heading: fill(heading), content: fill(content) };
};

type Place = Category | (typeof STOCK_DEEP_LINK_CATEGORY)[keyof typeof STOCK_DEEP_LINK_CATEGORY];

/** Something in the app, for example "term-saving/account-detail/1". */
export type AppLink = Place | `${Place}/${string}`;

type Told = Facts &
  Meaning & {
    /** What it opens. */
    link: AppLink;
    /** When it happened; now unless given. */
    at?: number;
  };

/**
 * Call it wherever a customer's money moves, or something about the customer is decided. Whoever has left hears nothing.
 */
export const notify = (
  store: Store,
  customerId: string,
  news: NewsName,
  { link, at = store.clock.now(), ...told }: Told,
) => {
  const customer = store.customers.get(customerId);
  if (customer?.status === 'deactivated') return;
  const { notices } = state(store);
  const notice: Notice = {
    ...told,
    at,
    id: `notification-${notices.length + 1}`,
    customerId,
    news,
    link: `tamberlowv2://${link}`,
  };
  notices.push(notice);
  if (!customer || !deviceOf(store, customerId)) return;
  const { heading: title, content: body } = wordsOf(notice, languageOf(store, customerId));
  sendPush(store, customer, {
    notification: { title, body },
    data: { type: 'fcm', deeplink: notice.link },
  });
};
