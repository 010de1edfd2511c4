import type { Translated } from '@/core/texts';
import type * as vi from '../vi/page';

export const page: Translated<typeof vi.page> = {
  overall: 'Overview',
  evaluation: 'Rating',
  valuation: 'Valuation',
  chart: 'the price chart',
  stock: 'what is known of the stock',
  period: {
    D: '1D',
    '1W': '1W',
    '1M': '1M',
    '3M': '3M',
    '1Y': '1Y',
    '5Y': '5Y',
  },
  holding_stock: 'Your shares',
  shares_at: 'your shares at {{firms}}, if any',
  baskets: 'Mavelo baskets',
  order_history: 'Your {{code}} orders',
  order_history_at: 'Your {{code}} orders at {{account}}',
  introduction: 'About the company',
  news: 'News',
  stock_category: { relative_category: 'Related lists' },
  stock_investment_hightlights: { title: 'Worth knowing' },
  stock_index: {
    main_index: 'Key figures of {{stockCode}}',
    explain: 'What they mean',
    pe: 'P/E',
    pb: 'P/B',
    average_trading_vol: 'Average volume',
    market_cap: 'Market value (billion dong)',
    dividend_rate: 'Dividend yield',
    more: 'Show more',
    less: 'Show less',
  },
};
