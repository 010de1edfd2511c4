import { defineRoutes } from '@/core/navigation';
import { texts } from './texts';

declare module '@/core/navigation' {
  interface RouteParams {
    OnboardingExperienceScreen: undefined;
    OnboardingSelectProductScreen: undefined;
    OnboardingISProductScreen: undefined;
  }
}

export const onboardingV2Routes = defineRoutes(texts, {
  OnboardingExperienceScreen: () =>
    import('./screens/OnboardingExperienceScreen').then((m) => m.OnboardingExperienceScreen),
  OnboardingSelectProductScreen: () =>
    import('./screens/OnboardingSelectProductScreen').then((m) => m.OnboardingSelectProductScreen),
  OnboardingISProductScreen: () =>
    import('./screens/OnboardingISProductScreen').then((m) => m.OnboardingISProductScreen),
});
