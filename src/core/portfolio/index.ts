export { getSavingPortfolio, initPortfolio, renewSavingPortfolio } from './balances';
export { useWSAccountInfo } from './brokerAccount';
export { initMaveloLocalProducts, initMaveloProducts } from './catalogue';
export { initPartners, readMissing, useTotalsState } from './parts';
export {
  areFundsAtPartnerKnown,
  fundPartnerBalance,
  getPortfolioInterestRate,
  usePortfolioTotalBalance,
  usePortfolioTotalInterest,
} from './totals';
