/*
 * Shows what a theme is made of, or what the customer holds of it. With items in the basket, they
 * are reshaped by `toHolding` and handed to the screen registered for the own account's stocks.
 * Otherwise the theme's own stocks are listed, each with its weight as a ring, and a locked row
 * closes the list for whoever has no subscription. The plans are added below in both cases when
 * there is no subscription.
 */
import { LockSimpleIcon } from 'phosphor-react-native/src/icons/LockSimple';
import { createElement } from 'react';
import Svg, { Circle } from 'react-native-svg';
import { StockAccount } from '@/core/constants/stock';
import { push, useRouteScreen } from '@/core/navigation';
import type { OwnStock } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Center, STStockLogo, STText, TouchArea } from '@/libs/ui';
import type { ThemeBasketPortfolioItem, Theme } from '../api/theme';
import { SectionTitle } from './SectionTitle';
import { STSubcriptionPlan } from './STSubcriptionPlan';

/**
 * Used for the stroke and for the radius alike, so a thicker ring grows inwards and stays within
 * its box.
 */
const STROKE = 6;
/** What a row shows that isn't told. */
const LOCKED_WEIGHT = 20;

/** A share of the whole, in percent, as an arc from the top. */
const STCircleWeight = ({ weight, isLocked }: { weight: number; isLocked?: boolean }) => {
  const size = 56;
  // A stroke is drawn half on each side of its circle, so half of it on either side is taken off:
  // (56 - 6) / 2 = 25.
  const radius = (size - STROKE) / 2;
  // The length of one percent of the circumference: 2π × 25 / 100, about 1.57. A weight of 40
  // gives a dash of about 62.8 and a gap of about 94.2, together one full turn, so the dash
  // doesn't repeat. An SVG circle starts at three o'clock; the dash offset of 25 percent moves the
  // start back a quarter turn, to the top.
  const percent = (2 * Math.PI * radius) / 100;
  // Shared by the pale full ring and the arc over it, so that the two cover each other exactly.
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: STROKE, fill: 'none' } as const;
  return (
    <Center width={size} height={size}>
      <Svg width={size} height={size} style={{ position: 'absolute' }}>
        <Circle {...circle} stroke={themeColors.primary10} />
        <Circle
          {...circle}
          stroke={themeColors.primary100}
          strokeDasharray={[percent * weight, percent * (100 - weight)]}
          strokeDashoffset={percent * 25}
        />
      </Svg>
      {isLocked ? (
        <LockSimpleIcon size={16} color={themeColors.text100} />
      ) : (
        <STText bold size={11} lineHeight={16}>
          {`${weight.toFixed(1)}%`}
        </STText>
      )}
    </Center>
  );
};

/**
 * Shared by the stock rows and the locked row, so that they line up in one list.
 */
const ROW = { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 } as const;

type ThemeStockPortfolioItem = NonNullable<Theme['stock_portfolio_items']>[number];

/**
 * The weight comes as a fraction and the ring wants percent: 0.35 becomes 35 and reads "35.0%".
 * Without a code there is no stock to open, so the row is disabled.
 */
const STThemePortfolioItem = ({ weight, stock_asset: stock }: ThemeStockPortfolioItem) => (
  <TouchArea
    {...ROW}
    accessibilityLabel="go-to-stock-detail"
    label={stock?.code ?? ''}
    disabled={!stock?.code}
    onPress={() => push('STStockDetailScreen', { code: stock?.code ?? '', fromScreen: 'STThemeDetail' })}
  >
    <STStockLogo logo={stock?.logo ?? ''} size={40} />
    <Box flex={1}>
      <STText bold>{stock?.code}</STText>
      <STText size={12} lineHeight={18} color={themeColors.text60}>
        {stock?.name}
      </STText>
    </Box>
    <STCircleWeight weight={(weight ?? 0) * 100} />
  </TouchArea>
);

/**
 * The ring gets a fixed share because there is no real one to show; `isLocked` puts a lock where
 * the number would be.
 */
const LockedRow = () => {
  const { t } = useTranslation();
  return (
    <Box {...ROW}>
      <Center width={40} height={40} borderRadius={20} backgroundColor={themeColors.primary5}>
        <LockSimpleIcon size={20} color={themeColors.primary100} />
      </Center>
      <STText flex={1} color={themeColors.text60}>
        {t('stock.theme_detail.theme_portfolio.locked_item_content')}
      </STText>
      <Box opacity={0.3}>
        <STCircleWeight isLocked weight={LOCKED_WEIGHT} />
      </Box>
    </Box>
  );
};

/** As the own account's holdings are drawn. */
const toHolding = ({ stock_asset: stock, performance, ...item }: ThemeBasketPortfolioItem): OwnStock => ({
  code: stock?.code ?? '',
  name: stock?.name ?? null,
  logo: stock?.logo ?? null,
  quantity: item.quantity,
  sellable_quantity: item.sellable_quantity,
  average_price: item.average_price,
  pending_buy: null,
  pending_sell: null,
  price_data: {
    previous_close: performance?.previous_close ?? null,
    latest_price: performance?.latest_price ?? null,
    percentage_change: performance?.percentage_change ?? null,
    total_current_value: performance?.total_current_value ?? null,
    total_growth: {
      growth_amount: performance?.growth_amount ?? null,
      growth_rate: performance?.growth_rate ?? null,
    },
  },
  proportion: {
    code: stock?.code ?? '',
    percentage: (item.weight ?? 0) * 100,
    amount: performance?.total_current_value ?? null,
  },
});

/**
 * The target component is looked up by route name, so the props are a loose record that the
 * compiler doesn't check against it. A renamed prop there has to be renamed here by hand.
 */
const STStockPortfolio = ({ items }: { items: readonly ThemeBasketPortfolioItem[] }) => {
  const { t } = useTranslation();
  const props: Record<string, unknown> = {
    stocks: items.map(toHolding),
    type: StockAccount.FRS,
    title: t('stock.theme_detail.stock_portfolio.title'),
    isPartOfPage: true,
  };
  // `useRouteScreen` is a hook, so it has to run on every render and can't move behind a
  // condition.
  return createElement(useRouteScreen('STPortfolioMyStock'), props);
};

interface STThemePortfolioProps {
  /**
   * Its subscription decides about the locked row and the plans separately from `items`: someone
   * who holds stocks without a subscription sees the holdings and the plans, but no locked row.
   */
  theme: Theme;
  /** What is in the customer's basket. */
  items?: readonly ThemeBasketPortfolioItem[] | null;
}

/** What the customer's basket holds; without one what the theme consists of. The plans follow for whoever has none. */
export const STThemePortfolio = ({ theme, items }: STThemePortfolioProps) => {
  const { t } = useTranslation();
  return (
    <Box gap={12} marginBottom={32}>
      {items?.length ? (
        <STStockPortfolio items={items} />
      ) : (
        <>
          <SectionTitle>{t('stock.theme_detail.theme_portfolio.title')}</SectionTitle>
          <Box>
            {theme.stock_portfolio_items?.map((item) => (
              <STThemePortfolioItem key={item.stock_asset_id} {...item} />
            ))}
            {theme.subscription ? null : <LockedRow />}
          </Box>
        </>
      )}
      {theme.subscription ? null : <STSubcriptionPlan theme={theme} />}
    </Box>
  );
};
