import { useCallback, useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { appLinks, type DynamicLink } from '@/platform/app-links';
import { engagement } from '@/platform/engagement';
import { push, type PushMessage } from '@/platform/push';
import { supportChat } from '@/platform/support-chat';
import { store } from '../state';
import { useLogEvent, withoutToken } from '../tracking';
import { FIREBASE_DOMAIN, FRESH_CHAT_DEEP_LINK } from './constants';
import { GIFT, handleDynamicLink } from './dynamicLinks';
import { handleLaunchUrl, isDynamicLink, isForApp, isUnlocked, openWhenUnlocked, parkLink } from './launch';

const isSignedIn = () => !!store.getState().user?.id;

/** A query that says what to open stays; any other is dropped. */
const parkedForm = (url: string) => (/deep_link_value=|extract=/.test(url) ? url : url.split('?')[0]!);

const openIncoming = (url: string) => {
  if (!isForApp(url) || !url.split('?')[0]) return;
  if (isUnlocked()) handleLaunchUrl(url.split('?')[0]!, url);
  else if (isSignedIn()) parkLink(parkedForm(url));
};

/** Follows links that are opened, and pushes that are tapped, while the app runs. */
export const useHandleUrl = (): void => {
  useEffect(() => {
    const stopLinks = appLinks.onUrl(openIncoming);
    const stopPushes = push.onTapped(({ data }) => openIncoming(data.deeplink ?? ''));
    return () => {
      stopLinks();
      stopPushes();
    };
  }, []);
};

export const useDeepLink = (): void => useHandleUrl();

const openDynamic = (url: string) => {
  const isGuest = !isSignedIn();
  const isForNow = isGuest ? url.includes(GIFT) : isUnlocked();
  if (isForNow) handleDynamicLink(url);
  // A gift is shown to everybody; the sign-in that claims it leads back to it.
  if (isGuest || !isForNow) parkLink(url);
};

/** Follows dynamic links that are opened while the app runs. */
export const useFirebaseDynamicLink = (): void => {
  const logEvent = useLogEvent();

  useEffect(() => {
    const log = ({ url: link, utmParameters }: DynamicLink) => {
      // Whoever has a gift's whole address opens the gift.
      const url = link.includes(GIFT) ? withoutToken(link) : link;
      const { utm_campaign: campaign, utm_medium: medium, utm_source: source } = utmParameters;
      if (campaign || medium || source) {
        logEvent('utm_visited', { campaign, medium, source, link_firebase: url });
      }
      logEvent('open_dynamic_link', { dynamic_link: url, campaign: { medium, name: campaign, source } });
    };

    return appLinks.onUrl(async (url) => {
      if (!isDynamicLink(url)) return;
      const link = await appLinks.resolve(url, FIREBASE_DOMAIN);
      if (!link) return;
      log(link);
      openDynamic(link.url);
    });
  }, [logEvent]);
};

/** Other services tell late that a notification of theirs started the app; one of them does so as long as the app runs. */
const askServices = (message: PushMessage | undefined, isStart: boolean) => {
  const askChat = async () => {
    if (Platform.OS !== 'android' || !message) return;
    if (await supportChat.ownsPush(message.data)) openWhenUnlocked(FRESH_CHAT_DEEP_LINK);
  };
  const askEngagement = async () => openWhenUnlocked((await engagement.getLaunchUrl()) ?? '');
  askChat().catch(() => undefined);
  if (isStart) askEngagement().catch(() => undefined);
};

let hasStarted = false;

const findInitialLink = async (): Promise<string | undefined> => {
  const isStart = !hasStarted;
  hasStarted = true;
  const [launchUrl, message] = await Promise.all([
    appLinks.getLaunchUrl().catch(() => null),
    push.getLaunchMessage().catch(() => undefined),
  ]);
  const candidate = message?.data.deeplink || launchUrl || '';
  const dynamicLink = isDynamicLink(candidate)
    ? await appLinks.resolve(candidate, FIREBASE_DOMAIN)
    : undefined;
  const link = dynamicLink?.url ?? (isForApp(candidate) ? candidate : undefined);
  // A short link's server may take until the customer is through.
  if (link) openWhenUnlocked(link);
  else askServices(message, isStart);
  return link;
};

/**
 * Gives the function that finds the link which started the app, or began its screens anew, and parks it until the customer
 * is through. It is found once: when the start is decided anew, it has been dealt with.
 */
export const useInitialLink = () => {
  const isFound = useRef(false);
  return useCallback(async () => {
    if (isFound.current) return undefined;
    isFound.current = true;
    return findInitialLink();
  }, []);
};
