import deposits from './deposits/vi';
import dialogs from './dialogs/vi';
import thematic_order_error from './basket-order-errors/vi';
import money from './money/vi';
import order_error from './order-errors/vi';
import orders from './orders/vi';
import prices from './prices/vi';
import terms from './terms/vi';

export const stock = {
  ...money,
  ...deposits,
  allow_notification_permission_card: {
    turn_on_noti_to_receive_noti_from_mavelo: 'Bật thông báo để không bỏ lỡ tin về cổ phiếu của bạn.',
    turn_on_now: 'Bật ngay',
  },
  ...dialogs,
  cancel_ws_order: {
    cancel_order_error: 'Chưa huỷ được lệnh',
    did_not_receive_the_code_label: 'Chưa nhận được mã?',
    resend_otp_label: 'Gửi lại mã',
    send_from: 'Mã đã được gửi đến số {{phone}}',
    title: 'Nhập mã xác thực',
  },
  order_error,
  ...orders,
  thematic_order_error,
  ...prices,
  ...terms,
  portfolio_proportion_tab: {
    acbs_account_not_found: 'Công ty chứng khoán không tìm thấy tài khoản của bạn.',
    default_abcs_error: 'Chưa tải được dữ liệu từ công ty chứng khoán. Hãy thử lại sau.',
    price_explained: 'Giá cổ phiếu được tính theo nghìn đồng',
  },
  buy_stock_listing: {
    hodling_stock_label: 'Đang sở hữu',
    watching_list_label: 'Đang theo dõi',
  },
  select_stock: {
    only_in_mavelo_title: 'Với Mavelo, bạn mua được từ một cổ phiếu',
    you_pick_stock: 'Chọn cổ phiếu bạn muốn bắt đầu',
  },
  gift: {
    create_account_description:
      'Quà mở tài khoản chứng khoán Mavelo. Bạn dùng để mua cổ phiếu hoặc tích luỹ nhé.',
  },
  st_forgot_pin_label: 'Quên mã PIN?',
  st_input_pin_label: 'Nhập mã PIN của bạn',
  st_order_not_matched_label: 'Lệnh chưa được thực hiện',
  st_no_search_result: 'Không tìm thấy mã nào',
  st_buy_stock_label: 'Mua cổ phiếu',
  st_sell_stock_label: 'Bán cổ phiếu',
  st_copied: 'Đã sao chép',
  st_search: 'Tìm kiếm',
  st_search_placeholder: 'Tìm mã hoặc tên',
  st_search_placeholder_full: 'Tìm theo mã hoặc tên công ty',
  text_with_read_more: { read_more: 'Xem thêm', read_less: 'Thu gọn' },
  others: 'Khác',
  stock_price_alert: {
    range_time_text: {
      week: '1 tuần',
      month: '1 tháng',
      quarter: '3 tháng',
      year: '1 năm',
    },
  },
  portfolio_order_history_tab: {
    order: '{{quantity}} lệnh',
    pending_order_label: 'Đang chờ khớp',
    empty_order_history_label: 'Bạn chưa có lệnh nào',
    orders: 'các lệnh',
    today_label: 'Hôm nay',
    yesterday_label: 'Hôm qua',
    past_label: 'Trước đây',
  },
  portfolio_cash_history_tab: {
    gap_deduction: 'Điều chỉnh chênh lệch',
    withdrawal_to_fs_label: 'Chuyển sang tích luỹ linh hoạt',
    withdrawal_to_partner_conversion_label: 'Chuyển sang Rodizo',
    withdrawal_to_bank_account_label: 'Rút về tài khoản ngân hàng',
    from_reward_label: 'Nhận tiền thưởng',
    deposit_from_saving_label: 'Nạp từ tích luỹ',
    cash_dividend_label: 'Cổ tức tiền mặt',
    transfer_promotion_label: 'Quà chuyển tài sản',
    deposit_from_bank_account_label: 'Nạp từ tài khoản ngân hàng',
  },
  sell_stock_listing: {
    sellable_label: 'Có thể bán',
    incoming_label: 'Chưa bán được',
  },
  st_error_network_and_retry: 'Mất kết nối mạng. Hãy kiểm tra rồi thử lại.',
} as const;
