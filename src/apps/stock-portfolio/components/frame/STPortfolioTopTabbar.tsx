import { useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { useAppSelector } from '@/core/state';
import { ownAccountOf } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { WTabBar } from '@/libs/ui';
import { BROKER_TABS, ownTabs, partnerTabs } from '../../logic/tabs';

interface STPortfolioTopTabbarProps {
  account: StockAccount;
  accountId?: string;
  tabIndex: number;
  /** The own account holds shares. */
  hasHoldings: boolean;
  onTabIndexChange: (key: number) => void;
}

const useTabs = ({ account, accountId, hasHoldings }: STPortfolioTopTabbarProps) => {
  const { data } = useQueryDocument<{ hide_thematic_transaction_history_tab: boolean }>(
    DocumentPath.stock_thematic,
  );
  const own = useAppSelector(({ stock }) => ownAccountOf(stock));
  const isUnsupported = useAppSelector(({ stock }) => stock.disabledStockFeatures.displayWarningNotSupport);
  if (account === StockAccount.WS) return BROKER_TABS;
  if (account === StockAccount.RODIZO) return partnerTabs(accountId);
  return ownTabs({
    // Only an answer takes a tab away.
    isApproved: own === 'ready' || own === 'unknown',
    hasHoldings,
    isUnsupported,
    hidesBaskets: data.hide_thematic_transaction_history_tab,
  });
};

/** The tabs of one account. */
export const STPortfolioTopTabbar = (props: STPortfolioTopTabbarProps) => {
  const { tabIndex, onTabIndexChange } = props;
  const { t } = useTranslation();
  const tabs = useTabs(props);
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    if (tabIndex === FRSPortfolioTabIndex.priceAlerts) row.current?.scrollToEnd();
    if (tabIndex === FRSPortfolioTabIndex.assets) row.current?.scrollTo({ x: 0 });
  }, [tabIndex]);
  return (
    <WTabBar
      ref={row}
      slideTab
      navigationState={{
        index: tabs.findIndex(({ key }) => key === tabIndex),
        routes: tabs.map(({ key, title }) => ({
          key: String(key),
          title: t(title),
          id: `portfolio-tab-${t(title)}`,
        })),
      }}
      setIndex={(position) => onTabIndexChange(tabs[position]!.key)}
    />
  );
};
