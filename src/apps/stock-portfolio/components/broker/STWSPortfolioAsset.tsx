import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { HandWithdrawIcon } from 'phosphor-react-native/src/icons/HandWithdraw';
import { useEffect } from 'react';
import { useDisclosure } from '@/core/hooks';
import { navigate, push } from '@/core/navigation';
import { useWSAssets, type PendingBrokerOrder } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { Box, STBottomMenuItem, STBottomSheet, STText, STWSOrderItem, WListState } from '@/libs/ui';
import { useTabRead } from '../../logic/useTabRead';
import { AssetsSummary } from '../assets/AssetsSummary';
import { TabScroll } from '../frame/TabScroll';
import { AssetsPlaceholder } from '../placeholders';

const WAYS = [
  {
    screen: 'STWSDeposit',
    icon: BankIcon,
    title: 'stock.portfolio_asset_tab.deposit_from_bank_account_label',
    description: 'stock.portfolio_asset_tab.deposit_to_acbs_account_label',
  },
  {
    screen: 'STWSWithdrawal',
    icon: HandWithdrawIcon,
    title: 'stock.portfolio_asset_tab.withdrawal_to_bank_account_label',
    description: 'stock.portfolio_asset_tab.withdawal_from_acbs_account_label',
  },
] as const;

const open = ({ order_id }: { order_id: string | null }) =>
  navigate('STWSTransDetailScreen', { orderId: order_id ?? '' });

const PendingOrders = ({ orders }: { orders: readonly PendingBrokerOrder[] }) => {
  const { t } = useTranslation();
  return (
    <Box gap={12}>
      <STText bold size={18} lineHeight={26}>
        {t('stock.portfolio_asset_tab.pending_transactions_label')}
      </STText>
      {orders.length ? (
        <Box>
          {orders.map((order) => (
            <STWSOrderItem key={order.order_id} item={order} onPress={open} />
          ))}
        </Box>
      ) : (
        <STText size={12} lineHeight={18} color={themeColors.text60}>
          {t('stock.portfolio_asset_tab.empty_pending_transactions_label')}
        </STText>
      )}
    </Box>
  );
};

/** The money and shares of the account at the broker, and the orders that wait there. */
export const STWSPortfolioAsset = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_ws_totalassets'), [logEvent]);
  const assets = useWSAssets();
  const { state, retry, refresh } = useTabRead(assets);
  const menu = useDisclosure();
  return (
    <TabScroll {...refresh}>
      {state === 'read' ? (
        <>
          <AssetsSummary
            total={assets.totalAmount}
            buyingPower={assets.buyingPower}
            marketValue={assets.marketValue}
            pendingBuys={assets.totalPendingAmount}
            onMoveMoney={menu.onShow}
          />
          <PendingOrders orders={assets.pendingTrans} />
        </>
      ) : (
        <WListState
          state={state}
          what={t('stock.portfolio_asset_tab.assets')}
          placeholder={<AssetsPlaceholder />}
          onRetry={retry}
          testIDScreen="STPortfolioDetailScreen"
        />
      )}
      <STBottomSheet
        visible={menu.isVisible}
        title={t('stock.portfolio_asset_tab.deposit_and_withdraw_label')}
        onClose={menu.onHide}
      >
        {WAYS.map(({ screen, icon: WayIcon, title, description }) => (
          <STBottomMenuItem
            key={screen}
            icon={<WayIcon size={20} color={themeColors.primary100} />}
            title={t(title)}
            description={t(description)}
            onPress={() => {
              menu.onHide();
              push(screen);
            }}
          />
        ))}
      </STBottomSheet>
    </TabScroll>
  );
};
