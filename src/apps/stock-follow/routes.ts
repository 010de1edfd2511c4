import type { RouteName } from '@/core/navigation';
import { defineParts, defineRoutes } from '@/core/navigation';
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
    STListOfAllWatchListScreen: undefined;
  }

  interface PartProps {
    STPriceAlertButton: object;
    STPriceAlertSuggestion: object;
    STFRSPortfolioPriceAlerts: object;
    STWatchListButton: object;
    STPortfolioWatchList: object;
  }
}

const creating = () => import('./screens/createPriceAlert');

export const stockFollowRoutes = defineRoutes(texts, {
  STCreatePriceAlertRiseAbove: {
    screen: () => creating().then((m) => m.STCreatePriceAlertRiseAbove),
    button: 'st_chat',
    subject: 'code',
  },
  STCreatePriceAlertDropBelow: {
    screen: () => creating().then((m) => m.STCreatePriceAlertDropBelow),
    button: 'st_chat',
    subject: 'code',
  },
  STCreatePriceAlertMoveAbove: {
    screen: () => creating().then((m) => m.STCreatePriceAlertMoveAbove),
    button: 'st_chat',
    subject: 'code',
  },
  STCreatePriceAlertMoveBelow: {
    screen: () => creating().then((m) => m.STCreatePriceAlertMoveBelow),
    button: 'st_chat',
    subject: 'code',
  },
  STCreatePriceAlertProfitAt: {
    screen: () => creating().then((m) => m.STCreatePriceAlertProfitAt),
    button: 'st_chat',
    subject: 'code',
  },
  STCreatePriceAlertLossAt: {
    screen: () => creating().then((m) => m.STCreatePriceAlertLossAt),
    button: 'st_chat',
    subject: 'code',
  },
  STCreatePriceAlertSuccess: {
    screen: () => import('./screens/STCreatePriceAlertSuccess').then((m) => m.STCreatePriceAlertSuccess),
    gestureEnabled: false,
    subject: 'code',
  },
  STCreatePriceAlertStockListing: {
    screen: () =>
      import('./screens/STCreatePriceAlertStockListing').then((m) => m.STCreatePriceAlertStockListing),
    button: 'st_full',
  },
  STPriceAlertListCreated: {
    screen: () => import('./screens/STPriceAlertListCreated').then((m) => m.STPriceAlertListCreated),
    button: 'st_full',
    subject: 'code',
  },

  STListOfAllWatchListScreen: {
    screen: () => import('./screens/STListOfAllWatchListScreen').then((m) => m.STListOfAllWatchListScreen),
    button: 'st_full',
  },
  STWatchListDetailScreen: {
    screen: () => import('./screens/STWatchListDetailScreen').then((m) => m.STWatchListDetailScreen),
    button: 'st_full',
    subject: 'watchListId',
  },
  STAddStockToWatchListScreen: {
    screen: () => import('./screens/STAddStockToWatchListScreen').then((m) => m.STAddStockToWatchListScreen),
    button: 'st_full',
    subject: 'watchListId',
  },
  STAddWatchListOnStockDetail: {
    screen: () => import('./screens/STAddWatchListOnStockDetail').then((m) => m.STAddWatchListOnStockDetail),
    subject: ['stockCode', 'newCategoryId'],
  },
});

/** What other features' screens show of this one. */
export const stockFollowParts = defineParts(texts, {
  STPriceAlertButton: () =>
    import('./components/alerts/STPriceAlertButton').then((m) => m.STPriceAlertButton),
  STPriceAlertSuggestion: () =>
    import('./components/alerts/STPriceAlertSuggestion').then((m) => m.STPriceAlertSuggestion),
  STFRSPortfolioPriceAlerts: () =>
    import('./components/alerts/STFRSPortfolioPriceAlerts').then((m) => m.STFRSPortfolioPriceAlerts),
  STWatchListButton: () => import('./components/lists/STWatchListButton').then((m) => m.STWatchListButton),
  STPortfolioWatchList: () =>
    import('./components/lists/STPortfolioWatchList').then((m) => m.STPortfolioWatchList),
});
