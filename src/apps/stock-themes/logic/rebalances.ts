import { STRebalanceType, STThemeRebalanceScheduleStatus } from '@/core/constants/stock';
import type { TextKey } from '@/core/texts';
import type { ThemeRebalanceSchedule } from '../api/rebalancing';

export interface Rebalance {
  id: string;
  date?: string | null;
  type: STRebalanceType;
}

interface Schedule {
  id?: string | null;
  status?: string | null;
  rebalanced_at?: string | null;
}

/** The newest first; the last one is the theme's issue. Dropped ones are left out. */
export const rebalancesOf = (schedules: readonly Schedule[] | null | undefined): Rebalance[] => {
  const kept = (schedules ?? []).filter(({ status }) => status !== STThemeRebalanceScheduleStatus.CANCELLED);
  const latest = kept.findIndex(({ status }) => status === STThemeRebalanceScheduleStatus.REBALANCED);
  const typeOf = ({ status }: Schedule, index: number) => {
    if (index === kept.length - 1) return STRebalanceType.INITIAL;
    if (status === STThemeRebalanceScheduleStatus.NEW) return STRebalanceType.NEXT;
    return index > 0 && index === latest ? STRebalanceType.LATEST_DONE : STRebalanceType.DONE;
  };
  return kept.map((schedule, index) => ({
    id: schedule.id ?? '',
    date: schedule.rebalanced_at,
    type: typeOf(schedule, index),
  }));
};

export const REBALANCE_TITLES = {
  INITIAL: 'stock.theme_detail.rebalance_history.issue',
  NEXT: 'stock.theme_detail.rebalance_history.next_rebalance',
  LATEST_DONE: 'stock.theme_detail.rebalance_history.lastest_rebalance',
  DONE: 'stock.theme_detail.rebalance_history.rebalance',
} as const satisfies Record<STRebalanceType, TextKey>;

type Stocks = ThemeRebalanceSchedule['rebalance_stocks'];

/** The largest change first; of the issue the largest weight. */
export const weightRows = (stocks: Stocks, isIssue: boolean) =>
  (stocks ?? [])
    .map(({ old_weight, new_weight, stock_asset }) => {
      const [before, after] = [old_weight ?? 0, new_weight ?? 0];
      // Fractions like 0.1 have no exact form.
      return { code: stock_asset?.code ?? '', before, after, change: Number((after - before).toFixed(4)) };
    })
    .toSorted((one, other) =>
      isIssue ? other.after - one.after : Math.abs(other.change) - Math.abs(one.change),
    );

const TEXTS = 'stock.theme_detail.rebalance_history';

/** How the customer's basket takes part. */
export const bannerOf = (
  {
    status,
    rebalance_registered_basket: basket,
  }: Pick<ThemeRebalanceSchedule, 'status' | 'rebalance_registered_basket'>,
  type: STRebalanceType,
) => {
  const registration = basket?.status;
  if (status === 'NEW') {
    if (!registration) return { look: 'warning', text: `${TEXTS}.unregister_rebalance_content` } as const;
    if (registration === 'REGISTERED')
      return { look: 'information', text: `${TEXTS}.registered_rebalance_content` } as const;
  }
  if (status !== 'REBALANCED') return undefined;
  if (!registration && type !== 'INITIAL')
    return { look: 'information', text: `${TEXTS}.skipped_rebalance_content` } as const;
  if (registration === 'SUCCESS')
    return { look: 'success', text: `${TEXTS}.rebalance_success_content` } as const;
  return registration === 'FAILED'
    ? ({ look: 'failure', text: `${TEXTS}.rebalance_failure_content` } as const)
    : undefined;
};
