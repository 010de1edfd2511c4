import type { RouteName } from '@/core/navigation';
import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

interface NewAlert {
  code: string;
  /** Where the customer returns to afterwards. */
  fromScreen?: RouteName;
  /** In thousands of dong. */
  suggestionPrice?: string;
}

declare module '@/core/navigation' {
  interface RouteParams {
    STCreatePriceAlertRiseAbove: NewAlert;
    STCreatePriceAlertDropBelow: NewAlert;
    STCreatePriceAlertMoveAbove: NewAlert;
    STCreatePriceAlertMoveBelow: NewAlert;
    STCreatePriceAlertProfitAt: NewAlert;
    STCreatePriceAlertLossAt: NewAlert;
    STCreatePriceAlertSuccess: Pick<NewAlert, 'code' | 'fromScreen'>;
    STCreatePriceAlertStockListing: Pick<NewAlert, 'fromScreen'> | undefined;
    STPriceAlertListCreated: { code: string; stockDetailTabName?: string };
    STWatchListDetailScreen: {
      watchListId: string;
      name: string;
      fromScreen: string;
      /** How many lists there are with it. */
      numberOfCategories?: number;
    };
    STAddStockToWatchListScreen: {
      watchListId: string;
      /** The list's stocks are marked; else the choice starts anew. */
      isUpdateWatchList?: boolean;
      screenTitle?: string;
    };
    STAddWatchListOnStockDetail: {
      stockAssetId: string;
      stockCode: string;
      tabName: string;
      /** The stock stands on a list already. */
      isUpdatedWatchList?: boolean;
      /** A list that was just created for it. */
      newCategoryId?: string;
    };
  }
}

const creating = () => import('./screens/createPriceAlert');

export const stockFollowRoutes = defineRoutes(texts, {
  STPriceAlertButton: () =>
    import('./components/alerts/STPriceAlertButton').then((m) => m.STPriceAlertButton),
  STPriceAlertSuggestion: () =>
    import('./components/alerts/STPriceAlertSuggestion').then((m) => m.STPriceAlertSuggestion),
  STFRSPortfolioPriceAlerts: () =>
    import('./components/alerts/STFRSPortfolioPriceAlerts').then((m) => m.STFRSPortfolioPriceAlerts),
  STCreatePriceAlertRiseAbove: () => creating().then((m) => m.STCreatePriceAlertRiseAbove),
  STCreatePriceAlertDropBelow: () => creating().then((m) => m.STCreatePriceAlertDropBelow),
  STCreatePriceAlertMoveAbove: () => creating().then((m) => m.STCreatePriceAlertMoveAbove),
  STCreatePriceAlertMoveBelow: () => creating().then((m) => m.STCreatePriceAlertMoveBelow),
  STCreatePriceAlertProfitAt: () => creating().then((m) => m.STCreatePriceAlertProfitAt),
  STCreatePriceAlertLossAt: () => creating().then((m) => m.STCreatePriceAlertLossAt),
  STCreatePriceAlertSuccess: () =>
    import('./screens/STCreatePriceAlertSuccess').then((m) => m.STCreatePriceAlertSuccess),
  STCreatePriceAlertStockListing: () =>
    import('./screens/STCreatePriceAlertStockListing').then((m) => m.STCreatePriceAlertStockListing),
  STPriceAlertListCreated: () =>
    import('./screens/STPriceAlertListCreated').then((m) => m.STPriceAlertListCreated),
  STWatchListButton: () => import('./components/lists/STWatchListButton').then((m) => m.STWatchListButton),
  STPortfolioWatchList: () =>
    import('./components/lists/STPortfolioWatchList').then((m) => m.STPortfolioWatchList),
  STListOfAllWatchListScreen: () =>
    import('./screens/STListOfAllWatchListScreen').then((m) => m.STListOfAllWatchListScreen),
  STWatchListDetailScreen: () =>
    import('./screens/STWatchListDetailScreen').then((m) => m.STWatchListDetailScreen),
  STAddStockToWatchListScreen: () =>
    import('./screens/STAddStockToWatchListScreen').then((m) => m.STAddStockToWatchListScreen),
  STAddWatchListOnStockDetail: () =>
    import('./screens/STAddWatchListOnStockDetail').then((m) => m.STAddWatchListOnStockDetail),
});
