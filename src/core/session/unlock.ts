import { keepRoom } from '../graphql';
import { useKafiEnabled } from '../hooks';
import { handleLaunchUrl, openers, takeParkedLink } from '../links';
import { navigate, resetTo } from '../navigation';
import { visitAgain } from '../reading';
import { setFirstTimeLogged, setIsFirstVerifyPincode, store } from '../state';
import { attempt } from './loaders';
import { startRelockTimer } from './relock';

const goHome = () => {
  resetTo('HomeScreen');
  store.dispatch(setIsFirstVerifyPincode(false));
};

/** Opens the one screen, if any, that follows the first unlock after getting in. */
const followUp = async () => {
  const { navigator, appSetting, user } = store.getState();
  if (navigator.firstTimeLogged) {
    store.dispatch(setFirstTimeLogged(false));
    navigate('ReferralInputScreen');
  } else if (appSetting.appTheme !== 'premium') {
    await attempt(user?.status === 'invested' ? openers.claimGift : openers.onboarding);
  }
};

/** Decides where the app goes once the customer is through. Only the first time leads home; later much may have changed. */
export const onUnlocked = async (): Promise<void> => {
  const { navigator, user } = store.getState();
  keepRoom(false);
  startRelockTimer();
  if (!user?.phone || !user.verified_phone) return resetTo('HomeScreen');

  const { isFirstVerifyPincode: isFirst } = navigator;
  const parkedLink = takeParkedLink();
  if (isFirst) goHome();
  else visitAgain();
  if (parkedLink) handleLaunchUrl(parkedLink);
  else if (isFirst) await followUp();
};

/** Gives what runs whenever the customer is through. */
export const useVerifyPincodeSuccess = () => {
  useKafiEnabled();
  return onUnlocked;
};
