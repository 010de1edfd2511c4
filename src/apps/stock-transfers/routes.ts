import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

interface Moved {
  /** In dong. */
  amount: number;
  transactionId: string;
}

declare module '@/core/navigation' {
  interface RouteParams {
    STFRSWithdrawalInputPinCode: { amount: number };
    STFRSWithdrawalSuccess: Moved;
    STFRSWithdrawalToFSInputPinCode: { amount: number };
    STFRSWithdrawToFSSuccess: Moved;
    STFRSDepositInputPinCode: { amount: number };
    STFRSDepositStatus: {
      status?: 'success' | 'error' | 'pending';
      /** In dong. */
      depositedAmount?: number;
      transactionId?: string;
      /** A text's key. */
      errorMessage?: string;
    };
  }
}

export const stockTransfersRoutes = defineRoutes(texts, {
  STFRSWithdrawal: () => import('./screens/STFRSWithdrawal').then((m) => m.STFRSWithdrawal),
  STFRSWithdrawalInputPinCode: () =>
    import('./screens/STFRSWithdrawalInputPinCode').then((m) => m.STFRSWithdrawalInputPinCode),
  STFRSWithdrawalSuccess: () =>
    import('./screens/STFRSWithdrawalSuccess').then((m) => m.STFRSWithdrawalSuccess),
  STFRSWithdrawToFS: () => import('./screens/STFRSWithdrawToFS').then((m) => m.STFRSWithdrawToFS),
  STFRSWithdrawalToFSInputPinCode: () =>
    import('./screens/STFRSWithdrawalToFSInputPinCode').then((m) => m.STFRSWithdrawalToFSInputPinCode),
  STFRSWithdrawToFSSuccess: () =>
    import('./screens/STFRSWithdrawToFSSuccess').then((m) => m.STFRSWithdrawToFSSuccess),
  STFRSDepositFromSaving: () =>
    import('./screens/STFRSDepositFromSaving').then((m) => m.STFRSDepositFromSaving),
  STFRSDepositInputPinCode: () =>
    import('./screens/STFRSDepositInputPinCode').then((m) => m.STFRSDepositInputPinCode),
  STFRSDepositStatus: () => import('./screens/STFRSDepositStatus').then((m) => m.STFRSDepositStatus),
});
