import { useRouteParams } from '@/core/navigation';
import { formatAmount, formatDong } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { dayjs } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STText,
  WFacts,
  type Fact,
} from '@/libs/ui';

interface MovementDetailProps {
  screen: string;
  title: string;
  name: string;
  /** What has become of it. */
  status?: string;
  facts: readonly Fact[];
}

const MovementDetail = ({ screen, title, name, status, facts }: MovementDetailProps) => (
  <Box flex={1} backgroundColor={themeColors.background700}>
    <NavigationBar title={title} centerTitle={false} testIDScreen={screen} />
    <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 24 }}>
      <Box gap={4}>
        <STText bold size={24} lineHeight={32}>
          {name}
        </STText>
        {status ? <STText color={themeColors.positive100}>{status}</STText> : null}
      </Box>
      <WFacts facts={facts} testIDScreen={screen} />
    </ScrollView>
  </Box>
);

const MOMENT = 'DD/MM/YYYY HH:mm:ss';

/** A sub-account in what the partner says of a movement. */
const ACCOUNT_NUMBER = /\d{3}C\d{6}[A-Z]{2}|\d{10}[A-Z]{2}/;

const feeOf = (fee?: number | null) => (fee && fee > 0 ? formatDong(fee) : '--');

/** One movement of money on a sub-account at the partner. */
export const STRodizoCashTransactionDetailScreen = () => {
  const { t } = useTranslation();
  const movement = useRouteParams('STRodizoCashTransactionDetailScreen');
  const { transaction_name, description, mainSubAccountNo, transaction_date } = movement;
  return (
    <MovementDetail
      screen="STRodizoCashTransactionDetailScreen"
      title={t('stock.cash_transaction_detail.title')}
      name={transaction_name ?? ''}
      facts={[
        [
          t('stock.cash_transaction_detail.sub_account'),
          ACCOUNT_NUMBER.exec(description ?? '')?.[0] ?? mainSubAccountNo ?? undefined,
        ],
        [t('stock.cash_transaction_detail.transaction_name'), transaction_name ?? undefined],
        [t('stock.cash_transaction_detail.fee'), feeOf(movement.fee)],
        [t('stock.cash_transaction_detail.tax_fee'), feeOf(movement.tax)],
        [t('stock.cash_transaction_detail.value'), formatDong(movement.amount)],
        [t('stock.cash_transaction_detail.date'), dayjs(transaction_date).utcOffset(0).format(MOMENT)],
      ]}
    />
  );
};

/** One transfer of shares between the customer's sub-accounts. */
export const STRodizoStockInternalTransferDetailScreen = () => {
  const { t } = useTranslation();
  const transfer = useRouteParams('STRodizoStockInternalTransferDetailScreen');
  const { title, sub_account, receive_sub_account, transaction_date, transaction_time } = transfer;
  const sender: Fact[] = receive_sub_account
    ? [[t('stock.portfolio_stock_internal_transfer_history_tab.sub_account'), sub_account ?? undefined]]
    : [];
  return (
    <MovementDetail
      screen="STRodizoStockInternalTransferDetailScreen"
      title={t('stock.portfolio_stock_internal_transfer_history_tab.transaction_detail')}
      name={title}
      status={t('stock.portfolio_stock_internal_transfer_history_tab.success')}
      facts={[
        ...sender,
        [
          t('stock.portfolio_stock_internal_transfer_history_tab.receive_sub_account'),
          receive_sub_account ?? sub_account ?? undefined,
        ],
        [
          t('stock.portfolio_stock_internal_transfer_history_tab.transaction_type'),
          t('stock.portfolio_stock_internal_transfer_history_tab.internal_transfer'),
        ],
        [
          t('stock.portfolio_stock_internal_transfer_history_tab.stock_code'),
          transfer.stock_code ?? undefined,
        ],
        [t('stock.portfolio_stock_internal_transfer_history_tab.quantity'), formatAmount(transfer.quantity)],
        [
          t('stock.portfolio_stock_internal_transfer_history_tab.date'),
          `${dayjs(transaction_date).format('DD/MM/YYYY')} ${transaction_time ?? ''}`.trim(),
        ],
      ]}
    />
  );
};
