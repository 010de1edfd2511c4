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
  seen_all_notification: 'You are up to date',
  news: 'News',
  mavelo: 'Mavelo',
  news_view: '{{viewCount}} view',
  news_view_plural: '{{viewCount}} views',
  like: 'Like',
  unlike: 'Unlike',
  share: 'Share',
  read_all_news: 'You have read all the news',
  see_new_news: 'To the latest',
  walkthrough: {
    section_title: 'Getting started with stocks',
    open_mavelo_account: 'Open a stock account',
    setup_pin: 'Set a PIN',
    deposit: 'Deposit',
    buy_stock: 'Buy your first stock',
    guide: '(Guide)',
    deposit_guide: 'How to deposit money to your stock account',
    buy_stock_guide: 'How to buy your first stock',
    open_frs_account_reward: 'Opening the account earns a reward',
    deposit_frs_account_reward: 'Adding money earns a reward',
    buy_frs_reward: 'Buying a stock earns a reward',
    done_description: 'You are ready to invest in stocks!',
  },
};

export const stock_notification: Translated<typeof vi.stock_notification> = {
  notification: 'Notifications',
  no_unread: 'Mark all as read',
  no_notification: 'Nothing here yet',
};

export const stock_news: Translated<typeof vi.stock_news> = {
  news_of_stock_label: 'News about {{stockCode}}',
  not_found: 'This article is no longer available.',
  article: 'the article',
};

export const acbs_warning: Translated<typeof vi.acbs_warning> = {
  title: 'Your account at ACBS',
  content: 'The service at ACBS is about to change. See what to do with your shares.',
  find_out: 'Find out more',
};
