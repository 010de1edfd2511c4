import { useEffect } from 'react';
import { useDisclosure, useRefreshing, useVisits } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogScreen } from '@/core/tracking';
import { RefreshControl, SCREEN_PADDING_HORIZONTAL, ScrollView, Section, WLink, WUnread } from '@/libs/ui';
import { FSChangePolicyPopup } from '../../components/FSChangePolicyPopup';
import { SavingContext, useOverview } from '../../logic/SavingContext';
import { useWaitingTransactions } from '../../logic/useWaitingTransactions';
import { AhaPopup } from './AhaPopup';
import { DepositWithdraw } from './DepositWithdraw';
import { FeeAndTax } from './FeeAndTax';
import { PendingTransactions } from './PendingTransactions';
import { TotalProfit } from './TotalProfit';
import { TotalSaving } from './TotalSaving';

/** What the customer holds and earns; the figures are read anew whenever the screen comes into sight. */
export const Overview = ({ handleChangeTab }: { handleChangeTab: (key: string) => void }) => {
  const { t } = useTranslation();
  const logScreen = useLogScreen();
  const overview = useOverview();
  const policy = useDisclosure();
  const { load, difference, closeNews } = overview;
  const waiting = useWaitingTransactions(load);
  useEffect(() => void logScreen('FSDetailScreen'), [logScreen]);
  useVisits(load);
  const { refreshing, handleRefreshing } = useRefreshing({
    onRefreshing: () => {
      waiting.reload();
      return load();
    },
  });
  return (
    <SavingContext value={overview}>
      <ScrollView
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={handleRefreshing} />}
        testID="fs_detail_screen.overview.scroll_view"
      >
        {overview.balance === undefined && !overview.isLoading ? (
          <WUnread
            what={t('common.balance')}
            onRetry={() => void load()}
            marginTop={16}
            testIDScreen="fs_detail_screen"
          />
        ) : null}
        <PendingTransactions count={waiting.count} onPressCard={() => handleChangeTab('transaction')} />
        <Section
          marginTop={20}
          title={t('fs_detail.total_saving_section.label')}
          right={
            <WLink
              label={t('fs_detail.see_distribution')}
              testID="fs_detail_screen.distribution.touch_area"
              onPress={() => navigate('FSDistributionScreen')}
            />
          }
        >
          <TotalSaving />
        </Section>
        <Section
          marginTop={20}
          title={t('fs_detail.interest_section.label')}
          right={
            <WLink
              label={t('fs_detail.how_interest_counts')}
              testID="fs_detail_screen.how_interest_counts.touch_area"
              onPress={policy.onShow}
            />
          }
        >
          <TotalProfit />
        </Section>
        <Section marginTop={20} title={t('fs_detail.fee_tax')}>
          <FeeAndTax />
        </Section>
      </ScrollView>
      <DepositWithdraw />
      <FSChangePolicyPopup visible={policy.isVisible} onRequestClose={policy.onHide} />
      <AhaPopup difference={difference} isVisible={difference !== 0} onClosed={closeNews} />
    </SavingContext>
  );
};
