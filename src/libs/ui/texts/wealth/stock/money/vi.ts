/** Money for the own account, wherever it is offered. */
export default {
  frs_buy: {
    buying_power: 'Sức mua: {{buyingPower}} đ',
    convert_from_saving: 'Chuyển từ tích luỹ linh hoạt',
    deposit_from_bank_account_label: 'Nạp từ tài khoản ngân hàng',
    deposit_label: 'Nạp tiền',
    saving_balance_label: 'Số dư',
    to_mavelo_account: 'Vào tài khoản chứng khoán Mavelo',
  },
} as const;
