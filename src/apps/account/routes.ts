import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

export type Contact = 'phone' | 'email';

declare module '@/core/navigation' {
  interface RouteParams {
    WelcomeScreen: undefined;
    /** "zlp_app": opened from the wallet mode, to which back does not return. */
    SignInScreen: { from?: 'mavelo_app' | 'zlp_app' } | undefined;
    SignInOTPScreen: { input: string; type: Contact };
    SignUpInputPhoneScreen: undefined;
    SignUpOTPScreen: { input: string };
    SignUpInputNameScreen: { phone: string };
    SignUpSuccessScreen: undefined;
    ForgotPasswordInputPhoneScreen: { phone?: string } | undefined;
    ForgotPasswordInputEmailScreen: { email?: string } | undefined;
    ForgotPasswordInputOTPScreen: { input: string; type: Contact };
    ForgotPasswordResetScreen: { input: string; type: Contact };
  }
}

export const accountRoutes = defineRoutes(texts, {
  SignInScreen: () => import('./screens/SignInScreen').then((m) => m.SignInScreen),
  SignInOTPScreen: {
    screen: () => import('./screens/SignInOTPScreen').then((m) => m.SignInOTPScreen),
    subject: ['input', 'type'],
  },
  SignUpInputPhoneScreen: () =>
    import('./screens/SignUpInputPhoneScreen').then((m) => m.SignUpInputPhoneScreen),
  SignUpOTPScreen: () => import('./screens/SignUpOTPScreen').then((m) => m.SignUpOTPScreen),
  SignUpInputNameScreen: () => import('./screens/SignUpInputNameScreen').then((m) => m.SignUpInputNameScreen),
  SignUpSuccessScreen: () => import('./screens/SignUpSuccessScreen').then((m) => m.SignUpSuccessScreen),
  ForgotPasswordInputPhoneScreen: () =>
    import('./screens/ForgotPasswordInputPhoneScreen').then((m) => m.ForgotPasswordInputPhoneScreen),
  ForgotPasswordInputEmailScreen: () =>
    import('./screens/ForgotPasswordInputEmailScreen').then((m) => m.ForgotPasswordInputEmailScreen),
  ForgotPasswordInputOTPScreen: () =>
    import('./screens/ForgotPasswordInputOTPScreen').then((m) => m.ForgotPasswordInputOTPScreen),
  ForgotPasswordResetScreen: () =>
    import('./screens/ForgotPasswordResetScreen').then((m) => m.ForgotPasswordResetScreen),
});
