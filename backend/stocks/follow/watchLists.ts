// Lists of stocks that a customer watches.
import { randomUUID } from 'node:crypto';
import { refuse } from '../../frame/errors.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { findStockById } from '../market/stocks.ts';

export interface WatchList {
  id: string;
  customerId: string;
  name: string;
  /** The ids of its stocks, in their order. */
  stockIds: string[];
}

export const MAX_LISTS = 10;
const MAX_NAME = 250;

/** Each customer's in the order that the customer gave them. */
const state = defineState('stocks.watchLists', () => [] as WatchList[]);

export const watchListsOf = (store: Store, customerId: string) =>
  state(store).filter((list) => list.customerId === customerId);

export const findWatchList = (store: Store, customerId: string, id: string) =>
  watchListsOf(store, customerId).find((list) => list.id === id);

const own = (store: Store, customerId: string, id: string) =>
  findWatchList(store, customerId, id) ?? refuse('watch_list_not_found');

/** The name as it is kept; no two lists of a customer have the same. */
const checkedName = (store: Store, customerId: string, wanted: string, list?: WatchList) => {
  const name = wanted.trim();
  if (!name || name.length > MAX_NAME) refuse('watch_list_name_invalid');
  if (watchListsOf(store, customerId).some((other) => other !== list && other.name === name))
    refuse('watch_list_category_name_is_already_exists');
  return name;
};

const checkStocks = (ids: string[]) => {
  if (!ids.every((id) => findStockById(id))) refuse('stock_not_found');
  return [...new Set(ids)];
};

export const createWatchList = (store: Store, customerId: string, wantedName: string) => {
  if (watchListsOf(store, customerId).length >= MAX_LISTS) refuse('watch_list_limit_reached');
  const name = checkedName(store, customerId, wantedName);
  const list: WatchList = { id: randomUUID(), customerId, name, stockIds: [] };
  state(store).push(list);
  return list;
};

interface Change {
  id: string;
  name?: string | null;
  stockIds?: string[] | null;
}

export const changeWatchList = (store: Store, customerId: string, { id, name, stockIds }: Change) => {
  const list = own(store, customerId, id);
  const changed = {
    ...(typeof name === 'string' && { name: checkedName(store, customerId, name, list) }),
    ...(stockIds && { stockIds: checkStocks(stockIds) }),
  };
  Object.assign(list, changed);
};

export const deleteWatchList = (store: Store, customerId: string, id: string) => {
  const all = state(store);
  all.splice(all.indexOf(own(store, customerId, id)), 1);
};

/** Takes a stock out of those of the lists that hold it, and adds it to the others. */
export const flipStock = (store: Store, customerId: string, stockId: string, ids: string[]) => {
  checkStocks([stockId]);
  const lists = [...new Set(ids)].map((id) => own(store, customerId, id));
  for (const list of lists)
    list.stockIds = list.stockIds.includes(stockId)
      ? list.stockIds.filter((id) => id !== stockId)
      : [...list.stockIds, stockId];
};

/** Puts the named lists into this order; the others stay where they are. */
export const orderWatchLists = (store: Store, customerId: string, ids: string[]) => {
  const lists = [...new Set(ids)].map((id) => own(store, customerId, id));
  const all = state(store);
  const places = lists.map((list) => all.indexOf(list)).toSorted((one, other) => one - other);
  lists.forEach((list, index) => (all[places[index]!] = list));
};
