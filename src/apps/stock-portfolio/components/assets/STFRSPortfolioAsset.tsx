import { useEffect } from 'react';
import { useDisclosure, useMissing } from '@/core/hooks';
import type { FrsCashHoldings, FrsStockTransaction } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import { AdsBannerList, Box } from '@/libs/ui';
import { heldByBuys, withOpenOrders, type OpenOrder } from '../../logic/totals';
import { AssetsSummary } from './AssetsSummary';
import { MoneyMenu } from './MoneyMenu';
import { STFRSPendingTrans } from './pendingOrders';
import { RewardLine } from './RewardLine';

interface OwnAssets<Pending> {
  /** Missing until they are read. */
  pendingTrans?: readonly Pending[];
  cashHolding?: FrsCashHoldings;
  /** The flexible savings that can move into the account; missing while not known. */
  disposableSaving?: number;
  /** Reads them again. */
  fetchSavings: () => Promise<unknown>;
}

/** What the own account is worth, with the ways of money into it and out of it. */
export const OwnSummary = (assets: OwnAssets<OpenOrder>) => {
  const { cashHolding, pendingTrans, disposableSaving, fetchSavings } = assets;
  const { isVisible, onShow, onHide } = useDisclosure();
  const areSavingsMissing = disposableSaving === undefined;
  useMissing(isVisible && areSavingsMissing, fetchSavings);
  const openMenu = () => {
    if (areSavingsMissing) void fetchSavings();
    onShow();
  };
  return (
    <>
      <AssetsSummary
        total={pendingTrans && withOpenOrders(cashHolding?.total_account_balance ?? 0, pendingTrans)}
        buyingPower={cashHolding?.buying_power}
        marketValue={cashHolding?.total_available_market_value}
        pendingBuys={pendingTrans && heldByBuys(pendingTrans)}
        onMoveMoney={openMenu}
      >
        <MoneyMenu
          visible={isVisible}
          onClose={onHide}
          buyingPower={cashHolding?.buying_power}
          disposableSaving={disposableSaving}
        />
      </AssetsSummary>
      <RewardLine />
    </>
  );
};

/** The own account's money and shares, and the orders that wait at the older service. @public */
export const STFRSPortfolioAsset = (assets: OwnAssets<FrsStockTransaction>) => {
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_frs_totalassets'), [logEvent]);
  return (
    <Box gap={24}>
      <OwnSummary {...assets} />
      <STFRSPendingTrans pendingTrans={assets.pendingTrans} />
      <AdsBannerList />
    </Box>
  );
};
