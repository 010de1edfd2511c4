export const payment = {
  ts_payment_info_screen: {
    source: 'Paid from',
    flexible_source: 'Flexible savings',
    reward: 'Reward',
    complete: 'Done',
  },
};
