import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { answerQuestions, followAnswers, quotaOf } from './bot.ts';

export const aiChat = defineDomain({
  resolvers: {
    'news-chat': {
      Query: {
        get_remaining_messages: (_, __, context) => quotaOf(context.store, callerOf(context).id),
      },
      Subscription: {
        news_chat_subscribed: {
          subscribe: (_, { topicId }, context) => followAnswers(context.store, callerOf(context), topicId),
        },
      },
    },
  },
  catchUp: answerQuestions,
});
