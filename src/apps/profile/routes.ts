import type { AsPartnerStep } from '@/core/kyc';
import { defineRoutes, type RouteName } from '@/core/navigation';
import { texts } from './texts';

/** Where the change of the bank account began. */
type BankOrigin =
  'home' | 'withdraw_conditions' | 'st_withdraw_success' | 'real_estate' | 'update_info' | 'default';

interface WithdrawConditions {
  /** Takes the place of the conditions once they are met. */
  nextScreen: RouteName;
  otherParams?: object;
  /** The contract is no condition. */
  hideSignContract?: boolean;
  fromScreen?: string;
}

declare module '@/core/navigation' {
  interface RouteParams {
    MenuScreen: undefined;
    SettingScreen: undefined;
    LanguageSwitchScreen: undefined;
    AboutAppScreen: undefined;
    FeedbackAppScreen: undefined;
    UserProfileScreen: undefined;
    UserContractScreen: undefined;
    UpdatePasswordScreen: undefined;
    UpdatePhoneScreen: undefined;
    UpdatePhoneInputScreen: (AsPartnerStep & { phone?: string }) | undefined;
    UpdateEmailScreen: undefined;
    UpdateEmailInputScreen: AsPartnerStep | undefined;
    /** "verify_…": what the customer has already; else a new number or address. */
    UpdateInfoInputOTPScreen: {
      type: 'phone' | 'verify_phone' | 'email' | 'verify_email';
      input: string;
      /** The opening of a securities account to which the number belongs. */
      flow?: 'rodizo';
    };
    UpdateAddressScreen: undefined;
    UpdateAddressDoneScreen: undefined;
    UpdateBankScreen: (AsPartnerStep & { fromScreen?: BankOrigin }) | undefined;
    UpdateBankDoneScreen: { fromScreen?: BankOrigin } | undefined;
    WithdrawConditionsScreen: WithdrawConditions;
  }
}

export const profileRoutes = defineRoutes(texts, {
  MenuScreen: () => import('./screens/MenuScreen').then((m) => m.MenuScreen),
  SettingScreen: () => import('./screens/SettingScreen').then((m) => m.SettingScreen),
  LanguageSwitchScreen: () => import('./screens/LanguageSwitchScreen').then((m) => m.LanguageSwitchScreen),
  AboutAppScreen: () => import('./screens/AboutAppScreen').then((m) => m.AboutAppScreen),
  FeedbackAppScreen: () => import('./screens/FeedbackAppScreen').then((m) => m.FeedbackAppScreen),
  UserProfileScreen: () => import('./screens/UserProfileScreen').then((m) => m.UserProfileScreen),
  UserContractScreen: () => import('./screens/UserContractScreen').then((m) => m.UserContractScreen),
  UpdatePasswordScreen: () => import('./screens/UpdatePasswordScreen').then((m) => m.UpdatePasswordScreen),
  UpdatePhoneScreen: () => import('./screens/UpdatePhoneScreen').then((m) => m.UpdatePhoneScreen),
  UpdatePhoneInputScreen: () =>
    import('./screens/UpdatePhoneInputScreen').then((m) => m.UpdatePhoneInputScreen),
  UpdateEmailScreen: () => import('./screens/UpdateEmailScreen').then((m) => m.UpdateEmailScreen),
  UpdateEmailInputScreen: () =>
    import('./screens/UpdateEmailInputScreen').then((m) => m.UpdateEmailInputScreen),
  UpdateInfoInputOTPScreen: () =>
    import('./screens/UpdateInfoInputOTPScreen').then((m) => m.UpdateInfoInputOTPScreen),
  UpdateAddressScreen: () => import('./screens/UpdateAddressScreen').then((m) => m.UpdateAddressScreen),
  UpdateAddressDoneScreen: () =>
    import('./screens/UpdateAddressDoneScreen').then((m) => m.UpdateAddressDoneScreen),
  UpdateBankScreen: () => import('./screens/UpdateBankScreen').then((m) => m.UpdateBankScreen),
  UpdateBankDoneScreen: () => import('./screens/UpdateBankDoneScreen').then((m) => m.UpdateBankDoneScreen),
  WithdrawConditionsScreen: () =>
    import('./screens/WithdrawConditionsScreen').then((m) => m.WithdrawConditionsScreen),
});
