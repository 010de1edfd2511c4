export { getSavingPortfolio, initPortfolio } from './balances';
export { useWSAccountInfo } from './brokerAccount';
export { initMaveloLocalProducts, initMaveloProducts } from './catalogue';
export {
  fundPartnerBalance,
  getPortfolioInterestRate,
  usePortfolioTotalBalance,
  usePortfolioTotalInterest,
} from './totals';
