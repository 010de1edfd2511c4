// How much of each stock an order for a whole basket moves.
import type { STGroupOrderBidAskType, STThemeSubcriptionPeriod } from '@/core/constants/stock';
import { getMaximumAmountToInput, getMinimumAmountToInput } from '@/core/stock/baskets';
import type { OrderedTheme, ThemeBasket, ThemeBasketPortfolioItem, Theme } from '../api/theme';

export interface StockWeight {
  id: string;
  code: string;
  /** In dong. */
  latestPrice: number;
  /** A fraction of the basket. */
  weight: number;
  /** The shares that the order moves. */
  quantity: number;
}

/** What goes from the amount to the PIN. */
export interface ThematicOrderParams {
  theme: Pick<Theme, 'id' | 'name' | 'logo_url'> &
    Partial<Pick<Theme, 'subscription'>> & { theme_basket?: { id?: string | null } | null };
  /** In dong. */
  amount: number;
  stockWeights: StockWeight[];
  type: Exclude<STGroupOrderBidAskType, 'REBALANCE'>;
  subscriptionPlan: STThemeSubcriptionPeriod;
  isSellingAll?: boolean;
}

type Weighted = Omit<StockWeight, 'quantity'>;

interface PricedStock {
  id?: string | null;
  price_data?: { latest_price?: number | null } | null;
}

/** The stocks that a theme consists of, without those that the price list lacks; nothing as long as there is no price. */
export const stocksToBuy = (
  theme: Pick<OrderedTheme, 'stock_portfolio_items'>,
  prices: readonly PricedStock[],
): Weighted[] | undefined => {
  const stocks = theme.stock_portfolio_items?.flatMap(({ stock_asset_id: id, weight, stock_asset }) => {
    const latestPrice = prices.find((stock) => stock.id === id)?.price_data?.latest_price;
    return id && latestPrice && weight ? [{ id, code: stock_asset?.code ?? '', latestPrice, weight }] : [];
  });
  return stocks?.length ? stocks : undefined;
};

/** Whether the customer has stocks of a theme; nothing while the basket isn't known. */
export const holdsStocks = (
  { theme_basket }: Pick<Theme, 'theme_basket'>,
  read?: { basket?: ThemeBasket | null },
) => (theme_basket ? read && !!read.basket?.basket_portfolio_items?.length : false);

export const sellableItems = (items: readonly ThemeBasketPortfolioItem[] | null | undefined) =>
  (items ?? []).filter(({ sellable_quantity }) => (sellable_quantity ?? 0) > 0);

export const stocksToSell = (items: readonly ThemeBasketPortfolioItem[]): Weighted[] =>
  items.map(({ stock_asset_id, stock_asset, performance, weight }) => ({
    id: stock_asset_id ?? '',
    code: stock_asset?.code ?? '',
    latestPrice: performance?.latest_price ?? 0,
    weight: weight ?? 0,
  }));

/** The amounts at which each stock is traded for at least one share, and none for more than 99. */
export const boundsOf = (stocks: readonly Weighted[]) => ({
  minimum: Math.ceil(getMinimumAmountToInput(stocks)),
  maximum: Math.floor(getMaximumAmountToInput(stocks)),
});

/** Without a price nobody knows how many shares an amount is. */
export const spread = (amount: number, stocks: readonly Weighted[]): StockWeight[] =>
  stocks.flatMap((stock) =>
    stock.latestPrice ? [{ ...stock, quantity: (amount * stock.weight) / stock.latestPrice }] : [],
  );

/** The period of the customer's plan. */
export const planOf = ({
  subscription,
  subscription_plans: plans,
}: Pick<OrderedTheme, 'subscription' | 'subscription_plans'>): STThemeSubcriptionPeriod =>
  plans?.find(({ id }) => id === subscription?.planId)?.type ?? 'MONTH';
