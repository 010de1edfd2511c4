export default {
  account_deposit_selector: {
    title: 'Nạp tiền vào',
    mavelo_account: 'Chứng khoán Mavelo',
    deposit_to_trade_frs: 'Mua từ một cổ phiếu',
    deposit_to_trade_rodizo_NM: 'Mua bán bằng tiền của bạn',
    deposit_to_trade_rodizo_MG: 'Mua bán có vay ký quỹ',
  },
  close_section: 'Thu gọn {{what}}',
  create_account_cta: {
    account_opened: 'Tài khoản đã mở, bạn liên kết để giao dịch',
    continue: 'Tiếp tục',
    continue_open_rodizo_account: 'Bạn đang mở tài khoản Rodizo',
    linking_account: 'Liên kết',
    open_account: 'Mở tài khoản',
    open_account_pending: 'Hồ sơ đang được xét duyệt',
    open_account_rodizo: 'Bạn chưa có tài khoản Rodizo',
    open_account_try_again: 'Chưa mở được tài khoản Rodizo',
    try_again: 'Thử lại',
    waiting_for_kyc_level_2: 'Chờ xác minh',
    waiting_for_result: 'Chờ kết quả',
  },
  explain: 'Giải thích {{what}}',
  go_to_settings_alert: {
    received_noti_from_mavelo: 'Nhận thông báo từ Mavelo',
    go_to_settings_content:
      'Điện thoại đang chặn thông báo của Mavelo. Hãy mở phần cài đặt và cho phép thông báo để không bỏ lỡ cảnh báo giá.',
    go_to_settings_cta: 'Mở cài đặt',
  },
  main_portfolio: {
    rodizo_margin_account: 'Rodizo ký quỹ{{accountName}}',
    rodizo_normal_account: 'Rodizo thường',
    stock_account: 'Tài khoản chứng khoán {{name}}',
  },
  maintenance_alert: {
    title: 'Tính năng đang bảo trì',
    description: 'Chúng tôi đang nâng cấp để phục vụ bạn tốt hơn. Thời gian hoàn tất dự kiến:',
    understand_label: 'Đã hiểu',
  },
  open_section: 'Mở rộng {{what}}',
  rodizo_conversion_error: {
    user_is_not_in_whitelist: 'Tài khoản của bạn chưa thể chuyển tài sản sang Rodizo.',
  },
  st_all: 'Tất cả',
  st_back_title: 'Quay lại',
  stock_order_menu: {
    buy: 'Mua cổ phiếu',
    sell: 'Bán cổ phiếu',
    buy_rodizo_description: 'Đặt lệnh trên sàn với giá bạn chọn',
    mavelo_account: 'Chứng khoán Mavelo',
    frs_buy_stop_support: 'Ngừng nhận lệnh mua',
    frs_buy_stop_support_description:
      'Tài khoản chứng khoán Mavelo không còn nhận tiền nạp và lệnh mua mới. Bạn vẫn bán và rút tiền như bình thường, hoặc mua tiếp bằng tài khoản Rodizo.',
    understand_label: 'Đã hiểu',
  },
  unsuport_tag: { stop_supporting: 'Ngừng hỗ trợ' },
  unsupported_bottom_sheet: {
    ios_title: 'Phiên bản iOS chưa được hỗ trợ',
    android_title: 'Phiên bản Android chưa được hỗ trợ',
    ios_desc: 'Trang của công ty chứng khoán cần iOS 13.5 trở lên. Hãy cập nhật hệ điều hành rồi thử lại.',
    android_desc:
      'Trang của công ty chứng khoán cần Android 9 trở lên. Hãy cập nhật hệ điều hành rồi thử lại.',
    contact_mavelo: 'Cần hỗ trợ, bạn nhắn cho <bold>Mavelo</bold> ngay trong ứng dụng.',
    understand_label: 'Đã hiểu',
  },
} as const;
