import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { useTimeProgress, useWhile } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam, readStateOf } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TouchArea,
  WListState,
  WPlaceholderCards,
  WPlaceholderFacts,
  WSubmitButton,
  WWarningBox,
} from '@/libs/ui';
import { useTSAccountDetail, type TSAccount } from '../../api/accounts';
import { WithdrawalNotices } from '../../components/WithdrawalNotices';
import { useStartWithdrawal } from '../../logic/useStartWithdrawal';
import { Balance, Facts, Profit } from './Overview';
import { Settlement } from './Settlement';

const ID = 'ts_account_detail_screen';

const useNotice = ({ isFreeze, balance, maturityDate }: TSAccount, daysLeft: number) => {
  const { t } = useTranslation();
  if (isFreeze) return t('ts_account_detail.your_account_is_maturing');
  if (!balance) return t('ts_account_detail.ended');
  return daysLeft < 1
    ? t('ts_account_detail.settlement_warning', { date: formatDayInVietnam(maturityDate) })
    : '';
};

const ToTransactions = ({ id }: { id: string }) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      testID={`${ID}.transactions.touch_area`}
      label={t('ts_account_transactions.title')}
      flexDirection="row"
      alignItems="center"
      marginTop={12}
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
      onPress={() => navigate('TSAccountTransactionsScreen', { id })}
    >
      <Text semiBold flex={1}>
        {t('ts_account_transactions.title')}
      </Text>
      <CaretRightIcon size={16} color={themeColors.text60} />
    </TouchArea>
  );
};

interface AccountProps {
  account: TSAccount;
  readAccount: () => Promise<TSAccount | undefined>;
}

const Account = ({ account, readAccount }: AccountProps) => {
  const { t } = useTranslation();
  const { daysLeft } = useTimeProgress(account.startDate, account.maturityDate);
  const notice = useNotice(account, daysLeft);
  const { startWithdrawal, checkedPid, notices } = useStartWithdrawal();
  const isRunning = !!account.balance;
  return (
    <>
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}>
        {notice ? <WWarningBox marginBottom={12} text={notice} testID={`${ID}.notice.box`} /> : null}
        <Balance account={account} />
        {isRunning ? <Profit account={account} /> : null}
        {isRunning ? (
          <Settlement
            account={account}
            canChange={!account.isFreeze && daysLeft > 0}
            readAccount={readAccount}
            testIDScreen={ID}
          />
        ) : null}
        <Facts account={account} />
        <ToTransactions id={account.pid ?? ''} />
      </ScrollView>
      {isRunning ? (
        <WSubmitButton
          separateLine
          variation="secondary"
          label={t('common.withdraw')}
          accessibilityLabel="withdraw"
          testIDScreen={ID}
          loading={!!checkedPid}
          onPress={() => startWithdrawal(account.pid)}
        />
      ) : null}
      <WithdrawalNotices {...notices} />
    </>
  );
};

const Awaited = () => (
  <Box gap={12}>
    <WPlaceholderCards height={120} count={1} />
    <WPlaceholderFacts />
  </Box>
);

/** One term account: what it holds, what it earns, and what happens at its end. */
export const TSAccountDetailScreen = () => {
  const { t } = useTranslation();
  const { id } = useRouteParams('TSAccountDetailScreen');
  const { data: account, loading, refetch, renew } = useTSAccountDetail({ accountPid: id });
  const readAccount = async () => (await refetch()).data?.ts_account ?? undefined;
  useWhile(!!account?.hasPendingWithdraw || !!account?.isFreeze, renew);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('ts_account_detail.title')} testIDScreen={ID} />
      {account ? (
        <Account account={account} readAccount={readAccount} />
      ) : (
        <WListState
          state={readStateOf(account, loading)}
          what={t('ts_account_detail.account')}
          placeholder={<Awaited />}
          onRetry={() => void refetch()}
          margin={SCREEN_PADDING_HORIZONTAL}
          testIDScreen={ID}
        />
      )}
    </Box>
  );
};
