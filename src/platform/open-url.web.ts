import Constants from 'expo-constants';
import type { OpenUrl } from './open-url';
import { recordCall } from '@/platform/recorded-calls';

const open = (url: string) => {
  recordCall('open-url', 'open', url);
  globalThis.open?.(url, '_blank', 'noopener');
};

/** A page can't tell whether another app is there: only web links surely open, and a mail has to count. */
const isOpened = (url: string) => /^(https?|mailto):/.test(url);

const isOwnLink = (url: string) =>
  [Constants.expoConfig?.scheme ?? []].flat().some((scheme) => url.startsWith(`${scheme}://`));

/** The app's own links come back to it, as on a phone: it is given them behind the "#" of its page's address. */
const openOwnLink = (url: string) => {
  const { location, history } = globalThis;
  const address = location.pathname + location.search;
  // Left there, the link would open again with the page.
  const clear = () => history.replaceState(history.state, '', address);
  clear();
  globalThis.addEventListener('hashchange', clear, { once: true });
  location.hash = encodeURIComponent(url);
};

export const { openUrl, openInAppBrowser }: OpenUrl = {
  openUrl: async (url) => {
    if (isOwnLink(url)) {
      openOwnLink(url);
      return true;
    }
    open(url);
    return isOpened(url);
  },
  openInAppBrowser: async (url) => open(url),
};
