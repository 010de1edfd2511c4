import { useCheckFRSAccessible } from '@/core/hooks';
import { navigate, replaceSteps } from '@/core/navigation';
import { store } from '@/core/state';

const STEPS = ['ReferralInputScreen', 'ReferralByCodeScreen'] as const;

/** Goes on from the question who invited the customer; back does not return to it. */
export const useLeaveQuestion = () => {
  const isStockAccessible = useCheckFRSAccessible();
  /** With a referrer, a trial tier that their code has granted is shown first. */
  return (referrerName?: string) => {
    const { appSetting, userTier } = store.getState();
    if (appSetting.appTheme === 'premium' || !isStockAccessible) return navigate('HomeScreen');
    const hasTrial = userTier.customerTieringEnableFlag && Boolean(userTier.trialTier?.name);
    if (referrerName !== undefined && hasTrial) {
      return replaceSteps(STEPS, 'TierTrialScreen', { fromScreen: 'ReferralByCodeScreen', referrerName });
    }
    return replaceSteps(STEPS, 'SignUpSuccessScreen');
  };
};
