import type { AppLinks } from './app-links';
import { resolveDynamicLink } from './dynamic-links';

/** A page is given its link behind the "#" of its address. */
const readLink = () => decodeURIComponent(globalThis.location?.hash.slice(1) ?? '') || null;

/** The app is started by a link once: a reload of the page does not open it again. */
const takeLink = () => {
  const link = readLink();
  if (link) history.replaceState(history.state, '', location.pathname + location.search);
  return link;
};

/** Where customers share from a browser, a link stands behind the "#" of their page's address. */
const behindHash = (url: string) => url.slice(url.indexOf('#') + 1);

export const appLinks: AppLinks = {
  getLaunchUrl: async () => takeLink(),
  onUrl: (handler) => {
    const report = () => {
      const link = readLink();
      if (link) handler(link);
    };
    globalThis.addEventListener?.('hashchange', report);
    return () => globalThis.removeEventListener?.('hashchange', report);
  },
  resolve: (url, domain) => resolveDynamicLink(behindHash(url), domain),
};
