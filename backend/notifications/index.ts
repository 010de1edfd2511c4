import { callerOf } from '../frame/context.ts';
import { defineDomain } from '../frame/domain.ts';
import type { Store } from '../frame/store.ts';
import { countedPageOf } from '../frame/paging.ts';
import { sendToAll, serveInbox } from './inbox.ts';
import { NEWS } from './news.ts';
import { noticesOf, speak, wordsOf, type Notice } from './notify.ts';

const unreadIn = (notices: Notice[]) => notices.filter(({ readAt }) => !readAt).length;

const time = (at: number | undefined) => (at === undefined ? null : new Date(at).toISOString());

const toNotification = (notice: Notice) => {
  const vi = wordsOf(notice, 'vi');
  const en = wordsOf(notice, 'en');
  return {
    id: notice.id,
    headings: { vi: vi.heading, en: en.heading },
    contents: { vi: vi.content, en: en.content },
    app_url: notice.link,
    web_url: null,
    created_at: time(notice.at),
    read: !!notice.readAt,
    read_at: time(notice.readAt),
    type: notice.news,
  };
};

export const notifications = defineDomain({
  resolvers: {
    app: {
      Query: {
        notifications: (_, { input }, context) => {
          const { id } = callerOf(context);
          // The app asks whenever it starts.
          speak(context.store, id, context.language);
          const category = input?.filter?.category;
          const notices = noticesOf(context.store, id).filter(
            ({ news }) => !category || NEWS[news].category === category,
          );
          const wanted = input?.unread_only ? notices.filter(({ readAt }) => !readAt) : notices;
          const { docs, ...page } = countedPageOf(wanted, input);
          return { ...page, docs: docs.map(toNotification), unread_count: unreadIn(notices) };
        },
      },
      Mutation: {
        mark_as_read_notifications: (_, { input }, context) => {
          const notices = noticesOf(context.store, callerOf(context).id);
          for (const notice of notices)
            if (
              input?.read_all ||
              (input?.read_all_stock && NEWS[notice.news].category === 'STOCK') ||
              input?.ids?.includes(notice.id)
            )
              notice.readAt ??= context.store.clock.now();
          return { unread_count: unreadIn(notices) };
        },
      },
    },
  },
  routes: { '/engagement/inbox': serveInbox },
  /** The seeded customers have read what happened before. */
  seed: (store) => {
    for (const { id } of store.customers.values())
      for (const notice of noticesOf(store, id)) notice.readAt = notice.at;
  },
  controls: (store: Store) => ({
    /** What a customer was told, the latest first. */
    of: ({ customerId }: { customerId: string }) => noticesOf(store, customerId),
    /** Writes to every customer's inbox. */
    sendToAll: (letter: Parameters<typeof sendToAll>[1]) => sendToAll(store, letter),
  }),
});
