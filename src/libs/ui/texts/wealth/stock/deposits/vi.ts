/** Money for any stock account. */
export default {
  frs_deposit_info: {
    screen_title: 'Nạp tiền',
    screen_node: 'Bạn có thể chuyển từ bất kỳ ngân hàng nào.',
    account_owner: 'Chủ tài khoản',
    allow_notification_content: 'Bật thông báo để không bỏ lỡ tin về cổ phiếu của bạn.',
    go_to_settings: 'Bật ngay',
    branch: 'Chi nhánh',
    account_number: 'Số tài khoản',
    payment_content_required: 'Nội dung chuyển khoản <alert>(bắt buộc)</alert>',
    any_amount: 'Bạn chuyển bao nhiêu cũng được. Tiền vào tài khoản chứng khoán Mavelo và dùng để mua ngay.',
    account: 'tài khoản nhận tiền',
    mavelo_processing_your_payment: 'Tiền của bạn đang trên đường đến',
    mavelo_processing_your_payment_description:
      'Ngân hàng thường chuyển trong vài phút. Mavelo sẽ thông báo khi tiền vào tài khoản chứng khoán của bạn.',
    arrived: 'Đã nhận được tiền của bạn',
    arrived_description: 'Tiền đã vào tài khoản chứng khoán. Để mua, hãy chọn một cổ phiếu rồi nhấn Mua.',
    warning_message: 'Hãy ghi đúng nội dung chuyển khoản để tiền vào tài khoản ngay.',
  },
} as const;
