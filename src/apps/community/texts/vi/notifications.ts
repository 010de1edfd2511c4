export const notifications = {
  notification_center: {
    title: 'Thông báo',
    read_all: 'Đọc tất cả',
    transaction: 'Giao dịch',
    update: 'Cập nhật',
    news: 'Tin từ Mavelo',
    empty_notification: 'Bạn chưa có thông báo nào',
  },
};
