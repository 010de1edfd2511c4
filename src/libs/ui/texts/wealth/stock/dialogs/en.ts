import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  account_deposit_selector: {
    title: 'Deposit to',
    mavelo_account: 'Mavelo stock account',
    deposit_to_trade_frs: 'Buy from one share on',
    deposit_to_trade_rodizo_NM: 'Trade with your own money',
    deposit_to_trade_rodizo_MG: 'Trade with a margin loan',
  },
  close_section: 'Close {{what}}',
  create_account_cta: {
    account_opened: 'Your account is open: link it to trade',
    continue: 'Continue',
    continue_open_rodizo_account: 'You are opening a Rodizo account',
    linking_account: 'Link',
    open_account: 'Open account',
    open_account_pending: 'Your application is being looked at',
    open_account_rodizo: 'You have no Rodizo account',
    open_account_try_again: 'Your Rodizo account was not opened',
    try_again: 'Try again',
    waiting_for_kyc_level_2: 'Identity check',
    waiting_for_result: 'In review',
  },
  explain: 'Explain {{what}}',
  go_to_settings_alert: {
    received_noti_from_mavelo: 'Notifications from Mavelo',
    go_to_settings_content:
      'Your phone blocks notifications from Mavelo. Allow them in the settings so that you miss no price alert.',
    go_to_settings_cta: 'Open settings',
  },
  main_portfolio: {
    rodizo_margin_account: 'Rodizo margin{{accountName}}',
    rodizo_normal_account: 'Rodizo standard',
    stock_account: '{{name}} stock account',
  },
  maintenance_alert: {
    title: 'Under maintenance',
    description: 'We are improving this for you. We expect to be done by:',
    understand_label: 'Got it',
  },
  open_section: 'Open {{what}}',
  rodizo_conversion_error: { user_is_not_in_whitelist: 'Your account can’t move assets to Rodizo yet.' },
  st_all: 'All',
  st_back_title: 'Go back',
  stock_order_menu: {
    buy: 'Buy stocks',
    sell: 'Sell stocks',
    buy_rodizo_description: 'Trade on the exchange at your price',
    mavelo_account: 'Mavelo stock account',
    frs_buy_stop_support: 'No more buy orders',
    frs_buy_stop_support_description:
      'The Mavelo stock account takes no more deposits and buy orders. You can still sell and withdraw as usual, or buy with a Rodizo account.',
    understand_label: 'Got it',
  },
  unsuport_tag: { stop_supporting: 'No longer supported' },
  unsupported_bottom_sheet: {
    ios_title: 'This version of iOS is not supported',
    android_title: 'This version of Android is not supported',
    ios_desc:
      'The pages of the securities firm need iOS 13.5 or later. Please update your phone and try again.',
    android_desc:
      'The pages of the securities firm need Android 9 or later. Please update your phone and try again.',
    contact_mavelo: 'Need help? Write to <bold>Mavelo</bold> in the app.',
    understand_label: 'Got it',
  },
} satisfies Translated<typeof vi>;
