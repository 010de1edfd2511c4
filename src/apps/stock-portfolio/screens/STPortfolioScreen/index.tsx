import { createElement, useState } from 'react';
import { goBack, useRouteScreen } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  AdsBannerList,
  Box,
  Later,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STHeader,
  STSafeAreaView,
} from '@/libs/ui';
import { useBrokerOption } from '../../logic/useStockAccounts';
import { AccountSection } from './AccountSection';
import { Announcement } from './Announcement';
import { NewsButton } from './NewsButton';
import { STFAQs } from './STFAQs';
import { STFRSConvertCard } from './STFRSConvertCard';
import { Totals } from './Totals';
import { useAskedAccount } from './useAskedAccount';
import { usePortfolio, type Portfolio } from './usePortfolio';

const WatchLists = ({ own, retry }: Portfolio) => {
  const STPortfolioWatchList = useRouteScreen('STPortfolioWatchList');
  const { watchList: lists } = own.holdings;
  const [selectedId, setSelectedId] = useState<string>();
  const selected = lists.find(({ id }) => id === selectedId) ?? lists[0];
  return createElement(STPortfolioWatchList, {
    watchListLabels: lists,
    state: own.watchListState,
    onRetry: retry,
    selectedId: selected?.id,
    watchList: selected?.stocks ?? [],
    selectedLabel: selected?.name,
    selectedOrder: selected?.order,
    onSelectedChange: setSelectedId,
  });
};

/** What the customer has in stocks, whatever the account. */
export const STPortfolioScreen = () => {
  const { t } = useTranslation();
  const portfolio = usePortfolio();
  const { own, options, refreshing, refresh } = portfolio;
  useAskedAccount([...options, ...useBrokerOption()]);
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <STHeader title={t('stock.main_portfolio.title')} onBackPress={goBack}>
          <NewsButton />
        </STHeader>
      </Box>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        contentContainerStyle={{
          gap: 24,
          padding: SCREEN_PADDING_HORIZONTAL,
          paddingTop: 16,
          paddingBottom: 96,
        }}
      >
        <Announcement />
        <STFRSConvertCard
          frsBalance={own.balance.balance.total_account_balance}
          isBalanceAwaited={own.balanceState === 'loading'}
        />
        <AccountSection {...portfolio} />
        {options.length > 0 && <Totals {...portfolio} />}
        <Later>
          <WatchLists {...portfolio} />
          <Box height={5} marginHorizontal={-SCREEN_PADDING_HORIZONTAL} backgroundColor={themeColors.mono5} />
          <STFAQs />
          <AdsBannerList />
        </Later>
      </ScrollView>
    </STSafeAreaView>
  );
};
