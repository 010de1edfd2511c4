import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  getCredentials,
  KEYCHAIN_KEY_ACCESS_TOKEN,
  KEYCHAIN_KEY_REFRESH_TOKEN,
  loadStorage,
  removeCredentials,
  saveStorage,
  STORAGE_USER_ID,
} from '@/core/config';
import { client, EndPointContext, getNewToken, SessionEnded, type ApiError } from '@/core/graphql';
import { FIREBASE_DOMAIN, goToGiftSA, useInitialLink } from '@/core/links';
import { navigate, navigationRef, resetTo } from '@/core/navigation';
import { checkZLPUserLogged, GET_BASIC_USER_INFO, useOnLoginSuccess } from '@/core/session';
import { getSystemMaintenance } from '@/core/system';
import { store, useAppSelector } from '@/core/state';
import { describeFailure, showApiError } from '@/core/toast';
import { useLogOpenApp } from '@/core/tracking';
import { inFront, inTime, isAway } from '@/core/utils';

/** The services that know the link may say nothing. What is found later still opens. */
const LINK_PATIENCE = 2000;

const isGiftLink = (link: string | undefined): link is string =>
  !!link?.includes(`${FIREBASE_DOMAIN}/gift-sa/`);

const leadOn = (link: string | undefined) =>
  isGiftLink(link) ? goToGiftSA(link) : navigate('WelcomeScreen');

const shownScreen = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : 'FlashScreen');

/** A connection that returns, or a link that is found late, may only lead on from where it disturbs nobody. */
const mayDecide = () =>
  !store.getState().user?.id && ['FlashScreen', 'WelcomeScreen'].includes(shownScreen() ?? '');

/** Whoever isn't signed in sees a gift as soon as its link is found. */
const showLateGift = (link: string | undefined) => {
  if (isGiftLink(link) && mayDecide()) goToGiftSA(link);
};

interface Failure {
  /** Why the server gives no customer; nothing when it hasn't answered. */
  refusal?: string;
}

const storedSession = async () => {
  const [accessToken, userId] = await Promise.all([
    getCredentials(KEYCHAIN_KEY_ACCESS_TOKEN),
    loadStorage(STORAGE_USER_ID),
  ]);
  if (!accessToken) return undefined;
  if (!userId) {
    await removeCredentials(KEYCHAIN_KEY_ACCESS_TOKEN);
    await removeCredentials(KEYCHAIN_KEY_REFRESH_TOKEN);
    return undefined;
  }
  return { accessToken, userId, refreshToken: await getCredentials(KEYCHAIN_KEY_REFRESH_TOKEN) };
};

/** Renews the stored session's tokens and reads its customer. */
const resume = async ({
  accessToken,
  refreshToken,
  userId,
}: NonNullable<Awaited<ReturnType<typeof storedSession>>>) => {
  await getNewToken({ accessToken, refreshToken: refreshToken ?? '' });
  const { data } = await client.query({
    query: GET_BASIC_USER_INFO,
    context: { endPoint: EndPointContext.APP },
    fetchPolicy: 'no-cache',
  });
  const user = data?.me;
  if (!user) throw new Error('no customer for the stored session');
  if (user.id && user.id !== userId) void saveStorage(STORAGE_USER_ID, user.id);
  return user;
};

/**
 * Decides, as soon as there is a connection, where the app goes from its first screen. A customer whose session could
 * not be resumed stays there, and can try again.
 */
export const useStartDecision = () => {
  const isConnected = useAppSelector((state) => state.appSetting.isConnected);
  const logOpenApp = useLogOpenApp();
  const findInitialLink = useInitialLink();
  const onLoginSuccess = useOnLoginSuccess();
  const lastDecision = useRef(Promise.resolve());
  const [failed, setFailed] = useState<Failure>();
  const [attempt, setAttempt] = useState(1);
  const lastAttempt = useRef(attempt);

  const retry = () => setAttempt((before) => before + 1);

  const decide = useEffectEvent(async (isRetry: boolean) => {
    setFailed(undefined);
    if (!isRetry) logOpenApp();
    const isFirst = shownScreen() === 'FlashScreen';
    // An iPhone that a push has started behind its lock tells no secrets before the customer is there.
    if (isAway()) await getCredentials(KEYCHAIN_KEY_ACCESS_TOKEN).catch(inFront);
    const isInWallet = await checkZLPUserLogged(retry);
    // Whoever was on the welcome screen may have begun to sign in.
    if (!isFirst && !mayDecide()) return;
    if (isInWallet) return resetTo('ZLPHomeScreen');
    const search = findInitialLink();
    const link = await inTime(() => search, LINK_PATIENCE).catch(() => undefined);
    const leadGuestOn = () => {
      if (!link) search.then(showLateGift, () => undefined);
      leadOn(link);
    };
    try {
      const session = await storedSession().catch(() => undefined);
      if (!session) return leadGuestOn();
      // Has it there when the customer is known.
      import('./signInLoads').catch(() => undefined);
      const user = await resume(session);
      void getSystemMaintenance();
      await onLoginSuccess({ user, method: 'phone', ip_address: user.ip_address ?? '' });
    } catch (error) {
      if (error instanceof SessionEnded) return leadGuestOn();
      showApiError(error);
      setFailed({ refusal: (error as ApiError).graphQLErrors && describeFailure(error) });
    }
  });

  useEffect(() => {
    const isRetry = lastAttempt.current !== attempt;
    lastAttempt.current = attempt;
    if (!isConnected) return;
    // A connection that returns during a decision may have come too late for it: the next one follows.
    lastDecision.current = lastDecision.current.then(() => (mayDecide() ? decide(isRetry) : undefined));
  }, [isConnected, attempt]);

  return { hasFailed: !!failed, refusal: failed?.refusal, retry };
};
