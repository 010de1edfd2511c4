export const payment = {
  ts_payment_info_screen: {
    source: 'Nguồn tiền',
    flexible_source: 'Tích luỹ linh hoạt',
    reward: 'Tiền thưởng',
    complete: 'Hoàn tất',
  },
} as const;
