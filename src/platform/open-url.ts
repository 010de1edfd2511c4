import { Linking } from 'react-native';
import { openBrowserAsync } from 'expo-web-browser';

export type OpenUrl = {
  /** Opens a link in the app that it belongs to: a bank, the dialer, mail, the store, the browser. Answers whether one took it. */
  openUrl: (url: string) => Promise<boolean>;
  /** Shows a web page over the app, in the phone's own browser. */
  openInAppBrowser: (url: string) => Promise<void>;
};

export const { openUrl, openInAppBrowser }: OpenUrl = {
  openUrl: async (url) => {
    try {
      await Linking.openURL(url);
      return true;
    } catch {
      return false;
    }
  },
  openInAppBrowser: async (url) => void (await openBrowserAsync(url)),
};
