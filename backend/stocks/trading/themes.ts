// The baskets on offer: a few stocks with something in common, and their weights.
import type { Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { address } from '../../frame/links.ts';
import type { Store } from '../../frame/store.ts';
import { DAY } from '../../frame/workingDays.ts';
import { priceOf } from '../market/prices.ts';

interface Theme {
  id: string;
  name: { vi: string; en: string };
  /** A category's picture. */
  picture: string;
  risk: 'LOW' | 'MEDIUM' | 'HIGH';
  weights: Record<string, number>;
}

const THEMES: Theme[] = [
  {
    id: 'theme-banks',
    name: { vi: 'Ngân hàng dẫn đầu', en: 'Leading banks' },
    picture: 'bank',
    risk: 'MEDIUM',
    weights: { VCB: 0.4, TCB: 0.35, MBB: 0.25 },
  },
  {
    id: 'theme-consumers',
    name: { vi: 'Tiêu dùng Việt', en: 'Vietnamese consumers' },
    picture: 'shoppingBag',
    risk: 'LOW',
    weights: { VNM: 0.4, MWG: 0.35, MSN: 0.25 },
  },
  {
    id: 'theme-technology',
    name: { vi: 'Công nghệ tương lai', en: 'Technology of tomorrow' },
    picture: 'cpu',
    risk: 'HIGH',
    weights: { FPT: 0.7, CMG: 0.3 },
  },
  {
    id: 'theme-energy',
    name: { vi: 'Năng lượng cho đất nước', en: 'Energy for the country' },
    picture: 'lightning',
    risk: 'MEDIUM',
    weights: { GAS: 0.4, PLX: 0.3, POW: 0.3 },
  },
];

const YEAR = 365 * DAY;

/** What a basket would have brought within a year, as a fraction. */
const performanceOf = (store: Store, { weights }: Theme) =>
  Object.entries(weights).reduce((sum, [code, weight]) => {
    const before = priceOf(store, code, store.clock.now() - YEAR);
    return sum + weight * (priceOf(store, code) / before - 1);
  }, 0);

const toTheme = (theme: Theme, context: Context) => ({
  id: theme.id,
  name: theme.name[context.language],
  logo_url: address(`/static/mavelo-apps-v2/stock/category/${theme.picture}.svg`, context) ?? null,
  historical_performance_percentage: performanceOf(context.store, theme),
  risk_assessment: theme.risk,
  supplier: { name: 'Mavelo' },
  stock_portfolio_items: Object.entries(theme.weights).map(([code, weight]) => ({
    weight,
    stock_asset: { id: `stock-${code.toLowerCase()}`, code },
  })),
});

export const findTheme = (id: string, context: Context) => {
  const theme = THEMES.find((one) => one.id === id);
  return theme ? toTheme(theme, context) : null;
};

export const themes: Resolvers<'stock'> = {
  Query: { themes: (_, __, context) => ({ nodes: THEMES.map((theme) => toTheme(theme, context)) }) },
};
