import { useCallback, useEffect, useState } from 'react';
import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { useDisclosure, useVisits } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { store } from '@/core/state';
import { setSubAccountNoToBuyStock } from '@/core/state/slices/stock';
import { knowAccounts, useFRSPortfolio, useRodizoAssets } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { Box, SCREEN_PADDING_HORIZONTAL, STSafeAreaView, type STAccountOption } from '@/libs/ui';
import { AccountPicker } from '../../components/accounts/AccountPicker';
import { STPortfolioCreateAccountCard } from '../../components/accounts/STPortfolioCreateAccountCard';
import { STFRSOrderMSPortfolioAsset } from '../../components/assets/STFRSOrderMSPortfolioAsset';
import { STWSPortfolioAsset } from '../../components/broker/STWSPortfolioAsset';
import { STWSPortlioTransactions } from '../../components/broker/STWSPortlioTransactions';
import { STPortfolioHeader } from '../../components/frame/STPortfolioHeader';
import { STPortfolioTopTabbar } from '../../components/frame/STPortfolioTopTabbar';
import {
  STFRSPortfolioOrderMSTransactions,
  STFRSPortfolioThemeTransaction,
} from '../../components/histories/orderHistories';
import { STFRSCashHistory } from '../../components/histories/STFRSCashHistory';
import { PartnerTabs } from '../../components/partner/PartnerTabs';
import { STFRSPortfolioProportion } from '../../components/proportion/STFRSPortfolioProportion';
import { useAccountOptions, useBrokerOption, useStockAccounts } from '../../logic/useStockAccounts';
import { PriceAlertsTab } from './PriceAlertsTab';

/** Until the account itself is known. */
const NAMES = {
  [StockAccount.FRS]: 'stock.main_portfolio.mavelo_account',
  [StockAccount.RODIZO]: 'stock.main_portfolio.rodizo',
  [StockAccount.WS]: 'stock.main_portfolio.broker_account',
} as const;

interface Shown {
  type: StockAccount;
  id?: string;
  tab: number;
}

const OwnTab = ({ tab, onOpenTab }: { tab: number; onOpenTab: (key: number) => void }) => {
  const { canOpenOwn } = useStockAccounts();
  // Price alerts need no account.
  if (canOpenOwn && tab !== FRSPortfolioTabIndex.priceAlerts)
    return (
      <Box padding={SCREEN_PADDING_HORIZONTAL}>
        <STPortfolioCreateAccountCard type={StockAccount.FRS} />
      </Box>
    );
  switch (tab) {
    case FRSPortfolioTabIndex.assets:
      return <STFRSOrderMSPortfolioAsset onOpenTab={onOpenTab} />;
    case FRSPortfolioTabIndex.proportion:
      return <STFRSPortfolioProportion />;
    case FRSPortfolioTabIndex.orderHistory:
      return <STFRSPortfolioOrderMSTransactions />;
    case FRSPortfolioTabIndex.themeOrderHistory:
      return <STFRSPortfolioThemeTransaction />;
    case FRSPortfolioTabIndex.cashHistory:
      return <STFRSCashHistory />;
    case FRSPortfolioTabIndex.priceAlerts:
      return <PriceAlertsTab />;
    default:
      return null;
  }
};

const AccountTab = ({ shown, onOpenTab }: { shown: Shown; onOpenTab: (key: number) => void }) => {
  const { type, id = '', tab } = shown;
  if (type === StockAccount.FRS) return <OwnTab tab={tab} onOpenTab={onOpenTab} />;
  if (type === StockAccount.RODIZO) return <PartnerTabs key={id} accountId={id} tab={tab} />;
  return tab === 0 ? <STWSPortfolioAsset /> : <STWSPortlioTransactions />;
};

/** The account on show, and the others that can take its place. */
const useShownAccount = () => {
  const asked = useRouteParams('STPortfolioDetailScreen');
  const { accountType, accountId, tabIndex = 0 } = asked;
  const [shown, setShown] = useState<Shown>({ type: accountType, id: accountId, tab: tabIndex });
  // Whoever is led here anew finds what was asked for, also when it is the same as before.
  const [followed, setFollowed] = useState(asked);
  if (asked !== followed) {
    setFollowed(asked);
    setShown({ type: accountType, id: accountId, tab: tabIndex });
  }
  const { listAccount, fetchData } = useRodizoAssets();
  const accounts = useStockAccounts();
  const broker = useBrokerOption();
  const { isPartnerLinked, needsPartnerLogin } = accounts;
  // A sub-account may have been opened since the last visit.
  const readSubAccounts = useCallback(() => {
    if (isPartnerLinked && !needsPartnerLogin) void fetchData();
  }, [isPartnerLinked, needsPartnerLogin, fetchData]);
  useVisits(readSubAccounts);
  useEffect(() => void knowAccounts(), []);
  return { shown, setShown, options: [...useAccountOptions(accounts, listAccount), ...broker] };
};

/** All about one stock account. */
export const STPortfolioDetailScreen = () => {
  const { t } = useTranslation();
  const { shown, setShown, options } = useShownAccount();
  const { isVisible, onShow, onHide } = useDisclosure();
  const { frsPortfolio, getFRSPortfolio } = useFRSPortfolio();
  const isOwn = shown.type === StockAccount.FRS;
  useVisits(
    useCallback(() => {
      if (isOwn) void getFRSPortfolio();
    }, [isOwn, getFRSPortfolio]),
  );

  const current = options.find(({ id, type }) => (isOwn ? type === StockAccount.FRS : id === shown.id));
  const openTab = (tab: number) => setShown({ ...shown, tab });
  const choose = ({ id, type }: STAccountOption) => {
    if (type === StockAccount.RODIZO) store.dispatch(setSubAccountNoToBuyStock(id));
    setShown({ type, id, tab: 0 });
  };
  const accountName = current?.name ?? t(NAMES[shown.type]);
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <STPortfolioHeader
        selectedAccount={shown.type}
        title={t(`stock.portfolio_proportion_tab.${isOwn ? 'frs' : 'ws'}_account_header_title`, {
          accountName,
        })}
        disabled={options.length < 2}
        onDropdownButtonPress={onShow}
      />
      <STPortfolioTopTabbar
        account={shown.type}
        accountId={shown.id}
        tabIndex={shown.tab}
        hasHoldings={frsPortfolio.length > 0}
        onTabIndexChange={openTab}
      />
      <Box flex={1} paddingTop={8}>
        <AccountTab shown={shown} onOpenTab={openTab} />
      </Box>
      <AccountPicker visible={isVisible} accounts={options} onChoose={choose} onClose={onHide} />
    </STSafeAreaView>
  );
};
