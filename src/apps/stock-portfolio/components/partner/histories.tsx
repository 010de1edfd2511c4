import { memo } from 'react';
import { navigate } from '@/core/navigation';
import {
  readPartnerMovements,
  readPartnerTransfers,
  type PartnerMovement,
  type PartnerTransfer,
} from '@/core/securities';
import { groupByTimeTransactionHistories } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { formatNumber } from '@/core/utils';
import { MovementRow } from '@/libs/ui';
import { useLastDays } from '../../logic/useLastDays';
import { STDateRangePicker } from '../histories/STDateRangePicker';
import { HistoryList } from './HistoryList';
import { STRodizoPortfolioStockTransaction } from './orders';

const signed = (value: number, isIncoming: boolean) =>
  formatNumber(isIncoming ? value : -value, { showSign: 'always' });

/** What a purchase costs goes out; the partner names a receiver for what went to another account. */
const isMoneyIn = ({ type, receive_account_no }: PartnerMovement) =>
  !receive_account_no && type !== 'BUY' && type !== 'WITHDRAW';

const STRodizoCashTransactionItem = memo((movement: PartnerMovement) => {
  const { t } = useTranslation();
  const isIncoming = isMoneyIn(movement);
  return (
    <MovementRow
      accessibilityLabel="see-cash-transaction"
      isIncoming={isIncoming}
      title={movement.transaction_name ?? ''}
      amount={`${signed(movement.amount ?? 0, isIncoming)} đ`}
      status={t('stock.portfolio_cash_history_tab.success')}
      onPress={() =>
        navigate('STRodizoCashTransactionDetailScreen', {
          ...movement,
          mainSubAccountNo: movement.sub_account_no,
        })
      }
    />
  );
});

const STRodizoStockInternalTransferTransactionItem = memo((transfer: PartnerTransfer) => {
  const { t } = useTranslation();
  const isIncoming = !transfer.receive_sub_account;
  const title = t('stock.portfolio_stock_internal_transfer_history_tab.internal_transfer_stock', {
    stockCode: transfer.stock_code ?? '',
  });
  return (
    <MovementRow
      accessibilityLabel="see-stock-transfer"
      isIncoming={isIncoming}
      title={title}
      amount={signed(transfer.quantity ?? 0, isIncoming)}
      status={t('stock.portfolio_cash_history_tab.success')}
      onPress={() => navigate('STRodizoStockInternalTransferDetailScreen', { ...transfer, title })}
    />
  );
});

const drawMovement = (movement: PartnerMovement) => <STRodizoCashTransactionItem {...movement} />;
const drawTransfer = (transfer: PartnerTransfer) => (
  <STRodizoStockInternalTransferTransactionItem {...transfer} />
);

// These dates carry the clock of Vietnam as if it were that of Greenwich.
const movementsByDay = (movements: readonly PartnerMovement[]) =>
  groupByTimeTransactionHistories(movements, 'transaction_date', undefined, 0);
const transfersByDay = (transfers: readonly PartnerTransfer[]) =>
  groupByTimeTransactionHistories(transfers, 'transaction_date');

const keyOfMovement = ({ transaction_date, transaction_name, amount }: PartnerMovement) =>
  `${transaction_date} ${transaction_name} ${amount}`;
const keyOfTransfer = ({ transaction_date, transaction_time, stock_code, quantity }: PartnerTransfer) =>
  `${transaction_date} ${transaction_time} ${stock_code} ${quantity}`;

interface PartnerHistoryProps {
  kind: 'orders' | 'transfers' | 'money';
  subAccountNo: string;
  /** Tells of the orders of this stock alone. */
  code?: string;
}

/** The last 30 days of a sub-account, or those that the customer chooses. */
export const PartnerHistory = ({ kind, subAccountNo, code }: PartnerHistoryProps) => {
  const { t } = useTranslation();
  const [range, setRange] = useLastDays(30);
  // Another account or other days are another list.
  const key = [kind, subAccountNo, range.startDate, range.endDate].join(' ');
  return (
    <>
      <STDateRangePicker range={range} onSearch={setRange} />
      {kind === 'orders' && (
        <STRodizoPortfolioStockTransaction
          key={subAccountNo}
          subAccountNo={subAccountNo}
          range={range}
          code={code}
        />
      )}
      {kind === 'money' && (
        <HistoryList
          key={key}
          read={() => readPartnerMovements(subAccountNo, range)}
          sectionsOf={movementsByDay}
          keyOf={keyOfMovement}
          renderRow={drawMovement}
          what={t('stock.history_screen.money')}
          emptyMessage={t('stock.portfolio_cash_history_tab.find_no_transaction')}
        />
      )}
      {kind === 'transfers' && (
        <HistoryList
          key={key}
          read={() => readPartnerTransfers(subAccountNo, range)}
          sectionsOf={transfersByDay}
          keyOf={keyOfTransfer}
          renderRow={drawTransfer}
          what={t('stock.history_screen.transfers')}
          emptyMessage={t('stock.portfolio_stock_internal_transfer_history_tab.find_no_transaction')}
        />
      )}
    </>
  );
};
