import { defineRoutes } from '@/core/navigation';
import type { Contact } from './routes';
import { pinTexts } from './texts/pin';

declare module '@/core/navigation' {
  interface RouteParams {
    CreatePinCodeScreen: { flow: 'sign_up' | 'setting' | 'stock' };
    /** The screen from which the customer comes, or "". */
    ForgotPinCodeScreen: { fromScreen: string };
    ForgotPinCodeOTPScreen: { input: string; type: Contact };
    ForgotPinCodeResetScreen: { type: Contact };
  }
}

export const pinRoutes = defineRoutes(pinTexts, {
  CreatePinCodeScreen: () => import('./screens/CreatePinCodeScreen').then((m) => m.CreatePinCodeScreen),
  UpdatePinCodeScreen: () => import('./screens/UpdatePinCodeScreen').then((m) => m.UpdatePinCodeScreen),
  UpdatePinCodeSuccessScreen: () =>
    import('./screens/UpdatePinCodeSuccessScreen').then((m) => m.UpdatePinCodeSuccessScreen),
  ForgotPinCodeScreen: () => import('./screens/ForgotPinCodeScreen').then((m) => m.ForgotPinCodeScreen),
  ForgotPinCodeOTPScreen: () =>
    import('./screens/ForgotPinCodeOTPScreen').then((m) => m.ForgotPinCodeOTPScreen),
  ForgotPinCodeResetScreen: () =>
    import('./screens/ForgotPinCodeResetScreen').then((m) => m.ForgotPinCodeResetScreen),
  ForceUpdatePinCodeScreen: () =>
    import('./screens/ForceUpdatePinCodeScreen').then((m) => m.ForceUpdatePinCodeScreen),
  UpgradePinCodeVerifyScreen: () =>
    import('./screens/UpgradePinCodeVerifyScreen').then((m) => m.UpgradePinCodeVerifyScreen),
  UpgradePinCodeScreen: () => import('./screens/UpgradePinCodeScreen').then((m) => m.UpgradePinCodeScreen),
  UpgradePinCodeSuccessScreen: () =>
    import('./screens/UpgradePinCodeSuccessScreen').then((m) => m.UpgradePinCodeSuccessScreen),
});
