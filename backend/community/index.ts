import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { serveForum } from './api.ts';
import { addPost, like, membersOf, postsBy, postsIn, signUp, topicsOf } from './forum.ts';
import { ANSWERS, paragraph, seedForum } from './seeds.ts';

/** In seconds. */
const ANSWER_TIME = 30;

/** Somebody likes what a customer has written about the news, and answers it. */
const answerCustomers = (store: Store) => {
  const members = membersOf(store);
  const friends = members.filter(({ customerId, trustLevel }) => !customerId && trustLevel === 1);
  for (const customer of members.filter(({ customerId }) => customerId))
    for (const post of postsBy(store, customer)) {
      const topic = topicsOf(store).find(({ id }) => id === post.topicId);
      if (!topic || topic.members || post.replyTo || !hasActed(store, 'forum members', post.at, ANSWER_TIME))
        continue;
      if (postsIn(store, topic).some(({ replyTo }) => replyTo === post.number)) continue;
      const member = friends[post.id % friends.length];
      if (!member) return;
      like(store, post, member);
      const html = paragraph(ANSWERS[post.id % ANSWERS.length] ?? '');
      addPost(store, topic, { member, html, replyTo: post.number });
    }
};

export const community = defineDomain({
  resolvers: {
    app: {
      Mutation: {
        sign_up_discourse: (_, __, context) => {
          const customer = callerOf(context);
          signUp(context.store, customer);
          const sign_up_at = customer.discourse.sign_up_at ?? context.store.clock.date().toISOString();
          customer.discourse = { is_sign_up: true, sign_up_at };
          return { status: true };
        },
      },
    },
  },
  routes: { '/forum/': serveForum },
  seed: seedForum,
  catchUp: answerCustomers,
  controls: (store: Store) => ({
    /** What a customer has written, the private chats included. */
    posts: ({ customerId }: { customerId: string }) =>
      membersOf(store)
        .filter((member) => member.customerId === customerId)
        .flatMap((member) => postsBy(store, member)),
  }),
});
