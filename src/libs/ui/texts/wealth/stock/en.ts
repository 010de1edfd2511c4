import type { Translated } from '@/core/texts';
import order_error from './order-errors/en';
import type * as vi from './vi';

export const stock: Translated<typeof vi.stock> = {
  allow_notification_permission_card: {
    turn_on_noti_to_receive_noti_from_mavelo: 'Turn on notifications to hear about your stocks in time.',
    turn_on_now: 'Turn on now',
  },
  order_error,
  portfolio_proportion_tab: { price_explained: 'Prices are in thousands of dong' },
  st_copied: 'Copied',
  st_search: 'Search',
  st_search_placeholder: 'Code or name',
  st_search_placeholder_full: 'Search by code or company name',
  stock_detail: { volume: 'Vol' },
  text_with_read_more: { read_more: 'Read more', read_less: 'Read less' },
};
