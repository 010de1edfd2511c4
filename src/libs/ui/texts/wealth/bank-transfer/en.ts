import type { Translated } from '@/core/texts';
import type * as vi from './vi';

export const bank_transfer: Translated<typeof vi.bank_transfer> = {
  reward_warn1: 'This payment will use',
  reward_warn2: 'of your reward balance.',
  understood2: 'Got it',

  title: 'Bank transfer',
  qr_tab: 'Scan a QR code',
  manual_tab: 'Enter details',

  receiver_bank: 'Receiving bank',
  account_owner: 'Account holder',
  account_number: 'Account number',
  amount: 'Amount',
  transfer_required: 'Transfer message <alert>(required)</alert>',
  copied: 'Copied',
  re_notice: 'Payments for real estate go to this account.',

  instruction: 'Open your banking app and make a transfer with the details below.',
  gift_instruction: 'Once the money has arrived, the receiver can claim it into their savings.',
  warning_message:
    'Enter the exact amount and transfer message, so that the money is recorded automatically.',
  see_instruction: 'See how to transfer',

  watch_estate: 'See my assets',
  qr_step_1: '1. Save the QR code',
  qr_step_2: '2. Scan it in your banking app',
  qr_step_3: '3. Tell us that you have paid',
  bank_number: 'Account number: {{accountNumber}}',
  transfer_content_shorthand: 'Message: {{packageId}}',
  save_qr_code: 'Save QR code',
  success_save_qr: 'The QR code is in your photo library',
  error_save_qr: 'The QR code could not be saved. Please try again or take a screenshot.',
  save_qr_code_description:
    'The app is not allowed to save pictures yet. Please open the settings and allow access to photos to save the QR code.',
  later: 'Later',
  go_to_setting: 'Open settings',
  choose_bank_app: 'Which banking app will you scan the code with?',
  choose_your_bank: 'Choose your bank',
  guiding_use_qr_on_bank_app: 'Scan the saved QR code in the {{bankName}} app',
  open_bank_app: 'Open the {{bankName}} app',
  other_bank: 'Choose another bank',
  bank_app_not_supported:
    'The banking app could not be opened. Please open it yourself to make the transfer.',
  after_success_deposit:
    'When your banking app says that the transfer is done, come back here and press the button below.',
  banked: 'I have made the transfer',

  transfer_instruction: 'How to transfer',
  step_1: 'Step 1',
  instruction_1:
    'Copy the <bold>account number</bold> on the payment screen, then open your banking app and paste it as the receiving account.',
  step_2: 'Step 2',
  instruction_2:
    'Enter the exact <bold>amount</bold> and <bold>transfer message</bold>, so that the money is recorded automatically.',
  step_3: 'Step 3',
  instruction_3:
    'When your bank says that the transfer is done, come back to the payment screen and press <bold>I have made the transfer</bold>, if there is such a button.',

  after_notice_title: 'After the transfer',
  after_notice_1: 'The money is usually recorded within minutes.',
  after_notice_2: 'On holidays or outside banking hours it can take longer.',
  after_notice_3: 'Need help? Call us at any time, or chat from 8:00 to 22:00.',

  code: 'Transaction code',
  message: 'Transfer message',
  created_at: 'Created on',
  payment_method: 'Payment method',
  bank_transfer_method: 'Bank transfer',
  transfer_amount: 'Transfer amount',
  contact_via_hotline: 'Call us',
  contact_via_chat: 'Chat with us',

  amount_to_transfer: 'Amount to transfer',
  reward: '{{amount}} paid with your reward',
  time_left: 'Hours left',
  time_over: 'The time to pay is over. If you have not made the transfer yet, please create a new order.',
  declared_title: 'We are waiting for your money',
  declared_description:
    'You told us that you have made the transfer. We update your order as soon as the bank reports it.',
  see_transfer_details: 'See the transfer details again',
  cancelled_title: 'This order was cancelled',
  cancelled_description:
    'There is nothing to transfer any more. Money already sent is still yours: it is recorded or sent back when it arrives.',
  covered_title: 'There is nothing to transfer',
  covered_description: 'Your reward has paid for the whole order.',
  done: 'Done',
  paid_title: 'Your money has arrived',
  paid_description: 'This order is paid. There is nothing more to transfer.',
  unsigned_title: 'Your money has arrived',
  unsigned_description: 'Please sign the service contract to activate your savings.',
  sign: 'Sign the contract',
  unread_title: 'The payment details could not be loaded',
  unread_description: 'Please check your connection and try again. Your order is kept as it is.',
};

export const bank_qr_picker: Translated<typeof vi.bank_qr_picker> = {
  choose_bank: 'Choose your bank',
  input_bank: 'Search for a bank',
  empty: 'No bank found',
};
