export { FSProductIcon as OnboardingV2SA } from './FSProductIcon';
