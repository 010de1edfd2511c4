import { HOME_NON_INVEST_WALKTHROUGH, IS_SEEN_AI_INTRODUCTION, loadStorage } from '../config';
import { navigate } from '../navigation';
import { store } from '../state';
import { setSeenIntro } from '../state/slices/aiChat';
import { ownAccountOf } from '../stock/accountStates';
import { getOnboardingProduct, getSkipOnboarding } from './product';

const INTRODUCTION_DELAY = 500;

const isInvested = () => store.getState().user?.status === 'invested';

/** Lets a customer who has neither invested nor chosen a first product choose one. */
export const handleOpenOnboarding = async (): Promise<void> => {
  const product = await getOnboardingProduct();
  if (isInvested() || product || (await getSkipOnboarding())) return;
  navigate('OnboardingSelectProductScreen');
};

export const handleOpenReferral = () => navigate('ReferralInputScreen');

/** With an own fractional-share account the notice that these end comes first. */
const isNoticeOutstanding = (hasNotice?: boolean) => {
  const { appSetting, stock } = store.getState();
  return !appSetting.isSeenTurnOffFRS && !!hasNotice && ownAccountOf(stock) === 'ready';
};

/** Whether the customer knows the home by now: its walkthrough was shown, or it is the one of investors. */
const isIntroductionDue = async () => {
  const [walkthrough, seen] = await Promise.all([
    loadStorage(HOME_NON_INVEST_WALKTHROUGH),
    loadStorage(IS_SEEN_AI_INTRODUCTION),
  ]);
  store.dispatch(setSeenIntro(seen === 'true'));
  return seen !== 'true' && (!!walkthrough || isInvested());
};

/**
 * Introduces the AI assistant once, when the onboarding is settled.
 * @param enabled whether the introduction may open by itself
 * @param checkFrs whether the notice that fractional shares end is switched on
 */
export const handleOpenAiOnboarding = async (enabled?: boolean, checkFrs?: boolean): Promise<void> => {
  if (!enabled || !store.getState().aiChat.isEnabledZaloAiChat || isNoticeOutstanding(checkFrs)) return;
  if (!(await isIntroductionDue())) return;
  const [isSkipped, product] = await Promise.all([getSkipOnboarding(), getOnboardingProduct()]);
  if (isInvested() || isSkipped || product)
    setTimeout(() => navigate('AIChatOnboardingScreen'), INTRODUCTION_DELAY);
};
