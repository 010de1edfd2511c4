export default {
  bottom_tab: { invest: 'Đầu tư', portfolio: 'Tài sản', referral: 'Mời bạn', community: 'Cộng đồng' },
} as const;
