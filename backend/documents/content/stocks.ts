import { MIN_TRANSFER } from '../../stocks/partner-money/transfers.ts';
import { MIN_WITHDRAWAL } from '../../stocks/partner-money/withdrawals.ts';
import { COLLECTION_ACCOUNT } from '../../stocks/trading/accounts.ts';

import { seededCustomers } from '../../identity/seeds.ts';

// What the stock section reads.
export const stocksContent = {
  // Who tries out the choice of a first stock.
  'documents/configs/stock_onboarding_tester': {
    env: ['staging'],
    user_phone_number: [seededCustomers.verified.phone],
  },
  'documents/configs/stock_detail_flag': {
    evaluation_tab: true,
    evaluation_mf: true,
    investment_highlights: true,
  },
  'documents/configs/stock_banners': {
    JBSV: {
      enabled: true,
      url: '{origin}/static/mavelo-apps-v2/banners/first_stock.png',
      blog_url: '{origin}/site/ho-tro/dau-tu/huong-dan-dau-tu-tren-mavelo',
    },
  },
  'documents/configs/stock_links': {
    acbs_warning: '{origin}/site/ho-tro/dau-tu/huong-dan-dau-tu-tren-mavelo',
  },
  'documents/configs/stock_rodizo': {
    DISABLE_FEATURE: false,
    rodizo_s3_domain: '{origin}/static',
    show_convert_card: true,
    min_withdrawal_value: MIN_WITHDRAWAL,
    min_transfer_value: MIN_TRANSFER,
    mavelo_faq_url: '{origin}/site/ho-tro/dau-tu/huong-dan-dau-tu-tren-mavelo',
  },
  'documents/configs/stock_fractional_share_payment_info': {
    bank_account_name: 'CONG TY CO PHAN MAVELO',
    bank_account: COLLECTION_ACCOUNT,
    bank_branch: 'Chi nhánh TP. Hồ Chí Minh',
    bank_image: 'static/mavelo-apps-v2/payment-bank-info/Vietcombank.png',
  },
  // How many days ahead customers are told of a rebalancing, and of the end of their subscription.
  'documents/configs/stock_thematic_warning': {
    number_of_date_warning_rebalance: 3,
    number_of_date_warning_expired_subcription: 3,
  },
  'documents/configs/stock_thematic': { hide_thematic_transaction_history_tab: false },
  // The gains and losses at which a customer is offered an alert, in percent.
  'documents/configs/stock_price_alert_growth_range': {
    profit_at_level_1: 3,
    profit_at_level_2: 5,
    profit_at_level_3: 7,
    profit_at_level_4: 10,
    loss_at_level_1: -3,
    loss_at_level_2: -5,
    loss_at_level_3: -7,
    loss_at_level_4: -10,
  },
};
