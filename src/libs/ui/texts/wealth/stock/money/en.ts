import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  frs_buy: {
    buying_power: 'Buying power: {{buyingPower}} đ',
    convert_from_saving: 'Move from flexible savings',
    deposit_from_bank_account_label: 'Deposit from your bank account',
    deposit_label: 'Deposit',
    saving_balance_label: 'Balance',
    to_mavelo_account: 'Into your Mavelo stock account',
  },
} satisfies Translated<typeof vi>;
