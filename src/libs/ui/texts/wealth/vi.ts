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
    bank_account: 'Tài khoản ngân hàng',
    complete: 'Hoàn tất',
    created_at: 'Thời gian tạo',
    empty_list_message: 'Chưa có dữ liệu',
    flexible_saving: 'Tích luỹ linh hoạt',
    product: 'Sản phẩm',
    skip: 'Bỏ qua',
    source: 'Nguồn tiền',
    transaction_id: 'Mã giao dịch',
    use_reward: 'Sử dụng tiền thưởng',
    withdraw_source: 'Nơi nhận tiền',
  },
  bank_transfer: {
    reward_warn1: 'Giao dịch này sẽ sử dụng',
    reward_warn2: 'từ tiền thưởng của bạn.',
    understood2: 'Đã hiểu',
  },
  fs_withdraw_success: {
    note: 'Thời gian nhận tiền còn tuỳ thuộc vào ngân hàng của bạn.',
  },
  modal_blur: {
    agree: 'Đồng ý',
    back: 'Quay lại',
  },
  otp_guide_modal: {
    title: 'Vì sao bạn chưa nhận được mã?',
    reason_1_title: 'Số điện thoại chưa đúng',
    reason_1_content:
      'Bạn kiểm tra lại số điện thoại hiển thị phía trên ô nhập mã. Nếu chưa đúng, quay lại để sửa.',
    reason_2_title: 'Điện thoại mất sóng',
    reason_2_content:
      'Bạn thử di chuyển đến nơi có sóng tốt hơn, hoặc bật rồi tắt chế độ máy bay, sau đó gửi lại mã.',
    reason_3_title: 'Hộp thư tin nhắn đã đầy',
    reason_3_content: 'Bạn xoá bớt tin nhắn cũ để điện thoại nhận được tin nhắn mới.',
    reason_4_title: 'Tin nhắn bị chặn hoặc vào mục spam',
    reason_4_content: 'Bạn tìm mã trong mục tin nhắn rác, và tắt tính năng chặn tin nhắn từ người gửi lạ.',
    reason_5_title: 'Bạn vừa chuyển mạng giữ số',
    reason_5_content: 'Sau khi chuyển mạng, tin nhắn có thể đến trễ trong vài giờ. Bạn thử lại sau nhé.',
    reason_6_title: 'SIM đang bị khoá hoặc hết hạn',
    reason_6_content: 'Bạn thử gọi đi hoặc nhắn tin. Nếu không được, hãy liên hệ nhà mạng để mở lại SIM.',
    reason_7_title: 'Bạn đang ở nước ngoài',
    reason_7_content: 'Bạn cần bật chuyển vùng quốc tế để nhận tin nhắn từ Việt Nam.',
    question: 'Bạn vẫn chưa nhận được mã?',
    contact_mavelo: 'Trò chuyện với chúng tôi',
    understood: 'Đã hiểu',
  },
  otp_layout: {
    input_otp: 'Nhập mã xác thực',
    received_otp_from_mavelo: 'Mã xác thực đã được gửi đến',
    not_received_otp: 'Chưa nhận được mã?',
    resend_otp: 'Gửi lại mã',
    see_common_error: 'Xem các lỗi thường gặp',
  },
  payment_method_selection: {
    choose_method: 'Chọn phương thức',
    not_enough_balance: 'không đủ số dư',
  },
  saving_input_screen: {
    input_max_amount: 'Nhập số tối đa',
  },
  side_menu: {
    logout: 'Đăng xuất',
    logout_account: 'Đăng xuất tài khoản',
    logout_account_sure: 'Bạn có chắc muốn đăng xuất không?',
    nope: 'Không, ở lại',
  },
  update_bank: {
    choose_city: 'Chọn tỉnh, thành phố',
  },
  verify_pin: {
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
  w_box: {
    copy_message: 'Đã sao chép',
  },
  w_notice_withdraw: {
    note: 'Lưu ý',
    you_cannot_cancel_withdraw: 'Bạn <bold>không thể huỷ</bold> lệnh rút tiền sau khi xác nhận.',
    create_new_transaction_after_done_the_previous:
      'Bạn chỉ có thể tạo lệnh rút mới sau khi <bold>lệnh trước hoàn tất</bold>.',
    about_large_transaction: 'Giao dịch có giá trị lớn có thể cần <bold>thêm thời gian</bold> để xử lý.',
  },
  withdraw_reason: {
    question: 'Vì sao bạn muốn rút tiền?',
    reason_1: 'Tôi cần tiền cho chi tiêu hằng ngày',
    reason_2: 'Tôi có việc cần tiền gấp',
    reason_3: 'Tôi đã đạt được mục tiêu tích luỹ',
    reason_4: 'Tôi muốn chuyển sang kênh đầu tư khác',
    reason_5: 'Tôi muốn thử tính năng rút tiền',
    reason_other: 'Lý do khác',
  },
} as const;
