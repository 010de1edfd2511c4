import { BankIcon } from 'phosphor-react-native/src/icons/Bank';
import { HandWithdrawIcon } from 'phosphor-react-native/src/icons/HandWithdraw';
import { useEffect } from 'react';
import { useDisclosure, useWhile } from '@/core/hooks';
import { push } from '@/core/navigation';
import { useWSAssets } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { STBottomMenuItem, STBottomSheet } from '@/libs/ui';
import { useTabRead } from '../../logic/useTabRead';
import { AssetsSummary } from '../assets/AssetsSummary';
import { AssetsTab } from '../assets/AssetsTab';
import { STWSPendingTrans } from '../assets/pendingOrders';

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

/** The money and shares of the account at the broker, and the orders that wait there. */
export const STWSPortfolioAsset = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_ws_totalassets'), [logEvent]);
  const { pendingTrans, ...assets } = useWSAssets();
  const reading = useTabRead({ ...assets, isRead: assets.isRead && !!pendingTrans });
  useWhile(!!pendingTrans?.length, reading.retry);
  const menu = useDisclosure();
  return (
    <AssetsTab
      reading={reading}
      summary={
        assets.isRead && (
          <AssetsSummary
            total={assets.totalAmount}
            buyingPower={assets.buyingPower}
            marketValue={assets.marketValue}
            pendingBuys={pendingTrans && assets.totalPendingAmount}
            onMoveMoney={menu.onShow}
          />
        )
      }
      orders={pendingTrans && <STWSPendingTrans pendingTrans={pendingTrans} />}
    >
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
    </AssetsTab>
  );
};
