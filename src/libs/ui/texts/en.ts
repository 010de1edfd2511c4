import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  common: {
    understood: 'Got it',
  },
  fab: {
    menu: 'Support',
    open_facebook_label: 'Facebook page',
    open_chat_label: 'Chat with us',
    open_st_sell_label: 'Sell stocks',
    open_st_buy_label: 'Buy stocks',
  },
  force_update_modal: {
    title: 'A new version is here',
    description: 'Update the app to keep using it safely.',
    update_label: 'Update now',
  },
  pdf_viewer: {
    download_success: 'The document has been saved to your phone.',
  },
  payment_method: {
    flexible_savings: 'Flexible savings balance',
    flexible_savings_description: 'Available balance:',
    bank_transfer: 'Bank transfer',
    bank_transfer_description: 'Scan the QR code or transfer from your banking app',
    bank_withdraw: 'Bank account',
    bank_withdraw_description: 'Receive the money in your linked account',
  },
  saving_history: {
    waiting_for_payment: 'Awaiting payment',
    processing: 'Processing',
    success: 'Successful',
    failed: 'Failed',
    cancelled: 'Cancelled',
    expired: 'Expired',
  },
  saving_movement: {
    deposit: 'Savings deposit',
    pay_interest: 'Interest received',
    reinvest: 'Renewal',
    withdrawal: 'Withdrawal',
    settlement: 'Settlement',
  },
  stock: {
    error_network: {
      loss_network: 'No connection',
      loss_network_description: 'Check your Wi-Fi or mobile data and try again.',
      retry_cta_label: 'Try again',
    },
    require_pincode_alert: {
      title: 'Create a PIN',
      description: 'You have no PIN yet. It protects your money each time you make a transaction.',
      subtitle_description: 'It takes less than a minute.',
      confirm_label: 'Create a PIN',
    },
  },
} satisfies Translated<typeof vi>;
