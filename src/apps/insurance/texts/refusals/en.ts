export const error_message = {
  already_insured: 'This plan already covers the vehicle in that time. Please choose a later first day.',
  balance_not_enough: 'Your flexible savings are not enough. Please choose bank transfer.',
  choice_not_offered: 'What you chose for the vehicle is no longer offered. Please go back and choose again.',
  contract_required: 'Sign the service contract to pay from your flexible savings.',
  duration_not_offered: 'This plan is not available for that period. Please choose again.',
  information_missing: 'Something is missing. Please go back and fill it in.',
  insurance_not_open: 'Insurance is not open to your account yet.',
  invalid_email: 'The email address is not valid. Please go back and check it.',
  kyc_required: 'Verify your identity to pay from your flexible savings.',
  plan_not_on_sale: 'This plan is no longer sold. Please choose another one.',
  start_in_past: 'The first day of cover has passed. Please go back and choose a new one.',
  withdrawals_rest: 'Withdrawals from flexible savings are paused. Come back later, or pay by bank transfer.',
};
