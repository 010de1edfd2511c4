import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { Box, FlashList, RefreshControl, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';
import { NothingListed, Spinner } from '../../components/ListStates';
import { WithdrawalNotices } from '../../components/WithdrawalNotices';
import { useDepositEnabled } from '../../logic/useDepositEnabled';
import { useMustRepeatKyc, useStartWithdrawal } from '../../logic/useStartWithdrawal';
import { TSAccountListItem } from './TSAccountListItem';
import { TSTotalCard } from './TSTotalCard';
import { useAccounts } from './useAccounts';

const ID = 'ts_home_screen';

const Gap = () => <Box height={12} />;

const Header = ({ onUpdateKyc }: { onUpdateKyc: () => void }) => {
  const { t } = useTranslation();
  const portfolio = useAppSelector((state) => state.portfolio);
  const mustRepeatKyc = useMustRepeatKyc();
  const canDeposit = useDepositEnabled();
  return (
    <>
      <TSTotalCard
        totalAmount={portfolio?.term_savings_balance ?? 0}
        tempInterest={portfolio?.term_savings_interest ?? 0}
        disabled={!canDeposit}
        overrideOnPress={mustRepeatKyc ? onUpdateKyc : undefined}
        testIDScreen={ID}
      />
      <Text bold size={16} lineHeight={24} marginTop={24} marginBottom={12}>
        {t('ts_overview_tab.current_account')}
      </Text>
    </>
  );
};

/** What the customer's term savings are worth, and every running account. */
export const TSOverviewTab = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const accounts = useAccounts();
  const { startWithdrawal, checkedPid, notices } = useStartWithdrawal();
  return (
    <>
      <FlashList
        data={accounts.data?.docs ?? []}
        extraData={checkedPid}
        keyExtractor={({ pid }, index) => pid ?? String(index)}
        renderItem={({ item, index }) => (
          <TSAccountListItem
            item={item}
            index={index}
            onPressWithdraw={startWithdrawal}
            checkedPid={checkedPid}
            testIDScreen={ID}
          />
        )}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={<Header onUpdateKyc={notices.kycUpdate.onShow} />}
        ListEmptyComponent={
          <NothingListed
            isLoading={accounts.firstTimeLoading}
            isRead={!!accounts.data}
            message={t('common.portfolio_empty_message')}
            onRetry={accounts.retry}
            testIDScreen={ID}
          />
        }
        ListFooterComponent={accounts.loadingMore ? <Spinner /> : null}
        contentContainerStyle={{
          paddingTop: 16,
          paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
          paddingBottom: 24 + bottom,
        }}
        onScroll={accounts.onScroll}
        onEndReached={() => void accounts.loadMore()}
        onEndReachedThreshold={0.01}
        refreshControl={<RefreshControl refreshing={accounts.refreshing} onRefresh={accounts.pullDown} />}
        testID={`${ID}.list`}
      />
      <WithdrawalNotices {...notices} />
    </>
  );
};
