export const homepage = {
  for_you: 'Dành cho bạn',
  hi_there: 'Xin chào,',
  market_open: 'Thị trường đang mở',
  lunch_break: 'Thị trường nghỉ trưa',
  market_close: 'Thị trường đã đóng',
  gifts: 'Quà của bạn',
  you_have_a_gift: 'Bạn có quà',
  new_notification: 'Thông báo mới {{unreadCount}}',
  seen_all_notification: 'Bạn đã xem hết thông báo',
  news: 'Tin tức',
  mavelo: 'Mavelo',
  news_view: '{{viewCount}} lượt xem',
  like: 'Thích',
  unlike: 'Bỏ thích',
  share: 'Chia sẻ',
  read_all_news: 'Bạn đã đọc hết tin',
  see_new_news: 'Xem tin mới nhất',
  stock_only_support_on_android:
    'Điện thoại này chưa hỗ trợ giao dịch cổ phiếu lẻ. Cổ phiếu của bạn vẫn được giữ an toàn.',
} as const;

export const stock_notification = {
  notification: 'Thông báo',
  no_unread: 'Đã đọc tất cả',
  no_notification: 'Bạn chưa có thông báo nào',
} as const;

export const stock_news = {
  news_of_stock_label: 'Tin về {{stockCode}}',
  not_found: 'Bài viết này không còn nữa.',
  article: 'bài viết',
} as const;
