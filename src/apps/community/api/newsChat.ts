import { client, EndPointContext, newsChatGraphql, type ResultOf } from '@/core/graphql';

const endPoint = EndPointContext.NewsChat;

const GET_REMAINING_MESSAGES = newsChatGraphql(`
  query {
    get_remaining_messages {
      remaining_messages
      max_messages
    }
  }
`);

const NEWS_CHAT_SUBSCRIBED = newsChatGraphql(`
  subscription news_chat_subscribed($topicId: Float!) {
    news_chat_subscribed(topicId: $topicId) {
      message
      topic_id
      remaining_messages
      max_messages
    }
  }
`);

/** How many questions the customer may ask. */
export interface ChatQuota {
  credit: number;
  maxCredit: number;
}

type Told = { remaining_messages?: number | null; max_messages?: number | null } | null | undefined;

/** Nothing when it is not known: that is not 0. */
const toQuota = (told: Told): ChatQuota | undefined => {
  const { remaining_messages: credit, max_messages: maxCredit } = told ?? {};
  return typeof credit === 'number' ? { credit, maxCredit: maxCredit ?? credit } : undefined;
};

export const readQuota = async () => {
  const { data } = await client.query({
    query: GET_REMAINING_MESSAGES,
    context: { endPoint },
    fetchPolicy: 'no-cache',
  });
  return toQuota(data?.get_remaining_messages);
};

type Event = NonNullable<ResultOf<typeof NEWS_CHAT_SUBSCRIBED>['news_chat_subscribed']>;
export type Answer = Pick<Event, 'message' | 'topic_id'> & { quota?: ChatQuota };

/** Hears the bot's answers, by the news or the chat that they belong to. Answers how to stop. */
export const followAnswers = (topicId: number, onAnswer: (answer: Answer) => void) => {
  const subscription = client
    .subscribe({ query: NEWS_CHAT_SUBSCRIBED, variables: { topicId }, context: { endPoint } })
    .subscribe({
      next: ({ data }) => {
        const event = data?.news_chat_subscribed;
        if (event) onAnswer({ ...event, quota: toQuota(event) });
      },
      // A question that hears nothing is looked up.
      error: () => undefined,
    });
  return () => subscription.unsubscribe();
};
