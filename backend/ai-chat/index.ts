import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { answerQuestions, followAnswers, quotaOf } from './bot.ts';
import { conversationsOf, serveChatApp, writeTo } from './chatApp.ts';

export const aiChat = defineDomain({
  resolvers: {
    stock: {
      Mutation: {
        ai_chat_send_binding_notification: (_, { phone_number, full_name }, context) => {
          // Nobody has the assistant write to somebody else.
          if (callerOf(context).phone !== phone_number) refuse('unauthorized');
          const path = writeTo(context.store, phone_number, full_name);
          return path
            ? { status: 'success', error_message: null, deep_link: context.origin + path }
            : { status: 'failed', error_message: 'zalo_account_not_existed_error', deep_link: null };
        },
      },
    },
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
  routes: { '/chat-app/': serveChatApp },
  catchUp: answerQuestions,
  controls: (store: Store) => ({
    /** What the assistant has written in the chat app. */
    conversations: () => conversationsOf(store),
  }),
});
