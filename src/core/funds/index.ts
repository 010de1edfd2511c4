export {
  hasNothingAtPartner,
  useCheckDCMF,
  useCheckDCWhiteList,
  useIsFundPartnerSilent,
  useIsMFAccessAwaited,
  useIsPatienceOver,
  useCheckMFAccessible,
  useCheckMFAccountByIssuer,
  useCheckShowWarningMF,
} from './access';
export {
  completedCreatedAccount,
  hasSignedContract,
  MFDCPartnerUserStatus,
  MFDCRegisterAction,
  readCanBuyAtPartner,
  readDCContract,
  getROVOVAccount,
  useGetBankInfoDc,
  useGetDCContract,
  useROVOVAccount,
} from './account';
export { GET_FAVORITE_MF, GET_MUTUAL_FUND_ASSETS } from './assets';
export { MF_ORDER_LIST_ITEM_FIELDS, W_MF_LIST_ITEM_QUERY_FIELDS } from './fields';
export { updateFundPartner, initFundPartner } from './load';
export { hasStartedOpening, MFDCOpenAccountError, openDCAccount, openDCAccountFlow } from './opening';
export {
  MFDCOrderType,
  MFDCPartnerOrderStatus,
  MFDCPaymentTarget,
  getDCUserFundPortfolio,
  getMFDCPortfolios,
  isHeldAtPartner,
  readDCOrder,
  readDCOrders,
  useDCOrders,
  useDCUserFundPortfolios,
  awaitsPayment,
  isSubscriptionPaid,
  type FundPartnerHolding,
  type MfPartnerOrder,
  type MfPartnerOrderDetail,
} from './orders';
export {
  MF_DC_CODE,
  MF_DC_CONTACT_INFO,
  MF_DC_ISSUER_CODE,
  partnerId,
  readFundPartner,
  getMFFund,
  useMFPartner,
} from './partner';
export { proceedsOf } from './proceeds';
export { readIsPartnerFund } from './seller';
export { useSellOwnUnits } from './selling';
export { getMFPartnerIntegrationSteps, MFIntegrationStepStatus, type StepsMap } from './steps';
export {
  groupedUnits,
  MF_BUY_DEFAULT_MAX_AMOUNT,
  MF_BUY_DEFAULT_MIN_AMOUNT,
  MF_BUY_INITIAL_SUGGESTIONS,
  partOf,
  unitsAfter,
} from './typing';
export { inUnitPrice, inUnits, sellableUnits, unitsTaken } from './units';
export {
  convertToDCOrder,
  holdingsAtPartner,
  soldAtPartner,
  worthOf,
  mergeDCMFAndMaveloMFAccount,
  type FundHolding,
  type FundOrder,
} from './holdings';
