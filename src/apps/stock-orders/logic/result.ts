// What the result of an order says, for both services that tell of orders.
import { LABEL_DEFAULT_VALUE, STOrderStatus, UNFILLED_ORDER_STATUSES } from '@/core/constants/stock';
import { formatDong, formatStockQuantity, withPriceUnit, withShareUnit } from '@/core/stock';
import type { TextKey } from '@/core/texts';

export interface OrderResult {
  fromScreen?: string;
  /** "LO" is an order at the broker; everything else is one of the own account. */
  kindOfOrder?: string;
  stockCode?: string;
  /** In thousands of dong. */
  stockPrice?: number;
  /** In dong. */
  amount?: number;
  stockQuantity?: number;
  orderId?: string;
  orderType?: 'Buy' | 'Sell' | 'Cancel';
  logo?: string;
  bidaskType?: 'B' | 'S';
  usingRewardBalance?: number;
  status?: string;
  taxAmount?: number | null;
  /** In dong; null when nobody knows it. Only the order service tells it. */
  commission?: number | null;
  matchingType?: string;
  /** How a buy was entered. */
  buyType?: 'amount' | 'quantity';
}

/** Both services' words for how an order stands. What went to the broker has no status yet. */
const standsOf = (status?: string) => {
  if (!status) return 'sent';
  if (status === 'FF' || status === STOrderStatus.FULLY_FILLED) return 'filled';
  return status === 'EX' || status === 'CA' || UNFILLED_ORDER_STATUSES.includes(status) ? 'over' : 'waiting';
};

const less = (amount: number) => `${amount ? '-' : ''}${formatDong(amount)}`;

const titleOf = ({ orderType }: OrderResult, isBroker: boolean, stands: string): TextKey => {
  const isBuy = orderType === 'Buy';
  if (isBroker && orderType === 'Cancel') return 'stock.order_success.ws_cancel_send_to_acbs';
  if (isBroker)
    return isBuy ? 'stock.order_success.ws_buy_send_to_acbs' : 'stock.order_success.ws_sell_send_to_acbs';
  if (stands === 'waiting')
    return isBuy
      ? 'stock.order_success.frs_pending_accept_buy'
      : 'stock.order_success.frs_pending_accept_sell';
  if (stands === 'over')
    return isBuy ? 'stock.order_success.buy_not_filled' : 'stock.order_success.sell_not_filled';
  return isBuy ? 'stock.order_success.buy_success' : 'stock.order_success.sell_success';
};

const warningOf = ({ bidaskType }: OrderResult, isAuction: boolean, stands: string): TextKey | undefined => {
  if (stands === 'over') return 'stock.order_success.not_filled_note';
  if (stands !== 'waiting') return undefined;
  if (isAuction) return 'stock.order_success.ato_atc_warning_content';
  return bidaskType === 'B'
    ? 'stock.order_success.buy_qe_transaction_note'
    : 'stock.order_success.sell_qe_transaction_note';
};

const BROKER_PRICES = {
  Buy: 'stock.order_success.buy_order_price',
  Sell: 'stock.order_success.sell_order_price',
  Cancel: 'stock.order_success.order_price',
} as const;

interface Row {
  label: TextKey;
  value: string;
  /** The label explains itself when it is pressed. */
  isExplained?: boolean;
}

export const describeResult = (result: OrderResult) => {
  const { amount = 0, stockQuantity = 0, stockPrice = 0, orderType, matchingType } = result;
  const isBroker = result.kindOfOrder === 'LO';
  const isBuy = orderType === 'Buy';
  const stands = standsOf(result.status);
  const isAuction = !isBroker && (matchingType === 'ATO' || matchingType === 'ATC');
  const isBuyByAmount = isBuy && result.buyType === 'amount';

  const priceRow = (): Row => {
    const value = isAuction ? (matchingType ?? '') : withPriceUnit(stockPrice.toFixed(2));
    if (isBroker) return { label: BROKER_PRICES[orderType ?? 'Cancel'], value };
    if (isAuction) return { label: 'stock.order_success.market_price', value };
    if (stands === 'filled') return { label: 'stock.order_success.matching_price', value };
    const label = isBuy
      ? 'stock.order_success.highest_matching_price'
      : 'stock.order_success.lowest_matching_price';
    return { label, value: stockPrice ? value : LABEL_DEFAULT_VALUE, isExplained: stands === 'waiting' };
  };
  const quantity = isBroker ? `${stockQuantity}` : formatStockQuantity(stockQuantity, true, 2);
  const reward = isBroker || result.bidaskType !== 'B' ? 0 : (result.usingRewardBalance ?? 0);

  const rows: (Row | false)[] = [
    { label: 'stock.order_success.stock_code', value: result.stockCode || LABEL_DEFAULT_VALUE },
    {
      label: 'stock.order_success.amount_label',
      value: isAuction && isBuyByAmount ? LABEL_DEFAULT_VALUE : withShareUnit(quantity),
    },
    priceRow(),
    !isBroker &&
      (stands === 'filled'
        ? result.commission !== undefined
        : isBuy && !isAuction && !!result.commission) && {
        label: 'stock.transaction_detail.order_fee_label',
        value: formatDong(result.commission),
      },
    !isBroker &&
      result.bidaskType === 'S' &&
      stands === 'filled' && { label: 'stock.order_success.tax_label', value: formatDong(result.taxAmount) },
    { label: 'stock.order_success.transaction_id', value: result.orderId || LABEL_DEFAULT_VALUE },
    reward > 0 && {
      label: 'stock.order_success.minus_from_bonus',
      value: isAuction ? LABEL_DEFAULT_VALUE : less(reward),
    },
    reward > 0 && {
      label: 'stock.order_success.minus_from_buying_power',
      value: isAuction ? LABEL_DEFAULT_VALUE : less(Math.max(0, amount - reward)),
    },
  ];
  const isInShares = isAuction && (!isBuy || result.buyType === 'quantity');
  return {
    stands,
    isBuy,
    isBroker,
    title: titleOf(result, isBroker, stands),
    headline: isInShares
      ? withShareUnit(stockQuantity.toFixed(2))
      : // The service has not worked it out yet.
        stands === 'waiting' && !amount
        ? LABEL_DEFAULT_VALUE
        : formatDong(amount),
    rows: rows.filter((row) => row !== false),
    warning: warningOf(result, isAuction, stands),
  };
};
