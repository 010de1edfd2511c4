// What is typed where funds are bought and sold, with us and at the partner.
import { sellableUnits } from './units';

export const MF_BUY_INITIAL_SUGGESTIONS = [10_000_000, 50_000_000, 100_000_000];
export const MF_BUY_DEFAULT_MIN_AMOUNT = 100_000;
export const MF_BUY_DEFAULT_MAX_AMOUNT = 10_000_000_000;

/** The typed units after a key: "0" to "9", "." or "del". They have two decimals at most. */
export const unitsAfter = (text: string, key: string) => {
  if (key === 'del') return text.slice(0, -1);
  if (key === '.' && (!text || text.includes('.'))) return text;
  if (/\.\d\d$/.test(text)) return text;
  if (text === '0' && key !== '.') return key;
  return text + key;
};

/** Typed units with their whole part in groups: "1,234.5". */
export const groupedUnits = (text: string) => text.replace(/\B(?<!\.\d*)(?=(\d{3})+(?!\d))/g, ',');

/** A part of what can be sold, to the nearest hundredth; never more than all of it. */
export const partOf = (held: number, percent: number) =>
  (Math.round((Math.round(sellableUnits(held) * 100) * percent) / 100) / 100).toFixed(2);
