/*
 * Shows the benefits of subscribing to a theme and a card for each plan on offer, with a badge for
 * what it saves. The saving is worked out against the plan just before it in the list, so the
 * order in which the plans arrive matters. Pressing a card first asks `useThemeAccess` what the
 * customer still lacks; with nothing missing, the choice is logged and the confirm screen opens
 * with the theme and the period.
 */
import { CheckCircleIcon } from 'phosphor-react-native/src/icons/CheckCircle';
import { THEME_PERIOD_RATE, type STThemeSubcriptionPeriod } from '@/core/constants/stock';
import { useOpening } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { formatDong } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box, STText, TouchArea } from '@/libs/ui';
import type { Theme } from '../api/theme';
import { useThemeAccess } from '../logic/useThemeAccess';

/**
 * `as const` keeps the exact keys as types instead of widening them to string. The keys also serve
 * as React keys below, so none may appear twice.
 */
const BENEFITS = [
  'stock.theme_detail.theme_portfolio.subcription_plan_benefit_1',
  'stock.theme_detail.theme_portfolio.subcription_plan_benefit_2',
  'stock.theme_detail.theme_portfolio.subcription_plan_benefit_3',
] as const;

type ThemeSubscriptionPlan = NonNullable<Theme['subscription_plans']>[number];

/** What a plan saves beside the one before it, in whole percent. */
const savingOf = ({ type, cost }: ThemeSubscriptionPlan, before?: ThemeSubscriptionPlan) =>
  before?.cost && type ? Math.round((1 - (cost ?? 0) / (before.cost * THEME_PERIOD_RATE[type])) * 100) : 0;

interface STSubcriptionPlanItemProps {
  plan: ThemeSubscriptionPlan;
  /**
   * Whole percent; 0 hides the badge. With a period rate of 12, a plan of 1,000,000 after one of
   * 100,000 gives 1 - 1,000,000 / 1,200,000, which rounds to 17. The first plan has none before it
   * and gets 0.
   */
  saved: number;
  onPress: () => unknown;
}

/**
 * A plan without a type is labelled as monthly, which agrees with the 'MONTH' that a press on it
 * passes on.
 */
const STSubcriptionPlanItem = ({ plan: { cost, type }, saved, onPress }: STSubcriptionPlanItemProps) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      accessibilityLabel={`choose-plan-${type ?? ''}`}
      width="48%"
      alignItems="center"
      marginTop={16}
      paddingHorizontal={4}
      paddingVertical={16}
      borderRadius={16}
      borderWidth={1}
      borderColor={themeColors.primary100}
      backgroundColor={themeColors.background700}
      onPress={onPress}
    >
      {saved ? (
        <Box
          position="absolute"
          top={-12}
          paddingHorizontal={8}
          borderRadius={12}
          backgroundColor={themeColors.primary100}
        >
          <STText size={12} lineHeight={20} color={themeColors.background700}>
            {t('stock.theme_detail.theme_portfolio.saved', { percent: saved })}
          </STText>
        </Box>
      ) : null}
      <STText bold size={18} lineHeight={26} color={themeColors.primary100}>
        {formatDong(cost)}
      </STText>
      <STText color={themeColors.text60}>
        {`/ ${type === 'YEAR' ? t('stock.theme_detail.theme_portfolio.year') : t('stock.theme_detail.theme_portfolio.month')}`}
      </STText>
    </TouchArea>
  );
};

/** What a subscription gives, and what it costs. */
export const STSubcriptionPlan = ({ theme }: { theme: Theme }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { findMissing, dialogs } = useThemeAccess();
  // The callback gives back one of two things: what is missing, or a function that does the
  // opening. Logging sits inside that function, so a customer who is held up isn't counted as
  // having chosen a plan.
  const [choose] = useOpening(async (subscriptionPlan: STThemeSubcriptionPeriod) => {
    const missing = await findMissing('theme_subscription');
    if (missing) return missing;
    return () => {
      logEvent('thematic_click_subscribe_theme', {
        theme_id: theme.id,
        theme_name: theme.name,
        subscription_plan: subscriptionPlan,
      });
      navigate('STThematicSubscribeConfirmScreen', { theme, subscriptionPlan });
    };
  });
  // Missing plans leave the benefits standing with no cards below them.
  const plans = theme.subscription_plans ?? [];
  return (
    <Box gap={8} padding={16} borderRadius={16} backgroundColor={themeColors.primary5}>
      <STText bold size={16} lineHeight={24}>
        {t('stock.theme_detail.theme_portfolio.subcription_plan_title')}
      </STText>
      {BENEFITS.map((benefit) => (
        <Box key={benefit} flexDirection="row" gap={8}>
          <CheckCircleIcon size={20} weight="fill" color={themeColors.positive100} />
          <STText flex={1}>{t(benefit)}</STText>
        </Box>
      ))}
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between">
        {plans.map((plan, index) => (
          <STSubcriptionPlanItem
            key={plan.id}
            plan={plan}
            saved={savingOf(plan, plans[index - 1])}
            onPress={() => choose(plan.type ?? 'MONTH')}
          />
        ))}
      </Box>
      {dialogs}
    </Box>
  );
};
