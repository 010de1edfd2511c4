// What is left of the baskets that a customer has bought: their shares lie in the own account with all others.
import { connectionOf } from '../../frame/connections.ts';
import { callerOf } from '../../frame/context.ts';
import type { Resolvers } from '../../frame/domain.ts';
import type { Store } from '../../frame/store.ts';
import { priceOf } from '../market/prices.ts';
import { findStock } from '../market/stocks.ts';
import { sellableOf } from './book.ts';
import { accountOf, shares, stateOf, type Holding } from './records.ts';
import { findTheme } from './themes.ts';

export interface Basket {
  id: string;
  customerId: string;
  themeId: string;
  holdings: Holding[];
}

/** What the filled orders of a basket have left of each stock, in the order in which they were bought. */
const holdingsIn = (store: Store, orderIds: string[]) => {
  // A Map keeps the place of a key that is set again, so a stock that was sold out and then bought
  // back stays where it first stood.
  const held = new Map<string, Holding>();
  for (const id of orderIds) {
    const { code, side, fill } = stateOf(store).orders.get(id)!;
    if (!fill) continue;
    const { quantity, cost } = held.get(code) ?? { quantity: 0, cost: 0 };
    // The part of what is held that a sale takes, at most all of it. With nothing held it is 1,
    // which avoids a division by zero. Selling 4 of 10 shares that cost 1,000,000 gives 0.4, and
    // leaves 6 shares with a cost of 600,000.
    const sold = quantity ? Math.min(fill.quantity / quantity, 1) : 1;
    held.set(
      code,
      side === 'BUY'
        ? { code, quantity: shares(quantity + fill.quantity), cost: cost + fill.value }
        : { code, quantity: shares(quantity * (1 - sold)), cost: Math.round(cost * (1 - sold)) },
    );
  }
  // Stocks that were sold out go here, and `toItem` relies on that: it divides the cost by the
  // quantity.
  return [...held.values()].filter(({ quantity }) => quantity > 0);
};

/**
 * Worked out anew from the group orders at each call, so nothing has to be kept in step when an
 * order fills. A theme that the customer never bought gives a basket without holdings.
 */
export const basketOf = (store: Store, customerId: string, themeId: string): Basket => ({
  id: `basket-${customerId}-${themeId}`,
  customerId,
  themeId,
  holdings: holdingsIn(
    store,
    stateOf(store)
      .groupOrders.filter((group) => group.customerId === customerId && group.themeId === themeId)
      .flatMap(({ orderIds }) => orderIds),
  ),
});

const basketsOf = (store: Store, customerId: string) => {
  const own = stateOf(store).groupOrders.filter((group) => group.customerId === customerId);
  // Buying a theme again adds to the same basket, since the Set names each theme once. A basket
  // stays in the list after all its shares are sold.
  return [...new Set(own.map(({ themeId }) => themeId))].map((id) => basketOf(store, customerId, id));
};

const toItem = (store: Store, { customerId }: Basket, { code, quantity, cost }: Holding) => {
  const own = accountOf(store, { id: customerId }, 'own');
  const value = Math.round(quantity * priceOf(store, code));
  // Shares of a basket can also wait in a sale from the own account, or have left it. So what can
  // be sold is the smaller number: with 6 in the basket and 4 sellable in the account, it is 4.
  return {
    stock_asset_id: findStock(code)?.id ?? null,
    quantity,
    sellable_quantity: own ? Math.min(quantity, sellableOf(store, own, code)) : 0,
    average_price: Math.round(cost / quantity),
    performance: {
      total_current_value: value,
      growth_amount: value - cost,
      growth_rate: cost ? (value / cost - 1) * 100 : 0,
    },
  };
};

export const baskets: Resolvers<'stock'> = {
  ThemeBasket: {
    theme_id: ({ themeId }) => themeId,
    theme: ({ themeId }, _, context) => findTheme(themeId, context),
    basket_portfolio_items: (basket, { stock_asset_id }, { store }) =>
      basket.holdings
        .map((holding) => toItem(store, basket, holding))
        .filter((item) => !stock_asset_id || item.stock_asset_id === stock_asset_id),
  },
  Query: {
    theme_baskets: (_, { sort_keys: _sort, ...page }, context) =>
      connectionOf(basketsOf(context.store, callerOf(context).id), page, ({ id, themeId }) => ({
        id,
        theme_id: themeId,
      })),
  },
};
