import {
  LABEL_DEFAULT_VALUE,
  ORDER_STATUS,
  PENDING_ORDER_STATUES,
  STGroupOrderBidAskType,
  STOrderStatus,
} from '@/core/constants/stock';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { formatAmount, formatDong } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { STStockTable, WListState, WPlaceholderFacts } from '@/libs/ui';
import { readGroupOrder, type GroupOrder } from '../api/transactions';
import { DetailRows } from '../components/detail/DetailRows';
import { STTransHeaderSection } from '../components/detail/STTransHeaderSection';
import { atTime, shortId } from '../logic/orderDetail';

interface GroupOrderProps {
  orderId?: string;
  themeId?: string;
}

const useThemeTransDetail = ({ orderId = '', themeId = '' }: GroupOrderProps) => {
  const { data, state, retry } = useFocusedRead(() => readGroupOrder(orderId, themeId));
  const { group_order, theme_basket } = data?.theme_basket_group_order ?? {};
  useWhile(PENDING_ORDER_STATUES.includes(group_order?.status ?? ''), retry);
  const theme = theme_basket && 'theme' in theme_basket ? theme_basket.theme : undefined;
  return {
    transaction: group_order ?? undefined,
    theme: theme && 'name' in theme ? theme : undefined,
    state,
    retry,
  };
};

const WORDS = {
  [STGroupOrderBidAskType.BUY]: 'stock.transaction_detail.buy_label',
  [STGroupOrderBidAskType.SELL]: 'stock.transaction_detail.sell_label',
  [STGroupOrderBidAskType.REBALANCE]: 'stock.transaction_detail.rebalance_label',
} as const;

const Facts = ({ order }: { order: GroupOrder }) => {
  const { t } = useTranslation();
  const { status, bidask_type: side } = order;
  const isFilled = status === STOrderStatus.FULLY_FILLED;
  const hasEnded = !status || status === STOrderStatus.CANCELLED || status === STOrderStatus.EXPIRED;
  const placed = formatDong(order.total_amount_placed ?? 0);
  const pending = formatDong(order.total_pending_amount ?? 0);
  const isBuy = side === STGroupOrderBidAskType.BUY;
  const rows = [
    [t('stock.transaction_detail.order_no_label'), shortId(order.id)],
    [t('stock.transaction_detail.order_type_label'), t(WORDS[side ?? STGroupOrderBidAskType.REBALANCE])],
    [t('stock.transaction_detail.quantity_theme_label'), formatAmount(order.total_order_count ?? 0)],
    [t('stock.transaction_detail.price_placed_label'), LABEL_DEFAULT_VALUE],
    [t('stock.transaction_detail.matching_price_label'), LABEL_DEFAULT_VALUE],
    [t('stock.transaction_detail.order_fee_label'), formatDong(order.commission ?? 0)],
    [
      t('stock.transaction_detail.tax_label'),
      isBuy ? LABEL_DEFAULT_VALUE : formatDong(order.tax_amount ?? 0),
    ],
    [t('stock.transaction_detail.total_amount_label'), isFilled ? placed : pending],
    [t('stock.transaction_detail.total_matching_amount_label'), isFilled ? placed : LABEL_DEFAULT_VALUE],
    [t('stock.transaction_detail.created_time_label'), atTime(order.created_at)],
    [
      t('stock.transaction_detail.matching_time_label'),
      isFilled ? atTime(order.updated_at) : LABEL_DEFAULT_VALUE,
    ],
    hasEnded
      ? [t('stock.transaction_detail.cancel_time_label'), atTime(order.updated_at)]
      : [t('stock.transaction_detail.cancelable_time_label'), atTime(order.cancellable_at)],
  ] as const;
  return <DetailRows rows={rows.map(([label, value]) => ({ label, value }))} />;
};

/** Stocks that are no longer in the basket stand before all others. */
const UNWEIGHTED = Infinity;

const toStock =
  (stockWeightMap: ReadonlyMap<string, number>) => (order: NonNullable<GroupOrder['orders']>[number]) => {
    const isFilled = order.status === STOrderStatus.FULLY_FILLED;
    const code = order.instrument ?? '';
    return {
      id: order.id ?? code,
      code,
      quantity: isFilled ? order.executed_quantity : order.quantity,
      latestPrice: isFilled ? order.matching_price : order.price,
      status: order.status,
      type: order.bidask_type,
      weight: stockWeightMap.get(code) ?? UNWEIGHTED,
    };
  };

const BY_WEIGHT = ['weight', 'code', 'quantity'] as const;

/** An order for a whole basket, with what became of each of its stocks. */
export const STThemeTransDetail = (ids: GroupOrderProps) => {
  const { t } = useTranslation();
  const { transaction, theme, state, retry } = useThemeTransDetail(ids);
  const stockWeightMap = new Map(
    theme?.stock_portfolio_items?.map(({ weight, stock_asset }) => [stock_asset?.code ?? '', weight ?? 0]),
  );
  const goToThemeDetail = () => {
    if (theme?.id) navigate('STThemeDetail', { themeId: theme.id, fromScreen: 'STThemeTransDetailScreen' });
  };
  return (
    <STTransHeaderSection
      stockCode={theme?.name}
      status={ORDER_STATUS[transaction?.status ?? '']}
      watchLabel={t('stock.transaction_detail.watch_basket_label')}
      onWatchStockPress={goToThemeDetail}
    >
      {transaction ? (
        <>
          <Facts order={transaction} />
          <STStockTable
            stocks={(transaction.orders ?? []).map(toStock(stockWeightMap))}
            keyBy="id"
            sortByKey={BY_WEIGHT}
            sortType="desc"
            headerTitles={[
              undefined,
              undefined,
              `${t('stock.transaction_detail.matching_price_label')} (${t('common.price_unit')})`,
            ]}
          />
        </>
      ) : (
        <WListState
          state={state}
          what={t('stock.transaction_detail.order')}
          emptyMessage={t('stock.transaction_detail.not_found')}
          placeholder={<WPlaceholderFacts />}
          onRetry={retry}
          testIDScreen="st_basket_order_detail"
        />
      )}
    </STTransHeaderSection>
  );
};

export const STThemeTransDetailScreen = () => (
  <STThemeTransDetail {...useRouteParams('STThemeTransDetailScreen')} />
);
