// What the floating button offers on which screen.
import { FABMode } from '@/core/state';
import type { RouteName } from './registry';

const FULL: readonly RouteName[] = [
  'StockApp',
  'STPortfolioScreen',
  'STDiscoveryScreen',
  'STHomeScreen',
  'STCategoryScreen',
  'STPriceAlertListCreated',
  'STAllStockNewsScreen',
  'STBlogDetailScreen',
  'STFRSDepositInfo',
  'STRcmdList',
  'STCreatePriceAlertStockListing',
  'STListOfAllWatchListScreen',
  'STAddStockToWatchListScreen',
  'STWatchListDetailScreen',
  'STWSWithdrawal',
  'STWSTransDetailScreen',
  'STATOorATCTransDetailScreen',
  'STMPTransDetailScreen',
  'STGTCTransDetailScreen',
  'STWSDeposit',
  'STOrderDetail',
  'STPortfolioDetailScreen',
];

const CHAT: readonly RouteName[] = [
  'STACBSWebView',
  'STWSPrerequisiteEKYC',
  'STWSResultEKYC',
  'STACBSDelegacyWebView',
  'STWSOpenAccountRejected',
  'STWSOpenAccountSucceed',
  'STStockDetailScreen',
  'STRcmdDetail',
  'STOrderHistoryScreen',
  'STOrderMSHistoryScreen',
  'STCreatePriceAlertMoveAbove',
  'STCreatePriceAlertRiseAbove',
  'STCreatePriceAlertDropBelow',
  'STCreatePriceAlertMoveBelow',
  'STCreatePriceAlertProfitAt',
  'STCreatePriceAlertLossAt',
  'STBuyListing',
  'STSellListing',
  'STStockIndexExplain',
  'STPDFViewerScreen',
  'STThemeDetail',
  'STThemeOrderHistory',
  'STThematicRebalanceDetail',
  'STThematicIntroductionScreen',
  'STThemeTransDetailScreen',
];

const MODES = new Map<string, FABMode>([
  ...FULL.map((name) => [name, FABMode.st_full] as const),
  ...CHAT.map((name) => [name, FABMode.st_chat] as const),
  ['HomeScreen', FABMode.default],
]);

export const getFABModeByScreen = (name?: string) => MODES.get(name ?? '') ?? FABMode.invisible;
