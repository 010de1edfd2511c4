import order_error from './order-errors/vi';

export const stock = {
  allow_notification_permission_card: {
    turn_on_noti_to_receive_noti_from_mavelo: 'Bật thông báo để không bỏ lỡ tin về cổ phiếu của bạn.',
    turn_on_now: 'Bật ngay',
  },
  order_error,
  portfolio_proportion_tab: { price_explained: 'Giá cổ phiếu được tính theo nghìn đồng' },
  st_copied: 'Đã sao chép',
  st_search: 'Tìm kiếm',
  st_search_placeholder: 'Tìm mã hoặc tên',
  st_search_placeholder_full: 'Tìm theo mã hoặc tên công ty',
  stock_detail: { volume: 'KL' },
  text_with_read_more: { read_more: 'Xem thêm', read_less: 'Thu gọn' },
} as const;
