import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { fullNameOf } from '../gifts/gifts.ts';
import { answerQuestions, followAnswers, quotaOf } from './bot.ts';
import { conversationsOf, serveChatApp, writeTo } from './chatApp.ts';

const failed = (error_message: string) => ({ status: 'failed', error_message, deep_link: null });

export const aiChat = defineDomain({
  resolvers: {
    stock: {
      Mutation: {
        ai_chat_send_binding_notification: (_, { phone_number }, context) => {
          const customer = callerOf(context);
          // Nobody has the assistant write to somebody else: a number that was only typed in may be anybody's.
          if (customer.phone !== phone_number) refuse('unauthorized');
          if (!customer.verified_phone) return failed('phone_not_verified');
          const path = writeTo(context.store, phone_number, fullNameOf(customer));
          return path
            ? { status: 'success', error_message: null, deep_link: context.origin + path }
            : failed('zalo_account_not_existed_error');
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
