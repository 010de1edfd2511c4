export const purchase = {
  onboarding_sa_step: {
    fs: 'Tích luỹ linh hoạt',
    ts: 'Tích luỹ kỳ hạn',
    step_product: 'Sản phẩm',
    step_input: 'Số tiền',
    step_payment: 'Thanh toán',
    step_contract: 'Hợp đồng',
  },
} as const;
