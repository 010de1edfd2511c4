export const deposit = {
  fs_deposit_input: {
    title: 'Nạp tiền tích luỹ',
    input_title: 'Bạn muốn tích luỹ bao nhiêu?',
    input_label: 'Số tiền nạp',
    input_placeholder: 'Từ {{minAmount}}',
    error_divisible: 'Số tiền phải là bội số của {{divisor}}',
    error_min_amount: 'Số tiền tối thiểu là {{minAmount}}',
    over_max_amount: 'Bạn có thể nạp tối đa {{maxAmount}}',
    no_room: 'Bạn đã đạt hạn mức, hiện chưa thể nạp thêm.',
  },
  saving_input_screen: {
    remaining_amount: 'Bạn có thể nạp thêm <bold>{{amount}}</bold>',
    limit: 'hạn mức nạp',
  },
  fs_deposit_confirm: {
    title: 'Xác nhận nạp tiền',
    product_label: 'Sản phẩm',
    product_name: 'Tích luỹ linh hoạt',
    amount_label: 'Số tiền tích luỹ',
    offer: 'lãi suất',
    reward: 'Tiền thưởng',
    use_reward: 'Sử dụng tiền thưởng',
    current_reward_amount: 'Tiền thưởng hiện có',
    /** As it stands before the amount. */
    current_reward: '$t(fs_deposit_confirm.current_reward_amount):',
    payment_amount_label: 'Số tiền cần chuyển',
    create_package_success_toast: 'Đã tạo lệnh nạp tiền',
    rate_changed: 'Lãi suất của bạn vừa thay đổi. Hãy xem lại rồi xác nhận.',
    unclear_title: 'Chưa rõ lệnh đã được tạo hay chưa',
    unclear_description:
      'Kết nối bị gián đoạn khi đang tạo lệnh. Hãy xem lại các giao dịch đang chờ trước khi nạp lại.',
    see_orders: 'Xem giao dịch đang chờ',
  },
} as const;
