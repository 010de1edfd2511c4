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
});
