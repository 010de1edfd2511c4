// What the forum keeps: its members, their topics and posts, and what each member was told.
import type { Customer } from '../frame/customer.ts';
import { defineState, type Store } from '../frame/store.ts';
import { withoutOurName } from '../identity/ourNames.ts';

export interface Member {
  id: number;
  username: string;
  name: string;
  /** Above 3 for the editors. */
  trustLevel: number;
  /** Of the member who is a customer of ours. */
  customerId?: string;
}

export interface Post {
  id: number;
  topicId: number;
  /** Its place in the topic, from 1 on. */
  number: number;
  memberId: number;
  html: string;
  at: number;
  likedBy: Set<number>;
  replyTo?: number;
}

export interface Topic {
  id: number;
  title: string;
  at: number;
  /** A private topic belongs to these members alone. */
  members?: number[];
  externalId?: string;
  category?: number;
  tags: string[];
  picture?: string;
  questions: string[];
  /** How far each member has read. */
  readTo: Map<number, number>;
}

export const NOTICE = { reply: 2, like: 5, privateMessage: 6 } as const;

export interface ForumNotice {
  id: number;
  memberId: number;
  type: (typeof NOTICE)[keyof typeof NOTICE];
  /** Who has done it. */
  from: number;
  topicId: number;
  postNumber: number;
  at: number;
  isRead: boolean;
}

const forumOf = defineState('community.forum', () => ({
  members: [] as Member[],
  topics: [] as Topic[],
  posts: [] as Post[],
  notices: [] as ForumNotice[],
}));

export const membersOf = (store: Store) => forumOf(store).members;
export const topicsOf = (store: Store) => forumOf(store).topics;
export const noticesOf = (store: Store, { id }: Member) =>
  forumOf(store)
    .notices.filter(({ memberId }) => memberId === id)
    .reverse();

export const memberNamed = (store: Store, username: string | null | undefined) =>
  membersOf(store).find((member) => member.username === username);
export const memberWith = (store: Store, id: number) => membersOf(store).find((member) => member.id === id);

export const addMember = (store: Store, details: Omit<Member, 'id'>): Member => {
  const member = { ...details, id: 11 + membersOf(store).length };
  membersOf(store).push(member);
  return member;
};

/** The account of a customer, who posts under the first name. */
export const signUp = (store: Store, { id, uid, first_name }: Customer) =>
  memberNamed(store, uid) ??
  addMember(store, { username: uid, name: withoutOurName(first_name), trustLevel: 1, customerId: id });

/** What somebody who leaves has written stays, without their name. */
export const forgetMember = (store: Store, customerId: string) => {
  const member = membersOf(store).find((one) => one.customerId === customerId);
  if (member) member.name = 'Thành viên';
};

export const findTopic = (store: Store, id: number) => topicsOf(store).find((topic) => topic.id === id);
export const findPost = (store: Store, id: number) => forumOf(store).posts.find((post) => post.id === id);
export const postsIn = (store: Store, { id }: Pick<Topic, 'id'>) =>
  forumOf(store).posts.filter(({ topicId }) => topicId === id);
export const postsBy = (store: Store, { id }: Member) =>
  forumOf(store).posts.filter(({ memberId }) => memberId === id);

const tell = (store: Store, notice: Omit<ForumNotice, 'id' | 'at' | 'isRead'>) => {
  const { notices } = forumOf(store);
  if (notice.memberId === notice.from || !memberWith(store, notice.memberId)?.customerId) return;
  notices.push({ ...notice, id: 5_001 + notices.length, at: store.clock.now(), isRead: false });
};

export const markRead = (store: Store, member: Member, isMeant: (notice: ForumNotice) => boolean) => {
  for (const notice of noticesOf(store, member)) if (isMeant(notice)) notice.isRead = true;
};

interface NewPost {
  member: Member;
  html: string;
  /** The number of the post that it answers. */
  replyTo?: number;
  at?: number;
}

export const addPost = (store: Store, topic: Topic, { member, html, replyTo, at }: NewPost): Post => {
  const { posts } = forumOf(store);
  const own = postsIn(store, topic);
  const answered = own.find(({ number }) => number === replyTo);
  const post: Post = {
    id: 1_001 + posts.length,
    topicId: topic.id,
    number: own.length + 1,
    memberId: member.id,
    html,
    at: at ?? store.clock.now(),
    likedBy: new Set(),
    replyTo: answered?.number,
  };
  posts.push(post);
  topic.readTo.set(member.id, post.number);
  const about = { from: member.id, topicId: topic.id, postNumber: post.number };
  if (topic.members)
    for (const memberId of topic.members) tell(store, { ...about, memberId, type: NOTICE.privateMessage });
  else if (answered) tell(store, { ...about, memberId: answered.memberId, type: NOTICE.reply });
  return post;
};

export const addTopic = (
  store: Store,
  details: Partial<Topic> & Pick<Topic, 'title'>,
  first: NewPost,
): Topic => {
  const topics = topicsOf(store);
  const topic: Topic = {
    id: 101 + topics.length,
    at: first.at ?? store.clock.now(),
    tags: [],
    questions: [],
    readTo: new Map(),
    ...details,
  };
  topics.push(topic);
  addPost(store, topic, first);
  return topic;
};

export const like = (store: Store, post: Post, member: Member) => {
  if (post.likedBy.has(member.id)) return;
  post.likedBy.add(member.id);
  const { topicId, memberId, number: postNumber } = post;
  tell(store, { memberId, from: member.id, topicId, postNumber, type: NOTICE.like });
};
