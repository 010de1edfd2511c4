import { formatNumber, normalizeDate } from '@/core/utils';
import type { PackageDetail } from '../api/packages';

export interface TimelineEntry {
  date: string | null;
  amount: number | null;
  isPaid: boolean;
  note: string;
}

type Plan = Partial<Pick<PackageDetail, 'amount' | 'installments' | 'management_fee_schedule'>>;

/** Instalments and yearly fees by the year in which they are due, the earliest first. */
export const timelineOf = (
  { amount, installments, management_fee_schedule }: Plan,
  feeNote: (year: number) => string,
): { year: number; entries: TimelineEntry[] }[] => {
  const entries = [
    ...(installments ?? []).map((one) => ({
      date: one.date,
      amount: one.total,
      isPaid: one.amount === 0,
      note: amount ? `(${formatNumber(((one.total ?? 0) / amount) * 100)}%)` : '',
    })),
    ...(management_fee_schedule ?? []).map((one, index) => ({
      date: one.date,
      amount: one.amount,
      isPaid: one.status === 'approved',
      note: feeNote(index + 1),
    })),
  ].toSorted((one, other) => normalizeDate(one.date).valueOf() - normalizeDate(other.date).valueOf());
  const years = new Map<number, TimelineEntry[]>();
  for (const entry of entries) {
    const year = normalizeDate(entry.date).year();
    years.set(year, [...(years.get(year) ?? []), entry]);
  }
  return [...years].map(([year, due]) => ({ year, entries: due }));
};
