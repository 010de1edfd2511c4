import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  stock: {
    frs_withdrawal: {
      account_balance: 'You can withdraw {{buying_power}} đ',
      balance_unread: 'Your balance could not be read yet. Please try again in a moment.',
      confirm_label: 'Continue',
      enter_withdrawal_amount: 'How much do you want to withdraw?',
      error_no_enough_balance: 'This is more than your buying power',
      minimum_withdrawal_amount: 'The smallest withdrawal is {{minimumWithdrawal}} đ',
      stopped_description:
        'Withdrawals from the Mavelo account are paused. Your money stays in the account; please come back later.',
      stopped_title: 'Withdrawals are paused',
    },
    frs_withdrawal_success: {
      change_here: 'Change it here',
      complete: 'Done',
      incorrect_bank_info: 'Wrong bank details?',
      row_account_name: 'Recipient',
      row_account_number: 'Account number',
      row_bank_name: 'Bank',
      row_stock_account: 'Stock account',
      row_transaction_id: 'Transaction code',
      withdrawal_description: 'The money will reach your bank account within minutes.',
      withdrawal_title: 'Withdrawal received',
    },
    frs_withdraw_to_fs: {
      balance: 'You can move {{balance}} đ',
      confirm: 'Continue',
      screen_title: 'Move to flexible savings',
    },
    frs_withdraw_to_fs_success: {
      completed: 'Done',
      created_at: 'Time',
      fs: 'Flexible savings',
      screen_title: 'Your money is on its way',
      source: 'From',
      stock_bp: 'Stock buying power',
      target: 'To',
      transaction_id: 'Transaction code',
    },
    frs_deposit_from_sa: {
      all_label: 'All',
      confirm_label: 'Continue',
      error_converted_amount_cannot_be_gather_than_saving_balance: 'This is more than your savings',
      error_empty_price: 'Please enter an amount',
      failed_title: 'The transaction failed',
      input_conversion_amount: 'How much do you want to move?',
      saving_balance_label: 'Flexible savings: {{balance}} đ',
    },
    frs_deposit_status: {
      complete_label: 'Done',
      created_at: 'Time',
      error_deposit: 'The money has not moved',
      error_deposit_message: 'It is still in your flexible savings. Please try again in a few minutes.',
      new_buying_power: 'New buying power',
      order_id: 'Transaction code',
      pending_deposit: 'Your money is on its way',
      success_deposit: 'Moved to your stock account',
      understand_label: 'Got it',
    },
    unclear_move: {
      title: 'It is not clear whether the money has moved',
      description:
        'The connection broke while sending. Please look at the money history before trying again.',
      see_history: 'See the money history',
    },
  },
} satisfies Translated<typeof vi>;
