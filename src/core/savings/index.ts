export { foldFee, getFSRemainingAmount, initFS } from './offer';
export { getSavingPortfolioNonInvestedContent, initGetTsProductEnableFlag } from './switches';
export { useGetFsWithdrawableAmount } from './withdrawableAmount';
