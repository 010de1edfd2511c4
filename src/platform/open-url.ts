import { Linking } from 'react-native';
import { openBrowserAsync, WebBrowserPresentationStyle, type WebBrowserOpenOptions } from 'expo-web-browser';

export type OpenUrl = {
  /** Opens a link in the app that it belongs to: a bank, the dialer, mail, the store, the browser. Answers whether one took it. */
  openUrl: (url: string) => Promise<boolean>;
  /** Shows a web page over the app, in the phone's own browser. */
  openInAppBrowser: (url: string) => Promise<void>;
};

const BROWSER: WebBrowserOpenOptions = {
  toolbarColor: 'rgb(22, 38, 71)',
  controlsColor: 'white',
  secondaryToolbarColor: 'black',
  dismissButtonStyle: 'done',
  presentationStyle: WebBrowserPresentationStyle.CURRENT_CONTEXT,
  showTitle: true,
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: true,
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
  openInAppBrowser: async (url) => void (await openBrowserAsync(url, BROWSER)),
};
