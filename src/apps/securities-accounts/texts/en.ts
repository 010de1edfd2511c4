/*
 * Holds the English texts of the Rodizo deposit, withdrawal and transfer screens, grouped by
 * screen under the stock key. Screens look them up by path, such as stock.rodizo_withdrawal.copy,
 * so renaming a group or key breaks its callers. Some groups serve more than one screen: the
 * withdrawal confirmation takes its labels for source account, fee, total and advance fee from
 * rodizo_withdraw_success, and a new wording there shows up before and after the withdrawal. The
 * import from vi is a type import, so the Vietnamese texts are not loaded along with these.
 */
import type { Translated } from '@/core/texts';
import type vi from './vi';

/**
 * The satisfies check at the end holds this object against the type derived from the Vietnamese
 * texts while keeping its own literal type. Names in double braces are filled by the caller and
 * must stay as they are: the input screen passes amount for available_quantity, for example. Bold
 * tags belong in texts drawn by a component that understands them, as that one is through
 * RichText. The messages in rodizo_refusal are also used directly by useWithdrawal, which shows
 * bank_not_found and balance_not_enough for its own checks, so they have to make sense without an
 * answer from the server.
 */
export default {
  stock: {
    rodizo_deposit: {
      any_amount:
        'Transfer any amount, from any bank. It goes to your Rodizo sub-account, ready for buying. On a margin account, what is left at 17:00 pays back your loans, if any.',
      jb_vietnam: 'CK RODIZO',
    },
    rodizo_withdraw_input: {
      cash: 'Cash balance',
      error_min_value: 'The minimum is {{limit}}.',
      error_not_enought_balance: 'This is more than the sub-account has available.',
      error_per_day: 'Today you can withdraw up to {{limit}} more.',
      error_per_time: 'You can withdraw up to {{limit}} at a time.',
      place_holder: 'Enter an amount',
      tooltip_description:
        'What you can withdraw to your bank right now, with the transfer fee. Money for open orders and for your loans has to wait.',
      tooltip_title: 'What you can withdraw',
      tooltip_transfer_description:
        'What you can move to another sub-account right now. Money for open orders and for your loans has to wait.',
      tooltip_transfer_title: 'What you can transfer',
      transfer: 'Transfer money',
      transfer_amount: 'Can be transferred',
      warning: 'After this, the sub-account has no money left for shares or fees.',
      withdraw: 'Withdraw',
      withdrawal_amount: 'Can be withdrawn',
    },
    rodizo_withdraw_confirmation: {
      amount: 'Amount',
      code_sent: 'Rodizo has sent the code for your withdrawal to',
      receive_account: 'Bank account that receives the money',
      title: 'Confirm your withdrawal',
      transaction_failed: 'The withdrawal was not made',
      try_again: 'Try again',
    },
    rodizo_withdraw_success: {
      account_source: 'From sub-account',
      bank: 'Account',
      beneficiary_account: 'Receiver',
      free: 'Free',
      on_its_way: 'Your money is on its way to the bank, which usually takes a few minutes.',
      see_assets: 'See my assets',
      temp_advance_fee: 'Estimated advance fee',
      total_money: 'Total taken out',
      transaction_complete: 'Withdrawal accepted',
      withdraw_fee: 'Transfer fee',
    },
    rodizo_transfer_internal_confirmation: {
      internal_account: 'Your Rodizo sub-account',
      receive_account: 'Transfer to',
      title: 'Confirm your transfer',
      transaction_failed: 'The money was not transferred',
      what: 'the details',
    },
    rodizo_transfer_internal_success: {
      beneficiary_account: 'To sub-account',
      transaction_complete: 'Money transferred',
    },
    rodizo_stock_internal_transfer: {
      available_amount: 'Can be transferred: {{amount}}',
      empty_list:
        'This sub-account has no shares that can be transferred. Shares in sell orders, or on an account with loans, have to wait.',
      title: 'Transfer shares',
      transfer: 'Transfer',
      what: 'your shares',
    },
    rodizo_stock_internal_transfer_input: {
      available_quantity: 'Shares you can transfer: <bold>{{amount}}</bold>',
      error_not_enought_balance: 'This is more than you can transfer.',
      place_holder: 'Enter a quantity',
    },
    rodizo_stock_internal_transfer_confirm: {
      quantity: 'Shares',
      stock_code: 'Stock',
      title: 'Confirm your transfer',
    },
    rodizo_stock_transfer_internal_success: {
      see_portfolio: 'See my shares',
      transaction_complete: 'Shares transferred',
      transfer_again: 'Transfer more shares',
    },
    rodizo_withdrawal: {
      account_code: 'Account code',
      chat_with_mavelo: 'Chat with Mavelo',
      email: 'Email:',
      hotline: 'Phone:',
      open_rodizo_app: 'Open the Rodizo app',
      or: 'Or',
      password_description: 'Use the password of your Rodizo account. Mavelo does not know it.',
      rodizo: 'Withdraw in the Rodizo app',
      support_info: 'Need help?',
      watch_withdraw_instruction: 'See how to withdraw',
      withdrawal: 'Withdraw',
      withdrawal_description:
        'Sign in to the Rodizo app with the details below to withdraw money to your bank account.',
      your_login_info: 'Your sign-in details',
    },
    rodizo_withdrawl_instrustion: {
      title_1: 'Sign in to the Rodizo app',
      step_1: 'Open the Rodizo app and sign in with your <bold>account code</bold>.',
      title_2: 'Choose bank and amount',
      step_2: 'Choose <bold>Withdraw</bold>, then the receiving bank and the amount.',
      title_3: 'Confirm your withdrawal',
      step_3: 'Enter the code that was sent to your phone, and it is done.',
      withdraw_instruction: 'How to withdraw',
    },
    rodizo_unclear: {
      description:
        'The connection was lost, so we cannot tell yet whether Rodizo has done it. Please check the history before you try again.',
      see_history: 'See the history',
      title: 'We don’t know the result yet',
    },
    rodizo_refusal: {
      account_not_active: 'The receiving sub-account is not active yet. Please choose another one.',
      account_not_found: 'This sub-account was not found.',
      amount_too_small: 'This is less than the minimum.',
      balance_not_enough: 'The sub-account does not hold enough for this amount and its fee.',
      bank_not_found: 'This bank account is not registered at Rodizo.',
      batching: 'Rodizo is processing the day’s trades. Please try again in a few minutes.',
      duplicate_account: 'Sender and receiver are the same sub-account.',
      invalid_otp: 'The code is wrong or has expired.',
      over_day_limit: 'This is more than you can withdraw in a day.',
      over_time_limit: 'This is more than you can withdraw at a time.',
      shares_not_enough: 'This is more than you can transfer.',
    },
  },
} satisfies Translated<typeof vi>;
