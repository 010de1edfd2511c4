// The screens between the choice of a way and its result: nobody goes back into them.
export const BANK_STEPS = ['STFRSWithdrawal', 'STFRSWithdrawalInputPinCode'] as const;
export const TO_SAVINGS_STEPS = ['STFRSWithdrawToFS', 'STFRSWithdrawalToFSInputPinCode'] as const;
export const FROM_SAVINGS_STEPS = ['STFRSDepositFromSaving', 'STFRSDepositInputPinCode'] as const;
export const CONVERSION_STEPS = [
  'STConfirmTransferBuyPowerScreen',
  'STTransferStockConfirmScreen',
  'STFRSTransferPinCodeScreen',
] as const;
