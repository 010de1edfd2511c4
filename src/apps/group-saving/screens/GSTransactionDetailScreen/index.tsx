import { useInterestRateString } from '@/core/hooks';
import { useWQuery } from '@/core/graphql';
import { navigate, useRouteParams } from '@/core/navigation';
import i18n, { tx, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, formatNumber, inDong, readStateOf } from '@/core/utils';
import {
  Box,
  Center,
  type Fact,
  HStack,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WFacts,
  WListState,
  WPendingTransactionListItem,
  WPlaceholderDetail,
  WTransactionSupport,
} from '@/libs/ui';
import { GS_TRANSACTION, type TransactionDetail } from '../../api/transactions';
import { kindOf, lookOf, signedTotal, statusOf } from '../../logic/transactions';

const ID = 'gs_transaction_detail_screen';

interface PartProps {
  data: TransactionDetail;
}

const signed = (amount: number) => formatNumber(amount, { showCurrency: true, showSign: 'always' });

/** How money came in, or where it went: the server may know more ways, and brings their texts. */
const wayOf = (direction: 'payment' | 'receive', way: string | null | undefined) => {
  const key = `gs_transaction_detail.${direction}_method_${way}`;
  return way && i18n.exists(key) ? tx(key) : undefined;
};

const Header = ({ data }: PartProps) => {
  const { t } = useTranslation();
  const { label, icon: KindIcon } = lookOf(data);
  const status = statusOf(data);
  return (
    <HStack marginVertical={16}>
      <Center width={52} height={52} borderRadius={26} backgroundColor={themeColors.primary10}>
        <KindIcon size={24} color={themeColors.primary100} />
      </Center>
      <Box flex={1} marginHorizontal={12}>
        <Text color={themeColors.text80}>{t(label)}</Text>
        <Text bold size={18} lineHeight={26} testID={`${ID}.amount.text`}>
          {signedTotal(data)}
        </Text>
      </Box>
      {status.text ? (
        <Box paddingHorizontal={10} paddingVertical={4} borderRadius={24} backgroundColor={status.ground}>
          <Text semiBold size={12} lineHeight={16} color={status.color}>
            {t(status.text)}
          </Text>
        </Box>
      ) : null}
    </HStack>
  );
};

/** The figures of money that went in, and of money that came out. */
const useFigures = (data: TransactionDetail): Fact[] => {
  const { t } = useTranslation();
  const { type, rewardAmount, interestAmount, feeAmount, taxAmount, receiveMethod } = data;
  const amount = inDong(data.originalAmount ?? 0);
  if ((type ?? 'outcome') === 'outcome') {
    const method = wayOf('payment', data.paymentMethod);
    return [
      [t('common.deposit_amount'), amount],
      ...(rewardAmount ? [[t('common.reward_amount'), signed(rewardAmount)] as const] : []),
      ...(method ? [[t('transaction.transaction_method'), method] as const] : []),
    ];
  }
  // What else servers may tell of has none of these.
  if (type !== 'income') return [];
  const isSettled = kindOf(data) === 'settlement';
  const source = wayOf('receive', receiveMethod);
  return [
    [t(isSettled ? 'gs_transaction_detail.settlement_amount' : 'common.withdraw_amount'), amount],
    [
      t(isSettled ? 'gs_transaction_detail.profit' : 'common.interest'),
      signed((interestAmount ?? 0) - (feeAmount ?? 0)),
    ],
    [t('transaction_description.savings_management_fee'), t('common.free')],
    [t('common.tax'), signed(-(taxAmount ?? 0))],
    ...(source ? [[t('gs_transaction_detail.receiving_source'), source] as const] : []),
  ];
};

const Facts = ({ data }: PartProps) => {
  const { t } = useTranslation();
  const { account, status } = data;
  const rate = useInterestRateString(account?.product?.matureInterestRate?.interestRate);
  const isSettled = kindOf(data) === 'settlement';
  const code = (isSettled ? account?.code : data.code) ?? '';
  const rows: Fact[] = [
    [t('common.product'), `${t('gs_transaction_detail.group_saving')} (${rate})`],
    [t('gs_transaction_detail.group_name'), account?.group?.name],
    [t('gs_transaction_detail.created_at'), formatDate(data.createdAt)],
    [t(isSettled ? 'common.saving_code' : 'common.code'), code],
    ...useFigures(data),
  ];
  return <WFacts facts={rows} copied={status === 'success' ? undefined : code} testIDScreen={ID} />;
};

const Transaction = ({ data }: PartProps) => {
  const { t } = useTranslation();
  const { status, paymentMethod, paymentConfirmed, pid } = data;
  const isUnpaid = (status ?? 'new') === 'new' && paymentMethod === 'bank_transfer';
  return (
    <>
      <Header data={data} />
      <Facts data={data} />
      {isUnpaid ? (
        <WPendingTransactionListItem
          data={{
            name: 'gs_transaction_detail.group_saving',
            rate: data.account?.product?.matureInterestRate?.interestRate,
            amount: data.originalAmount ?? 0,
          }}
          // Whoever has said too early that it is paid still finds where to; nobody is asked to pay twice.
          action={t(`gs_transaction_detail.${paymentConfirmed ? 'see_payment' : 'complete_now'}`)}
          label="Giao dịch pending"
          wrapperStyle={{ marginTop: 12 }}
          testIDScreen={ID}
          onPress={() => navigate('GSBankMethodInfoScreen', { pid: pid ?? '' })}
        />
      ) : null}
      {status === 'success' && kindOf(data) !== 'settlement' ? null : (
        <WTransactionSupport testIDScreen={ID} />
      )}
    </>
  );
};

/** One movement of the customer's money in a group. */
export const GSTransactionDetailScreen = () => {
  const { t } = useTranslation();
  const { pid = '' } = useRouteParams('GSTransactionDetailScreen');
  const { data, loading, refetch } = useWQuery(GS_TRANSACTION, { variables: { pid } });
  const transaction = data?.gs_transaction;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('gs_transaction_detail.title')} shadow={false} testIDScreen={ID} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingTop: 0 }}>
        {transaction ? (
          <Transaction data={transaction} />
        ) : (
          <WListState
            state={readStateOf(transaction, loading)}
            what={t('gs_transaction_detail.this_transaction')}
            onRetry={() => void refetch()}
            placeholder={<WPlaceholderDetail />}
            testIDScreen={ID}
          />
        )}
      </ScrollView>
    </Box>
  );
};
