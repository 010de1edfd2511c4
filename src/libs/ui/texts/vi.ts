export default {
  // What the server refuses about one-time codes and PINs.
  invalid_otp: 'Mã xác thực chưa đúng hoặc đã hết hạn. Bạn kiểm tra lại nhé.',
  invalid_otp_length: 'Chưa gửi được mã xác thực. Bạn thử lại sau nhé.',
  invalid_contact: 'Số điện thoại hoặc email chưa đúng. Bạn kiểm tra lại nhé.',
  invalid_pin_code: 'Mã PIN chưa đúng. Bạn thử lại nhé.',
  invalid_pin_format: 'Mã PIN chỉ gồm 4 hoặc 6 chữ số.',
  pin_code_existed: 'Tài khoản đã có mã PIN.',
  pin_code_missing: 'Tài khoản chưa có mã PIN. Bạn tạo mã PIN trước nhé.',
  pin_retries_blocked: 'Mã PIN đang tạm khoá do nhập sai quá nhiều lần.',
  pin_retries_is_blocked: 'Mã PIN đang tạm khoá do nhập sai quá nhiều lần.',

  common: {
    understood: 'Đã hiểu',
  },
  fab: {
    menu: 'Hỗ trợ',
    open_facebook_label: 'Trang Facebook',
    open_chat_label: 'Chat với chúng tôi',
    open_st_sell_label: 'Bán cổ phiếu',
    open_st_buy_label: 'Mua cổ phiếu',
  },
  force_update_modal: {
    title: 'Đã có phiên bản mới',
    description: 'Bạn cập nhật ứng dụng để tiếp tục sử dụng an toàn nhé.',
    update_label: 'Cập nhật ngay',
  },
  pdf_viewer: {
    download_success: 'Đã tải tài liệu về máy.',
  },
  payment_method: {
    flexible_savings: 'Số dư tích luỹ linh hoạt',
    flexible_savings_description: 'Số dư hiện có:',
    bank_transfer: 'Chuyển khoản ngân hàng',
    bank_transfer_description: 'Quét mã QR hoặc chuyển khoản từ ứng dụng ngân hàng',
    bank_withdraw: 'Tài khoản ngân hàng',
    bank_withdraw_description: 'Nhận tiền về tài khoản đã liên kết',
  },
  saving_history: {
    waiting_for_payment: 'Chờ thanh toán',
    processing: 'Đang xử lý',
    success: 'Thành công',
    failed: 'Thất bại',
    cancelled: 'Đã huỷ',
    expired: 'Đã hết hạn',
  },
  saving_movement: {
    deposit: 'Nạp tiền tích luỹ',
    pay_interest: 'Nhận lãi',
    reinvest: 'Tái tục',
    withdrawal: 'Rút tiền',
    settlement: 'Tất toán',
  },
  stock: {
    error_network: {
      loss_network: 'Mất kết nối mạng',
      loss_network_description: 'Bạn kiểm tra Wi-Fi hoặc dữ liệu di động rồi thử lại nhé.',
      retry_cta_label: 'Thử lại',
    },
    require_pincode_alert: {
      title: 'Tạo mã PIN',
      description: 'Bạn chưa có mã PIN. Mã PIN bảo vệ tài sản của bạn mỗi khi giao dịch.',
      subtitle_description: 'Chỉ mất chưa đến một phút để tạo.',
      confirm_label: 'Tạo mã PIN',
    },
  },
  verify_pin: {
    title: 'Nhập mã PIN',
    forgot_pin: 'Quên mã PIN?',
    invalid_pin_code: 'Mã PIN chưa đúng. Bạn được nhập tối đa {{attempts}} lần.',
    invalid_pin_with_attempts: 'Bạn đã nhập sai {{wrongAttempts}} lần, còn {{remainAttempts}} lần thử.',
    check_failed: 'Chưa kiểm tra được mã PIN. Bạn xem lại kết nối mạng rồi nhập lại nhé.',
    contact_info: 'Liên hệ hỗ trợ',
    email: 'Email',
    phone: 'Gọi điện',
    hours: 'giờ',
    minutes: 'phút',
    locked_message: 'Vui lòng liên hệ bộ phận hỗ trợ để mở khoá.',
    locked_message_with_unlock_time: 'Bạn có thể thử lại sau {{time}}.',
    your_account_has_been_locked_temporarily: 'Tài khoản tạm thời bị khoá',
    your_account_has_been_locked_temporarily_description:
      'Bạn đã nhập sai mã PIN {{max_attempts}} lần. {{lockedMessage}}',
  },
} as const;
