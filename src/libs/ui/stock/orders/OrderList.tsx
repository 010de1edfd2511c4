import { useMemo, type ReactElement } from 'react';
import { groupByTimeTransactionHistories } from '@/core/stock/histories';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { RefreshControl } from '../../atoms/RefreshControl';
import { WTitledList } from '../../wealth/info/WTitledList';
import { STPriceExplain } from '../STPriceExplain';
import { STText } from '../STText';

export interface OrderListProps<Row> {
  orderList: readonly Row[];
  /** Stands below the orders as long as the next ones are missing. */
  nextPage?: ReactElement;
  loadMoreResults?: () => void;
  /** Stands there while there are no orders: that they load, could not be read, or that there are none. */
  renderEmptyComponent?: ReactElement;
  refreshing?: boolean;
  onRefresh?: () => void;
}

interface Drawing<Row> {
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  hasPrices?: boolean;
  /** The field with the time at which a row was ordered. */
  orderedAt: keyof Row & string;
  /** How its server writes that, when that is no date that everybody reads. */
  timeFormat?: string;
}

const NoOrders = () => {
  const { t } = useTranslation();
  return (
    <STText textAlign="center" marginTop={40} color={themeColors.text60}>
      {t('stock.portfolio_order_history_tab.empty_order_history_label')}
    </STText>
  );
};

/** Orders by the day on which they were placed. */
export const OrderList = <Row extends object>({
  orderList,
  nextPage,
  loadMoreResults,
  renderEmptyComponent = <NoOrders />,
  refreshing,
  onRefresh,
  hasPrices,
  orderedAt,
  timeFormat,
  ...rows
}: OrderListProps<Row> & Drawing<Row>) => {
  const { tx } = useTranslation();
  const sections = useMemo(
    () =>
      groupByTimeTransactionHistories(orderList, orderedAt, timeFormat).map(({ title, data }) => ({
        title: tx(title),
        data,
      })),
    [orderList, orderedAt, timeFormat, tx],
  );
  return (
    <WTitledList
      {...rows}
      isWide
      sections={sections}
      showsVerticalScrollIndicator={false}
      onEndReached={loadMoreResults}
      onEndReachedThreshold={0.5}
      ListEmptyComponent={renderEmptyComponent}
      ListFooterComponent={
        orderList.length ? (
          <Box>
            {nextPage}
            {hasPrices && <STPriceExplain />}
          </Box>
        ) : undefined
      }
      refreshControl={onRefresh && <RefreshControl refreshing={!!refreshing} onRefresh={onRefresh} />}
    />
  );
};
