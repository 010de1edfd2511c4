import type { CursorPage } from '@/core/hooks';
import { asMember, fetchUnreadNotification, ownUsername } from './account';
import { DiscourseRestClient } from './client';
import { CommunityNotificationType, type CommunityNotification } from './records';

/** A full page: more may follow. */
const PAGE = 60;

/** The forum's own messages are not the customer's concern. */
const isShown = ({ notification_type, data }: CommunityNotification) =>
  notification_type !== CommunityNotificationType.SYSTEM &&
  !['discobot', 'system'].includes(data.display_username ?? '');

/** What no list shows would count as unread for ever. */
const readHidden = async (notices: readonly CommunityNotification[]) => {
  const hidden = notices.filter((notice) => !notice.read && !isShown(notice));
  if (!hidden.length) return;
  await Promise.all(hidden.map(({ id }) => markNotificationAsRead(id)));
  await fetchUnreadNotification();
};

export const fetchNotifications = async (page: number): Promise<CursorPage<CommunityNotification>> => {
  const username = await ownUsername();
  const path = `notifications.json?username=${username}&limit=${PAGE}&offset=${page * PAGE}`;
  const { notifications } = await DiscourseRestClient.get<{
    notifications: CommunityNotification[];
  }>(path, await asMember());
  void readHidden(notifications).catch(() => undefined);
  return {
    nodes: notifications.filter(isShown),
    page_info: { has_next_page: notifications.length >= PAGE, end_cursor: String(page + 1) },
  };
};

/** All of them without an id. */
export const markNotificationAsRead = async (id?: number) =>
  DiscourseRestClient.put('notifications/mark-read.json', { id }, await asMember());
