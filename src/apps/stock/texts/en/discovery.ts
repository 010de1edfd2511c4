import type { Translated } from '@/core/texts';
import type * as vi from '../vi/discovery';

export const discovery: Translated<typeof vi.discovery> = {
  st_discovery: 'Discover',
  st_searching: 'Searching…',
  st_search_result: 'result',
  st_search_result_plural: 'results',
  st_pricex1000: 'Prices are in thousands of dong',
  st_hot_category: 'Top gainers',
  st_recommend_section_title: 'Analyst recommendations',
  st_should_buy: 'Buy',
  st_should_hold: 'Hold',
  st_should_sell: 'Sell',
  st_latest_price: 'Last price',
  st_valuation: 'Valuation',
  st_risk: 'Risk',
  st_profit: 'Profit',
  st_learn_more: 'Learn more',
  st_thematic_slogan: 'Invest in an idea: one purchase, several companies that follow the same trend.',
  st_thematic_supplier: 'By {{supplier}}',
  st_thematic_backtesting: '1-year back test',
  st_thematic_risk_assessment: { low: 'Low', medium: 'Medium', high: 'High' },
  tabs: { portfolio: 'Your stocks', discovery: 'Discover stocks', history: 'Trading history' },
};
