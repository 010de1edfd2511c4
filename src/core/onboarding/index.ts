export { handleOpenAiOnboarding, handleOpenOnboarding, handleOpenReferral } from './open';
export {
  getOnboardingProduct,
  getSkipOnboarding,
  isHomeProduct,
  saveOnboardingProduct,
  saveSkipOnboarding,
} from './product';
