export const sa_kafi_error = {
  account_blocked: 'Your Kafi account is locked. Please contact support.',
  account_not_approved: 'You need an approved Kafi account to continue.',
  account_not_found: 'We could not find this Kafi account.',
  amount_too_large: 'The amount is above the maximum. Please enter a smaller one.',
  amount_too_small: 'The amount is below the minimum. Please enter a larger one.',
  balance_not_enough: 'Your balance is too low for this transaction.',
  contact_required: 'An account needs a phone number and an email address.',
  contract_not_found: 'We could not find this contract.',
  contract_not_running: 'This contract has ended or is being settled.',
  invalid_otp: 'This code is wrong or has expired. Please check it.',
  invalid_pin_code: 'Your PIN was not confirmed. Please enter it again.',
  kyc_required: 'Please verify your identity first.',
  order_not_found: 'This request is gone. Please make a new one.',
  partner_closed: 'Kafi takes no withdrawals at this hour. Please try again in its working hours.',
  partner_in_maintenance: 'Kafi is under maintenance. Please try again later.',
  partner_not_found: 'Kafi is not available right now. Please try again later.',
  product_not_found: 'This product is no longer offered. Please choose another one.',
  step_not_found: 'This step is gone. Please try again later.',
  too_many_guesses: 'Too many wrong attempts. Please wait a while and try again.',
  withdraw_conditions_not_met:
    'Please complete your verification and link a bank account before withdrawing.',
};

export const savings_kafi_maintenance_modal = {
  title: 'Kafi is under maintenance',
  description_account_opening:
    'No accounts can be opened from <bold>{{fromTime}} on {{fromDate}}</bold> to <bold>{{toTime}} on {{toDate}}</bold>. Your savings are not affected.',
  description_contract:
    'No contracts can be opened from <bold>{{fromTime}} on {{fromDate}}</bold> to <bold>{{toTime}} on {{toDate}}</bold>. Your savings are not affected.',
  description_both:
    'No accounts or contracts can be opened from <bold>{{fromTime}} on {{fromDate}}</bold> to <bold>{{toTime}} on {{toDate}}</bold>. Your savings are not affected.',
  close: 'Got it',
};

export const sa_kafi_common = {
  create_contract_warning: {
    note: 'This money is not earning yet',
    title: 'Money is waiting in your Kafi account',
    description: '{{amount}} is waiting for you to choose a product, so that it can start to earn.',
    cta: 'Choose a product',
  },
};

export const sa_kafi_open_account = {
  kafi_interest_prefix: 'Interest',
  kafi_interest: '{{rate}}%/year',
  kafi_max_interest: 'up to {{rate}}%/year',
  kafi_product_name: '{{name}} savings',
  duration_flexible: 'No term',
  duration_term: '{{duration}}-day term',
};
