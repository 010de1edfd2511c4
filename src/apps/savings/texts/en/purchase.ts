export const purchase = {
  onboarding_sa: {
    title: 'Start saving',
    promotion_for_first_investment: 'Offers for your first savings',
    mavelo_saving_package: 'Choose how you want to save',
  },
  onboarding_sa_term: {
    title: 'Choose a term',
    promotion_for_first_investment: 'Offers for your first savings',
    other_saving_products: 'Other terms',
  },
  onboarding_sa_step: {
    fs: 'Flexible savings',
    ts: 'Term savings',
    step_product: 'Product',
    step_input: 'Amount',
    step_payment: 'Payment',
    step_contract: 'Contract',
  },
  onboarding_sa_deposit: {
    input_your_saving_amount: 'How much would you like to save?',
    terms: 'Interest <bold>{{rate}}</bold>, minimum <bold>{{minimum}}</bold>',
  },
  onboarding_sa_confirm: {
    title: 'Confirm your savings',
    table_1_label_1: 'Product',
    table_1_label_2: 'Interest rate',
    table_2_label_1: 'Amount to save',
    at_maturity: 'At maturity',
    into_flexible: 'Into flexible savings',
    payment_method: 'Payment method',
    unclear_title: 'We don’t know whether your order was created',
    unclear_description:
      'The connection was lost while your order was being created. Please check your unpaid orders before you create a new one.',
    see_orders: 'See my orders',
  },
  suggest_sa_package: {
    maximum: 'Up to',
    condition: 'Condition',
    condition_description: 'For your first savings',
    promotion_product: 'Offer',
    popular_product: 'Popular',
    best_product: 'Best',
  },
};
