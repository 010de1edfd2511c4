import type { Translated } from '@/core/texts';
import type * as vi from '../vi/home';

export const homepage: Translated<typeof vi.homepage> = {
  for_you: 'For you',
  hi_there: 'Hello,',
  market_open: 'The market is open',
  lunch_break: 'Lunch break',
  market_close: 'The market is closed',
  gifts: 'Your gifts',
  you_have_a_gift: 'A gift!',
  new_notification: 'New notifications {{unreadCount}}',
  seen_all_notification: 'You have seen everything',
  news: 'News',
  mavelo: 'Mavelo',
  news_view: '{{viewCount}} views',
  like: 'Like',
  unlike: 'Take back the like',
  share: 'Share',
  read_all_news: 'You have read all the news',
  see_new_news: 'To the latest',
  stock_only_support_on_android:
    'This phone can’t trade fractional shares yet. The ones that you have are safe.',
};

export const stock_notification: Translated<typeof vi.stock_notification> = {
  notification: 'Notifications',
  no_unread: 'Mark all as read',
  no_notification: 'Nothing here yet',
};

export const stock_news: Translated<typeof vi.stock_news> = {
  news_of_stock_label: 'News about {{stockCode}}',
  not_found: 'This article is gone.',
  article: 'the article',
};
