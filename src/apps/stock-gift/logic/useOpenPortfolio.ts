import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { useLogEvent } from '@/core/tracking';

/** The way to the shares of the own account. */
export const useOpenPortfolio = (from_screen: string) => {
  const logEvent = useLogEvent();
  return () => {
    const status = store.getState().user?.status || 'registered';
    logEvent('stock_visit_portfolio_page', { status, from_screen });
    navigate('STPortfolioScreen', {
      accountType: StockAccount.FRS,
      tabIndex: FRSPortfolioTabIndex.proportion,
    });
  };
};
