/*
 * Declares the screens of the stock portfolio and the parts of it that other features draw. The
 * types widen the navigation's own interfaces, so that params are checked wherever a screen is
 * named; the values tie the same names to loaders. Each loader imports its module when it is
 * called, which keeps the screens out of the code that merely lists the routes. A new screen needs
 * both an entry in the types and one in the routes.
 */
import type { StockAccount } from '@/core/constants/stock';
import { defineParts, defineRoutes, type RouteName } from '@/core/navigation';
import type { PartnerMovement, PartnerTransfer } from '@/core/securities';
import { texts } from './texts';

/**
 * These interfaces merge with those the navigation module declares, so a name here must not clash
 * with another feature's.
 */
declare module '@/core/navigation' {
  interface RouteParams {
    /** They name a tab of an account, which then opens. */
    STPortfolioScreen: { accountType?: string; tabIndex?: number; accountId?: string } | undefined;
    /** `accountId`: of a sub-account at the partner its number. */
    STPortfolioDetailScreen: { accountType: StockAccount; tabIndex?: number; accountId?: string };
    /** The account and the kind of history that open. `accountId`: a sub-account's number. */
    STHistoryScreen: { accountId: string; kind: 'orders' | 'transfers' | 'money' } | undefined;
    STTerminationReports: undefined;
    /**
     * Unlike the params of `STPortfolioScreen`, these aren't joined with undefined: the type asks
     * for an object, though it may be empty.
     */
    STFRSDepositInfo: { from_screen?: RouteName };
    STRodizoTransactionByCodeScreen: { code: string; subAccountNo: string };
    /**
     * The movement itself travels in the params, along with the number of the main sub-account
     * where it is known.
     */
    STRodizoCashTransactionDetailScreen: PartnerMovement & { mainSubAccountNo?: string | null };
    STRodizoStockInternalTransferDetailScreen: PartnerTransfer & { title: string };
  }

  // `object` names no props, so the type checker doesn't tell callers which ones these parts take.
  interface PartProps {
    STPortfolioMyStock: object;
    STPortfolioMyStocListkItem: object;
  }
}

export const stockPortfolioRoutes = defineRoutes(texts, {
  STPortfolioScreen: {
    screen: () => import('./screens/STPortfolioScreen').then((m) => m.STPortfolioScreen),
    button: 'st_full',
    subject: [],
  },
  STPortfolioDetailScreen: {
    // The module has a named export and the loader picks it out, so renaming the component means
    // changing this line too.
    screen: () => import('./screens/STPortfolioDetailScreen').then((m) => m.STPortfolioDetailScreen),
    button: 'st_full',
    subject: 'accountId',
  },
  STHistoryScreen: {
    screen: () => import('./screens/STHistoryScreen').then((m) => m.STHistoryScreen),
    // A tab, which goes to the account by itself.
    subject: [],
  },
  STTerminationReports: () => import('./screens/STTerminationReports').then((m) => m.STTerminationReports),
  STRodizoTransactionByCodeScreen: {
    // The code alone wouldn't tell two pages apart, as the same share can lie on several
    // sub-accounts; so the number belongs to the subject.
    screen: () =>
      import('./screens/STRodizoTransactionByCodeScreen').then((m) => m.STRodizoTransactionByCodeScreen),
    subject: ['code', 'subAccountNo'],
  },
  // Shares a module with the transfer's details below, so loading one brings the code of both.
  STRodizoCashTransactionDetailScreen: () =>
    import('./screens/partnerDetails').then((m) => m.STRodizoCashTransactionDetailScreen),
  STRodizoStockInternalTransferDetailScreen: () =>
    import('./screens/partnerDetails').then((m) => m.STRodizoStockInternalTransferDetailScreen),
  STFRSDepositInfo: {
    screen: () => import('./screens/STFRSDepositInfo').then((m) => m.STFRSDepositInfo),
    button: 'st_full',
  },
});

/** What other features' screens show of this one. */
export const stockPortfolioParts = defineParts(texts, {
  STPortfolioMyStock: () =>
    import('./components/holdings/STPortfolioMyStock').then((m) => m.STPortfolioMyStock),
  STPortfolioMyStocListkItem: () =>
    import('./components/holdings/STPortfolioMyStocListkItem').then((m) => m.STPortfolioMyStocListkItem),
});
