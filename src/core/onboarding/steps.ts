import type { RouteName } from '../navigation';

/** What a new customer passes on the way to a first order. Going back from its payment does not return there. */
export const FIRST_RUN_STEPS: readonly RouteName[] = [
  'ReferralInputScreen',
  'FindReferralCodeScreen',
  'InputReferralCodeScreen',
  'ReferrerScreen',
  'ProductTypeSelectionScreen',
  'ProductDescriptionScreen',
  'ProductSuggestionScreen',
  'OnboardingTSSelectionScreen',
  'OnboardingTSSuggestionScreen',
  'OnboardingMFStrategyScreen',
  'OnboardingMFSelectionScreen',
  'OnboardingMFSuggestionScreen',
];
