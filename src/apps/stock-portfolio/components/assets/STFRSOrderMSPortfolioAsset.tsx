import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { ChartBarIcon } from 'phosphor-react-native/src/icons/ChartBar';
import { MoneyIcon } from 'phosphor-react-native/src/icons/Money';
import { ShoppingCartIcon } from 'phosphor-react-native/src/icons/ShoppingCart';
import { useEffect } from 'react';
import { FRSPortfolioTabIndex } from '@/core/constants/stock';
import { useDisclosure, useHideBalance } from '@/core/hooks';
import { useFRSOrderMSAssets } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { AdsBannerList, Box, Later, STButton, STText, TouchArea, WListState } from '@/libs/ui';
import { asDong, HIDDEN } from '../../logic/figures';
import { withOpenOrders } from '../../logic/totals';
import { useTabRead } from '../../logic/useTabRead';
import { TabScroll } from '../frame/TabScroll';
import { MoneyMenu } from './MoneyMenu';
import { STAssetLabel } from './STAssetLabel';
import { STFRSOrderMSPendingTrans } from './STFRSOrderMSPendingTrans';

type Assets = ReturnType<typeof useFRSOrderMSAssets>;

const Summary = ({ cashHolding, pendingTrans, disposableSaving }: Assets) => {
  const { t } = useTranslation();
  const { isHidden } = useHideBalance();
  const { isVisible, onShow, onHide } = useDisclosure();
  const show = (amount?: number | null) => (isHidden ? HIDDEN : asDong(amount));
  const { total, buys } = withOpenOrders(cashHolding?.total_account_balance ?? 0, pendingTrans);
  return (
    <Box
      paddingHorizontal={16}
      paddingTop={16}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
    >
      <STText bold textAlign="center">
        {t('stock.portfolio_asset_tab.total_assets_title')}
      </STText>
      <STText
        bold
        size={24}
        lineHeight={32}
        marginBottom={12}
        textAlign="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        color={themeColors.primary100}
        testID="own_account.total_assets.text"
      >
        {show(total)}
      </STText>
      <STAssetLabel
        icon={MoneyIcon}
        label={t('stock.portfolio_asset_tab.buying_power_label')}
        value={show(cashHolding?.buying_power)}
        rightComponent={
          <STButton
            title={t('stock.portfolio_asset_tab.deposit_withdrawal')}
            accessibilityLabel="deposit_and_withdraw_button"
            width="auto"
            paddingHorizontal={16}
            paddingVertical={8}
            onPress={onShow}
          />
        }
      />
      <STAssetLabel
        icon={ChartBarIcon}
        label={t('stock.portfolio_asset_tab.total_available_market_value_label')}
        value={show(cashHolding?.total_available_market_value)}
      />
      <STAssetLabel
        icon={ShoppingCartIcon}
        label={t('stock.portfolio_asset_tab.buy_pendding_amount_label')}
        value={show(buys)}
      />
      <MoneyMenu
        visible={isVisible}
        onClose={onHide}
        buyingPower={cashHolding?.buying_power}
        disposableSaving={disposableSaving}
      />
    </Box>
  );
};

/** The own account's money and shares, and the orders that wait. */
export const STFRSOrderMSPortfolioAsset = ({ onOpenTab }: { onOpenTab: (key: number) => void }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const assets = useFRSOrderMSAssets();
  const { state, retry, refresh } = useTabRead(assets);
  useEffect(() => logEvent('stock_visit_portfolio_frs_totalassets'), [logEvent]);
  return (
    <TabScroll {...refresh}>
      {state === 'read' ? (
        <>
          <Summary {...assets} />
          <TouchArea
            accessibilityLabel="cash-history"
            flexDirection="row"
            alignItems="center"
            justifyContent="space-between"
            onPress={() => onOpenTab(FRSPortfolioTabIndex.cashHistory)}
          >
            <STText semiBold color={themeColors.primary100}>
              {t('stock.portfolio_asset_tab.cash_history')}
            </STText>
            <CaretRightIcon size={16} color={themeColors.primary100} />
          </TouchArea>
          <STFRSOrderMSPendingTrans
            pendingTrans={assets.pendingTrans}
            onShowAll={() => onOpenTab(FRSPortfolioTabIndex.orderHistory)}
          />
        </>
      ) : (
        <WListState
          state={state}
          what={t('stock.portfolio_asset_tab.assets')}
          onRetry={retry}
          testIDScreen="STPortfolioDetailScreen"
        />
      )}
      <Later>
        <STText bold size={18} lineHeight={26}>
          {t('common.you_may_interest')}
        </STText>
        <AdsBannerList />
      </Later>
    </TabScroll>
  );
};
