// What a subscription costs, and until when it runs.
import type { STThemeSubcriptionPeriod } from '@/core/constants/stock';
import { formatAmount, formatDong } from '@/core/stock/numbers';
import { t } from '@/core/texts';
import { formatDate, formatDayInVietnam, formatLastDay, inVietnam } from '@/core/utils';
import { dayjs } from '@/core/utils/dayjs';
import type { Theme } from '../api/theme';

/** Whole days of Vietnam's calendar. A month that lacks the day goes on into the next one. */
const endOf = (now: number, period: STThemeSubcriptionPeriod) => {
  const today = inVietnam(now);
  const [year, month, day] = [today.year(), today.month(), today.date()];
  return dayjs.utc(period === 'YEAR' ? Date.UTC(year + 1, month, day) : Date.UTC(year, month + 1, day - 1));
};

/** So long customers may sell a basket themselves after their subscription. */
const DAYS_TO_SELL = 2;

/** The day from which on the rest of a basket is sold for its owner. */
export const saleDateOf = ({ subscription }: Pick<Theme, 'subscription'>) =>
  formatLastDay(dayjs(subscription?.ended_at).add(DAYS_TO_SELL, 'day'));

type Plan = Pick<NonNullable<Theme['subscription_plans']>[number], 'type' | 'cost'>;

/** A plan by its price: "10,000 đ / tháng". */
export const packageOf = ({ type, cost }: Plan) => {
  const amount = formatAmount(cost);
  return type === 'YEAR'
    ? t('stock.theme_detail.basket_performance.price_per_year', { amount })
    : t('stock.theme_detail.basket_performance.price_per_month', { amount });
};

export interface SubscriptionContent {
  subscriptionPlanId: string;
  chosenPlan: STThemeSubcriptionPeriod;
  cost: number;
  subscriptionPackage: string;
  subscriptionPrice: string;
  subscriptionDate: string;
  subscriptionExpiredDate: string;
}

/** Nothing when the theme has no plan for that period. */
export const contentOf = (
  { subscription_plans: plans }: Pick<Theme, 'subscription_plans'>,
  period: STThemeSubcriptionPeriod,
  now: number,
): SubscriptionContent | undefined => {
  const plan = plans?.find(({ type }) => type === period);
  if (!plan?.id || typeof plan.cost !== 'number') return undefined;
  return {
    subscriptionPlanId: plan.id,
    chosenPlan: period,
    cost: plan.cost,
    subscriptionPackage: packageOf(plan),
    subscriptionPrice: formatDong(plan.cost),
    subscriptionDate: formatDayInVietnam(now),
    subscriptionExpiredDate: formatDate(endOf(now, period)),
  };
};
