import { Linking } from 'react-native';
import { resolveDynamicLink } from './dynamic-links';

/** A web link under the app's own verified domain, with the campaign it came from (`utm_...`). */
export type DynamicLink = { url: string; utmParameters: Record<string, string> };

export type AppLinks = {
  /** The link that started the app. */
  getLaunchUrl: () => Promise<string | null>;
  /** Links opened while the app runs. Answers how to stop. */
  onUrl: (handler: (url: string) => void) => () => void;
  /**
   * What a link under the domain stands for: a short one is asked for its whole form.
   * Nothing for a link of another domain, or one that can't be resolved.
   */
  resolve: (url: string, domain: string) => Promise<DynamicLink | undefined>;
};

export const appLinks: AppLinks = {
  getLaunchUrl: async () => (await Linking.getInitialURL()) ?? null,
  onUrl: (handler) => {
    const subscription = Linking.addEventListener('url', ({ url }) => handler(url));
    return () => subscription.remove();
  },
  resolve: resolveDynamicLink,
};
