export const withdrawConditions = {
  withdraw_conditions: {
    title: 'Before you withdraw',
    brief: 'Finish these steps, so that your money reaches your own account.',
    kyc: 'Verify your identity',
    bank_account: 'Bank account',
    sign_contract: 'Sign the service contract',
    update: 'Update',
    change: 'Change',
    warning_kyc_pending: 'We are checking your documents. This usually takes a few minutes.',
    warning_unsupported:
      'Withdrawals can’t be paid to this bank yet. Change to an account at another bank before you withdraw.',
    warning_bank_not_verified:
      'The bank has not confirmed this account yet. Wait a few minutes or update the account.',
  },
};
