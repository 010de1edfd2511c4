import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { navigate } from '@/core/navigation';

/** The own account's list of every stock with alerts. */
export const openAllAlerts = () =>
  navigate('STPortfolioScreen', {
    accountType: StockAccount.FRS,
    tabIndex: FRSPortfolioTabIndex.priceAlerts,
  });
