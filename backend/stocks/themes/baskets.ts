// What is left of the baskets that a customer has bought: their shares lie in the own account with all others.
import type { Store } from '../../frame/store.ts';
import { priceOf } from '../market/prices.ts';
import { sellableOf } from '../trading/book.ts';
import { accountOf, shares, stateOf, sumOf, type Holding } from '../trading/records.ts';

export interface Basket {
  id: string;
  customerId: string;
  themeId: string;
  holdings: Holding[];
}

const groupsOf = (store: Store, customerId: string, themeId: string) =>
  stateOf(store).groupOrders.filter((group) => group.customerId === customerId && group.themeId === themeId);

/** The orders of a basket that were filled, in the order in which they were. */
export const fillsOf = (store: Store, customerId: string, themeId: string) =>
  groupsOf(store, customerId, themeId)
    .flatMap(({ orderIds }) => orderIds)
    .flatMap((id) => {
      const { code, side, fill } = stateOf(store).orders.get(id)!;
      return fill ? [{ code, side, ...fill }] : [];
    })
    .toSorted((one, other) => one.at - other.at);

/** What these have left of each stock. */
export const holdingsAfter = (fills: ReturnType<typeof fillsOf>) => {
  const held = new Map<string, Holding>();
  for (const fill of fills) {
    const { code, side } = fill;
    const { quantity, cost } = held.get(code) ?? { quantity: 0, cost: 0 };
    const sold = quantity ? Math.min(fill.quantity / quantity, 1) : 1;
    held.set(
      code,
      side === 'BUY'
        ? { code, quantity: shares(quantity + fill.quantity), cost: cost + fill.value }
        : { code, quantity: shares(quantity * (1 - sold)), cost: Math.round(cost * (1 - sold)) },
    );
  }
  return [...held.values()].filter(({ quantity }) => quantity > 0);
};

/** Shares of a basket may also have been sold one by one, or have moved to the partner. */
const stillHeld = (store: Store, customerId: string, holding: Holding): Holding[] => {
  const own = accountOf(store, { id: customerId }, 'own');
  const there = own?.holdings.find(({ code }) => code === holding.code)?.quantity ?? 0;
  if (there >= holding.quantity) return [holding];
  const cost = Math.round((holding.cost * there) / holding.quantity);
  return there > 0 ? [{ ...holding, quantity: there, cost }] : [];
};

/** A basket stays, empty, when everything in it is sold. */
export const basketOf = (store: Store, customerId: string, themeId: string): Basket => ({
  id: `basket-${customerId}-${themeId}`,
  customerId,
  themeId,
  holdings: holdingsAfter(fillsOf(store, customerId, themeId)).flatMap((holding) =>
    stillHeld(store, customerId, holding),
  ),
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
