// A fund's growth over the ranges that customers compare.
import type { FundPage } from '../api/funds';

/** In months. */
export const RANGES = [1, 3, 12, 24, 36] as const;
export type Range = (typeof RANGES)[number];

type Growing = Pick<FundPage, 'growth_rates_by_months' | 'price_history' | 'latest_unit_price'>;

/** The growth over so many months as a fraction; a younger fund has none. */
export const growthOver = (fund: Growing, months: Range) =>
  fund.growth_rates_by_months?.[months - 1]?.value ?? undefined;

/** A year, or as long as the fund has prices for. */
export const firstRange = (fund: Growing): Range =>
  ([12, 3] as const).find((months) => growthOver(fund, months) !== undefined) ?? 1;

/** What one unit has gained, in dong. */
export const gainOver = (fund: Growing, months: Range) => {
  const from = fund.growth_rates_by_months?.[months - 1]?.fromDate;
  const start = from && fund.price_history?.find(({ date }) => date === from)?.unit_price;
  const latest = fund.latest_unit_price?.unit_price;
  return start && latest ? latest - start : undefined;
};

/** The prices of a range, the oldest first. */
export const pricesOver = (fund: Growing, months: Range) => {
  const from = fund.growth_rates_by_months?.[months - 1]?.fromDate;
  if (!from) return [];
  const start = Date.parse(from);
  return (fund.price_history ?? []).flatMap(({ date, unit_price }) => {
    const x = Date.parse(date ?? '');
    return x >= start && unit_price !== null ? { x, y: unit_price } : [];
  });
};
