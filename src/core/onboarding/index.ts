export { handleOpenAiOnboarding, handleOpenOnboarding, handleOpenReferral } from './open';
export {
  getOnboardingProduct,
  getSkipOnboarding,
  saveOnboardingProduct,
  saveSkipOnboarding,
} from './product';
