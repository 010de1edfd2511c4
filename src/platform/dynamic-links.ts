import type { DynamicLink } from './app-links';

const CAMPAIGN = /[?&](utm_\w+)=([^&#]*)/g;

const readCampaign = (url: string) =>
  Object.fromEntries(
    [...url.matchAll(CAMPAIGN)].map(([, name, value]) => [
      name!,
      decodeURIComponent(value!.replace(/\+/g, ' ')),
    ]),
  );

/** A link's last part may be a code that runs to its end, so the campaign can't stay in it. */
const withoutCampaign = (url: string) => {
  const rest = url.replace(CAMPAIGN, '');
  return rest.includes('?') ? rest : rest.replace('&', '?');
};

/** What a whole link names in its query. */
const NAMED = /[?&](ref-code|deep_link_value)=/;

/** A short link is a name alone; messengers and campaigns add words of their own to it. */
const isShort = (url: string, domain: string) =>
  /^\/[\w-]+\/?$/.test(url.slice(domain.length).split('?')[0]!) && !NAMED.test(url);

/** The server of the domain redirects a short link to its whole form. */
const lengthen = async (url: string) => (await fetch(url)).url;

/** What a link under the app's own domain stands for; see `AppLinks`. */
export const resolveDynamicLink = async (url: string, domain: string): Promise<DynamicLink | undefined> => {
  if (!url.startsWith(`${domain}/`)) return undefined;
  try {
    const whole = isShort(url, domain) ? await lengthen(url) : url;
    if (!whole.startsWith(`${domain}/`)) return undefined;
    return { url: withoutCampaign(whole), utmParameters: { ...readCampaign(url), ...readCampaign(whole) } };
  } catch {
    return undefined;
  }
};
