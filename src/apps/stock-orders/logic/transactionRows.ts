// What the pages of the older service's orders say, and those of orders at the broker.
import { LABEL_DEFAULT_VALUE, PENDING_LETTERS, QUEUED_LETTERS } from '@/core/constants/stock';
import type { BrokerOrder } from '@/core/stock';
import { formatDong, formatExactDong } from '@/core/stock';
import type { TextKey, TextValues } from '@/core/texts';
import { inVietnam } from '@/core/utils/dates';
import type { Transaction } from '../api/transactions';
import { atTime, inShares, type DetailedOrder, type OrderDetailRow } from './orderDetail';

type Translate = (key: TextKey, values?: TextValues) => string;
type Amount = number | null | undefined;
type NameOf<Key> = Key extends `stock.transaction_detail.${infer Name}` ? Name : never;
type Texts = NameOf<TextKey>;

/** In the page's order; what is false is left out. */
type Rows = readonly (readonly [label: Texts, value: string] | false)[];

const translated = (t: Translate, rows: Rows): OrderDetailRow[] =>
  rows.flatMap((row) => (row ? { label: t(`stock.transaction_detail.${row[0]}`), value: row[1] } : []));

const amount = (value: Amount) => formatDong(value ?? 0);
/** Prices and fees may have a part of a dong. */
const exact = (value: Amount) => formatExactDong(value ?? 0);
const known = (value: Amount) => (value ? exact(value) : LABEL_DEFAULT_VALUE);

const isOver = (status?: string | null) => status === 'FF' || status === 'EX' || status === 'CA';

const sideOf = (side: string | null | undefined, t: Translate) => {
  if (side === 'B') return t('stock.transaction_detail.buy_label');
  return side === 'S' ? t('stock.transaction_detail.sell_label') : LABEL_DEFAULT_VALUE;
};

const RECEIVED: Partial<Record<string, Texts>> = {
  convert_from_gift: 'convert_from_gift_label',
  share_bonus: 'share_bonus_label',
  dividend: 'dividend_label',
};

const typeOf = ({ origin, bidask_type }: Transaction, t: Translate) => {
  if (!origin) return LABEL_DEFAULT_VALUE;
  const received = origin.startsWith('stock_gift') ? 'free_stock_label' : RECEIVED[origin];
  return received ? t(`stock.transaction_detail.${received}`) : sideOf(bidask_type === 'B' ? 'B' : 'S', t);
};

const rewardOf = ({ reward_amount, status }: Transaction) =>
  reward_amount && status !== 'CA' && status !== 'EX' ? `-${amount(reward_amount)}` : LABEL_DEFAULT_VALUE;

const cancelTimeOf = ({ status, updated_at, cancelable_at }: Transaction): Rows[number] => {
  const hasDeadline = status === 'FF' || PENDING_LETTERS.includes(status ?? '');
  const label = hasDeadline ? 'cancelable_time_label' : 'cancel_time_label';
  if (!cancelable_at || status === 'FF') return [label, LABEL_DEFAULT_VALUE];
  return [label, atTime(status === 'CA' ? updated_at : cancelable_at)];
};

/** An order at the market's price, or shares that came in another way. */
export const marketRows = (orderNo: string, order: Transaction, t: Translate) => {
  const isConverted = order.origin === 'convert_from_gift';
  const isFilled = order.status === 'FF';
  return translated(t, [
    ['order_no_label', orderNo],
    ['order_type_label', typeOf(order, t)],
    [isConverted ? 'converted_quantity_label' : 'quantity_label', inShares(order.executed_quantity)],
    [isConverted ? 'converted_price_label' : 'matching_price_label', exact(order.matching_price)],
    [isConverted ? 'converted_fee_label' : 'order_fee_label', exact(order.commission)],
    order.bidask_type === 'S' && ['tax_label', amount(order.tax_amount)],
    [
      isConverted ? 'total_converted_amount_label' : 'total_amount_label',
      amount(isFilled ? order.total_amount_placed : order.total_pending_amount),
    ],
    ['reward_amount_label', rewardOf(order)],
    [
      'total_no_matching_amount_label',
      isOver(order.status) ? LABEL_DEFAULT_VALUE : amount(order.total_pending_amount),
    ],
    ['created_time_label', atTime(order.created_at)],
    ['matching_time_label', isFilled ? atTime(order.matching_time) : LABEL_DEFAULT_VALUE],
    cancelTimeOf(order),
  ]);
};

/** Auctions fill their orders at their end, which the phone's clock may call another hour. */
export const formatATOATCCancelTime = (kind: string | null | undefined, time: string) => {
  const end = kind === 'ATO' ? '09:15' : '14:45';
  return atTime(`${inVietnam(time).format('YYYY-MM-DD')}T${end}:00+07:00`);
};

/** An order for an auction: before that ends, nobody knows its price, and of a buy by quantity not its value either. */
export const auctionRows = (orderNo: string, order: Transaction, t: Translate) => {
  const { matching_type: kind, quantity, executed_quantity, matching_time } = order;
  const isFilled = order.status === 'FF';
  const isSale = order.bidask_type === 'S';
  const auction = kind === 'ATO' ? 'ATO' : 'ATC';
  const shares = (isFilled && executed_quantity) || quantity;
  const pending = quantity && !order.total_pending_amount ? undefined : (order.total_pending_amount ?? 0);
  const price = order.price ? amount(order.price) : auction;
  const time = isFilled ? `(${auction})` : '';
  const rows = translated(t, [
    ['order_no_label', orderNo],
    ['order_type_label', sideOf(order.bidask_type, t)],
    ['quantity_label', shares ? inShares(shares) : LABEL_DEFAULT_VALUE],
    isFilled ? ['matching_price_label', exact(order.matching_price)] : ['martket_price_label', price],
    ['order_fee_label', exact(order.commission)],
    isSale && ['tax_label', isFilled ? amount(order.tax_amount) : LABEL_DEFAULT_VALUE],
    ['total_amount_label', isFilled ? amount(order.total_amount_placed) : formatDong(pending)],
    ['reward_amount_label', rewardOf(order)],
    ['total_no_matching_amount_label', isOver(order.status) ? LABEL_DEFAULT_VALUE : formatDong(pending)],
    ['created_time_label', atTime(order.created_at)],
  ]);
  return [
    ...rows,
    {
      label: t('stock.transaction_detail.matching_time_atc_ato_label', { time }).trim(),
      value: isFilled && matching_time ? formatATOATCCancelTime(kind, matching_time) : LABEL_DEFAULT_VALUE,
    },
    ...translated(t, [cancelTimeOf(order)]),
  ];
};

const STATUSES: Partial<Record<string, string>> = {
  [QUEUED_LETTERS]: 'QUEUED',
  PA: 'PENDING_ACCEPTED',
  FF: 'FULLY_FILLED',
  EX: 'EXPIRED',
  CA: 'CANCELLED',
};

/** The same order in the words of the order service. */
export const fromTransaction = (orderNo: string, order: Transaction): DetailedOrder => ({
  ...order,
  id: orderNo,
  instrument: order.stock_code,
  bidask_type: order.bidask_type === 'B' ? 'BUY' : 'SELL',
  status: STATUSES[order.status ?? ''],
  cancellable_at: order.cancelable_at,
});

/** An order at the broker, whose times stand as the broker writes them. */
export const brokerRows = (orderNo: string, order: BrokerOrder, t: Translate) =>
  translated(t, [
    ['order_no_label', orderNo],
    ['order_type_label', sideOf(order.bidask_type, t)],
    ['matching_quantity_label', `${order.executed_quantity ?? 0} / ${order.quantity ?? 0}`],
    ['matching_average_price_label', known(order.average_price)],
    ['price_placed_label', known(order.price_placed)],
    ['matching_price_label', known(order.matching_price)],
    ['ws_tax_label', known(order.commission)],
    ['total_amount_label', exact(order.total_amount_placed)],
    ['total_no_matching_amount_label', exact(order.total_pending_amount)],
    ['created_time_label', order.input_time ?? ''],
    ['matching_time_label', order.matching_time || LABEL_DEFAULT_VALUE],
    ['cancelable_or_editable_time_label', order.edit_cancel_deadline ?? ''],
  ]);
