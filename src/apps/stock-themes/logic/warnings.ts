import { STThemeRebalanceScheduleStatus } from '@/core/constants/stock';
import type { RebalanceSchedule, Theme } from '../api/theme';

interface Warned extends Pick<Theme, 'subscription'> {
  schedules?: readonly RebalanceSchedule[];
}

/** What a subscriber is told of in the days before it. `daysUntil` counts whole days, and is 0 on the day itself. */
export const warningsOf = (
  { subscription, schedules = [] }: Warned,
  daysUntil: (date: string) => number,
  ahead: { rebalancing: number; renewal: number },
) => {
  if (!subscription) return {};
  const isNear = (date: string, days: number) => daysUntil(date) >= 0 && daysUntil(date) <= days;
  const [next] = schedules
    .filter(({ status }) => status === STThemeRebalanceScheduleStatus.NEW)
    .toSorted((one, other) => (one.rebalanced_at ?? '').localeCompare(other.rebalanced_at ?? ''));
  const { ended_at: end, unsubscribed_at: cancelled } = subscription;
  const isInTime = (date: string) => !cancelled || (!!end && daysUntil(date) <= daysUntil(end));
  const date = next?.rebalanced_at;
  return {
    rebalancing: date && isNear(date, ahead.rebalancing) && isInTime(date) ? next : undefined,
    renewal: end && !cancelled && isNear(end, ahead.renewal) ? end : undefined,
  };
};
