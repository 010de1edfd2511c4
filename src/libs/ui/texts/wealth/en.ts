import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  invalid_otp: 'This code is wrong or has expired. Please check it.',
  invalid_otp_length: 'The code could not be sent. Please try again later.',
  invalid_contact: 'This phone number or email address is not right. Please check it.',
  invalid_pin_code: 'Wrong PIN. Please try again.',
  invalid_pin_format: 'A PIN has 4 or 6 digits.',
  pin_code_existed: 'This account already has a PIN.',
  pin_code_missing: 'This account has no PIN yet. Please create one first.',
  pin_retries_blocked: 'Your PIN is blocked for now after too many wrong attempts.',
  pin_retries_is_blocked: 'Your PIN is blocked for now after too many wrong attempts.',

  common: {
    bank_account: 'Bank account',
    complete: 'Done',
    created_at: 'Created at',
    empty_list_message: 'Nothing here yet',
    flexible_saving: 'Flexible savings',
    product: 'Product',
    skip: 'Skip',
    source: 'Source',
    transaction_id: 'Transaction ID',
    use_reward: 'Use reward',
    withdraw_source: 'Paid to',
  },
  bank_transfer: {
    reward_warn1: 'This payment will use',
    reward_warn2: 'of your reward balance.',
    understood2: 'Got it',
  },
  fs_withdraw_success: {
    note: 'When the money arrives also depends on your bank.',
  },
  modal_blur: {
    agree: 'Agree',
    back: 'Go back',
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
    not_received_otp: 'No code yet?',
    resend_otp: 'Resend code',
    see_common_error: 'See common problems',
  },
  payment_method_selection: {
    choose_method: 'Choose a method',
    not_enough_balance: 'not enough',
  },
  saving_input_screen: {
    input_max_amount: 'Enter maximum',
  },
  side_menu: {
    logout: 'Sign out',
    logout_account: 'Sign out',
    logout_account_sure: 'Are you sure that you want to sign out?',
    nope: 'No, stay',
  },
  update_bank: {
    choose_city: 'Choose a city or province',
  },
  verify_pin: {
    contact_info: 'Contact support',
    email: 'Email',
    phone: 'Call',
    hours: 'hours',
    minutes: 'minutes',
    locked_message: 'Please contact support to unlock it.',
    locked_message_with_unlock_time: 'You can try again in {{time}}.',
    your_account_has_been_locked_temporarily: 'Your account is locked for now',
    your_account_has_been_locked_temporarily_description:
      'You have entered a wrong PIN {{max_attempts}} times. {{lockedMessage}}',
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
} satisfies Translated<typeof vi>;
