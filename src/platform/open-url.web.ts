import type { OpenUrl } from './open-url';
import { recordCall } from '@/platform/recorded-calls';

const open = (url: string) => {
  recordCall('open-url', 'open', url);
  globalThis.open?.(url, '_blank', 'noopener');
};

/** A page can't tell whether another app is there: only web links surely open. */
const isWebLink = (url: string) => /^https?:/.test(url);

export const { openUrl, openInAppBrowser }: OpenUrl = {
  openUrl: async (url) => {
    open(url);
    return isWebLink(url);
  },
  openInAppBrowser: async (url) => open(url),
};
