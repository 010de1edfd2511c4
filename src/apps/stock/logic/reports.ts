import { dayjs, serverNow } from '@/core/utils';
import type { TextKey } from '@/core/texts';

/** A broker house's advice as the lists of them need it. */
interface Dated {
  report_date?: string | null;
}

const timeOf = ({ report_date }: Dated) => (report_date ? dayjs(report_date).valueOf() : 0);

/** The latest report first. */
export const newestFirst = <Report extends Dated>(reports: readonly Report[]) =>
  reports.toSorted((one, other) => timeOf(other) - timeOf(one));

export const ADVICE: Partial<Record<string, TextKey>> = {
  BUY: 'stock.rcmd_screen.buy_label',
  HOLD: 'stock.rcmd_screen.hold_label',
  SELL: 'stock.rcmd_screen.sell_label',
};

const titleOf = (report: Dated) => {
  const day = dayjs(report.report_date ?? '').startOf('day');
  if (!day.isValid()) return '--';
  const days = dayjs(serverNow()).startOf('day').diff(day, 'day');
  if (days === 0) return 'stock.rcmd_screen.today_label';
  return days === 1 ? 'stock.rcmd_screen.yesterday_label' : day.format('DD/MM/YYYY');
};

/** Reports by their day, the latest first. A title is a text's key, or a date. */
export const byDay = <Report extends Dated>(reports: readonly Report[]) => {
  const days = Map.groupBy(newestFirst(reports), titleOf);
  return [...days].map(([title, data]) => ({ title, data }));
};
