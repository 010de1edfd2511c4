export { freshchatReducer, resetUnreadCount, setRestoreId, setUnreadCount } from '../state';
export {
  useLogEvent,
  useMessageSent,
  useStartChat,
  useUnreadMessageCountChanged,
  useUserRestoreIdGenerated,
} from './hooks';
export { showConversations, startSupportChat } from './start';
export * from './user';
