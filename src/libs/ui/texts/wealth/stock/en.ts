import type { Translated } from '@/core/texts';
import deposits from './deposits/en';
import dialogs from './dialogs/en';
import thematic_order_error from './basket-order-errors/en';
import money from './money/en';
import order_error from './order-errors/en';
import orders from './orders/en';
import prices from './prices/en';
import terms from './terms/en';
import type * as vi from './vi';

export const stock: Translated<typeof vi.stock> = {
  ...money,
  ...deposits,
  allow_notification_permission_card: {
    turn_on_noti_to_receive_noti_from_mavelo:
      'Turn on notifications so that you don’t miss news about your stocks.',
    turn_on_now: 'Turn on now',
  },
  ...dialogs,
  cancel_ws_order: {
    cancel_order_error: 'The order was not cancelled',
    did_not_receive_the_code_label: 'No code yet?',
    resend_otp_label: 'Send again',
    send_from: 'The code was sent to {{phone}}',
    title: 'Enter the code',
  },
  order_error,
  ...orders,
  thematic_order_error,
  ...prices,
  ...terms,
  portfolio_proportion_tab: {
    acbs_account_not_found: 'The broker could not find your account.',
    default_abcs_error: 'The broker did not answer. Please try again later.',
    price_explained: 'Prices are in thousands of dong',
  },
  buy_stock_listing: {
    hodling_stock_label: 'Yours',
    watching_list_label: 'Watched',
  },
  select_stock: {
    only_in_mavelo_title: 'With Mavelo you can buy from one share on',
    you_pick_stock: 'Choose the stock that you want to begin with',
  },
  gift: {
    create_account_description: 'For opening your Mavelo stock account. Buy shares with it, or save it.',
  },
  st_forgot_pin_label: 'Forgot your PIN?',
  st_input_pin_label: 'Enter your PIN',
  st_order_not_matched_label: 'The order was not carried out',
  st_no_search_result: 'No stock found',
  st_buy_stock_label: 'Buy shares',
  st_sell_stock_label: 'Sell shares',
  st_copied: 'Copied',
  st_search: 'Search',
  st_search_placeholder: 'Code or name',
  st_search_placeholder_full: 'Search by code or company name',
  text_with_read_more: { read_more: 'Read more', read_less: 'Read less' },
  others: 'Others',
  stock_price_alert: {
    range_time_text: {
      week: '1 week',
      month: '1 month',
      quarter: '3 months',
      year: '1 year',
    },
  },
  portfolio_order_history_tab: {
    order: 'Orders: {{quantity}}',
    pending_order_label: 'Waiting for the market',
    empty_order_history_label: 'You have no orders yet',
    orders: 'your orders',
    today_label: 'Today',
    yesterday_label: 'Yesterday',
    past_label: 'Earlier',
  },
  portfolio_cash_history_tab: {
    gap_deduction: 'Balance correction',
    withdrawal_to_fs_label: 'Moved to flexible savings',
    withdrawal_to_partner_conversion_label: 'Moved to Rodizo',
    withdrawal_to_bank_account_label: 'Withdrawn to your bank account',
    from_reward_label: 'Reward received',
    deposit_from_saving_label: 'Added from savings',
    cash_dividend_label: 'Cash dividend',
    transfer_promotion_label: 'Gift for moving your assets',
    deposit_from_bank_account_label: 'Added from your bank account',
  },
  sell_stock_listing: {
    sellable_label: 'Ready to sell',
    incoming_label: 'Can’t be sold yet',
  },
  st_error_network_and_retry: 'No connection. Please check it and try again.',
};
