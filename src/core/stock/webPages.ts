import { Platform } from 'react-native';
import { openInAppBrowser, openUrl } from '@/platform/open-url';
import { StockWebviewSupport } from '../constants/stock';
import { t } from '../texts';
import { showError } from '../toast';

/** How the partner's pages, which use the camera, can be shown on this phone. */
export const getStockWebviewSupport = (): StockWebviewSupport => {
  if (Platform.OS === 'android')
    return Number(Platform.Version) < 28 ? StockWebviewSupport.UNSUPPORTED : StockWebviewSupport.WEBVIEW;
  if (Platform.OS !== 'ios') return StockWebviewSupport.WEBVIEW;
  const [major = 0, minor = 0] = String(Platform.Version).split('.').map(Number);
  const version = major + minor / 100;
  if (version >= 14.04) return StockWebviewSupport.WEBVIEW;
  return version >= 13.05 ? StockWebviewSupport.IN_APP_BROWSER : StockWebviewSupport.UNSUPPORTED;
};

/** Shows a web page over the app, or in whatever opens it where the phone has no browser for that. */
export const openLinkInAppBrowser = async (url: string) => {
  try {
    await openInAppBrowser(url);
  } catch {
    if (!(await openUrl(url))) showError(t('common.error'));
  }
};
