// What the app reads of themes and of the customer's baskets.
import { connectionOf } from '../../frame/connections.ts';
import { callerOf, type Context } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import { refuse } from '../../frame/errors.ts';
import { address } from '../../frame/links.ts';
import { previousClose } from '../market/prices.ts';
import { describe } from '../market/profiles.ts';
import { findStock, INDUSTRIES } from '../market/stocks.ts';
import { iso } from '../trading/orderService.ts';
import { shares, sumOf } from '../trading/records.ts';
import { basketsOf, findBasket, itemsOf, tradesOf, type Basket } from './baskets.ts';
import { findTheme, ISSUED_AT, rebalancedAt, THEMES, weightsAfter, weightsAt } from './catalogue.ts';
import { groupOrdersOf, toGroupOrder } from './groupOrders.ts';
import { basketHistoryOf, historyOf, performanceOf } from './performance.ts';
import { findRebalancing, idOf, isDone, rebalancingsOf, registrationOf } from './rebalancing.ts';
import { isForcedToSell, plansOf, subscriptionOf, subscriptionsOf } from './subscriptions.ts';

const toStock = (code: string, context: Context) => {
  const stock = findStock(code)!;
  return {
    id: stock.id,
    code,
    name: stock.name[context.language],
    description: describe(stock, context.language),
    industry: INDUSTRIES[stock.industry][context.language],
    short_name: stock.name[context.language],
    logo: address(stock.logo, context) ?? null,
  };
};

const toItem = (item: ReturnType<typeof itemsOf>[number], context: Context) => {
  const { code, quantity, cost, price, value } = item;
  const before = previousClose(context.store, code);
  return {
    stock_asset_id: findStock(code)!.id,
    weight: item.weight,
    quantity,
    sellable_quantity: item.sellable,
    average_price: Math.round(cost / quantity),
    stock_asset: toStock(code, context),
    performance: {
      previous_close: before,
      latest_price: price,
      percentage_change: price / before - 1,
      total_current_value: value,
      growth_amount: value - cost,
      growth_rate: cost ? (value / cost - 1) * 100 : 0,
    },
  };
};

const toPerformance = (basket: Basket, { store }: Context) => {
  const items = itemsOf(store, basket);
  const value = sumOf(items.map((item) => item.value));
  const cost = sumOf(items.map((item) => item.cost));
  return {
    num_of_stocks: items.length,
    quantity: shares(sumOf(items.map(({ quantity }) => quantity))),
    sellable_quantity: shares(sumOf(items.map(({ sellable }) => sellable))),
    sellable_value: Math.floor(sumOf(items.map(({ sellable, price }) => sellable * price))),
    tamv: value,
    total_cost_value: cost,
    growth_rate: cost ? (value / cost - 1) * 100 : 0,
    growth_amount: value - cost,
  };
};

const since = ({ customerId, themeId }: Basket, { store }: Context) =>
  iso(tradesOf(store, customerId, themeId).find(({ isOfBasket }) => isOfBasket)?.at);

const ownSubscription = (themeId: string, context: Context) =>
  subscriptionOf(context.store, callerOf(context).id, themeId);

/** Whoever has no subscription sees the heaviest stocks of a basket. */
const SHOWN_TO_ALL = 2;

/** Whoever holds the basket knows it, with a subscription or without. */
const isUnlocked = (themeId: string, { store, customer }: Context) =>
  !!customer &&
  (!!subscriptionOf(store, customer.id, themeId) ||
    !!findBasket(store, customer.id, themeId)?.holdings.length);

export const themeTypes: Resolvers<'stock'> = {
  ThemeResult: { __resolveType: (result) => ('error_message' in result ? 'ThemeNotFoundError' : 'Theme') },
  Theme: {
    created_at: () => iso(ISSUED_AT),
    updated_at: () => iso(ISSUED_AT),
    name: ({ name }, _, { language }) => name[language],
    description: ({ description }, _, { language }) => description[language],
    methodology: ({ methodology }, _, { language }) => methodology[language],
    logo_url: ({ picture }, _, context) =>
      address(`/static/mavelo-apps-v2/stock/category/${picture}.svg`, context) ?? null,
    order_index: (theme) => THEMES.indexOf(theme),
    historical_performance_percentage: (theme, _, { store }) => performanceOf(store, theme),
    risk_assessment: ({ risk }) => risk,
    is_forced_selling: ({ id }, _, context) => isForcedToSell(context.store, ownSubscription(id, context)),
    supplier: () => ({
      id: 'mavelo',
      created_at: iso(ISSUED_AT),
      updated_at: iso(ISSUED_AT),
      name: 'Mavelo',
      description: null,
      logo_url: null,
    }),
    stock_portfolio_items: (theme, _, context) => {
      const all = Object.entries(weightsAt(theme, context.store.clock.now()));
      const shown = isUnlocked(theme.id, context)
        ? all
        : all.toSorted(([, one], [, other]) => other - one).slice(0, SHOWN_TO_ALL);
      return shown.map(([code, weight]) => {
        const stock_asset = toStock(code, context);
        return { stock_asset_id: stock_asset.id, weight, stock_asset };
      });
    },
    subscription_plans: (theme) => plansOf(theme),
    subscription: ({ id }, _, context) => {
      const own = ownSubscription(id, context);
      return own
        ? {
            id: own.id,
            created_at: iso(own.createdAt),
            updated_at: iso(own.changedAt),
            started_at: iso(own.startedAt),
            planId: own.planId,
            ended_at: iso(own.endsAt),
            unsubscribed_at: iso(own.unsubscribedAt),
          }
        : null;
    },
    theme_basket: ({ id }, _, context) => findBasket(context.store, callerOf(context).id, id),
    historical_performance_chart: (theme, _, { store }) => historyOf(store, theme),
    rebalance_schedules: (theme, _, { store }) => rebalancingsOf(store, theme),
  },
  ThemeBasket: {
    created_at: (basket, _, context) => since(basket, context),
    updated_at: (basket, _, context) => since(basket, context),
    existed_at: (basket, _, context) => since(basket, context),
    theme_id: ({ themeId }) => themeId,
    user_id: ({ customerId }) => customerId,
    theme: ({ themeId }) => findTheme(themeId) ?? null,
    performance: (basket, _, context) => toPerformance(basket, context),
    basket_performance_chart: ({ customerId, themeId }, _, { store }) =>
      basketHistoryOf(store, customerId, themeId),
    basket_portfolio_items: (basket, { stock_asset_id }, context) =>
      itemsOf(context.store, basket)
        .map((item) => toItem(item, context))
        .filter((item) => !stock_asset_id || item.stock_asset_id === stock_asset_id),
  },
  ThemeRebalanceSchedule: {
    id: (one) => idOf(one),
    created_at: ({ number }) => iso(rebalancedAt(Math.max(0, number - 1))),
    updated_at: ({ number }) => iso(rebalancedAt(Math.max(0, number - 1))),
    theme_id: ({ theme }) => theme.id,
    status: (one, _, { store }) => (isDone(store, one) ? 'REBALANCED' : 'NEW'),
    rebalanced_at: ({ number }) => iso(rebalancedAt(number)),
    rebalance_registered_basket: (one, _, context) => {
      const registration = registrationOf(context.store, callerOf(context).id, one);
      return registration ? { status: registration.status } : null;
    },
    rebalance_stocks: ({ theme, number }, _, context) => {
      if (!ownSubscription(theme.id, context)) refuse('tmt_theme_not_subscribe_yet');
      const before = number ? weightsAfter(theme, number - 1) : {};
      return Object.entries(weightsAfter(theme, number)).map(([code, weight]) => ({
        old_weight: before[code] ?? 0,
        new_weight: weight,
        stock_asset: toStock(code, context),
      }));
    },
  },
  ThemeSubscriptionTransaction: {
    created_at: ({ createdAt }) => iso(createdAt),
    theme: ({ themeId }) => findTheme(themeId) ?? null,
  },
};

export const themeQueries: Resolvers<'stock'> = {
  Query: {
    theme: (_, { theme_id }) => findTheme(theme_id) ?? { error_message: 'tmt_theme_not_found' },
    themes: () => ({ nodes: THEMES }),
    theme_baskets: (_, { sort_keys: _sort, ...page }, context) =>
      connectionOf(basketsOf(context.store, callerOf(context).id), page, ({ id, themeId }) => ({
        id,
        theme_id: themeId,
      })),
    theme_subscription_transactions: (_, { sort_keys: _sort, ...page }, context) => {
      const { id: own } = callerOf(context);
      const payments = subscriptionsOf(context.store).payments.filter(({ customerId }) => customerId === own);
      return connectionOf(payments, page, ({ id, themeId, status }) => ({ id, themeId, status }));
    },
    theme_rebalance_schedule: (_, { schedule_id }, { store }) => findRebalancing(store, schedule_id),
    theme_basket_group_orders: (_, args, context) => {
      const { nodes, page_info } = connectionOf(groupOrdersOf(context), args, ({ id, themeId, side }) => ({
        id,
        themeId,
        theme_id: themeId,
        bidask_type: side,
      }));
      return { nodes: nodes.map((group) => toGroupOrder(group, context.store)), page_info };
    },
    theme_basket_group_order: (_, { group_order_id, theme_id }, context) => {
      const group = groupOrdersOf(context).find(
        ({ id, themeId }) => id === group_order_id && themeId === theme_id,
      );
      return group ? toGroupOrder(group, context.store) : null;
    },
  },
};
