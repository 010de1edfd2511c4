import { Platform } from 'react-native';
import { openUrl } from '@/platform/open-url';

/** Opens a bank's app by its link; answers whether it is there. A browser can't tell, and the app mostly is. */
export const openBankApp = async (deeplink: string) => (await openUrl(deeplink)) || Platform.OS === 'web';
