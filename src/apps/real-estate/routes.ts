import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    REIntroScreen: undefined;
    RETradingScreen: undefined;
    RETradingPropertyDetailScreen: undefined;
    RETradingInvestmentToSellScreen: undefined;
    RETradingManagementScreen: undefined;
    RETradingBuyInputScreen: undefined;
    RETradingBuyConfirmScreen: undefined;
    /** `fromTradingFlow` right after the request was created. */
    RETradingBuyPaymentInfoScreen: { id: string; fromTradingFlow?: boolean };
    RETradingRequestDetailScreen: undefined;
    RETradingSellInputScreen: undefined;
    RETradingSellConfirmScreen: undefined;
    RETradingSellSuccessScreen: { id: string };
    REPackageListingScreen: undefined;
    REPackageDetailScreen: { id: string };
    REPackageInstallmentScreen: undefined;
    REPackageInterestScreen: undefined;
    REPackageManagementFeeScreen: undefined;
    RETransactionHistoryScreen: undefined;
    /** In dong; `amount` is the total, the reward included. */
    REInstallmentPaymentInfoScreen: {
      /** The package's id; `packageId` is what the transfer must say. */
      id?: string;
      /** What is paid for. */
      transactionId?: string;
      amount?: number;
      rewardAmount?: number;
      packageId?: string;
    };
  }
}

export const realEstateRoutes = defineRoutes(texts, {
  REIntroScreen: () => import('./screens/REIntroScreen').then((m) => m.REIntroScreen),
  RETradingScreen: () => import('./screens/RETradingScreen').then((m) => m.RETradingScreen),
  RETradingPropertyDetailScreen: () =>
    import('./screens/RETradingPropertyDetailScreen').then((m) => m.RETradingPropertyDetailScreen),
  RETradingInvestmentToSellScreen: () =>
    import('./screens/RETradingInvestmentToSellScreen').then((m) => m.RETradingInvestmentToSellScreen),
  RETradingManagementScreen: () =>
    import('./screens/RETradingManagementScreen').then((m) => m.RETradingManagementScreen),
  RETradingBuyInputScreen: () =>
    import('./screens/RETradingBuyInputScreen').then((m) => m.RETradingBuyInputScreen),
  RETradingBuyConfirmScreen: () =>
    import('./screens/RETradingBuyConfirmScreen').then((m) => m.RETradingBuyConfirmScreen),
  RETradingBuyPaymentInfoScreen: {
    screen: () =>
      import('./screens/RETradingBuyPaymentInfoScreen').then((m) => m.RETradingBuyPaymentInfoScreen),
    animation: 'slide_from_bottom',
    subject: 'id',
  },
  RETradingRequestDetailScreen: () =>
    import('./screens/RETradingRequestDetailScreen').then((m) => m.RETradingRequestDetailScreen),
  RETradingSellInputScreen: () =>
    import('./screens/RETradingSellInputScreen').then((m) => m.RETradingSellInputScreen),
  RETradingSellConfirmScreen: () =>
    import('./screens/RETradingSellConfirmScreen').then((m) => m.RETradingSellConfirmScreen),
  RETradingSellSuccessScreen: {
    screen: () => import('./screens/RETradingSellSuccessScreen').then((m) => m.RETradingSellSuccessScreen),
    subject: 'id',
  },
  REPackageListingScreen: () =>
    import('./screens/REPackageListingScreen').then((m) => m.REPackageListingScreen),
  REPackageDetailScreen: {
    screen: () => import('./screens/REPackageDetailScreen').then((m) => m.REPackageDetailScreen),
    subject: 'id',
  },
  REPackageInstallmentScreen: () =>
    import('./screens/REPackageInstallmentScreen').then((m) => m.REPackageInstallmentScreen),
  REPackageInterestScreen: () =>
    import('./screens/REPackageInterestScreen').then((m) => m.REPackageInterestScreen),
  REPackageManagementFeeScreen: () =>
    import('./screens/REPackageManagementFeeScreen').then((m) => m.REPackageManagementFeeScreen),
  RETransactionHistoryScreen: () =>
    import('./screens/RETransactionHistoryScreen').then((m) => m.RETransactionHistoryScreen),
  REInstallmentPaymentInfoScreen: {
    screen: () =>
      import('./screens/REInstallmentPaymentInfoScreen').then((m) => m.REInstallmentPaymentInfoScreen),
    animation: 'slide_from_bottom',
    subject: ['id', 'packageId'],
  },
});
