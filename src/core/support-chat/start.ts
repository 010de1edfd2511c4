import { Platform } from 'react-native';
import { openUrl } from '@/platform/open-url';
import { push } from '@/platform/push';
import { supportChat } from '@/platform/support-chat';
import { Config } from '../config';
import { MESSENGER_URL } from '../constants/links';
import { setIsFreshChatScreen, setUnreadCount, store } from '../state';

/** Called once by the entry. Without the service the app runs on without support chat. */
export const startSupportChat = (): void => {
  if (!Config.FRESHCHAT_APP_ID) return;
  try {
    supportChat.start({
      appId: Config.FRESHCHAT_APP_ID,
      appKey: Config.FRESHCHAT_APP_KEY,
      domain: Config.FRESHCHAT_DOMAIN,
      stringsBundle: 'FCLocalizableVN',
    });
  } catch {
    // See above.
  }
  if (Platform.OS === 'android')
    push
      .getToken()
      .then(supportChat.setPushToken)
      .catch(() => undefined);
};

/** Opens the service's own list of conversations; in a browser, which has none, our page at the messenger. */
export const showConversations = (): void => {
  supportChat.showConversations();
  if (!supportChat.isOffered) void openUrl(MESSENGER_URL);
  if (Platform.OS !== 'android') return;
  store.dispatch(setUnreadCount({ unreadCount: 0 }));
  store.dispatch(setIsFreshChatScreen(true));
};
