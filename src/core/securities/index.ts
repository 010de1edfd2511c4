export { fetchRodizoLogin } from '../graphql/partnerLogin';
export { checkRodizoFeatureWhitelist, checkRodizoWithdrawalWhitelist } from './account';
export { fetchRodizoBatchingFlag } from './batching';
export { useRodizoBankAccounts } from './bankAccounts';
export { forgetOrderPage, keepOrderPage, tellFirstOrder, type OrderPage } from './orderPages';
export {
  explainNoPage,
  toStockPortfolio,
  useRequestOpenRodizoMarginAccount,
  useRodizoLoginRequest,
  useRodizoRequestBank,
  useRodizoRequestOrder,
} from './pages';
export { useConversionConfig, usePartnerAccount, useTransferFRSToRodizo, useTransferStep } from './transfer';
export {
  readPartnerMovements,
  readPartnerOpenOrders,
  readPartnerOrders,
  readPartnerTransfers,
  type DateRange,
  type PartnerMovement,
  type PartnerTransfer,
} from './histories';
export { partnerOpening } from './opening';
