export default {
  referral: { title: 'Mời bạn bè' },
  onboarding_referral: {
    title: 'Bạn được ai giới thiệu?',
    description: 'Nhập mã giới thiệu để cả hai cùng nhận thưởng khi bạn bắt đầu tích luỹ.',
    submit_option_1: 'Nhập mã',
    submit_option_2: 'Bỏ qua',
  },
} as const;
