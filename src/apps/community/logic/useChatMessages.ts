import { useCallback, useRef, useState } from 'react';
import { serverNow } from '@/core/utils';
import {
  fetchMessagesFromStream,
  fetchPrivateMessages,
  markingPostsRead,
  sendPrivateMessage,
} from '../api/forum/chats';
import { POSTS } from '../api/forum/news';
import { BOT_NAME, convertPrivateMessagesToIMessages, type ChatMessage } from './messages';

/** The messages of a chat, the latest first. The first question about a piece of news begins its chat. */
export const useChatMessages = (chatId?: number, newsId?: number) => {
  const [messages, setMessages] = useState<readonly ChatMessage[]>([]);
  const [older, setOlder] = useState<readonly number[]>([]);
  const [isLoadingEarlier, setIsLoadingEarlier] = useState(false);
  const chat = useRef({ id: chatId, highestRead: 0 });

  const add = (message: ChatMessage) => setMessages((shown) => [message, ...shown]);

  /** A question shows at once; whoever sends it takes it back when it has not arrived. */
  const send = async (own: ChatMessage, title: string, bot: string) => {
    add(own);
    const topicId = chat.current.id;
    const sent = await sendPrivateMessage({ raw: own.text, title, newsId, topicId, bot });
    chat.current.id = sent.topic_id;
  };
  const takeBack = (own: ChatMessage) => setMessages((shown) => shown.filter((message) => message !== own));

  /** The bot's answer, as it comes live. */
  const addAnswer = (text: string, topicId?: number | null) => {
    const post = {
      id: Date.now(),
      created_at: new Date(serverNow()).toISOString(),
      user_id: 0,
      display_username: BOT_NAME,
      cooked: text,
    };
    convertPrivateMessagesToIMessages([post]).forEach(add);
    chat.current.id ??= topicId ?? undefined;
    // The question and its answer.
    chat.current.highestRead += 2;
    if (chat.current.id) void markingPostsRead(chat.current.id, chat.current.highestRead);
  };

  /** Reads the latest messages from the forum. */
  const take = useCallback(async () => {
    const found = await fetchPrivateMessages({ topicId: chat.current.id, newsId });
    if (!found) return [];
    const { topic } = found;
    chat.current = { id: topic.id, highestRead: topic.highest_post_number ?? 0 };
    setMessages(convertPrivateMessagesToIMessages(found.messages));
    setOlder(topic.post_stream.stream.slice(0, -POSTS).reverse());
    void markingPostsRead(topic.id, chat.current.highestRead);
    return found.messages;
  }, [newsId]);

  const handleLoadEarlier = async () => {
    const { id } = chat.current;
    if (!id || older.length === 0 || isLoadingEarlier) return;
    setIsLoadingEarlier(true);
    try {
      const earlier = await fetchMessagesFromStream(id, older.slice(0, POSTS));
      setMessages((shown) => [...shown, ...convertPrivateMessagesToIMessages(earlier)]);
      setOlder(older.slice(POSTS));
    } catch {
      // The same ones are asked for again.
    }
    setIsLoadingEarlier(false);
  };

  return {
    messages,
    /** The number of the latest message that was read. */
    highestRead: () => chat.current.highestRead,
    take,
    send,
    takeBack,
    addAnswer,
    isLoadingEarlier,
    handleLoadEarlier,
  };
};
