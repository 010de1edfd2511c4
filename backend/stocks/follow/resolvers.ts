/*
 * Translates between the GraphQL fields of the app and the functions for alerts and watch lists,
 * which hold the rules and the state. Queries load what belongs to the caller, filter it, cut a
 * page and only then add names, logos and current prices. Mutations run inside reply, which turns
 * a refusal into an answer with an error_message and the given empty fields. The caller's id goes
 * along with each operation, so ids sent by the app are looked up among that customer's own
 * things.
 */
import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { reply } from '../../frame/errors.ts';
import { address } from '../../frame/links.ts';
import { partOf } from '../../frame/paging.ts';
import { changeOf } from '../market/prices.ts';
import { findStock, findStockById, type Stock } from '../market/stocks.ts';
import { alertsOf, createAlert, deleteAlerts, type Alert } from './alerts.ts';
import {
  changeWatchList,
  createWatchList,
  deleteWatchList,
  findWatchList,
  flipStock,
  orderWatchLists,
  watchListsOf,
  type WatchList,
} from './watchLists.ts';

const toStock = (stock: Stock, context: Context) => {
  const { price, change, percentage } = changeOf(context.store, stock.code);
  return {
    id: stock.id,
    code: stock.code,
    name: stock.name[context.language],
    short_name: stock.name[context.language],
    logo: address(stock.logo, context) ?? null,
    price_data: { latest_price: price, change, percentage_change: percentage },
  };
};

/**
 * An id without a stock yields an empty array, which flatMap drops, so such an entry disappears
 * from the answer instead of breaking it.
 */
const stocksIn = ({ stockIds }: WatchList) => stockIds.flatMap((id) => findStockById(id) ?? []);

/**
 * The order is the place in the customer's lists, counted from 0. Since indexOf compares objects
 * by identity, the list has to be the very one that watchListsOf holds; a copy would get -1.
 */
const toCategory = (list: WatchList, context: Context) => ({
  id: list.id,
  name: list.name,
  order: watchListsOf(context.store, list.customerId).indexOf(list),
  stocks: stocksIn(list).map((stock) => toStock(stock, context)),
});

const toAlert = ({ id, type, direction, value, period, frequency }: Alert) => ({
  id,
  type,
  direction,
  alert_value: value,
  period_time: period,
  frequency,
});

const ownAlerts = (context: Context) => alertsOf(context.store, callerOf(context).id);

/** For operations that answer whether they have been done. */
const done = (work: () => void) =>
  reply(() => {
    work();
    return {};
  }, {});

export const resolvers: Resolvers<'frs-stock'> = {
  Query: {
    total_stock_pricing_alert_by_user: (_, __, context) => ({ total: ownAlerts(context).length }),
    stock_pricing_alerts_by_stock_asset: (_, { stock_asset_id }, context) =>
      ownAlerts(context)
        .filter(({ code }) => findStock(code)?.id === stock_asset_id)
        .map(toAlert),
    // Groups appear in the order of each stock's first alert. The lookup of the stock is not
    // checked for undefined, so it relies on alerts being made for known stocks only.
    stock_pricing_alerts_group_by_stock_asset: (_, __, context) =>
      [...Map.groupBy(ownAlerts(context), ({ code }) => code)].map(([code, alerts]) => ({
        stock_asset: toStock(findStock(code)!, context),
        total: alerts.length,
      })),
    watch_list_categories: (_, { stock_asset_id, is_include, ...wanted }, context) => {
      // Without is_include, a given stock means the lists that contain it; false turns that round.
      // Without a stock, is_include has no effect.
      const lists = watchListsOf(context.store, callerOf(context).id).filter(
        ({ stockIds }) => !stock_asset_id || stockIds.includes(stock_asset_id) === (is_include ?? true),
      );
      const { rows, has_next } = partOf(lists, wanted);
      return { categories: rows.map((list) => toCategory(list, context)), has_next };
    },
    watch_list_category: (_, { id }, context) => {
      const list = findWatchList(context.store, callerOf(context).id, id);
      return { category: list ? toCategory(list, context) : null };
    },
    stock_assets_in_watch_list: (_, wanted, context) => {
      // The Set is built over the stocks of all lists, so that one watched in two lists isn't
      // shown twice. It has to come before paging, or pages would have gaps.
      const watched = new Set(watchListsOf(context.store, callerOf(context).id).flatMap(stocksIn));
      const { rows, has_next } = partOf([...watched], wanted);
      return { stock_assets: rows.map((stock) => toStock(stock, context)), has_next };
    },
  },
  Mutation: {
    create_stock_pricing_alert: (_, { input }, context) => {
      const { stock_asset_id: stockId, alert_value: value, period_time, ...wish } = input;
      // Kept as a function so that it runs inside reply below. Called out here, a refusal such as
      // stock_not_found would escape instead of becoming an error_message.
      const create = () =>
        createAlert(context.store, callerOf(context).id, {
          ...wish,
          stockId,
          value,
          period: period_time ?? null,
        });
      return reply(() => ({ stock_pricing_alert: toAlert(create()) }), { stock_pricing_alert: null });
    },
    delete_stock_pricing_alerts: (_, { stock_pricing_alert_ids }, context) =>
      done(() => deleteAlerts(context.store, callerOf(context).id, stock_pricing_alert_ids)),
    create_watch_list_category: (_, { name }, context) => {
      const { id } = callerOf(context);
      return reply(() => ({ category: toCategory(createWatchList(context.store, id, name), context) }), {
        category: null,
      });
    },
    // Name and stocks are both optional and are passed on as undefined when left out, so one can
    // be changed without the other.
    update_watch_list_category: (_, { watch_list_id: id, name, stock_asset_ids: stockIds }, context) =>
      done(() => changeWatchList(context.store, callerOf(context).id, { id, name, stockIds })),
    delete_watch_list_category: (_, { id }, context) =>
      done(() => deleteWatchList(context.store, callerOf(context).id, id)),
    update_multiple_watch_list_categories: (_, { stock_asset_id, category_ids }, context) =>
      done(() => flipStock(context.store, callerOf(context).id, stock_asset_id, category_ids)),
    update_watch_list_categories_order: (_, { watch_list_ids }, context) =>
      done(() => orderWatchLists(context.store, callerOf(context).id, watch_list_ids)),
  },
};
