import type { RodizoSubAccountType } from '@/core/constants/stock';
import { defineRoutes, type RouteName } from '@/core/navigation';
import { texts } from './texts';

interface Cash {
  subAccountNo: string;
  /** Whole dong. */
  amount: number;
}

interface Shares {
  subAccountNo: string;
  code: string;
  quantity: number;
}

declare module '@/core/navigation' {
  interface RouteParams {
    STRodizoDepositInfo: {
      from_screen?: RouteName;
      /** The sub-account's number. */
      accountId?: string;
      accountType?: RodizoSubAccountType;
    };
    /** "internal": for another sub-account. */
    STRodizoCashInputScreen: { subAccountNo: string; type?: 'internal' };
    STRodizoWithdrawScreen: undefined;
    STRodizoWithdrawGuideScreen: undefined;
    STRodizoWithdrawConfirmScreen: Cash;
    STRodizoOTPInputScreen: Cash & { bankId: string };
    STRodizoWithdrawSuccessScreen: undefined;
    STRodizoInternalTransferConfirmScreen: Cash;
    STRodizoTransferInternalSuccessScreen: undefined;
    STRodizoStockInternalTransferScreen: { subAccountNo: string };
    /** `quantity`: what can move at most. */
    STRodizoStockInternalTransferInputScreen: Shares;
    STRodizoStockInternalTransferConfirmScreen: Shares;
    STRodizoStockInternalTransferSuccessScreen: undefined;
  }
}

export const securitiesAccountsRoutes = defineRoutes(texts, {
  STRodizoDepositInfo: () => import('./screens/STRodizoDepositInfo').then((m) => m.STRodizoDepositInfo),
  STRodizoCashInputScreen: () =>
    import('./screens/STRodizoCashInputScreen').then((m) => m.STRodizoCashInputScreen),
  STRodizoWithdrawScreen: () =>
    import('./screens/STRodizoWithdrawScreen').then((m) => m.STRodizoWithdrawScreen),
  STRodizoWithdrawGuideScreen: () =>
    import('./screens/STRodizoWithdrawGuideScreen').then((m) => m.STRodizoWithdrawGuideScreen),
  STRodizoWithdrawConfirmScreen: () =>
    import('./screens/STRodizoWithdrawConfirmScreen').then((m) => m.STRodizoWithdrawConfirmScreen),
  STRodizoOTPInputScreen: () =>
    import('./screens/STRodizoOTPInputScreen').then((m) => m.STRodizoOTPInputScreen),
  STRodizoWithdrawSuccessScreen: () =>
    import('./screens/STRodizoWithdrawSuccessScreen').then((m) => m.STRodizoWithdrawSuccessScreen),
  STRodizoInternalTransferConfirmScreen: () =>
    import('./screens/STRodizoInternalTransferConfirmScreen').then(
      (m) => m.STRodizoInternalTransferConfirmScreen,
    ),
  STRodizoTransferInternalSuccessScreen: () =>
    import('./screens/STRodizoTransferInternalSuccessScreen').then(
      (m) => m.STRodizoTransferInternalSuccessScreen,
    ),
  STRodizoStockInternalTransferScreen: () =>
    import('./screens/STRodizoStockInternalTransferScreen').then(
      (m) => m.STRodizoStockInternalTransferScreen,
    ),
  STRodizoStockInternalTransferInputScreen: () =>
    import('./screens/STRodizoStockInternalTransferInputScreen').then(
      (m) => m.STRodizoStockInternalTransferInputScreen,
    ),
  STRodizoStockInternalTransferConfirmScreen: () =>
    import('./screens/STRodizoStockInternalTransferConfirmScreen').then(
      (m) => m.STRodizoStockInternalTransferConfirmScreen,
    ),
  STRodizoStockInternalTransferSuccessScreen: () =>
    import('./screens/STRodizoStockInternalTransferSuccessScreen').then(
      (m) => m.STRodizoStockInternalTransferSuccessScreen,
    ),
});
