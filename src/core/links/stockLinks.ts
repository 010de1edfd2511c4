import {
  FRSPortfolioTabIndex,
  ST_PARTNER_MAIN_ACCOUNT_STATUS,
  STOCK_DEEP_LINK_CATEGORY,
  StockAccount,
  type STPartnerMainAccountStatus,
} from '../constants';
import type { RouteName } from '../navigation';
import { store } from '../state';
import { brokerAccountOf, isAccountOpen, isAccountThere, ownAccountOf } from '../stock/accountStates';
import { withoutPrefix } from './constants';
import { openScreen, type Screen } from './openScreen';

const PARTNER_SCREENS: readonly RouteName[] = ['STRodizoIntroductionScreen'];

const { APPROVED, ACCOUNT_OPENED, PENDING_REVIEW } = ST_PARTNER_MAIN_ACCOUNT_STATUS;
const EXISTING_PARTNER_ACCOUNT: readonly (STPartnerMainAccountStatus | null | undefined)[] = [
  APPROVED,
  ACCOUNT_OPENED,
  PENDING_REVIEW,
];

/** Opens a stock screen; a customer whose stock accounts are not loaded or not open gets there by the launch screen. */
export const handleStockNavigation = (...screen: Screen): void => {
  const [name, params] = screen;
  const { stock } = store.getState();
  if (PARTNER_SCREENS.includes(name)) {
    if (EXISTING_PARTNER_ACCOUNT.includes(stock.rodizoAccount?.status))
      return openScreen('STStockLaunchScreen');
    openScreen('StockApp', { screen: 'STStockLaunchScreen' });
    return openScreen(...screen);
  }
  if (isAccountThere(ownAccountOf(stock)) || isAccountOpen(brokerAccountOf(stock)))
    return openScreen(...screen);
  openScreen('STStockLaunchScreen', { screenName: name, screenParams: params });
};

const tab = (screen: RouteName, params?: object): Screen => [
  'StockApp',
  { screen, ...(params && { params }) },
];

const stockDetail = (code: string, fromScreen: string): Screen => [
  'STStockDetailScreen',
  { code, fromScreen },
];

const screenOf = (category: string | undefined, code: string): Screen | undefined => {
  switch (category) {
    case STOCK_DEEP_LINK_CATEGORY.STOCK_DISCOVERY:
      return tab('STDiscoveryScreen');
    case STOCK_DEEP_LINK_CATEGORY.STOCK_DETAIL:
      return stockDetail(code, 'stock-detail-deeplink');
    case STOCK_DEEP_LINK_CATEGORY.PRICE_ALERT_TO_STOCK_DETAIL:
      return stockDetail(code, 'STPriceAlertNoti');
    case STOCK_DEEP_LINK_CATEGORY.STOCK_PORTFOLIO:
      return tab('STPortfolioScreen', {
        accountType: code.split('/')[0],
        accountId: code.split('/')[1],
        // The account at the broker begins with what it holds.
        tabIndex: code === StockAccount.WS ? 0 : FRSPortfolioTabIndex.proportion,
      });
    case STOCK_DEEP_LINK_CATEGORY.OPEN_ACCOUNT_RODIZO:
      return ['STRodizoIntroductionScreen'];
    case STOCK_DEEP_LINK_CATEGORY.CONVERSION:
      return store.getState().stock.disabledStockFeatures.disableFRSConversion
        ? tab('STPortfolioScreen')
        : ['STConversionDetailScreen', { id: code.split('/')[0] }];
    default:
      return undefined;
  }
};

const LAUNCH: readonly (string | undefined)[] = [
  STOCK_DEEP_LINK_CATEGORY.STOCK,
  STOCK_DEEP_LINK_CATEGORY.STOCK_MAIN_PORTFOLIO,
];

/** Opens the stock screen that a link names, unless the stock section is hidden. */
export const handleStockDeepLink = (link?: string | null): void => {
  if (!link || store.getState().stock.disabledStockFeatures.hideStockInHomeScreen) return;
  const [category, ...rest] = (withoutPrefix(link) ?? link).split('/');
  if (LAUNCH.includes(category)) return openScreen('STStockLaunchScreen');
  const screen = screenOf(category, rest.join('/'));
  if (screen) handleStockNavigation(...screen);
};
