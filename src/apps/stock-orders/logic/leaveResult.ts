// The ways out of an order's result.
import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { navigate, navigationRef, popToTop } from '@/core/navigation';
import { store } from '@/core/state';
import { logEvent } from '@/core/tracking';

const FROM = 'STOrderSuccess';

const isOpen = (name: string) =>
  !!navigationRef.isReady() && !!navigationRef.getRootState()?.routes.some((route) => route.name === name);

/** Back to the stock's own page. */
export const closeResult = (code = '') => {
  if (!isOpen('STStockDetailScreen')) {
    popToTop();
    navigate('StockApp', { screen: 'STPortfolioScreen' });
  }
  setTimeout(() => navigate('STStockDetailScreen', { code, fromScreen: FROM }), 0);
};

/** Shows the order's account: its shares, or the orders that wait. Both stand on its first tab. */
export const gotoPortfolio = (isBroker: boolean) => {
  const status = store.getState().user?.status || 'registered';
  logEvent('stock_visit_portfolio_page', { status, from_screen: FROM });
  const params = {
    accountType: isBroker ? StockAccount.WS : StockAccount.FRS,
    tabIndex: FRSPortfolioTabIndex.assets,
  };
  navigate('StockApp', { screen: 'STPortfolioScreen', params });
};
