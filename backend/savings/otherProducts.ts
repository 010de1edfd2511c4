// Savings and real estate share the records of packages and payments: here stands what savings have none of.

export const WITHOUT_SHARES = {
  amount: null,
  paid_amount: null,
  interest_amount: null,
  pay_once: null,
  profit_commit: null,
  interest_amount_term_end: null,
  management_fee: null,
  management_fee_schedule: null,
  installments: null,
};

export const WITHOUT_CODE = {
  transaction_id: null,
  transaction_type: null,
  approved_date: null,
  description: null,
  booking: null,
  deposit_withdraw: null,
};
