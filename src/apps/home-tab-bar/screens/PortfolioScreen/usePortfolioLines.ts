import { useCheckMFAccessible } from '@/core/funds';
import { useCheckFRSAccessible } from '@/core/hooks';
import { useKafiTotals } from '@/core/partner-savings';
import { areFundsAtPartnerKnown } from '@/core/portfolio';
import { useAppSelector, useIsPremium } from '@/core/state';
import { premiumLines, productLines, type Holdings, type ProductAccess } from '../../logic/productLines';

const useProductAccess = (): ProductAccess => ({
  groupSavings: useAppSelector((state) => state.gs.gsProductEnableFlag),
  funds: useCheckMFAccessible(),
  stocks: useCheckFRSAccessible(),
  withdrawnStocks: useAppSelector((state) =>
    Boolean(state.stock.disabledStockFeatures.hideStockSectionInPortfolio),
  ),
  realEstate: useAppSelector((state) => state.user?.invested_status?.real_estate === true),
  partnerSavings: useAppSelector((state) => !state.savingKafiPartner.hiddenFeatureFlag),
});

/** The customer's products with what is in them. */
export const usePortfolioLines = (loaded: Pick<Holdings, 'rewardBalance' | 'brokerBalance' | 'policies'>) => {
  const access = useProductAccess();
  const isPremium = useIsPremium();
  const holdings = {
    ...loaded,
    portfolio: useAppSelector((state) => state.portfolio),
    fundHoldings: useAppSelector((state) =>
      areFundsAtPartnerKnown(state) ? state.dcAccount.portfolios : undefined,
    ),
    partnerSavings: useKafiTotals().total,
  };
  return isPremium ? premiumLines(holdings, access) : productLines(holdings, access);
};
