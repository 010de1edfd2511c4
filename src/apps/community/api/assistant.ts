import { readRealtimeNode } from '@/core/cloud';
import { stockGraphql, useStockMutation } from '@/core/graphql';
import { store } from '@/core/state';
import { updateIsEnabledZaloAiChat } from '@/core/state/slices/aiChat';
import { t, tx } from '@/core/texts';
import { showError, showFailure } from '@/core/toast';

const GET_AI_CHAT_BINDING_INFO = stockGraphql(`
  mutation ai_chat_send_binding_notification($phone_number: String!, $full_name: String!) {
    ai_chat_send_binding_notification(
      chat_app_code: ZALO_OA
      phone_number: $phone_number
      full_name: $full_name
    ) {
      status
      error_message
      deep_link
    }
  }
`);

interface Whitelist {
  enabled?: boolean;
  members?: string[];
}

/** Learns whether this customer is shown the assistant. What can't be read changes nothing. */
export const checkAiChatFeatureWhitelist = async (userId: string) => {
  const node = (await readRealtimeNode('ai_chat_feature_whitelist')) as { zalo?: Whitelist } | null;
  if (!node) return;
  const { enabled, members = [] } = node.zalo ?? {};
  const id = store.getState().user?.id ?? userId;
  store.dispatch(updateIsEnabledZaloAiChat(enabled !== true || members.includes(id)));
};

export const NO_CHAT_ACCOUNT = 'zalo_account_not_existed_error';

/** Has the assistant write to the customer in the chat app; answers where its message can be read. */
export const useAIChat = () => {
  const [send] = useStockMutation(GET_AI_CHAT_BINDING_INFO, { onError: showFailure });
  const sendBindingNotification = async (phone_number: string, full_name: string) => {
    const { data } = await send({ variables: { phone_number, full_name } });
    const { deep_link, error_message } = data?.ai_chat_send_binding_notification ?? {};
    if (deep_link) return { link: deep_link };
    if (error_message === NO_CHAT_ACCOUNT) return { error: error_message };
    if (data) showError(error_message ? tx(`ai_binding_errors.${error_message}`) : t('common.error'));
    return {};
  };
  return { sendBindingNotification };
};
