export { foldFee, getFSRemainingAmount, initFS } from './offer';
export { getSavingPortfolioNonInvestedContent, initGetTsProductEnableFlag } from './switches';
export { useGetFsWithdrawableAmount } from './withdrawableAmount';
export { SavingContractStep, useSavingContract } from './contract';
export {
  formattedOfferToProductSaving,
  MAX_SAVING_AMOUNT,
  MIN_SAVING_AMOUNT,
  loadSavingProducts,
  useSavings,
} from './products';
