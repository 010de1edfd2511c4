import { DocumentPath, getCollections } from '../cloud';
import {
  getCredentials,
  loadStorage,
  removeCredentials,
  removeStorage,
  ZLP_KEY_PHONE,
  ZLP_KEYCHAIN_KEY_ACCESS_TOKEN,
  ZLP_KEYCHAIN_KEY_REFRESH_TOKEN,
} from '../config';
import { resetTo } from '../navigation';
import { store } from '../state';
import { reset, saveAccessToken, savePhone } from '../state/slices/zlp';
import { resetUser } from '../support-chat';
import { answerInTime, inTime, PATIENCE, sharedAnswer } from '../utils';
import { attempt } from './loaders';
import { keepTokens, refreshToken, WalletSessionEnded } from './walletApi';

const readStored = () =>
  Promise.all([
    getCredentials(ZLP_KEYCHAIN_KEY_ACCESS_TOKEN),
    loadStorage(ZLP_KEY_PHONE),
    getCredentials(ZLP_KEYCHAIN_KEY_REFRESH_TOKEN),
  ]);

/** Nothing of the wallet's customer stays on the phone, nor what they wrote to the support. */
export const forgetWalletCustomer = async () => {
  store.dispatch(reset());
  if (await loadStorage(ZLP_KEY_PHONE)) await attempt(resetUser);
  await Promise.allSettled([
    removeStorage(ZLP_KEY_PHONE),
    removeCredentials(ZLP_KEYCHAIN_KEY_ACCESS_TOKEN),
    removeCredentials(ZLP_KEYCHAIN_KEY_REFRESH_TOKEN),
  ]);
};

const isRenewed = () => !!store.getState().zlp.accessToken;

/** A start that is tried again asks anew, as the wallet may be back, or finds the answer that came too late for the first. */
const renew = sharedAnswer(async () => {
  if (isRenewed()) return true;
  const [, phone, refresh] = await readStored();
  const tokens = await refreshToken(refresh);
  // The other answer may have come first. Customers who have signed out meanwhile stay out.
  if ((await getCredentials(ZLP_KEYCHAIN_KEY_REFRESH_TOKEN)) !== refresh || !phone) return isRenewed();
  store.dispatch(saveAccessToken(tokens.accessToken));
  store.dispatch(savePhone(phone));
  await keepTokens(phone, tokens);
  return true;
}, PATIENCE);

interface Switch {
  enable_flag?: boolean;
}
const isOn = (config?: Switch) => config?.enable_flag === true;

/** Customers who were let in before the configuration has said that the mode is off leave it then. */
const takeLateSwitch = async (config?: Switch) => {
  if (isOn(config) || !store.getState().zlp.accessToken) return;
  await forgetWalletCustomer();
  resetTo('WelcomeScreen');
};

const restore = async (onLate?: () => void): Promise<boolean> => {
  const stored = await readStored();
  if (!stored.some(Boolean)) return false;
  const config = getCollections<Switch>(DocumentPath.configs_zlp);
  // Until the configuration says something, customers who have a session may use it.
  const isOffered = await answerInTime(() => config.then(isOn));
  if (isOffered === false) {
    await forgetWalletCustomer();
    return false;
  }
  if (!stored.every(Boolean)) return false;
  const renewal = renew();
  const isRestored = await inTime(() => renewal).catch((error: unknown) => {
    if (isRenewed()) return true;
    renewal.then((isLate) => isLate && onLate?.()).catch(() => undefined);
    throw error;
  });
  if (isOffered === undefined) config.then(takeLateSwitch).catch(() => undefined);
  return isRestored;
};

/**
 * Restores the session of the wallet mode; answers whether there is one, and nothing when the wallet doesn't say. A failure
 * leaves what is stored. `onLate` is told when the wallet restores it after that.
 */
export const checkZLPUserLogged = (onLate?: () => void): Promise<boolean | undefined> =>
  restore(onLate).catch((error: unknown) => (error instanceof WalletSessionEnded ? false : undefined));
