import { useEffect } from 'react';
import { useFocusedRead, useInterestRateString } from '@/core/hooks';
import { useCloseScreen, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showError } from '@/core/toast';
import { formatDate, formatDayInVietnam, inDong, useLatest } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WFacts,
  WTransactionSupport,
  type Fact,
} from '@/libs/ui';
import { useAccounts, useTransactions } from '../../api/savings';
import { ContinueDeposit } from '../../components/ContinueDeposit';
import { TransactionHead } from '../../components/TransactionHead';
import { ZLPTransactionStatus, ZLPTransactionType } from '../../logic/transactions';

const ID = 'zlp_pending_transaction_detail_screen';

/** What is paid into the account, whoever pays it. */
const PAID_IN: readonly string[] = ['DEPOSIT', 'INTEREST', 'INTEREST_ADJUSTMENT'];

/** What the list doesn't tell: the account's rate, and what a deposit's transfer has to say. */
const useRest = () => {
  const { t } = useTranslation();
  const { pid, accountId } = useRouteParams('ZLPPendingTransactionDetailScreen');
  const { getAccountById } = useAccounts();
  const { fetchDetailData } = useTransactions(pid);
  const account = useFocusedRead(async () =>
    accountId ? await getAccountById(undefined, accountId) : undefined,
  );
  const detail = useFocusedRead(() => fetchDetailData());

  const closeScreen = useCloseScreen();
  const refuse = useLatest(() => {
    showError(t('common.error'));
    closeScreen();
  });
  useEffect(() => {
    if (!accountId) refuse.current();
  }, [accountId, refuse]);
  return {
    rate: account.data?.product?.displayInterestRate,
    bankMemo: detail.data?.bankMemo,
    isLoading: detail.state === 'loading',
  };
};

const useRows = (rate?: number): readonly (Fact | false)[] => {
  const { t } = useTranslation();
  const { description, totalAmount, code, createdAt, effectedAt } = useRouteParams(
    'ZLPPendingTransactionDetailScreen',
  );
  const isDeposit = description === ZLPTransactionType.DEPOSIT;
  const rateText = useInterestRateString(rate);
  return [
    [t('zlp_transaction.product'), t('zlp_transaction.profitable_balance')],
    isDeposit && [t('zlp_transaction.interest_rate'), rateText],
    [t('zlp_transaction.transaction_date'), formatDate(createdAt)],
    isDeposit && [t('zlp_transaction.start_profit_date'), formatDayInVietnam(effectedAt)],
    [t('zlp_transaction.code'), code],
    isDeposit && [t('zlp_transaction.deposit_amount'), inDong(totalAmount)],
    isDeposit
      ? [t('zlp_transaction.source'), t('zlp_transaction.bank_transfer')]
      : [t('zlp_transaction.receive_source'), t('zlp_transaction.bank_account')],
  ];
};

/** A transaction that is not done yet, as its opener knows it; an unpaid deposit can be paid from here. */
export const ZLPPendingTransactionDetailScreen = () => {
  const { t } = useTranslation();
  const { description, status, totalAmount, code } = useRouteParams('ZLPPendingTransactionDetailScreen');
  const { rate, bankMemo, isLoading } = useRest();
  const rows = useRows(rate);
  const isPaidIn = PAID_IN.includes(description);
  const isPending = status === ZLPTransactionStatus.PENDING;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('zlp_transaction.transaction_detail')} testIDScreen={ID} />
      <ScrollView
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingTop: 0, paddingBottom: 24 }}
      >
        <TransactionHead
          description={isPaidIn ? ZLPTransactionType.DEPOSIT : ZLPTransactionType.WITHDRAW}
          title={t(isPaidIn ? 'zlp_transaction.deposit' : 'zlp_transaction.withdraw')}
          amount={`${isPaidIn ? '+' : '-'}${inDong(totalAmount)}`}
        />
        <WFacts
          facts={[
            [
              t('zlp_transaction.status'),
              t(isPending ? 'zlp_transaction.pending' : 'zlp_transaction.waiting_deposit'),
              isPending ? themeColors.warning100 : themeColors.primary100,
            ],
          ]}
          testIDScreen={ID}
        />
        <WFacts marginTop={12} facts={rows} copied={code} testIDScreen={ID} />
        <WTransactionSupport tapId="Chat" testIDScreen={ID} />
      </ScrollView>
      {description === ZLPTransactionType.DEPOSIT ? (
        <ContinueDeposit
          totalAmount={totalAmount}
          bankMemo={bankMemo}
          isLoading={isLoading}
          testIDScreen={ID}
        />
      ) : null}
    </Box>
  );
};
