import { memo, useEffect } from 'react';
import { RODIZO_TRANSACTION_STATUS, RodizoExecuteType } from '@/core/constants/stock';
import { useFocusedRead } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { readPartnerOpenOrders, readPartnerOrders, type DateRange } from '@/core/securities';
import {
  formatAmount,
  formatDong,
  formatStockPrice,
  groupByTimeTransactionHistories,
  type PartnerOrder,
} from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { MovementRow } from '@/libs/ui';
import { HistoryList } from './HistoryList';
import { OpenOrders } from './OpenOrders';

export const STRodizoOrderItem = memo((order: PartnerOrder) => {
  const { t, tx } = useTranslation();
  const { symbol, execute_type, execute_quantity, order_quantity } = order;
  const isSale = execute_type === RodizoExecuteType.SELL;
  const status = RODIZO_TRANSACTION_STATUS[order.order_status ?? ''];
  const title = isSale ? 'stock.portfolio_asset_tab.sell_label' : 'stock.portfolio_asset_tab.buy_label';
  // A cancelled order has moved nothing, whatever it was placed for.
  const value = order.execute_value ?? order.provisional_value ?? order.place_value ?? 0;
  const sign = isSale ? '+' : '-';
  const count = execute_quantity || order_quantity || 0;
  return (
    <MovementRow
      accessibilityLabel={`press-order-${order.order_id}`}
      isIncoming={isSale}
      title={t(title, { stockCode: symbol ?? '' })}
      id={t('stock.portfolio_asset_tab.stock_at', {
        quantity: formatAmount(count),
        count,
        price: formatStockPrice(order.quote_price),
      })}
      amount={`${value ? sign : ''}${formatDong(value)}`}
      look={status}
      status={status ? tx(status.content) : ''}
      onPress={() => navigate('STRodizoOrderDetail', { ...order })}
    />
  );
});

const LIST = {
  sectionsOf: (orders: readonly PartnerOrder[]) =>
    groupByTimeTransactionHistories(orders, 'transaction_date'),
  keyOf: ({ id }: PartnerOrder) => id ?? '',
  renderRow: (order: PartnerOrder) => <STRodizoOrderItem {...order} />,
  hasPrices: true,
};

interface StockTransactionProps {
  subAccountNo: string;
  range: DateRange;
  /** Of this stock alone. */
  code?: string;
}

/** What was ordered on a sub-account in these days, below the way to what still waits. */
export const STRodizoPortfolioStockTransaction = ({ subAccountNo, range, code }: StockTransactionProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_rodizo_order'), [logEvent]);
  // They are counted here, and seen on the next screen.
  const { data: waiting = 0, refresh } = useFocusedRead(async () =>
    code ? 0 : (await readPartnerOpenOrders(subAccountNo))?.length,
  );
  return (
    <>
      {waiting ? <OpenOrders subAccountNo={subAccountNo} count={waiting} /> : null}
      <HistoryList
        {...LIST}
        key={`${range.startDate} ${range.endDate}`}
        read={async () => {
          const orders = await readPartnerOrders(subAccountNo, range);
          return code ? orders?.filter(({ symbol }) => symbol === code) : orders;
        }}
        onRefresh={refresh}
        what={t('stock.history_screen.orders')}
        emptyMessage={t('stock.portfolio_order_history_tab.find_no_transaction')}
      />
    </>
  );
};

/** The orders of a sub-account that the market has not filled yet. @public */
export const STRodizoOpenOrderTransaction = ({ subAccountNo }: { subAccountNo: string }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_rodizo_pending_order'), [logEvent]);
  return (
    <HistoryList
      {...LIST}
      read={() => readPartnerOpenOrders(subAccountNo)}
      what={t('stock.history_screen.orders')}
      emptyMessage={t('stock.history_screen.no_waiting_orders')}
    />
  );
};
