// What the page of an order says, for orders of the own account and for those at the partner.
import {
  DECIMAL_NUMBER,
  DEFAULT_DATE_TIME_FORMAT,
  LABEL_DEFAULT_VALUE,
  PENDING_ORDER_STATUES,
  RodizoExecuteType,
  STOrderBidaskType,
  STOrderStatus,
  STPartner,
} from '@/core/constants/stock';
import {
  convertToISOFormat,
  formatExactDong,
  formatStockQuantity,
  type Order,
  type PartnerOrder,
} from '@/core/stock';
import type { TextKey, TextValues } from '@/core/texts';
import { dayjs } from '@/core/utils/dayjs';

/** The times between which each kind of order can be cancelled. They are only shown: the server gives the deadline. */
export const cancelableTime = {
  MP: { start: '09:15:00', end: '14:29:59' },
  LO: { start: '09:15:00', end: '14:29:59' },
  GTC: { start: '16:00:00', end: '08:59:59' },
  ATO: { start: '09:00:00', end: '09:14:59' },
  ATC: { start: '14:30:00', end: '14:44:59' },
  DIV: { start: '09:15:00', end: '14:29:59' },
  STG: { start: '09:15:00', end: '14:29:59' },
} as const;
type Kind = keyof typeof cancelableTime;

/** The rows in the order in which they stand. */
const FIELDS = [
  'ID',
  'ORDER_TYPE',
  'MATCHING_TYPE',
  'QUANTITY',
  'ORDER_PRICE',
  'TOTAL_ORDER_AMOUNT',
  'QUANTITY_MATCH',
  'MATCHING_PRICE',
  'TOTAL_MATCHING_AMOUNT',
  'COMMISSION',
  'TAX_AMOUNT',
  'REWARD_AMOUNT',
  'CREATED_AT',
  'MATCHING_TIME',
  'CANCELABLE_AT',
] as const;
export type STOrderField = (typeof FIELDS)[number];

type Translate = (key: TextKey, values?: TextValues) => string;

export interface OrderDetailRow {
  label: string;
  value: string;
  tooltip?: { title: string; description: string };
}

export interface OrderDetailContent {
  rowData: Partial<Record<STOrderField, OrderDetailRow>>;
  warningMessage?: string;
  successCancelPopup: { title: string; description: string };
}

interface Options {
  marketStatus?: string;
  partner?: keyof typeof STPartner;
}

/** An order of either, as far as its page reads it. */
export type DetailedOrder = Partial<Omit<Order, 'status' | 'bidask_type' | 'matching_type'>> & {
  status?: string | null;
  bidask_type?: string | null;
  matching_type?: string | null;
};

type Builder = (order: DetailedOrder, t: Translate, options: Options) => OrderDetailContent;
type Amount = number | null | undefined;

export const inShares = (quantity: Amount) => formatStockQuantity(quantity ?? 0, true, DECIMAL_NUMBER);
/** The partner trades whole shares. */
const inWholeShares = (quantity: Amount) => formatStockQuantity(quantity ?? 0, false);
export const atTime = (time: string | null | undefined) =>
  time ? dayjs(time).format(DEFAULT_DATE_TIME_FORMAT) : LABEL_DEFAULT_VALUE;
/** The end of an order's id tells it apart well enough. */
export const shortId = (id: string | null | undefined) => (id ?? '').slice(-8).toUpperCase();

const isKind = (kind: string | null | undefined): kind is Kind => !!kind && kind in cancelableTime;

const warn = ({ status, matching_type: kind }: DetailedOrder, t: Translate) => {
  if (status !== STOrderStatus.QUEUED) return '';
  return isKind(kind)
    ? t('stock.transaction_detail.warning_cancel_label', cancelableTime[kind])
    : t('stock.transaction_detail.warning_cancel_anytime');
};

/** What all kinds of orders have in common. */
export const getOrderDetailData: Builder = (order, t, { partner }) => {
  const isBuy = order.bidask_type === STOrderBidaskType.BUY;
  // What is over can't be cancelled any more, whatever its deadline was.
  const isWaiting = !order.status || PENDING_ORDER_STATUES.includes(order.status);
  const isCancelled = order.status === STOrderStatus.CANCELLED;
  const isAtPartner = partner === STPartner.FNV;
  const countShares = isAtPartner ? inWholeShares : inShares;
  const row = (key: TextKey, value: string) => ({ label: t(key), value });
  const { matching_type: kind, instrument } = order;
  return {
    rowData: {
      ID: row('stock.transaction_detail.order_no_label', shortId(order.id)),
      ORDER_TYPE: row(
        'stock.transaction_detail.order_type_label',
        t(isBuy ? 'stock.transaction_detail.buy_label' : 'stock.transaction_detail.sell_label'),
      ),
      MATCHING_TYPE: row(
        'stock.transaction_detail.matching_type_label',
        isKind(kind) ? t(kind) : (kind ?? ''),
      ),
      QUANTITY: row(
        'stock.transaction_detail.quantity_label',
        // Whoever orders for an amount learns the number of shares when the order is filled.
        typeof order.quantity === 'number' ? countShares(order.quantity) : LABEL_DEFAULT_VALUE,
      ),
      ORDER_PRICE: row('stock.transaction_detail.order_price', formatExactDong(order.price ?? 0)),
      TOTAL_ORDER_AMOUNT: row(
        'stock.transaction_detail.total_amount_order',
        formatExactDong(order.total_pending_amount),
      ),
      QUANTITY_MATCH: row(
        'stock.transaction_detail.quantity_match_label',
        countShares(order.executed_quantity),
      ),
      MATCHING_PRICE: row(
        'stock.transaction_detail.matching_price_label',
        formatExactDong(order.matching_price),
      ),
      TOTAL_MATCHING_AMOUNT: row(
        'stock.transaction_detail.total_matching_amount',
        formatExactDong(order.total_amount_placed),
      ),
      COMMISSION: row('stock.transaction_detail.order_fee_label', formatExactDong(order.commission)),
      TAX_AMOUNT: row('stock.transaction_detail.tax_label', formatExactDong(order.tax_amount)),
      REWARD_AMOUNT: row(
        'stock.transaction_detail.reward_amount_label',
        formatExactDong(order.reward_amount),
      ),
      CREATED_AT: row('stock.transaction_detail.created_time_label', atTime(order.created_at)),
      ...(!isAtPartner && {
        MATCHING_TIME: row('stock.transaction_detail.matching_time_label', atTime(order.matching_time)),
        CANCELABLE_AT: isCancelled
          ? row('stock.transaction_detail.cancel_time_label', atTime(order.updated_at))
          : row(
              'stock.transaction_detail.cancelable_time_label',
              atTime(isWaiting ? order.cancellable_at : null),
            ),
      }),
    },
    warningMessage: warn(order, t),
    successCancelPopup: {
      title: t('stock.cancel_order_alert.cancel_order_success_label'),
      description: t(
        isBuy
          ? 'stock.cancel_order_alert.cancel_buy_order_success_description'
          : 'stock.cancel_order_alert.cancel_sell_order_success_description',
        { instrument: instrument ?? '' },
      ),
    },
  };
};

/** Gives rows that are there other values. */
const withValues = (
  content: OrderDetailContent,
  values: Partial<Record<STOrderField, string>>,
): OrderDetailContent => {
  const rowData = { ...content.rowData };
  for (const field of FIELDS) {
    const [row, value] = [rowData[field], values[field]];
    if (row && value !== undefined) rowData[field] = { ...row, value };
  }
  return { ...content, rowData };
};

const ofBasket = {
  ORDER_PRICE: LABEL_DEFAULT_VALUE,
  MATCHING_PRICE: LABEL_DEFAULT_VALUE,
  TAX_AMOUNT: LABEL_DEFAULT_VALUE,
  TOTAL_ORDER_AMOUNT: LABEL_DEFAULT_VALUE,
  TOTAL_MATCHING_AMOUNT: LABEL_DEFAULT_VALUE,
  REWARD_AMOUNT: LABEL_DEFAULT_VALUE,
};

export const getMPOrderData: Builder = (order, t, options) => {
  const content = getOrderDetailData(order, t, options);
  if (!order.origin?.startsWith('convert_from_thematic_basket')) return content;
  const MATCHING_TYPE = t('stock.transaction_detail.convert_from_thematic_label');
  return withValues(content, { ...ofBasket, MATCHING_TYPE });
};

const warnOfNight = (marketStatus: string | undefined, t: Translate) => {
  if (marketStatus === 'OPENING') return undefined;
  return t(
    marketStatus === 'LUNCH_BREAK'
      ? 'stock.transaction_detail.gtc_warning_cancel_lunch'
      : 'stock.transaction_detail.gtc_warning_cancel_label',
  );
};

/** The price of an order that waits for the next session is a limit. */
export const getGTCOrderData: Builder = (order, t, options) => {
  const content = getOrderDetailData(order, t, options);
  const side = order.bidask_type === STOrderBidaskType.BUY ? 'max' : 'min';
  const label = t(`stock.transaction_detail.${side}_matching_price_label`);
  const description = t(`stock.transaction_detail.${side}_matching_price_description`);
  const value = content.rowData.ORDER_PRICE?.value ?? '';
  return {
    ...content,
    rowData: {
      ...content.rowData,
      ORDER_PRICE: { label, value, tooltip: { title: label, description } },
    },
    warningMessage: content.warningMessage && warnOfNight(options.marketStatus, t),
  };
};

/** Nobody knows an auction's price before its end. */
const ofAuction =
  (kind: 'ATO' | 'ATC'): Builder =>
  (order, t, options) =>
    withValues(getOrderDetailData(order, t, options), {
      ORDER_PRICE: typeof order.price === 'number' ? formatExactDong(order.price) : kind,
    });
export const getATOorderData = ofAuction('ATO');
export const getATCorderData = ofAuction('ATC');

const DIVIDENDS: Partial<Record<string, TextKey>> = {
  share_bonus: 'stock.transaction_detail.share_bonus_label',
  dividend: 'stock.transaction_detail.dividend_label',
};

export const getDIVOrderData: Builder = (order, t, options) => {
  const origin = DIVIDENDS[order.origin ?? ''];
  return withValues(getOrderDetailData(order, t, options), {
    MATCHING_TYPE: origin ? t(origin) : '',
    CANCELABLE_AT: LABEL_DEFAULT_VALUE,
  });
};

const giftOf = (origin: string | null | undefined, t: Translate) => {
  if (origin === 'convert_from_gift') return t('stock.transaction_detail.share_bonus_label');
  return origin?.startsWith('stock_gift') ? t('stock.transaction_detail.free_stock_label') : '';
};

export const getSTGOrderData: Builder = (order, t, options) =>
  withValues(getOrderDetailData(order, t, options), { MATCHING_TYPE: giftOf(order.origin, t) });

const BUILDERS: Record<Kind, Builder> = {
  MP: getMPOrderData,
  LO: getMPOrderData,
  GTC: getGTCOrderData,
  ATO: getATOorderData,
  ATC: getATCorderData,
  DIV: getDIVOrderData,
  STG: getSTGOrderData,
};

export const getCorrespondingStockOrderData: Builder = (order, t, options) => {
  const { matching_type: kind } = order;
  return (isKind(kind) ? BUILDERS[kind] : getMPOrderData)(order, t, options);
};

export const rowsOf = ({ rowData }: OrderDetailContent) => FIELDS.flatMap((field) => rowData[field] ?? []);

/** The partner tells of its orders in its own words. All of them are past: none can be cancelled here. */
export const fromPartner = (order: Partial<PartnerOrder>): DetailedOrder => ({
  id: order.order_id ?? undefined,
  instrument: order.symbol,
  bidask_type: order.execute_type === RodizoExecuteType.BUY ? STOrderBidaskType.BUY : STOrderBidaskType.SELL,
  matching_type: order.price_type,
  status: STOrderStatus.FULLY_FILLED,
  origin: 'I',
  quantity: order.order_quantity,
  executed_quantity: order.execute_quantity,
  price: order.quote_price,
  matching_price: order.match_price,
  total_pending_amount: order.place_value,
  total_amount_placed: order.execute_value,
  commission: order.actual_fee,
  tax_amount: order.tax_fee,
  reward_amount: 0,
  created_at: convertToISOFormat(order.transaction_date ?? '', order.transaction_time ?? ''),
  updated_at: order.updated_at,
});
