import { useCheckMFAccessible, useIsPatienceOver } from '@/core/funds';
import { useCheckFRSAccessible, useLastKnown } from '@/core/hooks';
import { useKafiTotals } from '@/core/partner-savings';
import { areFundsAtPartnerKnown } from '@/core/portfolio';
import { useAppSelector, useIsPremium } from '@/core/state';
import {
  isHeld,
  premiumLines,
  productLines,
  type Holdings,
  type LineType,
  type ProductAccess,
} from '../../logic/productLines';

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

/** What the customer holds at partners, also while these say nothing: a line goes when an answer says so. */
const useHeldAtPartners = (holdings: Holdings, access: ProductAccess) => {
  const isOver = useIsPatienceOver();
  const lines = productLines(holdings, access);
  const known = (type: LineType) => {
    const line = lines.find((one) => one.type === type);
    return isHeld(holdings, line);
  };
  return {
    mf: useLastKnown('holdsFunds', known('mf')) ?? isOver,
    kafi_wealth: useLastKnown('holdsPartnerSavings', known('kafi_wealth')) ?? isOver,
    is: useLastKnown('holdsPolicies', known('is')),
  };
};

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
  const held = useHeldAtPartners(holdings, access);
  return isPremium ? premiumLines(holdings, access, held) : productLines(holdings, access);
};
