import { ArrowCircleRightIcon } from 'phosphor-react-native/src/icons/ArrowCircleRight';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, inDong } from '@/core/utils';
import {
  Box,
  HStack,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  TouchArea,
  WListState,
  WPlaceholderDetail,
  WSubmitButton,
  WTransactionSupport,
  WFacts,
} from '@/libs/ui';
import type { SavingsTransactionDetail } from '../../api/transaction';
import { KafiWorkingTimeWarning } from '../../components/KafiWorkingTimeWarning';
import { DirectionBadge } from '../../components/SavingsKafiTransactionItem';
import { getTransactionInfo } from '../../logic/transactions';
import { useKafiTransaction } from './useKafiTransaction';

const ID = 'ts_transaction_detail_screen';

interface TransactionProps {
  transaction: SavingsTransactionDetail;
}

const isOneOf = (type: string | null, types: readonly string[]) => types.includes(type ?? '');

const Header = ({ transaction }: TransactionProps) => {
  const { t } = useTranslation();
  const { icon, title, prefixAmount, label, color, backgroundColor } = getTransactionInfo(transaction);
  const productName = transaction.contract?.product?.name ?? '';
  return (
    <HStack marginVertical={16}>
      <DirectionBadge icon={icon} size={52} />
      <Box flex={1} marginHorizontal={12}>
        <Text color={themeColors.text80}>{t(title, { productName })}</Text>
        <Text bold size={18} lineHeight={26} testID={`${ID}.amount.text`}>
          {`${prefixAmount}${inDong(transaction.amount)}`}
        </Text>
      </Box>
      <Box paddingHorizontal={10} paddingVertical={4} borderRadius={24} backgroundColor={backgroundColor}>
        <Text semiBold size={12} lineHeight={16} color={color}>
          {t(label)}
        </Text>
      </Box>
    </HStack>
  );
};

const Details = ({ transaction }: TransactionProps) => {
  const { t } = useTranslation();
  const { id, type, contract, initial_amount, profit, tax, created_at, transfer_message } = transaction;
  const isDeposit = isOneOf(type, ['DEPOSIT', 'PENDING_DEPOSIT', 'OPEN']);
  const isSettlement = type === 'TERMINATION' && transaction.status !== 'NEW';
  // What was paid from the account at the partner carries no message.
  const isFromAccount = type === 'OPEN' && !transfer_message;
  const code = id.slice(-8).toUpperCase();
  return (
    <WFacts
      copied={code}
      facts={[
        [t('sa_kafi_transaction_detail.publisher_label'), t('sa_kafi_transaction_detail.kafi')],
        !!contract && [t('sa_kafi_transaction_detail.product_label'), contract.product?.name],
        isSettlement && [t('sa_kafi_transaction_detail.initial_amount'), inDong(initial_amount)],
        isSettlement && [t('sa_kafi_transaction_detail.profit_amount'), inDong(profit, 'always')],
        isSettlement && [t('sa_kafi_transaction_detail.tax_amount'), inDong(tax && -tax)],
        !isDeposit && [t('sa_kafi_transaction_detail.contract_code'), contract?.code],
        [t('sa_kafi_transaction_detail.trading_date'), formatDate(created_at)],
        [t('sa_kafi_transaction_detail.trading_code'), code],
        isDeposit && [
          t('sa_kafi_transaction_detail.funds'),
          isFromAccount
            ? t('sa_kafi_confirm_payment.kafi_account')
            : t('sa_kafi_transaction_detail.bank_transfer'),
        ],
      ]}
    />
  );
};

/** Where money that goes out arrives. */
const Receiver = ({ transaction: { type, receive_method } }: TransactionProps) => {
  const { t } = useTranslation();
  if (!isOneOf(type, ['WITHDRAWAL', 'PENDING_WITHDRAWAL', 'TERMINATION'])) return null;
  const receiver =
    receive_method === 'FLEXIBLE_SAVING'
      ? t('saving_kafi_request_result.flexible_saving')
      : t('sa_kafi_transaction_detail.bank_account');
  return <WFacts facts={[[t('sa_kafi_transaction_detail.receive_source'), receiver]]} />;
};

/** Leads to the code that a withdrawal still waits for. */
const CompleteNow = ({ transaction, onPress }: TransactionProps & { onPress: () => void }) => {
  const { t } = useTranslation();
  const { prefixAmount } = getTransactionInfo(transaction);
  return (
    <TouchArea
      accessibilityLabel="go-to-payment"
      padding={16}
      borderRadius={12}
      backgroundColor={themeColors.warningBoxBackgroundColor}
      onPress={onPress}
    >
      <HStack>
        <Box flex={1} marginRight={12}>
          <Text bold>{transaction.contract?.product?.name}</Text>
          <Text color={themeColors.text70}>{formatDate(transaction.created_at)}</Text>
        </Box>
        <Box alignItems="flex-end">
          <Text bold>{`${prefixAmount}${inDong(transaction.amount)}`}</Text>
          <Box flexDirection="row" alignItems="center" gap={4}>
            <Text semiBold color={themeColors.primary100}>
              {t('sa_kafi_transaction_detail.complete_now')}
            </Text>
            <ArrowCircleRightIcon size={16} color={themeColors.primary100} />
          </Box>
        </Box>
      </HStack>
    </TouchArea>
  );
};

/** One movement of money at the partner, and what the customer can still do about it. */
export const SavingsKafiTransactionDetailScreen = () => {
  const { t } = useTranslation();
  const { transaction, complete, state, retry, refreshing, refresh } = useKafiTransaction();
  const status = transaction?.status ?? '';
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('ts_transaction_detail.title')} shadow={false} testIDScreen={ID} />
      {transaction ? (
        <ScrollView
          contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingTop: 0, gap: 12 }}
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        >
          <Header transaction={transaction} />
          <Details transaction={transaction} />
          <Receiver transaction={transaction} />
          {status === 'NEW' && complete ? <CompleteNow transaction={transaction} onPress={complete} /> : null}
          {status === 'PENDING' && transaction.deposited_at ? <KafiWorkingTimeWarning /> : null}
          {isOneOf(status, ['SUCCESS', 'FAILED']) ? null : <WTransactionSupport testID="chat" />}
        </ScrollView>
      ) : (
        <WListState
          state={state}
          what={t('sa_kafi_transaction_detail.what')}
          placeholder={<WPlaceholderDetail />}
          onRetry={retry}
          paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
          testIDScreen={ID}
        />
      )}
      {status === 'PENDING' && complete ? (
        <WSubmitButton
          label={t('sa_kafi_transaction_detail.go_transfering')}
          accessibilityLabel="go_transfer"
          testID="go_transfer"
          onPress={complete}
        />
      ) : null}
    </Box>
  );
};
