// Chats with the AI bot: each is a private topic of the customer and the bot.
import type { CursorPage } from '@/core/hooks';
import { Config } from '@/core/config';
import { asMember, ownUsername } from './account';
import { DiscourseRestClient, ForumError } from './client';
import { nextPageOf, POSTS, postsQuery, type TopicList } from './news';
import type { CommunityPost, CommunityTopic, WholeTopic } from './records';

export const fetchListPM = async (page: number): Promise<CursorPage<CommunityTopic>> => {
  const path = `topics/private-messages/${await ownUsername()}.json?page=${page}`;
  const answer = await DiscourseRestClient.get<TopicList>(path, await asMember());
  return { nodes: answer.topic_list.topics, page_info: nextPageOf(answer, page) };
};

interface Chat {
  topic: WholeTopic;
  /** The latest first. */
  messages: CommunityPost[];
}

/** What the chat about a piece of news is called. */
const externalIdOf = (newsId: number, username: string) => `news-${newsId}-${username}`;

/** A chat by its own id, or by the news that it is about; nothing while there is none about them. */
export const fetchPrivateMessages = async (wanted: {
  topicId?: number;
  newsId?: number;
}): Promise<Chat | undefined> => {
  const { topicId, newsId = 0 } = wanted;
  const headers = await asMember();
  const path = topicId ? `/t/${topicId}` : `/t/external_id/${externalIdOf(newsId, await ownUsername())}`;
  try {
    const topic = await DiscourseRestClient.get<WholeTopic>(`${Config.DISCOURSE_URL}${path}.json`, headers);
    const { posts, stream } = topic.post_stream;
    if (stream.length <= POSTS) return { topic, messages: posts.toReversed() };
    return { topic, messages: await fetchMessagesFromStream(topic.id, stream.slice(-POSTS).reverse()) };
  } catch (error) {
    if (!topicId && error instanceof ForumError && error.status === 404) return undefined;
    throw error;
  }
};

/** Messages by their ids, the latest first. */
export const fetchMessagesFromStream = async (topicId: number, ids: readonly number[]) => {
  const path = `t/${topicId}/posts?${postsQuery(ids)}`;
  const answer = await DiscourseRestClient.get<Pick<WholeTopic, 'post_stream'>>(path, await asMember());
  return answer.post_stream.posts.toReversed();
};

interface Question {
  raw: string;
  /** The chat, once there is one. */
  topicId?: number;
  newsId?: number;
  title: string;
  bot: string;
}

export const sendPrivateMessage = async ({ raw, topicId, newsId, title, bot }: Question) => {
  const begun = {
    title,
    archetype: 'private_message',
    target_recipients: bot,
    external_id: newsId && externalIdOf(newsId, await ownUsername()),
  };
  const message = { raw, ...(topicId ? { topic_id: topicId } : begun) };
  return DiscourseRestClient.post<CommunityPost>('posts.json', message, await asMember());
};

/** The forum counts the chat as read up to this message. A failure only leaves its badge. */
export const markingPostsRead = async (topicId: number, highestPostNumber: number) => {
  const timings = { [highestPostNumber]: 1000 };
  await asMember()
    .then((headers) =>
      DiscourseRestClient.post(
        'topics/timings.json',
        { topic_id: topicId, topic_time: 1000, timings },
        headers,
      ),
    )
    .catch(() => undefined);
};
