import { defineRoutes } from '@/core/navigation';
import type { OrderReference } from '@/core/savings';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    OnboardingSavingScreen: undefined;
    OnBoardingTermSelectionScreen: undefined;
    OnboardingSADepositScreen: undefined;
    OnboardingSAConfirmScreen: undefined;
    SavingsOnboardingScreen: undefined;
    OnboardingSAPaymentScreen: OrderReference;
  }
}

export const savingsRoutes = defineRoutes(texts, {
  OnboardingSavingScreen: () =>
    import('./screens/OnboardingSavingScreen').then((m) => m.OnboardingSavingScreen),
  OnBoardingTermSelectionScreen: () =>
    import('./screens/OnBoardingTermSelectionScreen').then((m) => m.OnBoardingTermSelectionScreen),
  OnboardingSADepositScreen: () =>
    import('./screens/OnboardingSADepositScreen').then((m) => m.OnboardingSADepositScreen),
  OnboardingSAConfirmScreen: () =>
    import('./screens/OnboardingSAConfirmScreen').then((m) => m.OnboardingSAConfirmScreen),
  SavingsOnboardingScreen: () =>
    import('./screens/SavingsOnboardingScreen').then((m) => m.SavingsOnboardingScreen),
  SavingsChallengeScreen: () =>
    import('./screens/SavingsChallengeScreen').then((m) => m.SavingsChallengeScreen),
});
