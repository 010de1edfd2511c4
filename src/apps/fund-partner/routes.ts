import { defineRoutes, type RouteName } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    /** `fromScreen`: where the opening returns to. */
    MFOpenDCAccountIntroduce: { fromScreen: RouteName };
    MFOpenDCAccount: { fromScreen: RouteName };
    MFOpenDCAccountLiveSelfie: undefined;
    MFOpenDCAccountSignContract: undefined;
    MFOpenDCAccountOTP: undefined;
    MFOpenDCAccountSuccess: undefined;
    MFOpenDCAccountWaitingScreen: undefined;
    /** Funds are named by the partner's ids. */
    MFDCBuyInputScreen: { id: string };
    MFDCBuyConfirmScreen: { id: string; amount: number };
    MFDCPaymentInfoScreen: { id: string };
    MFDCBuyOrderDetailScreen: { orderId: string };
    MFDCSellInputScreen: { fundId: string };
    /** `accountId`: the fund. `amount`: units. */
    MFDCSellConfirmScreen: { accountId: string; amount: number; percent?: number };
    MFDCSellOrderDetailScreen: { orderId: string };
    MFDCRequestUpgradeLimitScreen: undefined;
    /** `accountId`: what the customer has of the fund with us. */
    MFDCAccountDetailScreen: { fundId: string; accountId?: string };
    MFDCAccountOrderHistoryScreen: { portfolioId?: string; accountId?: string };
  }
}

export const fundPartnerRoutes = defineRoutes(texts, {
  MFOpenDCAccountIntroduce: () =>
    import('./screens/MFOpenDCAccountIntroduce').then((m) => m.MFOpenDCAccountIntroduce),
  MFOpenDCAccount: () => import('./screens/MFOpenDCAccount').then((m) => m.MFOpenDCAccount),
  MFOpenDCAccountLiveSelfie: () =>
    import('./screens/MFOpenDCAccountLiveSelfie').then((m) => m.MFOpenDCAccountLiveSelfie),
  MFOpenDCAccountSignContract: () =>
    import('./screens/MFOpenDCAccountSignContract').then((m) => m.MFOpenDCAccountSignContract),
  MFOpenDCAccountOTP: () => import('./screens/MFOpenDCAccountOTP').then((m) => m.MFOpenDCAccountOTP),
  MFOpenDCAccountSuccess: () =>
    import('./screens/MFOpenDCAccountSuccess').then((m) => m.MFOpenDCAccountSuccess),
  MFOpenDCAccountWaitingScreen: () =>
    import('./screens/MFOpenDCAccountWaitingScreen').then((m) => m.MFOpenDCAccountWaitingScreen),
  MFDCBuyInputScreen: {
    screen: () => import('./screens/MFDCBuyInputScreen').then((m) => m.MFDCBuyInputScreen),
    subject: 'id',
  },
  MFDCBuyConfirmScreen: {
    screen: () => import('./screens/MFDCBuyConfirmScreen').then((m) => m.MFDCBuyConfirmScreen),
    subject: 'id',
  },
  MFDCPaymentInfoScreen: {
    screen: () => import('./screens/MFDCPaymentInfoScreen').then((m) => m.MFDCPaymentInfoScreen),
    subject: 'id',
  },
  MFDCBuyOrderDetailScreen: {
    screen: () => import('./screens/MFDCBuyOrderDetailScreen').then((m) => m.MFDCBuyOrderDetailScreen),
    subject: 'orderId',
  },
  MFDCSellInputScreen: {
    screen: () => import('./screens/MFDCSellInputScreen').then((m) => m.MFDCSellInputScreen),
    subject: 'fundId',
  },
  MFDCSellConfirmScreen: {
    screen: () => import('./screens/MFDCSellConfirmScreen').then((m) => m.MFDCSellConfirmScreen),
    subject: 'accountId',
  },
  MFDCSellOrderDetailScreen: {
    screen: () => import('./screens/MFDCSellOrderDetailScreen').then((m) => m.MFDCSellOrderDetailScreen),
    subject: 'orderId',
  },
  MFDCRequestUpgradeLimitScreen: () =>
    import('./screens/MFDCRequestUpgradeLimitScreen').then((m) => m.MFDCRequestUpgradeLimitScreen),
  MFDCAccountDetailScreen: {
    screen: () => import('./screens/MFDCAccountDetailScreen').then((m) => m.MFDCAccountDetailScreen),
    subject: ['fundId', 'accountId'],
  },
  MFDCAccountOrderHistoryScreen: {
    screen: () =>
      import('./screens/MFDCAccountOrderHistoryScreen').then((m) => m.MFDCAccountOrderHistoryScreen),
    subject: ['portfolioId', 'accountId'],
  },
});
