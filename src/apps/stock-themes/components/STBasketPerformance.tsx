import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import type { ReactNode } from 'react';
import { LABEL_DEFAULT_VALUE } from '@/core/constants/stock';
import { useDisclosure, type useFocusedRead } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { formatDong, formatStockGrowth, formatStockQuantity, withShareUnit } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatLastDay } from '@/core/utils';
import {
  Box,
  WListState,
  WPlaceholder,
  STRowLabel,
  STText,
  STTooltipLayout,
  STWarningBox,
  TouchArea,
} from '@/libs/ui';
import type { getThemeBasket, ThemeBasket, Theme } from '../api/theme';
import { holdsStocks } from '../logic/basketOrder';
import { packageOf, saleDateOf } from '../logic/subscription';
import { SectionTitle } from './SectionTitle';

const Position = ({ performance }: Pick<ThemeBasket, 'performance'>) => {
  const { t } = useTranslation();
  const { isVisible, onShow, onHide } = useDisclosure();
  if (!performance) return null;
  const { growth_amount: change, growth_rate: percentChange } = performance;
  const inShares = (quantity?: number | null) => formatStockQuantity(quantity, true, 2);
  return (
    <>
      <STRowLabel
        label={t('stock.theme_detail.basket_performance.number_of_stocks_label')}
        value={t('stock.theme_detail.basket_performance.number_of_stocks_value', {
          qty: performance.num_of_stocks ?? LABEL_DEFAULT_VALUE,
        })}
      />
      <STRowLabel
        label={t('stock.theme_detail.basket_performance.quantity_label')}
        value={`${inShares(performance.sellable_quantity)} | ${withShareUnit(inShares(performance.quantity))}`}
        isTooltip
        openTooltip={onShow}
      />
      <STRowLabel
        label={t('stock.theme_detail.basket_performance.value_label')}
        value={formatDong(performance.tamv)}
      />
      <STRowLabel
        label={t('stock.theme_detail.basket_performance.origin_value_label')}
        value={formatDong(performance.total_cost_value)}
      />
      <STRowLabel
        label={t('stock.theme_detail.basket_performance.performance_label')}
        value={
          <STText bold color={(change ?? 0) < 0 ? themeColors.destructiveText : themeColors.positive100}>
            {formatStockGrowth({ change, percentChange })}
          </STText>
        }
      />
      <STTooltipLayout
        visible={isVisible}
        title="stock.theme_detail.basket_performance.quantity_label"
        description={t('stock.theme_detail.basket_performance.sellable_description')}
        onClose={onHide}
      />
    </>
  );
};

const Package = ({ theme }: { theme: Theme }) => {
  const { t } = useTranslation();
  const { subscription, subscription_plans: plans } = theme;
  const plan = plans?.find(({ id }) => id === subscription?.planId);
  return (
    <>
      <STRowLabel
        label={t('stock.theme_detail.basket_performance.package')}
        value={plan ? packageOf(plan) : ''}
      />
      <STRowLabel
        label={t('stock.theme_detail.basket_performance.expired_date')}
        value={formatLastDay(subscription?.ended_at) || LABEL_DEFAULT_VALUE}
      />
    </>
  );
};

const Warning = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row">
    <STWarningBox content={children} />
  </Box>
);

interface STBasketPerformanceProps {
  theme: Theme;
  basket: ReturnType<typeof useFocusedRead<NonNullable<Awaited<ReturnType<typeof getThemeBasket>>>>>;
  hasPaid: boolean;
}

/** What the customer has in the basket, and what the subscription costs. */
export const STBasketPerformance = ({ theme, basket: reading, hasPaid }: STBasketPerformanceProps) => {
  const { t } = useTranslation();
  const { subscription } = theme;
  const isHeld = holdsStocks(theme, reading.data);
  if (!subscription && !hasPaid && isHeld === false) return null;
  const openHistory = () =>
    navigate('STThemeOrderHistory', { initialIndex: theme.theme_basket ? 0 : 1, themeId: theme.id ?? '' });
  return (
    <Box gap={12} marginBottom={32}>
      <SectionTitle>{t('stock.theme_detail.basket_performance.title')}</SectionTitle>
      {isHeld === false ? (
        <STText textAlign="center" color={themeColors.text60}>
          {t('stock.theme_detail.basket_performance.not_own_stock')}
        </STText>
      ) : null}
      {isHeld === undefined ? (
        <WListState
          state={reading.state}
          what={t('stock.theme_detail.basket_performance.what')}
          placeholder={<WPlaceholder width="100%" height={120} />}
          onRetry={reading.retry}
          testIDScreen="theme_basket"
        />
      ) : null}
      <Box
        paddingHorizontal={16}
        paddingVertical={4}
        borderRadius={16}
        backgroundColor={themeColors.primary5}
      >
        {isHeld ? <Position performance={reading.data?.basket?.performance ?? null} /> : null}
        {subscription ? <Package theme={theme} /> : null}
        {hasPaid || theme.theme_basket ? (
          <TouchArea
            accessibilityLabel="go-to-theme-history"
            flexDirection="row"
            alignItems="center"
            justifyContent="center"
            gap={4}
            paddingVertical={12}
            onPress={openHistory}
          >
            <STText semiBold color={themeColors.primary100}>
              {t('stock.theme_detail.basket_performance.see_history')}
            </STText>
            <CaretRightIcon size={16} color={themeColors.primary100} />
          </TouchArea>
        ) : null}
      </Box>
      {theme.is_forced_selling ? (
        <Warning>
          {t(
            subscription?.unsubscribed_at
              ? 'stock.theme_detail.basket_performance.force_selling_warning'
              : 'stock.theme_detail.basket_performance.unpaid_warning',
            { date: saleDateOf(theme) },
          )}
        </Warning>
      ) : null}
      {subscription?.unsubscribed_at && !theme.is_forced_selling ? (
        <Warning>
          {t('stock.theme_detail.basket_performance.warning', { time: formatLastDay(subscription.ended_at) })}
        </Warning>
      ) : null}
    </Box>
  );
};
