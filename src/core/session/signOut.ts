import { analytics } from '@/platform/analytics';
import {
  clearStorage,
  KEYCHAIN_KEY_ACCESS_TOKEN,
  KEYCHAIN_KEY_ORDER_PAGES,
  KEYCHAIN_KEY_REFRESH_TOKEN,
  removeCredentials,
} from '../config';
import { appGraphql, client, EndPointContext, getNewToken, isRefused, type ApiError } from '../graphql';
import { navigationRef, resetTo } from '../navigation';
import { store } from '../state';
import { resetUser } from '../support-chat';
import { t } from '../texts';
import { showEndOfSession } from '../toast';
import { logEvent } from '../tracking';
import { clearCustomer } from '../user';
import { applyTheme } from './applyTheme';
import { changeSession, watchSession } from './current';
import { resetPinCode } from './relock';

const SIGN_OUT = appGraphql(`mutation { signout(input: {}) }`);

/** The request is built a moment later, when the phone may have forgotten the token. */
const sendSignOut = (accessToken: string) => {
  const headers = accessToken ? { authorization: `Bearer ${accessToken}` } : {};
  return client.mutate({ mutation: SIGN_OUT, context: { endPoint: EndPointContext.APP, headers } });
};

/** An access token that has expired is renewed once, so that nobody goes on with the session. */
const endAtServer = async (mayRenew = false) => {
  try {
    await sendSignOut(store.getState().auth.accessToken).catch(async (error: unknown) => {
      if (!mayRenew || !isRefused(error)) throw error;
      await sendSignOut(await getNewToken());
    });
  } catch (error) {
    const [first] = (error as ApiError).graphQLErrors ?? [];
    logEvent('received_errors', { error_message: first?.message, screen_name: 'HomeScreen' });
  }
};

const tellServices = () => {
  try {
    resetUser();
    void analytics.setUserId(null);
  } catch {
    // A service that fails keeps nobody signed in.
  }
};

let removal: Promise<unknown> = Promise.resolve();

/** Ends when nothing of an earlier session is being removed any more. */
export const earlierSessionRemoved = () => removal;

const endOnPhone = () => {
  changeSession();
  applyTheme(false);
  if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name !== 'WelcomeScreen') {
    resetTo('WelcomeScreen');
  }
  resetPinCode();
  tellServices();
  removal = Promise.allSettled([
    clearStorage(),
    removeCredentials(KEYCHAIN_KEY_ACCESS_TOKEN),
    removeCredentials(KEYCHAIN_KEY_REFRESH_TOKEN),
    removeCredentials(KEYCHAIN_KEY_ORDER_PAGES),
  ]);
  clearCustomer().catch(() => undefined);
};

let running: { isCurrent: () => boolean; done: Promise<void> } | undefined;

/** Ends the session: at the server as far as that works, on this phone always. */
export const logout = (): Promise<void> => {
  if (running?.isCurrent()) return running.done;
  const isCurrent = watchSession();
  const done = endAtServer(true).then(() => (isCurrent() ? endOnPhone() : undefined));
  running = { isCurrent, done };
  return done;
};

/** The server no longer takes the session's tokens, so the phone does not wait for its answer. */
export const endExpiredSession = () => {
  const isLeaving = running?.isCurrent();
  void endAtServer();
  endOnPhone();
  if (!isLeaving) showEndOfSession(t('error_toast.session_expired'));
};
