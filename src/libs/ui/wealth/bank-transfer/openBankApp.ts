import { Platform } from 'react-native';
import { hasOwnKeyboard } from '@/platform/keys';
import { openUrl } from '@/platform/open-url';

/** Opens a bank's app by its link; answers whether it is there. A browser can't tell: on a phone the app mostly is. */
export const openBankApp = async (deeplink: string) =>
  (await openUrl(deeplink)) || (Platform.OS === 'web' && !hasOwnKeyboard());
