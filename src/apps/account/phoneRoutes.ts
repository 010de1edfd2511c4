import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    UpdatePhoneScreen: undefined;
    UpdatePhoneInputScreen: { phone?: string } | undefined;
    /** "verify_phone": the number that the customer has; "phone": a new one. */
    UpdateInfoInputOTPScreen: { type: 'phone' | 'verify_phone'; input: string };
  }
}

export const phoneRoutes = defineRoutes(texts, {
  UpdatePhoneScreen: () => import('./screens/UpdatePhoneScreen').then((m) => m.UpdatePhoneScreen),
  UpdatePhoneInputScreen: () =>
    import('./screens/UpdatePhoneInputScreen').then((m) => m.UpdatePhoneInputScreen),
  UpdateInfoInputOTPScreen: () =>
    import('./screens/UpdateInfoInputOTPScreen').then((m) => m.UpdateInfoInputOTPScreen),
});
