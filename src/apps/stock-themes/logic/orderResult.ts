// What becomes of an order for a basket, stock by stock.
import { STOrderStatus, UNFILLED_ORDER_STATUSES } from '@/core/constants/stock';
import type { GroupOrderUpdate } from '../api/orders';
import type { StockWeight } from './basketOrder';

export interface OrderRow {
  /** The stock's own order; its code until there is one. */
  id: string;
  code: string;
  quantity: number;
  weight: number;
  status: string;
  /** The price at which it was filled, in dong. */
  latestPrice: number;
}

export const plannedRows = (stocks: readonly StockWeight[]): OrderRow[] =>
  stocks.map(({ code, quantity, weight }) => ({
    id: code,
    code,
    quantity,
    weight,
    status: STOrderStatus.NEW,
    latestPrice: 0,
  }));

/** Takes in what is told of the orders. News may come late: what was filled stays so. */
export const mergeOrders = (
  rows: readonly OrderRow[],
  orders: GroupOrderUpdate['orders'],
  stocks: readonly StockWeight[],
): OrderRow[] => {
  const merged = new Map(rows.map((row) => [row.id, row]));
  for (const { id, instrument, quantity, status, matching_price } of orders ?? []) {
    const known = merged.get(id ?? '');
    if (!id || known?.status === STOrderStatus.FULLY_FILLED) continue;
    const code = instrument ?? '';
    const planned = stocks.find((stock) => stock.code === code);
    merged.set(id, {
      id,
      code,
      // An order by amount knows its shares once it is filled.
      quantity: quantity ?? planned?.quantity ?? 0,
      weight: planned?.weight ?? 0,
      status: status ?? STOrderStatus.NEW,
      latestPrice: matching_price ?? 0,
    });
  }
  return [...merged.values()];
};

type ThematicOrderResultStatus = 'PENDING' | 'SUCCESS' | 'FAILED';

export const resultOf = (rows: readonly OrderRow[]): ThematicOrderResultStatus => {
  const isUnfilled = ({ status }: OrderRow) => UNFILLED_ORDER_STATUSES.includes(status);
  if (rows.every(isUnfilled)) return 'FAILED';
  const isOver = (row: OrderRow) => row.status === STOrderStatus.FULLY_FILLED || isUnfilled(row);
  return rows.every(isOver) ? 'SUCCESS' : 'PENDING';
};
