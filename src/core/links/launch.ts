import { setInitialUrl, store } from '../state';
import { openAppLink } from './appLinks';
import { FIREBASE_DOMAIN, HTTP, HTTPS } from './constants';
import { dynamicLinkParser } from './dynamicLinks';

const DEEP_LINK_VALUE = /[?&]deep_link_value=([^&#]+)/;

/** A web link of the attribution service carries the link of the app as a value. */
const carriedLink = (link: string) => {
  const [, value] = DEEP_LINK_VALUE.exec(link) ?? [];
  try {
    return value && decodeURIComponent(value);
  } catch {
    return undefined;
  }
};

/** Whether a link is for the app, and not a page of the web. */
export const isForApp = (link: string) =>
  DEEP_LINK_VALUE.test(link) || (!!link && !link.startsWith(HTTPS) && !link.startsWith(HTTP));

export const isDynamicLink = (link: string) => link.startsWith(`${FIREBASE_DOMAIN}/`);

/**
 * Opens what a link names; does nothing for one that it doesn't know. The whole link, where there is one, tells what
 * its query says.
 */
export const handleLaunchUrl = (link: string, wholeLink = link): void => {
  if (isDynamicLink(wholeLink)) dynamicLinkParser(wholeLink);
  else openAppLink(carriedLink(wholeLink) ?? wholeLink);
};

/** Keeps a link until the app is next unlocked, or closed. */
export const parkLink = (url: string) => void store.dispatch(setInitialUrl({ url }));

/** Gives the link that was kept, and keeps none any more. */
export const takeParkedLink = (): string => {
  const { initialUrl } = store.getState().navigator;
  store.dispatch(setInitialUrl({ url: '' }));
  return initialUrl;
};

/**
 * Whether a customer is signed in, and through: before the first unlock nothing opens. Without a verified phone every
 * unlock counts as the first one.
 */
export const isUnlocked = () => {
  const { user, pinCode, navigator } = store.getState();
  const isThrough = !navigator.isFirstVerifyPincode || !user?.phone || !user.verified_phone;
  return !!user?.id && !pinCode.isLocked && isThrough;
};

/** Opens a link now, or, while nobody is signed in or the app is locked, after the next unlock. */
export const openWhenUnlocked = (link: string): void => {
  if (!link) return;
  if (isUnlocked()) handleLaunchUrl(link);
  else parkLink(link);
};
