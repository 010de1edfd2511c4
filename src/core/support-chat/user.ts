// The customer as the support chat knows them.
import { supportChat, type SupportChatUser } from '@/platform/support-chat';

const done = async (work: Promise<void>) => {
  await work;
  return true as const;
};

/** Each of these three resolves true or rejects with the service's error. */
export const updateUser = (user: SupportChatUser) => done(supportChat.setUser(user));
export const updateUserProperties = (properties: Record<string, string>) =>
  done(supportChat.setUserProperties(properties));
/** With a restore id, the conversations of the customer's earlier phone come back. */
export const identifyUser = (externalId: string, restoreId: string | null) =>
  done(supportChat.identifyUser(externalId, restoreId));

export const getUser = () => supportChat.getUser().catch(() => null);
export const getUserId = () => supportChat.getUserId().catch(() => undefined);
export const getUnreadCount = () => supportChat.getUnreadCount();
export const resetUser = () => supportChat.resetUser();
