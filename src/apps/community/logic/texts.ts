import { t, type TextKey } from '@/core/texts';
import { capitalizeFirstLetter, dayjs, formatDate, normalizeDate, serverNow } from '@/core/utils';

type Age = { key: TextKey; value: number } | { key: string; value?: undefined };

/** How old a post is: a text with a number, or the date of one from long ago. Each unit is rounded by itself. */
export const getTimeKey = (date: string | null | undefined): Age | null => {
  if (!date) return null;
  const seconds = Math.trunc((serverNow() - normalizeDate(date).valueOf()) / 1000);
  if (seconds < 60) return { key: 'comm_news_component.second_ago', value: seconds };
  const minutes = Math.round(seconds / 60);
  if (minutes < 60) return { key: 'comm_news_component.minutes_ago', value: minutes };
  const hours = Math.round(minutes / 60);
  if (hours < 24) return { key: 'comm_news_component.hours_ago', value: hours };
  const days = Math.round(hours / 24);
  return days < 30 ? { key: 'comm_news_component.days_ago', value: days } : { key: formatDate(dayjs(date)) };
};

export const ageOf = (date: string | null | undefined): string => {
  const age = getTimeKey(date);
  if (!age) return '';
  if (age.value === undefined) return age.key;
  const time = Math.max(0, age.value);
  return t(age.key, { time, count: time });
};

/** Where a post comes from, and how old it is: "Tin thị trường - 5 phút trước". */
export const sourceLine = ({ tags, created_at }: { tags?: string[]; created_at?: string }): string => {
  const source = capitalizeFirstLetter((tags?.[0] ?? '').replace(/-/g, ' '));
  return [source, ageOf(created_at)].filter(Boolean).join(' - ');
};

const SIGNS: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: ' ',
  hellip: '…',
  ldquo: '“',
  rdquo: '”',
  lsquo: '‘',
  rsquo: '’',
  ndash: '–',
  mdash: '—',
};

const LAST_SIGN = 0x10_ffff;

/** The text of HTML; a tag that is left open ends it. */
export const stripHtmlTags = (html: string | null | undefined): string =>
  (html ?? '')
    .replace(/<[^>]*(>|$)/g, '')
    .replace(/&(?:#(\d+)|(\w+));/g, (whole, code?: string, name = '') => {
      if (code) return Number(code) <= LAST_SIGN ? String.fromCodePoint(Number(code)) : whole;
      return Object.hasOwn(SIGNS, name) ? SIGNS[name]! : whole;
    });
