import { Platform } from 'react-native';
import { openUrl } from '@/platform/open-url';
import { Config } from '../config';
import { FANPAGE_DEEPLINK, FANPAGE_URL } from '../constants/links';
import { store } from '../state';
import i18n from '../texts';

const joinPath = (base: string, path?: string | null) =>
  `${base}/${path ?? ''}`.replace(/\/+/g, '/').replace(':/', '://');

/** A picture of the static-file server. */
export const fromCDN = (path?: string | null): string => joinPath(Config.RN_CDN, path);

/** An uploaded document or a partner's icon. */
export const fromSeparatedCDN = (path?: string | null): string => joinPath(Config.RN_SEPARATED_CDN, path);

/** A picture of the community forum from its template. */
export const fromDiscourseCDN = (template?: string | null): string => {
  if (!template) return '';
  const base = template.includes('letter') ? '' : (store.getState().community.discourseCDN ?? '');
  return base + template.replace('{size}', '144');
};

/** The same picture in another size, when the resizing server can make it. */
export const getResizedLink = (url: string, width = 0, height = 0): string => {
  if (!url.includes(Config.RN_CDN) || !/\.(jpg|jpeg|png)$/.test(url)) return url;
  const size = `${Math.trunc(width)}x${Math.trunc(height)}`;
  return url
    .replace(Config.RN_CDN, `${Config.RN_IMAGE_CDN}fit-in/${size}/`)
    .replace(/\/\//g, '/')
    .replace(':/', '://');
};

export const appendParamToUrl = (url: string, name: string, value: string): string => {
  const [address = '', ...fragment] = url.split('#');
  const parameter = `${encodeURIComponent(name)}=${encodeURIComponent(value)}`;
  return [`${address}${address.includes('?') ? '&' : '?'}${parameter}`, ...fragment].join('#');
};

/** The properties' pages stand beside the main API. */
const PROPERTY_PAGES = `${Config.RN_APP_API.replace('api', '')}trading/buy/`;

/** The web page of the property behind a sell request. */
export const getLinkTrading = (sellRequestId: string) => PROPERTY_PAGES + sellRequestId;

const DRAWN_BY_US = [`${Config.RN_CDN}static/`, Config.WEB_SITE, PROPERTY_PAGES];

/** Asks our own servers for a picture or a page in the app's language and look. */
export const inOurForm = (url: string) => {
  if (!DRAWN_BY_US.some((place) => url.startsWith(place))) return url;
  const wanted = [
    ['lang', i18n.language === 'en' && 'en'],
    ['look', store.getState().appSetting.appTheme === 'premium' && 'premium'],
  ] as const;
  return wanted.reduce(
    (address, [name, value]) => (value ? appendParamToUrl(address, name, value) : address),
    url,
  );
};

/**
 * Opens a link in the app that it belongs to; answers whether there is one. A browser can't tell, and opens one window a
 * press: that is for the page.
 */
export const openInItsApp = async (link: string) => Platform.OS !== 'web' && openUrl(link);

/** Opens our page in the social network's app, else on its web site. */
export const openFacebook = async () => {
  if (!(await openInItsApp(FANPAGE_DEEPLINK))) await openUrl(FANPAGE_URL);
};
