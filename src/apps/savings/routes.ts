import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

/** An order on its way through the payment: a flexible package's `id`, or a term transaction's `pid`. */
interface OrderReference {
  id: string;
  type: string;
}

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

export const savingsRoutes = defineRoutes(texts, {});
