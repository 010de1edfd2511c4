import { useStartChat } from '@/core/support-chat';

/** The notice is gone by then, in ms. */
const NOTICE_CLOSES = 500;

/** Gives the function that opens the support chat once a notice has closed. */
export const useSupport = () => {
  const startChat = useStartChat();
  return () => void setTimeout(() => void startChat(), NOTICE_CLOSES);
};
