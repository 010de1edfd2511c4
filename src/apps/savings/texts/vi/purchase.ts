export const purchase = {
  onboarding_sa: {
    title: 'Bắt đầu tích luỹ',
    promotion_for_first_investment: 'Ưu đãi cho khoản tích luỹ đầu tiên',
    mavelo_saving_package: 'Chọn cách tích luỹ của bạn',
  },
  onboarding_sa_term: {
    title: 'Chọn kỳ hạn',
    promotion_for_first_investment: 'Ưu đãi cho khoản tích luỹ đầu tiên',
    other_saving_products: 'Các kỳ hạn khác',
  },
  onboarding_sa_step: {
    fs: 'Tích luỹ linh hoạt',
    ts: 'Tích luỹ kỳ hạn',
    step_product: 'Sản phẩm',
    step_input: 'Số tiền',
    step_payment: 'Thanh toán',
    step_contract: 'Hợp đồng',
  },
  onboarding_sa_deposit: {
    input_your_saving_amount: 'Bạn muốn tích luỹ bao nhiêu?',
    terms: 'Lãi suất <bold>{{rate}}</bold>, tối thiểu <bold>{{minimum}}</bold>',
  },
  onboarding_sa_confirm: {
    title: 'Xác nhận khoản tích luỹ',
    table_1_label_1: 'Sản phẩm',
    table_1_label_2: 'Lãi suất',
    table_2_label_1: 'Số tiền tích luỹ',
    at_maturity: 'Khi đáo hạn',
    into_flexible: 'Về tích luỹ linh hoạt',
    payment_method: 'Phương thức thanh toán',
    unclear_title: 'Chưa rõ lệnh đã được tạo hay chưa',
    unclear_description:
      'Kết nối bị gián đoạn khi đang tạo lệnh. Hãy xem lại các lệnh chờ thanh toán trước khi tạo lệnh mới.',
    see_orders: 'Xem các lệnh của tôi',
  },
  suggest_sa_package: {
    maximum: 'Tối đa',
    condition: 'Điều kiện',
    condition_description: 'Dành cho khoản tích luỹ đầu tiên',
    promotion_product: 'Ưu đãi',
    popular_product: 'Phổ biến',
    best_product: 'Tốt nhất',
  },
} as const;
