import { useCallback, useEffect, useRef, useState } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { useReturning } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { answerInTime, serverNow, useLatest, type ReadState } from '@/core/utils';
import { isRefusal } from '../api/forum/client';
import { followAnswers, readQuota, type Answer, type ChatQuota } from '../api/newsChat';
import { BOT_NAME, type ChatMessage } from './messages';
import { stripHtmlTags } from './texts';
import { useChatMessages } from './useChatMessages';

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

/** A question that the customer comes with waits so long for the quota, in ms. */
const QUOTA_PATIENCE = 2000;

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
  const chat = useChatMessages(chatId, newsId);
  const { messages, take, isLoadingEarlier, handleLoadEarlier } = chat;
  const [question, setQuestion] = useState<Question>('answered');
  const [quota, setQuota] = useState<ChatQuota>();
  const [text, setText] = useState('');
  const isBegun = useRef(false);
  /** After this message stands a question whose answer was lost, if the forum has it. */
  const unclearAfter = useRef<number>(undefined);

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
      createdAt: new Date(serverNow()),
      text: raw,
      user: { _id: ownId ?? -1, name: '' },
    };
    setText('');
    setQuestion('waiting');
    const isAnotherTry = unclearAfter.current !== undefined;
    const after = unclearAfter.current ?? chat.highestRead();
    try {
      const found = isAnotherTry ? await lookUp(raw, after) : undefined;
      if (found) setQuestion(found);
      else await chat.send(own, title, community.chat_bot_username ?? BOT_NAME);
      unclearAfter.current = undefined;
    } catch (error) {
      // Only the forum's answer may have been lost: its latest messages tell.
      const isUnclear = !isRefusal(error);
      const found = isUnclear ? await lookUp(raw, after).catch(() => undefined) : undefined;
      unclearAfter.current = isUnclear && !found ? after : undefined;
      if (found) return setQuestion(found);
      // What was not sent stands in the composer again.
      chat.takeBack(own);
      setText(raw);
      setQuestion('answered');
      showError(t('comm_ai_chat.not_sent'));
    }
  };

  const handleCatchupMessage = ({ topic_id, message, quota: left }: Answer) => {
    if (left) setQuota(left);
    const text = message ?? '';
    // It may have been read with the chat's latest messages.
    if (stripHtmlTags(text) !== messages[0]?.text) chat.addAnswer(text, topic_id);
    setQuestion('answered');
  };

  const latest = useLatest({ ask, handleCatchupMessage, ownId });

  /** The question that the customer comes with is asked once, as soon as the chat is known. */
  const open = useCallback(async () => {
    try {
      const asked = readQuota().catch(() => undefined);
      const [last] = await take();
      setState('read');
      if (isBegun.current) {
        setQuota(await asked);
        return;
      }
      isBegun.current = true;
      // Its answer is on its way, and comes here. One that was asked long ago holds nobody up.
      const isUnanswered = !!last && last.user_id === latest.current.ownId;
      if (isUnanswered && !initialQuestion)
        setQuestion(serverNow() - Date.parse(last.created_at) < TIME_TO_ANSWER ? 'waiting' : 'overdue');
      const left = await answerInTime(() => asked, QUOTA_PATIENCE);
      void asked.then((late) => late && setQuota(late));
      if (left?.credit === 0) setText(initialQuestion);
      else if (initialQuestion) await latest.current.ask(initialQuestion);
    } catch {
      setState('failed');
    }
  }, [initialQuestion, latest, take]);
  const begin = useLatest(open);
  useEffect(() => void begin.current(), [begin]);

  // Tomorrow there are questions left again.
  useReturning(() => void readQuota().then(setQuota, () => undefined));

  const followed = newsId ?? chatId;
  useEffect(() => {
    if (followed === undefined) return undefined;
    return followAnswers(followed, (answer) => latest.current.handleCatchupMessage(answer));
  }, [followed, latest]);

  useEffect(() => {
    if (question !== 'waiting') return undefined;
    const end = async () => {
      void readQuota().then(
        (left) => left && setQuota(left),
        () => undefined,
      );
      const [last] = await take().catch(() => []);
      setQuestion(last && last.user_id !== latest.current.ownId ? 'answered' : 'overdue');
    };
    const timer = setTimeout(() => void end(), TIME_TO_ANSWER);
    return () => clearTimeout(timer);
  }, [question, take, latest]);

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
