// The history of a flexible balance: its deposits and every other movement, the newest first.
import type { Store } from '../frame/store.ts';
import { packagesOf } from './flexible.ts';
import { movementsOf, type Movement } from './movements.ts';
import { ordersOf, type Order } from './orders.ts';
import { statusOf } from './views.ts';

export interface HistoryFilter {
  /** "income" comes out of the savings to the customer, "outcome" is what the customer puts in. */
  types?: string[] | null;
  statuses?: string[] | null;
  description?: string[] | null;
}

const time = (milliseconds: number) => new Date(milliseconds).toISOString();

const ofOrder = (order: Order) => ({
  ids: [order.partId],
  transaction_id: order.code,
  created_at: time(order.activeAt ?? order.cancelledAt ?? order.createdAt),
  amount: order.amount,
  reward_amount: order.rewardAmount,
  description: 'savings',
  type: 'outcome',
  // An order that was never paid has moved nothing: it is no part of the history.
  status: order.cancelledAt ? 'expired' : (statusOf(order) as string),
  gross_interest_amount: 0,
  tax_amount: 0,
  fee_amount: 0,
});

type Row = ReturnType<typeof ofOrder>;

const ofMovement = ({ id, code, at, isIncome, ...movement }: Movement): Row => ({
  ids: [id],
  transaction_id: code,
  created_at: time(at),
  amount: movement.amount,
  reward_amount: 0,
  description: movement.description,
  type: isIncome ? 'outcome' : 'income',
  status: movement.status,
  gross_interest_amount: movement.grossInterest ?? 0,
  tax_amount: movement.tax ?? 0,
  fee_amount: movement.fee ?? 0,
});

export const transactionsOf = (store: Store, customerId: string): Row[] => {
  packagesOf(store, customerId);
  const deposits = ordersOf(store, customerId).filter((order) => order.kind === 'fs');
  return [...deposits.map(ofOrder), ...movementsOf(store, customerId).map(ofMovement)].toSorted((a, b) =>
    b.created_at.localeCompare(a.created_at),
  );
};

const together = (a: Row, b: Row): Row => ({
  ...a,
  ids: [...a.ids, ...b.ids],
  amount: a.amount + b.amount,
  gross_interest_amount: a.gross_interest_amount + b.gross_interest_amount,
  tax_amount: a.tax_amount + b.tax_amount,
});

/** The profits that several packages receive at once are one row. */
const grouped = (rows: Row[]) => {
  const groups = new Map<string, Row>();
  for (const row of rows) {
    const key = row.description === 'savings_interest' ? row.created_at : row.transaction_id;
    const known = groups.get(key);
    groups.set(key, known ? together(known, row) : row);
  }
  return [...groups.values()];
};

export const historyOf = (store: Store, customerId: string, filter: HistoryFilter = {}) => {
  const { types, statuses, description } = filter;
  const isWanted = (row: Row) =>
    (!types || types.includes(row.type)) &&
    (!statuses || statuses.includes(row.status)) &&
    (!description || description.includes(row.description));
  return grouped(transactionsOf(store, customerId).filter(isWanted));
};
