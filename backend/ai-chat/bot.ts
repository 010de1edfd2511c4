// The bot that answers questions about the news. Each of its chats is a private topic of the forum.
import type { Customer } from '../frame/customer.ts';
import { Followers } from '../frame/followers.ts';
import { hasActed } from '../frame/outside.ts';
import { definePassingState, defineState, type Store } from '../frame/store.ts';
import { DAY, ZONE } from '../frame/workingDays.ts';
import {
  addPost,
  findTopic,
  memberNamed,
  memberWith,
  postsIn,
  topicsOf,
  type Post,
  type Topic,
} from '../community/forum.ts';
import { BOT, paragraph } from '../community/seeds.ts';

/** In seconds. */
const ANSWER_TIME = 2;
/** Questions a day. */
const MOST = 10;

const dayOf = (time: number) => Math.floor((time + ZONE) / DAY);

/** Answered questions, by post. */
const answeredOf = defineState(
  'aiChat.answered',
  () => new Map<number, { customerId: string; at: number }>(),
);

export const quotaOf = (store: Store, customerId: string) => {
  const today = dayOf(store.clock.now());
  const asked = [...answeredOf(store).values()].filter(
    (answer) => answer.customerId === customerId && dayOf(answer.at) === today,
  );
  return { remaining_messages: Math.max(0, MOST - asked.length), max_messages: MOST };
};

const followersOf = definePassingState(() => new Followers<{ news_chat_subscribed: Answer }>());

interface Answer {
  message: string;
  topic_id: number;
  remaining_messages: number;
  max_messages: number;
}

const nameOf = ({ id }: Pick<Customer, 'id'>, topicId: number) => `${id} ${topicId}`;

/** The answers to a customer's questions, in one chat or about one piece of news. */
export const followAnswers = (store: Store, customer: Customer, topicId: number) =>
  followersOf(store).follow(nameOf(customer, topicId));

/** The news that a chat is about: its name says so. */
const newsOf = (store: Store, { externalId }: Topic) =>
  findTopic(store, Number(/^news-(\d+)-/.exec(externalId ?? '')?.[1]));

const wordsOf = (text: string) =>
  new Set(
    text
      .toLowerCase()
      .split(/[^\p{L}\d]+/u)
      .filter((word) => word.length > 2),
  );

/** The sentences of the news that have most in common with the question. */
export const answerFrom = (store: Store, question: string, about?: Topic) => {
  const articles = about ? [about] : topicsOf(store).filter(({ members }) => !members);
  const asked = wordsOf(question);
  const sentences = articles.flatMap((topic) =>
    [...(postsIn(store, topic)[0]?.html ?? '').matchAll(/<p>(.*?)<\/p>/g)].map(([, text = '']) => ({
      text,
      title: topic.title,
      common: [...wordsOf(text)].filter((word) => asked.has(word)).length,
    })),
  );
  const [best, next] = sentences.toSorted((one, other) => other.common - one.common);
  if (!best || (!about && best.common === 0))
    return 'Tin tức hôm nay chưa nói về điều này. Bạn thử hỏi cách khác nhé.';
  const more = next && next.title === best.title ? ` ${next.text}` : '';
  return `Theo bài “${best.title}”: ${best.text}${more}`;
};

const answer = (store: Store, chat: Topic, question: Post, customerId: string) => {
  const bot = memberNamed(store, BOT);
  if (!bot) return;
  answeredOf(store).set(question.id, { customerId, at: store.clock.now() });
  const message = paragraph(answerFrom(store, question.html.replace(/<[^>]*>/g, ' '), newsOf(store, chat)));
  addPost(store, chat, { member: bot, html: message });
  const told = { message, topic_id: chat.id, ...quotaOf(store, customerId) };
  const news = newsOf(store, chat);
  for (const id of [chat.id, ...(news ? [news.id] : [])])
    followersOf(store).tell(nameOf({ id: customerId }, id), { news_chat_subscribed: told });
};

/** Answers every question that is still open, as far as its customer's quota goes. */
export const answerQuestions = (store: Store) => {
  const bot = memberNamed(store, BOT);
  for (const chat of topicsOf(store).filter(({ members }) => bot && members?.includes(bot.id)))
    for (const question of postsIn(store, chat)) {
      const customerId = memberWith(store, question.memberId)?.customerId;
      if (!customerId || answeredOf(store).has(question.id)) continue;
      if (!hasActed(store, 'news bot', question.at, ANSWER_TIME)) continue;
      if (quotaOf(store, customerId).remaining_messages > 0) answer(store, chat, question, customerId);
    }
};
