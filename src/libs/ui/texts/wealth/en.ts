import type { Translated } from '@/core/texts';
import { bank_qr_picker, bank_transfer } from './bank-transfer/en';
import { mf_buy_order_detail, mf_errors, mf_holding, mf_open_dc_account, mf_order_item } from './funds/en';
import {
  onboarding_deposit_amount,
  onboarding_mf_selection,
  onboarding_stock_suggestion,
  product_suggestion,
  risky_investment,
} from './onboarding/en';
import {
  sa_kafi_common,
  sa_kafi_error,
  sa_kafi_open_account,
  savings_kafi_maintenance_modal,
} from './partner-savings/en';
import { stock } from './stock/en';
import type vi from './vi';

export default {
  common: {
    bank_account: 'Bank account',
    complete: 'Done',
    created_at: 'Created at',
    data: 'the data',
    history: 'your transactions',
    unread: 'Couldn’t load {{what}}',
    empty_list_message: 'Nothing here yet',
    flexible_saving: 'Flexible savings',
    product: 'Product',
    skip: 'Skip',
    source: 'Source',
    transaction_id: 'Transaction code',
    use_reward: 'Use reward',
    withdraw_source: 'Paid to',
    interest: 'Interest',
    interest_rate: 'Interest rate',
    latest_unit_price: 'Latest price',
    mf_unit: 'units',
    month: 'mo',
    no_term: 'No term',
    not_verified: 'Not verified',
    one_year_growth_rate: 'Growth in 1 year',
    profit: 'Profit',
    reward: 'Reward',
    saving_code: 'Savings code',
    term: 'Term',
    term_saving: 'Term savings',
    trade_schedule: 'Trading schedule',
    trouble_title: 'Something wrong with this transaction?',
    vnd_currency: 'dong',
    year: 'yr',
  },
  bank_qr_picker,
  bank_transfer,
  fs_deposit_input: {
    predict_interest_title: 'Expected profit',
    predict_interest_description:
      'What you are expected to earn if you leave your savings untouched, after 5% personal income tax. The rate can change over time.',
    interest_term: '{{months}}-month profit',
  },
  fs_withdraw_success: {
    note: 'When the money arrives also depends on your bank.',
  },
  gs_campaign_list: {
    participant: '{{count}} members',
    group_size_label: 'in a group',
    group_created_label: 'groups so far',
  },
  onboarding_deposit_amount,
  onboarding_mf_selection,
  onboarding_stock_suggestion,
  product_suggestion,
  risky_investment,
  modal_blur: {
    agree: 'Agree',
    back: 'Go back',
  },
  onboarding: {
    banner: {
      title: 'The one-question challenge',
      description: 'Answer correctly and get a better rate for your first savings.',
    },
  },
  onboarding_sa_sign_contract: {
    sign_contract: 'Sign the service contract',
    sign_contract_desc_1: 'Your savings start as soon as your money is here',
    sign_contract_desc_2: 'Your rights are protected by law',
    sign_contract_desc_3: 'Signed online with a one-time code, in a few minutes',
  },
  otp_guide_modal: {
    title: 'Why has your code not arrived?',
    reason_1_title: 'The phone number is wrong',
    reason_1_content: 'Check the number above the code boxes. If it is wrong, go back and correct it.',
    reason_2_title: 'No mobile signal',
    reason_2_content:
      'Move to a place with better signal, or turn airplane mode on and off, then resend the code.',
    reason_3_title: 'Your message inbox is full',
    reason_3_content: 'Delete some old messages so that your phone can receive new ones.',
    reason_4_title: 'The message was blocked or marked as spam',
    reason_4_content: 'Look in your spam messages, and stop blocking messages from unknown senders.',
    reason_5_title: 'You have just changed your carrier',
    reason_5_content:
      'After a change of carrier, messages can be late for a few hours. Please try again later.',
    reason_6_title: 'Your SIM is locked or has expired',
    reason_6_content:
      'Try to make a call or send a message. If that fails, ask your carrier to reactivate the SIM.',
    reason_7_title: 'You are abroad',
    reason_7_content: 'Turn on international roaming to receive messages from Vietnam.',
    question: 'Still no code?',
    contact_mavelo: 'Chat with us',
    understood: 'Got it',
  },
  otp_layout: {
    input_otp: 'Enter the code',
    received_otp_from_mavelo: 'We have sent a code to',
    sending_otp: 'Sending a code to',
    otp_not_sent: 'The code could not be sent to',
    not_received_otp: 'No code yet?',
    resend_otp: 'Resend code',
    see_common_error: 'See common problems',
  },
  payment_method_selection: {
    current_reward: 'Your reward',
    choose_method: 'Choose a method',
    not_enough_balance: 'not enough',
  },
  saving_input_screen: {
    input_max_amount: 'Enter maximum',
    required_min_amount: 'The minimum is {{amount}}',
    required_max_amount: 'The maximum is {{amount}}',
    reached_limit_amount: 'The maximum of {{amount}} is reached',
    required_multiples_amount: 'The amount must be a multiple of {{amount}}',
    settlement_profit: 'Profit at maturity',
    expected_end: 'Expected end of the term',
    settlement_profit_description:
      'What you are expected to earn if you keep your savings until the term ends, after fees and 5% personal income tax.',
  },
  side_menu: {
    logout: 'Sign out',
    logout_account: 'Sign out',
    logout_account_sure: 'Are you sure that you want to sign out?',
    nope: 'No, stay',
    edit: 'Edit',
    edit_avatar: 'Change your picture',
    support: 'Support',
    update_kyc: 'Update your identity',
    update_kyc_shorthand: 'Update',
    verified: 'Verified',
    verifying: 'Under review',
    your_rank: 'Your tier',
  },
  update_bank: {
    choose_city: 'Choose a city or province',
  },
  update_info: {
    warning_alert_pending_kyc_title: 'We are checking your documents',
    warning_alert_pending_kyc_desc:
      'You can continue as soon as your identity is verified. This usually takes a few minutes.',
    warning_alert_rejected_or_new_title: 'Verify your identity first',
    warning_alert_rejected_or_new_desc: 'It takes a few minutes, and makes sure that your money stays yours.',
    watch_info_label: 'See my details',
    kyc_now_label: 'Verify now',
    skip_label: 'Later',
    bank_info_invalid_label: 'The bank has not confirmed your account',
    bank_account_not_updated_yet_label: 'You have no bank account yet',
    update_your_bank_account_before_signing_the_contract:
      'Please update your bank account before you sign the contract.',
    update_now_label: 'Update now',
  },
  w_box: {
    copy_message: 'Copied',
  },
  w_notice_withdraw: {
    note: 'Please note',
    you_cannot_cancel_withdraw: 'A withdrawal <bold>cannot be cancelled</bold> once you have confirmed it.',
    create_new_transaction_after_done_the_previous:
      'You can make a new withdrawal when <bold>the previous one is done</bold>.',
    about_large_transaction: 'Large transactions may need <bold>more time</bold>.',
  },
  withdraw_reason: {
    question: 'Why do you want to withdraw?',
    reason_1: 'I need money for daily expenses',
    reason_2: 'I need money urgently',
    reason_3: 'I have reached my savings goal',
    reason_4: 'I want to invest elsewhere',
    reason_5: 'I want to try out withdrawing',
    reason_other: 'Another reason',
  },
  home: {
    start_invest_bottom_sheet_title: 'Start investing',
  },
  kyc: {
    update_kyc: {
      modal_title: 'Update your identity details',
      modal_description: 'Your identity details need an update before you can continue with transactions.',
      modal_cta: 'Update now',
    },
  },
  ...mf_errors,
  ROVOV: 'Dragon Capital',
  mf_buy_order_detail,
  mf_open_dc_account,
  mf_holding,
  mf_order_item,
  mf_listing: { open_dc_account_title: 'Buy funds at Dragon Capital' },
  mf_listing_warning: {
    title: 'The funds that you bought with Mavelo stay as they are',
    description:
      'You can still see them, buy more and sell. An account at Dragon Capital is only for what you buy there.',
  },
  mf_fee_table_sheet: { title: 'Fees' },
  mf_buy_confirm: {
    understood: 'Got it',
  },
  mf_detail: {
    fund: 'this fund',
    buy_fee_rate: 'Buying fee',
    sell_fee_rate_less: 'Selling fee when held for less than {{days}} days',
    sell_fee_rate_more: 'Selling fee when held for {{days}} days or more',
    fee_rate: '{{rate}}%',
    fee_table_note: 'The fund company charges these fees and may change them.',
  },
  mutual_fund_class: {
    etf: 'ETF',
    high_growth: 'High growth',
    balanced: 'Balanced',
    safe: 'Safe',
  },
  pending_order: {
    created_at: 'Created on',
    detail: 'Details',
    payment: 'Pay',
    mutual_fund_subtitle: 'Fund purchase',
  },
  product_intro: {
    saving_now: 'Save now',
  },
  product_review: {
    maximum: 'Up to',
  },
  referral_reminder: {
    title: 'Invite friends, get rewarded',
    content: 'You both get a reward when your friend starts to save.',
  },
  remind_contract_card: {
    saving_wait_for_active: 'Savings waiting to be activated',
    sign_contract: 'Sign the service contract',
    sign_contract_desc_1: 'Activates your savings',
    sign_contract_desc_2: 'Protects your rights by law',
    sign_contract_desc_3: 'Signed online in a few minutes',
    do_it: 'Do it now',
  },
  sa_home: {
    fs: {
      interest_rate: 'Earns every day',
      description_1: 'Deposit and withdraw at any time',
      description_2: 'Start from just 200,000 đ',
    },
    ts: {
      personal_interest_rate: 'Higher rates',
      personal_description_1: 'Terms from 1 to 12 months',
      personal_description_2: 'Know your profit from the start',
    },
    saving_protected_by: 'Your savings are protected by',
    partner_acbc: 'Asset manager',
    partner_bidv: 'Supervising bank',
  },
  sa_kafi_common,
  sa_kafi_error,
  sa_kafi_open_account,
  savings_kafi_maintenance_modal,
  saving_product_item: {
    flexible_saving: 'Flexible savings',
    groups_saving: 'Group savings',
    saving_amount: 'Saved',
  },
  suggest_sa_package: {
    saving: '{{term}} savings',
  },
  insurance: {
    products_screen: {
      plans: 'the insurance plans',
      no_plans: 'No insurance is on sale at the moment.',
      product_card: {
        provided: 'By {{name}}',
        rule_detail: 'See the insurance rules',
        insurance_rule_title: 'Insurance rules',
        from: 'From',
        premium: '{{amount}}',
        buy: 'Buy',
      },
    },
  },
  support_bottom_sheet: {
    direct_chat: 'Live chat <italic>(8:00 – 22:00)</italic>',
    hotline_24_7: 'Hotline <italic>(24/7)</italic>',
    email: 'Send an email',
    question: 'Frequently asked questions',
    priority: 'Priority',
  },
  tier: {
    shorthand_regular: 'Regular',
    shorthand_silver: 'Silver',
    shorthand_gold: 'Gold',
    shorthand_diamond: 'Diamond',
    regular_member: 'Member',
    silver_member: 'Silver member',
    gold_member: 'Gold member',
    diamond_member: 'Diamond member',
  },
  stock,
  transaction: {
    chat_with_mavelo: 'Chat with Mavelo',
  },
  ts_transaction_detail: {
    complete_now: 'Complete now',
  },
  w_floating_button: {
    title: 'Idle money can earn, too',
    description: 'Save flexibly and earn interest every day.',
  },
} satisfies Translated<typeof vi>;
