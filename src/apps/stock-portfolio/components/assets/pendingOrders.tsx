// The orders that wait for the market, under what an account is worth.
import type { ReactNode } from 'react';
import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { navigate } from '@/core/navigation';
import type { FrsStockTransaction, Order, PendingBrokerOrder } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  openBrokerOrder,
  openOrder,
  openTransaction,
  STFRSOrderItem,
  STFRSOrderMSItem,
  STHeaderSection,
  STPriceExplain,
  STText,
  STWSOrderItem,
} from '@/libs/ui';

interface PendingOrdersProps {
  rows?: readonly ReactNode[];
  /** The rows tell prices. */
  hasPrices?: boolean;
  /** Shows all orders, those that are over, too. */
  onShowAll?: () => void;
}

const PendingOrders = ({ rows = [], hasPrices, onShowAll }: PendingOrdersProps) => {
  const { t } = useTranslation();
  return (
    <Box gap={12}>
      <STHeaderSection
        title={t('stock.portfolio_asset_tab.pending_transactions_label')}
        visibleRightComponent={!!onShowAll}
        onPress={onShowAll}
      />
      {rows.length ? (
        <Box>
          {rows}
          {hasPrices && <STPriceExplain />}
        </Box>
      ) : (
        <STText size={12} lineHeight={18} color={themeColors.text60}>
          {t('stock.portfolio_asset_tab.empty_pending_transactions_label')}
        </STText>
      )}
    </Box>
  );
};

interface PendingTransProps<Pending> {
  pendingTrans?: readonly Pending[];
}

/** Of the own account, at the order service. */
export const STFRSOrderMSPendingTrans = ({ pendingTrans }: PendingTransProps<Order>) => (
  <PendingOrders
    rows={pendingTrans?.map((order) => (
      <STFRSOrderMSItem key={order.id} item={order} onPress={openOrder} />
    ))}
  />
);

/** So many of the older service's orders stand here; a link leads to the others. */
const FIRST = 5;

const showAllOrders = () =>
  navigate('STPortfolioScreen', {
    accountType: StockAccount.FRS,
    tabIndex: FRSPortfolioTabIndex.orderHistory,
  });

/** Of the own account, at the older service. */
export const STFRSPendingTrans = ({ pendingTrans = [] }: PendingTransProps<FrsStockTransaction>) => (
  <PendingOrders
    rows={pendingTrans.slice(0, FIRST).map((order) => (
      <STFRSOrderItem key={order.id} item={order} onPress={openTransaction} />
    ))}
    onShowAll={pendingTrans.length > FIRST ? showAllOrders : undefined}
  />
);

/** Of the account at the broker. */
export const STWSPendingTrans = ({ pendingTrans }: PendingTransProps<PendingBrokerOrder>) => (
  <PendingOrders
    hasPrices
    rows={pendingTrans?.map((order) => (
      <STWSOrderItem key={order.order_id} item={order} onPress={openBrokerOrder} />
    ))}
  />
);
