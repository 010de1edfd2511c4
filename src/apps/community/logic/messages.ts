import type { CommunityPost } from '../api/forum/records';
import { stripHtmlTags } from './texts';

export const BOT_NAME = 'mavelo.chat';

export interface ChatMessage {
  _id: number | string;
  createdAt: Date;
  text: string;
  user: { _id: number; name: string };
}

type Message = Pick<CommunityPost, 'id' | 'created_at' | 'cooked' | 'user_id' | 'display_username'>;

export const convertPrivateMessagesToIMessages = (posts: readonly Message[]): ChatMessage[] =>
  posts.map(({ id, created_at, cooked, user_id, display_username }) => ({
    _id: id,
    createdAt: new Date(created_at),
    text: stripHtmlTags(cooked),
    user: { _id: user_id, name: display_username ?? '' },
  }));
