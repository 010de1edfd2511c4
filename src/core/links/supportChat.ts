import { store } from '../state';
import { getUserId, showConversations } from '../support-chat';
import { logEvent } from '../tracking';

/** Opens the support chat from the named screen, by default the current one. */
export const showChat = async (screen = store.getState().navigator.currentScreen): Promise<void> => {
  try {
    showConversations();
    logEvent('start_chat', { screen, freshchat_id: (await getUserId()) ?? '' });
  } catch {
    // Without the service there is no chat to open.
  }
};
