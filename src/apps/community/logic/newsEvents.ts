import type { TopicDetail } from '../api/forum/records';
import { authorIdOf, type News } from '../api/forum/news';

/** What every event about a card of the feed tells. */
export const cardEvent = ({ topic, author }: News) => ({
  post_id: topic.id,
  author_id: author?.id,
  author_name: author?.username,
  post_category: topic.category_id,
  post_title: topic.title,
  section: 'news_home',
});

/** The same about a post that is open. */
export const postEvent = ({ id, title, category_id, details }: TopicDetail) => ({
  post_id: id,
  author_id: details?.created_by?.id,
  author_name: details?.created_by?.username,
  post_category: category_id,
  post_title: title,
  section: 'news_detail',
});

/** Cards that were seen together; each names the author of the first one. */
export const impressionOf = (news: readonly News[]) => {
  const author_id = news[0] && authorIdOf(news[0].topic);
  return news.map(({ topic }) => ({
    author_id,
    post_id: topic.id,
    post_category: topic.category_id,
    post_title: topic.title,
  }));
};
