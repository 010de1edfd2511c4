export const payment = {
  common: {
    title_saving: 'Tích luỹ thành công',
    code: 'Mã giao dịch',
  },
  ts_payment_info_screen: {
    source: 'Nguồn tiền',
    flexible_source: 'Tích luỹ linh hoạt',
    reward: 'Tiền thưởng',
    complete: 'Hoàn tất',
    unread: 'Khoản tích luỹ đã được ghi nhận, nhưng chưa tải được chi tiết.',
  },
} as const;
