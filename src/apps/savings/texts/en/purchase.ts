export const purchase = {
  onboarding_sa_step: {
    fs: 'Flexible savings',
    ts: 'Term savings',
    step_product: 'Product',
    step_input: 'Amount',
    step_payment: 'Payment',
    step_contract: 'Contract',
  },
};
