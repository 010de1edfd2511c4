export {
  getSavingsAccountBalance,
  getSavingsKafiAccountInfo,
  kafiHoldingOf,
  SavingsKafiAccountStatus,
  useIsKafiAccountApproved,
  useKafiTotals,
} from './account';
export { initPartnerSavings } from './load';
export { getPartnerMaintenance, partnerId, SAVING_KAFI_CODE, SavingsPartnerMaintenanceCode } from './partner';
export {
  askKafiProducts,
  fetchKafiPromotionData,
  getListKafiProducts,
  PRODUCT_FIELDS,
  SAVINGS_PROMOTION,
} from './products';
export { getK90ExtraInfo, getProductRate, PartnerProductCode, SavingsProductRateType } from './rates';
export {
  getKafiAccountTransactions,
  getKafiPendingTransactions,
  isUnpaid,
  type SavingsTransaction,
} from './transactions';
