export { AUTO_APPROVED_AMOUNT_LIMIT, useAutoApprovedLimit } from './autoApproval';
export * from './constants';
export { openContractStep, SavingContractStep, useSavingContract } from './contract';
export { useDepositOffer, useSpecialOffer } from './depositOffer';
export { getProductNameToTracking, useLogConfirmPurchase, useLogViewPaymentPending } from './events';
export * from './interest';
export {
  getFilteredProductByOrder,
  getTierProducts,
  getVipProducts,
  isStillOffered,
  mergingTierSpecialOffer,
  mergingVipWhiteList,
  standInFor,
} from './memberOffers';
export { getFSRemainingAmount, initFS } from './offer';
export * from './orderDocuments';
export * from './orders';
export { useOrderPayment } from './orderPayment';
export type { SavingInterestRate, SavingProductInfo } from './product';
export {
  hasArrived,
  useFollowedOrder,
  usePayableOrder,
  type OrderReference,
  type PayableOrder,
} from './payableOrder';
export { GET_GIFT_VA_BANK_ACCOUNT, GET_VA_BANK_ACCOUNT, usePaymentConfirmation } from './payments';
export {
  GET_PENDING_TS_TRANSACTIONS,
  useFSTransactions,
  useSavingTotalPendingTransaction,
  useTSTransactions,
  unpaidOf,
} from './pending';
export {
  formattedOfferToProductSaving,
  formattedProductToDisplayOnHome,
  INTEREST_RATE_FIELDS,
  loadSavingProducts,
  useSavings,
} from './products';
export * from './promotions';
export { buyPromotionProduct, buySavings } from './purchase';
export { useCanUseRewardForSaving, useDepositReward } from './reward';
export {
  getSavingPortfolioNonInvestedContent,
  initGetGSProductEnableFlag,
  initGetTsProductEnableFlag,
} from './switches';
export { expectedEnd } from './termDates';
export { isFlexible } from './terms';
export { useTierSpecialScheme } from './tierOffer';
export { useUnclearOrder } from './unclearOrder';
export { useVipOffers } from './vipOffers';
export { useFlexibleBalance, useGetFsWithdrawableAmount } from './withdrawableAmount';
