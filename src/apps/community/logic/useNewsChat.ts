import { useCallback, useEffect, useRef, useState } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLatest, type ReadState } from '@/core/utils';
import {
  fetchMessagesFromStream,
  fetchPrivateMessages,
  markingPostsRead,
  sendPrivateMessage,
} from '../api/forum/chats';
import { isRefusal } from '../api/forum/client';
import { POSTS } from '../api/forum/news';
import { followAnswers, readQuota, type Answer, type ChatQuota } from '../api/newsChat';
import { stripHtmlTags } from './texts';
import { BOT_NAME, convertPrivateMessagesToIMessages, type ChatMessage } from './messages';

export interface ChatParams {
  title: string;
  /** The chat, where there is one. */
  chatId?: number;
  /** The news that the questions are about. */
  topicId?: number;
  initialQuestion?: string;
}

/** After this the chat is looked up: the answer may have been missed. */
const TIME_TO_ANSWER = 20_000;

/** What became of the last question. */
type Question = 'answered' | 'waiting' | 'overdue';

/** A chat with the bot. The latest message comes first. */
export const useNewsChat = ({ title, chatId, topicId: newsId, initialQuestion = '' }: ChatParams) => {
  const { t } = useTranslation();
  const ownId = useAppSelector((state) => state.discourse.user?.id);
  const { data: community } = useSubscriberDocument<{ chat_bot_username: string }>(
    DocumentPath.configs_community,
  );
  const [state, setState] = useState<ReadState>('loading');
  const [messages, setMessages] = useState<readonly ChatMessage[]>([]);
  const [older, setOlder] = useState<readonly number[]>([]);
  const [question, setQuestion] = useState<Question>('answered');
  const [quota, setQuota] = useState<ChatQuota>();
  const [text, setText] = useState('');
  const [isLoadingEarlier, setIsLoadingEarlier] = useState(false);
  const chat = useRef({
    id: chatId,
    highestRead: 0,
    isAsked: false,
    /** After this message stands a question whose answer was lost, if the forum has it. */
    unclearAfter: undefined as number | undefined,
  });

  const take = useCallback(async () => {
    const found = await fetchPrivateMessages({ topicId: chat.current.id, newsId });
    if (!found) return [];
    const { topic } = found;
    chat.current.id = topic.id;
    chat.current.highestRead = topic.highest_post_number ?? 0;
    setMessages(convertPrivateMessagesToIMessages(found.messages));
    setOlder(topic.post_stream.stream.slice(0, -POSTS).reverse());
    void markingPostsRead(topic.id, chat.current.highestRead);
    return found.messages;
  }, [newsId]);

  /** What became of a question whose answer was lost; nothing when the forum doesn't have it. */
  const lookUp = async (raw: string, after: number): Promise<Question | undefined> => {
    const later = (await take()).filter((post) => post.post_number > after);
    const place = later.findIndex(({ cooked }) => stripHtmlTags(cooked) === raw.trim());
    if (place < 0) return undefined;
    return place > 0 ? 'answered' : 'waiting';
  };

  const ask = async (raw: string) => {
    if (!raw.trim() || question === 'waiting') return;
    const own: ChatMessage = {
      _id: `own ${Date.now()}`,
      createdAt: new Date(),
      text: raw,
      user: { _id: ownId ?? -1, name: '' },
    };
    setText('');
    setQuestion('waiting');
    const { unclearAfter, highestRead } = chat.current;
    const after = unclearAfter ?? highestRead;
    try {
      const found = unclearAfter === undefined ? undefined : await lookUp(raw, after);
      if (found) setQuestion(found);
      else {
        setMessages((shown) => [own, ...shown]);
        const bot = community.chat_bot_username ?? BOT_NAME;
        const sent = await sendPrivateMessage({ raw, title, newsId, topicId: chat.current.id, bot });
        chat.current.id = sent.topic_id;
      }
      chat.current.unclearAfter = undefined;
    } catch (error) {
      // Only the forum's answer may have been lost: its latest messages tell.
      const isUnclear = !isRefusal(error);
      const found = isUnclear ? await lookUp(raw, after).catch(() => undefined) : undefined;
      chat.current.unclearAfter = isUnclear && !found ? after : undefined;
      if (found) return setQuestion(found);
      // What was not sent stands in the composer again.
      setMessages((shown) => shown.filter((message) => message !== own));
      setText(raw);
      setQuestion('answered');
      showError(t('comm_ai_chat.not_sent'));
    }
  };

  const handleCatchupMessage = ({ topic_id, message, quota: left }: Answer) => {
    if (left) setQuota(left);
    if (question === 'answered') return;
    const post = {
      id: Date.now(),
      created_at: new Date().toISOString(),
      user_id: 0,
      display_username: BOT_NAME,
      cooked: message ?? '',
    };
    setMessages((shown) => [...convertPrivateMessagesToIMessages([post]), ...shown]);
    setQuestion('answered');
    chat.current.id ??= topic_id ?? undefined;
    // The question and its answer.
    chat.current.highestRead += 2;
    if (chat.current.id) void markingPostsRead(chat.current.id, chat.current.highestRead);
  };

  const latest = useLatest({ ask, handleCatchupMessage, ownId });

  /** The question that the customer comes with is asked once, as soon as the chat is known. */
  const open = useCallback(async () => {
    try {
      const [left] = await Promise.all([readQuota().catch(() => undefined), take()]);
      setQuota(left);
      setState('read');
      if (chat.current.isAsked) return;
      chat.current.isAsked = true;
      if (left?.credit === 0) setText(initialQuestion);
      else await latest.current.ask(initialQuestion);
    } catch {
      setState('failed');
    }
  }, [initialQuestion, latest, take]);
  const begin = useLatest(open);
  useEffect(() => void begin.current(), [begin]);

  const followed = newsId ?? chatId;
  useEffect(() => {
    if (followed === undefined) return undefined;
    return followAnswers(followed, (answer) => latest.current.handleCatchupMessage(answer));
  }, [followed, latest]);

  useEffect(() => {
    if (question !== 'waiting') return undefined;
    const end = async () => {
      const [[last], left] = await Promise.all([take().catch(() => []), readQuota().catch(() => undefined)]);
      if (left) setQuota(left);
      setQuestion(last && last.user_id !== latest.current.ownId ? 'answered' : 'overdue');
    };
    const timer = setTimeout(() => void end(), TIME_TO_ANSWER);
    return () => clearTimeout(timer);
  }, [question, take, latest]);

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
    ownId,
    state,
    retry: () => {
      setState('loading');
      return open();
    },
    messages,
    question,
    quota,
    text,
    setText,
    ask: () => ask(text),
    isLoadingEarlier,
    handleLoadEarlier,
  };
};
