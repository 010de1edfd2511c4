import { useState } from 'react';
import { useFocusedRead, useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { formatAmount, useFRSUserBuyingPower, useStockList } from '@/core/stock';
import { t } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { convertText2Number } from '@/libs/ui';
import { getThemeToOrder, type OrderedTheme } from '../api/theme';
import {
  boundsOf,
  planOf,
  sellableItems,
  spread,
  stocksToBuy,
  stocksToSell,
  type StockWeight,
} from './basketOrder';
import { useThemeMaintenance } from './useThemeAccess';

/** What an order stands on: the prices, and the money or the shares that there are. */
interface Facts {
  theme: OrderedTheme;
  stocks: Omit<StockWeight, 'quantity'>[];
  /** In dong. */
  limit: number;
}

type Read = (theme: OrderedTheme) => Promise<Omit<Facts, 'theme'> | undefined>;

const WORDS = {
  BUY: {
    event: 'thematic_order_buy',
    tooMuch: 'stock.thematic_buy_input.error.buying_power_not_enough',
    belowMinimum: 'stock.thematic_buy_input.error.less_than_minimum_required',
    aboveMaximum: 'stock.thematic_buy_input.error.more_than_maximum_required',
  },
  SELL: {
    event: 'thematic_order_sell',
    tooMuch: 'stock.thematic_sell_input.error.more_than_sellable_value',
    belowMinimum: 'stock.thematic_sell_input.error.less_than_minimum_required',
    aboveMaximum: 'stock.thematic_sell_input.error.more_than_maximum_required',
  },
} as const;

const useValidateThematicOrderInput = (themeId: string, type: keyof typeof WORDS, read: Read) => {
  const words = WORDS[type];
  const logEvent = useLogEvent();
  const { isHeld, maintenanceAlert } = useThemeMaintenance();
  const [amount, setAmount] = useState(0);
  const [error, setError] = useState<string>();

  const logOrder = (event: string, { theme }: Pick<Facts, 'theme'>, more?: object) =>
    logEvent(event, {
      theme_id: theme.id,
      theme_name: theme.name,
      subscription_plan: planOf(theme),
      order_type: 'MP',
      number_of_stocks: theme.stock_portfolio_items?.length ?? 0,
      ...more,
    });
  const readFacts = async (): Promise<Facts | undefined> => {
    const theme = await getThemeToOrder(themeId, type);
    const found = theme && (await read(theme));
    return found && { theme, ...found };
  };
  const {
    data: facts,
    state,
    retry,
  } = useFocusedRead(async () => {
    const found = await readFacts();
    if (found) logOrder(words.event, found);
    return found;
  });

  const tooLarge = (value: number, { stocks, limit }: Facts) => {
    const { maximum } = boundsOf(stocks);
    if (value > limit) return t(words.tooMuch, { amount: formatAmount(limit, true) });
    return value > maximum ? t(words.aboveMaximum, { amount: formatAmount(maximum) }) : undefined;
  };

  /**
   * What is typed before the prices are there may be too much by then: it can be made smaller, and is looked at again when
   * the customer goes on.
   */
  const change = (text: string) => {
    const value = convertText2Number(text) || 0;
    const wrong = facts && tooLarge(value, facts);
    setError(wrong);
    const isTaken = !wrong || value < amount;
    if (isTaken) setAmount(value);
    return isTaken;
  };

  /** The order by what is known now; the reason when there can be none. */
  const check = (now: Facts) => {
    const { minimum } = boundsOf(now.stocks);
    if (!amount && type === 'SELL') return t('stock.thematic_amount.enter');
    // Nobody is asked for more than the basket is worth.
    if (type === 'SELL' && amount < minimum && minimum > now.limit)
      return t('stock.thematic_sell_input.error.only_as_whole');
    return amount < minimum
      ? t(words.belowMinimum, { amount: formatAmount(minimum) })
      : tooLarge(amount, now);
  };

  const [goOn, isSubmitting] = useSending(async (isSellingAll: boolean) => {
    if (state === 'loading') return setError(t('stock.thematic_amount.not_loaded'));
    if (await isHeld('thematic_group_order')) return undefined;
    const now = await readFacts();
    const wrong = now ? !isSellingAll && check(now) : t('stock.thematic_amount.failed');
    if (!now || wrong) return setError(wrong || undefined);
    const { theme, stocks, limit } = now;
    const held = sellableItems(theme.theme_basket?.basket_portfolio_items);
    const order = isSellingAll
      ? {
          amount: limit,
          isSellingAll,
          stockWeights: stocks.map((stock, index) => ({
            ...stock,
            quantity: held[index]?.sellable_quantity ?? 0,
          })),
        }
      : { amount, stockWeights: spread(amount, stocks) };
    const sellOption = type === 'SELL' && { sell_option: isSellingAll ? 'full' : 'partial' };
    logOrder(`${words.event}_next`, now, { basket_amount: order.amount, ...sellOption });
    return () =>
      navigate('STThematicOrderConfirm', { theme, type, subscriptionPlan: planOf(theme), ...order });
  });
  return {
    theme: facts?.theme,
    limit: facts?.limit,
    retry: state === 'failed' ? retry : undefined,
    error,
    change,
    goOn,
    isSubmitting,
    maintenanceAlert,
  };
};

export const useBuying = (themeId: string) => {
  const [getStockList] = useStockList();
  const { getUserBuyingPower } = useFRSUserBuyingPower();
  return useValidateThematicOrderInput(themeId, 'BUY', async (theme) => {
    const ids = theme.stock_portfolio_items?.map((item) => item.stock_asset_id ?? '');
    const [prices, money] = await Promise.all([getStockList('HOSE', ids), getUserBuyingPower()]);
    const stocks = stocksToBuy(theme, prices);
    const limit = money.data?.get_frs_stock_account?.cash_holdings?.buying_power;
    return stocks && typeof limit === 'number' ? { stocks, limit } : undefined;
  });
};

export const useSelling = (themeId: string) =>
  useValidateThematicOrderInput(themeId, 'SELL', async ({ theme_basket: basket }) => ({
    stocks: stocksToSell(sellableItems(basket?.basket_portfolio_items)),
    limit: basket?.performance?.sellable_value ?? 0,
  }));
