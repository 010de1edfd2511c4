import type { AppLinks } from './app-links';
import { resolveDynamicLink } from './dynamic-links';

/** A page is given its link behind the "#" of its address. */
const readLink = () => decodeURIComponent(globalThis.location?.hash.slice(1) ?? '') || null;

export const appLinks: AppLinks = {
  getLaunchUrl: async () => readLink(),
  onUrl: (handler) => {
    const report = () => {
      const link = readLink();
      if (link) handler(link);
    };
    globalThis.addEventListener?.('hashchange', report);
    return () => globalThis.removeEventListener?.('hashchange', report);
  },
  resolve: resolveDynamicLink,
};
