import type { Translated } from '@/core/texts';
import type * as vi from '../vi/analysis';

export const analysis = {
  times: '{{value}}×',
  st_hot_category_section_title: 'Top gainers',
  st_read_more: 'Read more',
  st_collapse: 'Read less',
  st_update_date_label: 'Updated on',
  maintenance_screen: {
    back_to_home: 'Back to the home',
    description:
      'The stock service is under maintenance. Your assets are safe; please come back in a few minutes.',
    title: 'Under maintenance',
  },
  rcmd_screen: {
    expected_label: 'Expected',
    rcmd_list_label: 'Stocks that brokers follow',
    recommend_label: 'Advice',
    report_detail_label: 'Reports',
    reports: 'reports',
    target_label: 'Target',
    title: 'Analyst recommendations',
    today_label: 'Today',
    yesterday_label: 'Yesterday',
  },
  stock_detail_index: {
    dividend: 'Dividend',
    market_cap: 'Market cap',
    market_cap_with_unit: 'Market cap (bn đ)',
  },
  stock_index_explain: {
    title: 'What the figures mean',
    pe: 'P/E: price to earnings',
    pe_explain:
      'P/E tells how many dong investors pay for one dong of a company’s yearly profit. A P/E of 15 means that the price equals 15 years of today’s profit. Compare it with companies of the same industry.',
    pb: 'P/B: price to book value',
    pb_explain:
      'P/B compares the price with what the company owns per share, less its debts. A P/B below 1 means that the share costs less than the assets behind it.',
    average_trading_vol: 'Average trading volume',
    average_trading_vol_explain:
      'How many shares change hands on a usual day of the last month. The more there are, the easier it is to buy and sell at the price you want.',
    market_cap: 'Market cap',
    market_cap_explain:
      'The price times the number of shares: what the market thinks the whole company is worth. Large companies are usually steadier.',
    dividend_rate: 'Dividend yield',
    dividend_rate_explain:
      'A year’s cash dividend divided by the price. A yield of 5% means 5,000 đ a year for every 100,000 đ of shares.',
  },
} satisfies Translated<typeof vi.analysis>;

export const worth = {
  adjust_valuation_explain: 'Prices are in thousands of dong. (*) The report keeps an earlier target price.',
  average_label: 'Average',
  no_valuation_by_expert: 'Analysts have named no target price for this stock yet.',
  rcmd_description: 'The latest recommendations of the brokers that follow this stock.',
  rcmd_detail_label: 'Details',
  rcmd_detail_title: 'Recommendations in detail',
  rcmd_label: 'Analyst recommendations',
  report_date_label: 'Report',
  stock_company: 'Broker',
  valuation: 'Valuation',
  valuation_by_expert: 'Analyst valuation',
  holding_section: {
    dca: 'Average cost',
    frs: 'Mavelo stock account',
    frs_qty: 'Shares',
    frs_sellable_description:
      'The bold figure is what you can sell right away. The one beside it is all you have, with shares that wait in sell orders.',
    growth: 'Profit/loss',
    of_total: ' | {{qty}}',
    quantity_label: 'Shares',
    theme_holding_stock_note: 'The {{code}} shares of your baskets are held in your Mavelo stock account.',
    rodizo_MG: 'Rodizo margin',
    rodizo_NM: 'Rodizo standard',
    rodizo_qty: 'Shares',
    show_theme_detail: 'Show the basket',
    value: 'Current value',
    ws: 'ACBS account',
    ws_qty: 'Shares',
    ws_sellable_description:
      'The bold figure is what you can sell right away. The one beside it counts shares that wait in sell orders or have not arrived yet, too.',
  },
  index_section: {
    dividend_desc: 'The cash that the company pays per share each year.',
    eps_desc: 'The company’s yearly profit per share.',
    marketcap_desc: 'The price times the number of shares.',
    pb_desc: 'How many times the company’s book value the price is.',
    pe_desc: 'How many times the company’s yearly profit the price is.',
  },
  mf_invested: {
    '1_year': '/ 1 year',
    balance_issuer: 'Balanced fund',
    etf_issuer: 'ETF',
    high_growth_issuer: 'Growth fund',
    safe_issuer: 'Bond fund',
  },
  stock_advantage_disadvantage: { advantage: 'Strengths', disadvantage: 'Weaknesses' },
  stock_evaluation: {
    activity_effective: 'Efficiency',
    dividend: 'Dividend',
    evaluate: 'Overall',
    evaluation: 'Valuation',
    financial_health: 'Financial health',
    growth: 'Growth',
    note: 'Scores go from 0 to 5; more is better. For information only.',
    tb_vn30: 'VN30 avg.',
    title: 'How the stock is rated',
    tooltip_content:
      'Each stock is given 0 to 5 points for <bold>valuation</bold>, <bold>growth</bold>, <bold>efficiency</bold>, <bold>financial health</bold> and <bold>dividend</bold>. Beside them stands the average of the 30 largest companies.',
  },
  stock_invested_mf: {
    fund: 'Fund',
    performance_1_year: '1-year return',
    title: 'Funds that hold {{code}}',
    tooltip_content: 'Funds on Mavelo that have this stock in their portfolio.',
    tooltip_title: 'Funds that hold it',
  },
  stock_valuation_section: {
    industry_average_value: 'Industry average: {{value}}',
    pb: 'P/B',
    pb_explain:
      'How many times its book value a share costs. The bar shows where the stock stands between the lowest and the highest of its industry.',
    pe: 'P/E',
    pe_explain:
      'How many times a year’s profit a share costs. The bar shows where the stock stands between the lowest and the highest of its industry.',
    title: 'Compared with its industry',
  },
} satisfies Translated<typeof vi.worth>;
