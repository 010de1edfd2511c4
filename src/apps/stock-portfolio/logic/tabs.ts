/*
 * Decides which tabs a portfolio screen offers for an account. The own account's tabs depend on
 * approval, holdings, phone support and baskets, and the partner's on the kind of sub-account in
 * its number. The order of each array is the order in which the tabs are handed on, and the keys
 * identify them apart from their position.
 */
import { FRSPortfolioTabIndex, RodizoPortfolioTabIndex, RodizoSubAccountType } from '@/core/constants/stock';
import type { TextKey } from '@/core/texts';

export interface PortfolioTab {
  /**
   * Stays the same when other tabs are left out, so a tab is to be found by its key and not by its
   * index in the array.
   */
  key: number;
  title: TextKey;
}

const OWN: Record<'assets' | 'proportion' | 'baskets' | 'alerts', PortfolioTab> = {
  assets: {
    key: FRSPortfolioTabIndex.assets,
    title: 'stock.portfolio_proportion_tab.frs_portfolio_asset_tab_title',
  },
  proportion: {
    key: FRSPortfolioTabIndex.proportion,
    title: 'stock.portfolio_proportion_tab.frs_portfolio_proportion_tab_title',
  },
  baskets: {
    key: FRSPortfolioTabIndex.themeOrderHistory,
    title: 'stock.portfolio_proportion_tab.frs_portfolio_theme_order_history_tab_title',
  },
  alerts: {
    key: FRSPortfolioTabIndex.priceAlerts,
    title: 'stock.portfolio_proportion_tab.frs_portfolio_price_alart_tab_title',
  },
};

interface OwnAccount {
  isApproved: boolean;
  /**
   * Matters only together with isUnsupported; it can't make up for a missing approval.
   */
  hasHoldings: boolean;
  /** This phone can't trade with the own account. */
  isUnsupported?: boolean;
  hidesBaskets?: boolean;
}

/** An account that can't be used tells no more than what it holds. */
export const ownTabs = ({ isApproved, hasHoldings, isUnsupported, hidesBaskets }: OwnAccount) => {
  const { assets, proportion, baskets, alerts } = OWN;
  // An approved account with holdings keeps all its tabs on an unsupported phone, so that its
  // assets stay in reach. This check comes before hidesBaskets, as the short list has no baskets
  // anyway.
  if (!isApproved || (isUnsupported && !hasHoldings)) return [proportion, alerts];
  return hidesBaskets ? [assets, proportion, alerts] : [assets, proportion, baskets, alerts];
};

/**
 * The margin loan has to stay last: partnerTabs keeps the first two entries for a normal
 * sub-account, so another order would drop the wrong tab.
 */
const PARTNER: PortfolioTab[] = [
  {
    key: RodizoPortfolioTabIndex.assets,
    title: 'stock.rodizo_portfolio_tabs.rodizo_portfolio_asset_tab_title',
  },
  {
    key: RodizoPortfolioTabIndex.proportion,
    title: 'stock.rodizo_portfolio_tabs.rodizo_portfolio_proportion_tab_title',
  },
  {
    key: RodizoPortfolioTabIndex.marginLoan,
    title: 'stock.rodizo_portfolio_tabs.rodizo_portfolio_margin_loan_tab_title',
  },
];

/** The account at the broker: what it holds, and its orders. */
export const BROKER_TABS: PortfolioTab[] = [
  { key: 0, title: 'stock.rodizo_portfolio_tabs.rodizo_portfolio_asset_tab_title' },
  { key: 1, title: 'stock.history_screen.tab_bar.stock_trading' },
];

/** A normal sub-account, whose number says so, has no loans. */
export const partnerTabs = (accountId = '') =>
  accountId.includes(RodizoSubAccountType.NM) ? PARTNER.slice(0, 2) : PARTNER;
