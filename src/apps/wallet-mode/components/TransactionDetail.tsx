import { useFocusedRead, useWhile } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatDayInVietnam, formatNumber, inDong } from '@/core/utils';
import {
  Box,
  HStack,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WFacts,
  WListState,
  WPlaceholderDetail,
  WTransactionSupport,
  type Fact,
} from '@/libs/ui';
import type { WalletAccount, WalletTransaction } from '../api/records';
import { useAccounts, useTransactions } from '../api/savings';
import { lookOf, statusOf, ZLPTransactionStatus, ZLPTransactionType } from '../logic/transactions';
import { ContinueDeposit } from './ContinueDeposit';
import { TransactionHead } from './TransactionHead';

interface Detail {
  transaction: WalletTransaction;
  account?: WalletAccount;
}

const useDetail = (pid: string) => {
  const { fetchDetailData } = useTransactions(pid);
  const { getAccountById } = useAccounts();
  const detail = useFocusedRead<Detail>(async () => {
    const transaction = await fetchDetailData();
    if (!transaction) return undefined;
    const { accountId } = transaction;
    return { transaction, account: accountId ? await getAccountById(undefined, accountId) : undefined };
  });
  useWhile(detail.data?.transaction.status === ZLPTransactionStatus.PENDING, detail.retry);
  return detail;
};

const useFacts = ({ transaction, account }: Detail): readonly Fact[] => {
  const { t, tx } = useTranslation();
  const { description, code, createdAt, interestStartedAt, totalAmount } = transaction;
  const method = transaction.transferMethod?.toLowerCase();
  const rateOf = (rate?: number | null) =>
    rate ? t('zlp_transaction_detail.rate_of_year', { rate: formatNumber(rate * 100) }) : '--';

  const product = [
    t('zlp_transaction_detail.product'),
    account?.scheme?.name || t('zlp_transaction_detail.zlp_product_name'),
  ] as const;
  const created = [t('zlp_transaction_detail.created_at'), formatDate(createdAt)] as const;
  const id = [t('zlp_transaction_detail.transaction_id'), code] as const;
  switch (description) {
    case ZLPTransactionType.DEPOSIT:
      return [
        product,
        [t('zlp_transaction_detail.interest_rate'), rateOf(transaction.displayInterestRate)],
        created,
        [t('zlp_transaction_detail.start_interest_date'), formatDayInVietnam(interestStartedAt) || '--'],
        id,
        [t('zlp_transaction_detail.amount'), inDong(totalAmount)],
        [t('zlp_transaction_detail.source'), method ? tx(`zlp_deposit_transfer_method.${method}`) : '--'],
      ];
    case ZLPTransactionType.WITHDRAW:
      return [
        product,
        created,
        id,
        [t('zlp_transaction_detail.receive_source'), method ? tx(`zlp_withdrawal_source.${method}`) : '--'],
      ];
    case ZLPTransactionType.INTEREST:
      return [
        product,
        created,
        id,
        [t('zlp_transaction_detail.interest_rate'), rateOf(account?.product?.displayInterestRate)],
      ];
    default:
      return [created, id];
  }
};

/** Only what a customer pays in, takes out or earns moves their money; the rest happens within the account. */
const SIGNS: Record<string, string> = { DEPOSIT: '+', INTEREST: '+', WITHDRAW: '-' };

const Summary = ({ transaction }: Detail) => {
  const { t } = useTranslation();
  const { description, totalAmount } = transaction;
  const { title } = lookOf(description);
  const status = statusOf(description, transaction.status);
  return (
    <TransactionHead
      description={description}
      title={title ? t(title) : ''}
      amount={totalAmount ? `${SIGNS[description] ?? ''}${inDong(totalAmount)}` : '--'}
    >
      <HStack gap={8}>
        <Text color={themeColors.text70}>{t('zlp_transaction_detail.status')}</Text>
        <Text semiBold color={themeColors[status.color]}>
          {status.text ? t(status.text) : transaction.status}
        </Text>
      </HStack>
    </TransactionHead>
  );
};

const Facts = ({ detail, testIDScreen }: { detail: Detail; testIDScreen: string }) => (
  <WFacts facts={useFacts(detail)} copied={detail.transaction.code} testIDScreen={testIDScreen} />
);

/** A screen with one transaction; a deposit that waits for its transfer can be paid from here. */
export const TransactionDetail = ({ pid, testIDScreen }: { pid: string; testIDScreen: string }) => {
  const { t } = useTranslation();
  const { data, state, retry } = useDetail(pid);
  const { description, status } = data?.transaction ?? {};
  const isDeposit = description === ZLPTransactionType.DEPOSIT;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('zlp_transaction_detail.title')} testIDScreen={testIDScreen} />
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: SCREEN_PADDING_HORIZONTAL, paddingTop: 0 }}>
        {data ? (
          <>
            <Summary {...data} />
            <Facts detail={data} testIDScreen={testIDScreen} />
            {isDeposit && status !== ZLPTransactionStatus.SUCCESS ? (
              <WTransactionSupport tapId="Chat" testIDScreen={testIDScreen} />
            ) : null}
          </>
        ) : (
          <WListState
            state={state}
            what={t('zlp_transaction_detail.what')}
            placeholder={<WPlaceholderDetail isCentered />}
            onRetry={retry}
            testIDScreen={testIDScreen}
          />
        )}
      </ScrollView>
      {data && isDeposit && status === ZLPTransactionStatus.PENDING ? (
        <ContinueDeposit {...data.transaction} testIDScreen={testIDScreen} />
      ) : null}
    </Box>
  );
};
