export { getSavingPortfolio, initPortfolio } from './balances';
export { useWSAccountInfo } from './brokerAccount';
export { initMaveloLocalProducts, initMaveloProducts } from './catalogue';
export {
  MFDCOrderType,
  MFDCPartnerOrderStatus,
  MFDCPaymentTarget,
  useDCOrders,
  useDCUserFundPortfolios,
  type FundPartnerHolding,
  type FundPartnerOrder,
} from './fundOrders';
export {
  fundPartnerBalance,
  getPortfolioInterestRate,
  usePortfolioTotalBalance,
  usePortfolioTotalInterest,
} from './totals';
