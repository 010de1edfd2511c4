// What is left of the baskets that a customer has bought: their shares lie in the own account with all others.
import type { Store } from '../../frame/store.ts';
import { priceOf } from '../market/prices.ts';
import { sellableOf } from '../trading/book.ts';
import {
  accountOf,
  ordersOf,
  shares,
  stateOf,
  sumOf,
  type Fill,
  type Holding,
  type Side,
} from '../trading/records.ts';

export interface Basket {
  id: string;
  customerId: string;
  themeId: string;
  holdings: Holding[];
}

const groupsOf = (store: Store, customerId: string, themeId: string) =>
  stateOf(store).groupOrders.filter((group) => group.customerId === customerId && group.themeId === themeId);

interface Trade extends Fill {
  code: string;
  side: Side;
  isOfBasket: boolean;
}

/** Everything that the own account has traded, in the order in which it was. */
export const tradesOf = (store: Store, customerId: string, themeId: string): Trade[] => {
  const own = accountOf(store, { id: customerId }, 'own');
  const ofBasket = new Set(groupsOf(store, customerId, themeId).flatMap(({ orderIds }) => orderIds));
  return (own ? ordersOf(store, own.id) : [])
    .flatMap(({ id, code, side, fill }) =>
      fill ? [{ ...fill, code, side, isOfBasket: ofBasket.has(id) }] : [],
    )
    .toSorted((one, other) => one.at - other.at);
};

/**
 * What these have left in the basket. Its shares may also be sold one by one, or move to the partner: they go after
 * those of the same stock that don't belong to it. What is bought by itself later does not take their place.
 */
export const holdingsAfter = (trades: Trade[]) => {
  const held = new Map<string, Holding & { inAccount: number }>();
  for (const { code, side, quantity: traded, value, isOfBasket } of trades) {
    const before = held.get(code) ?? { code, quantity: 0, cost: 0, inAccount: 0 };
    const inAccount = Math.max(0, shares(before.inAccount + (side === 'BUY' ? traded : -traded)));
    if (side === 'BUY') {
      const added = isOfBasket ? { quantity: traded, cost: value } : { quantity: 0, cost: 0 };
      const quantity = shares(before.quantity + added.quantity);
      held.set(code, { code, quantity, cost: before.cost + added.cost, inAccount });
    } else {
      const left = Math.max(0, shares(before.quantity - (isOfBasket ? traded : 0)));
      const quantity = Math.min(left, inAccount);
      const cost = before.quantity ? Math.round((before.cost * quantity) / before.quantity) : 0;
      held.set(code, { code, quantity, cost, inAccount });
    }
  }
  return [...held.values()].flatMap(({ code, quantity, cost }): Holding[] =>
    quantity > 0 ? [{ code, quantity, cost }] : [],
  );
};

/** A basket stays, empty, when everything in it is sold. */
export const basketOf = (store: Store, customerId: string, themeId: string): Basket => ({
  id: `basket-${customerId}-${themeId}`,
  customerId,
  themeId,
  holdings: holdingsAfter(tradesOf(store, customerId, themeId)),
});

export const findBasket = (store: Store, customerId: string, themeId: string) =>
  groupsOf(store, customerId, themeId).length ? basketOf(store, customerId, themeId) : null;

export const basketsOf = (store: Store, customerId: string) => {
  const own = stateOf(store).groupOrders.filter((group) => group.customerId === customerId);
  return [...new Set(own.map(({ themeId }) => themeId))].map((id) => basketOf(store, customerId, id));
};

/** Each stock of a basket at today's price, with its share of the whole. */
export const itemsOf = (store: Store, { customerId, holdings }: Pick<Basket, 'customerId' | 'holdings'>) => {
  const own = accountOf(store, { id: customerId }, 'own');
  const total = sumOf(holdings.map(({ code, quantity }) => quantity * priceOf(store, code)));
  return holdings.map(({ code, quantity, cost }) => {
    const price = priceOf(store, code);
    return {
      code,
      quantity,
      cost,
      price,
      value: Math.round(quantity * price),
      weight: (quantity * price) / total,
      sellable: own ? Math.max(0, Math.min(quantity, sellableOf(store, own, code))) : 0,
    };
  });
};
