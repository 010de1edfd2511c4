import { defineRoutes } from '@/core/navigation';
import type { FundClass } from '@/core/onboarding/funds';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    ProductTypeSelectionScreen: undefined;
    ProductDescriptionScreen: { product?: 'sa' | 'mf' | 'st' } | undefined;
    ProductSuggestionScreen: undefined;
    DepositFSFlowScreen: undefined;
    OnboardingTSSelectionScreen: undefined;
    OnboardingTSSuggestionScreen: { productPid: string; productType: string };
    OnboardingMFStrategyScreen: undefined;
    OnboardingMFSelectionScreen: { mfClass: FundClass };
    OnboardingMFSuggestionScreen: { id: string };
    OnboardingStockSuggestionScreen: undefined;
  }
}

export const onboardingRoutes = defineRoutes(texts, {
  ProductTypeSelectionScreen: () =>
    import('./screens/ProductTypeSelectionScreen').then((m) => m.ProductTypeSelectionScreen),
  ProductDescriptionScreen: () =>
    import('./screens/ProductDescriptionScreen').then((m) => m.ProductDescriptionScreen),
  ProductSuggestionScreen: () =>
    import('./screens/ProductSuggestionScreen').then((m) => m.ProductSuggestionScreen),
  DepositFSFlowScreen: () => import('./screens/DepositFSFlowScreen').then((m) => m.DepositFSFlowScreen),
  OnboardingTSSelectionScreen: () =>
    import('./screens/OnboardingTSSelectionScreen').then((m) => m.OnboardingTSSelectionScreen),
  OnboardingTSSuggestionScreen: () =>
    import('./screens/OnboardingTSSuggestionScreen').then((m) => m.OnboardingTSSuggestionScreen),
  OnboardingMFStrategyScreen: () =>
    import('./screens/OnboardingMFStrategyScreen').then((m) => m.OnboardingMFStrategyScreen),
  OnboardingMFSelectionScreen: () =>
    import('./screens/OnboardingMFSelectionScreen').then((m) => m.OnboardingMFSelectionScreen),
  OnboardingMFSuggestionScreen: () =>
    import('./screens/OnboardingMFSuggestionScreen').then((m) => m.OnboardingMFSuggestionScreen),
  OnboardingStockSuggestionScreen: () =>
    import('./screens/OnboardingStockSuggestionScreen').then((m) => m.OnboardingStockSuggestionScreen),
});
