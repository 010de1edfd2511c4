import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

type Contact = 'phone' | 'email';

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
    SettingScreen: undefined;
    MenuScreen: undefined;
  }
}

export const accountRoutes = defineRoutes(texts, {});
