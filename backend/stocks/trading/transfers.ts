// Shares that moved between a customer's sub-accounts at the partner.
import { defineState, type Store } from '../../frame/store.ts';
import { shares, type StockAccount } from './records.ts';

interface ShareTransfer {
  /** Account ids. */
  from: string;
  to: string;
  code: string;
  quantity: number;
  at: number;
}

export const shareTransfers = defineState('stocks.share-transfers', () => [] as ShareTransfer[]);

/** The shares take with them what they were bought for. */
export const transferShares = (
  store: Store,
  from: StockAccount,
  to: StockAccount,
  { code, quantity, at }: Pick<ShareTransfer, 'code' | 'quantity' | 'at'>,
) => {
  const sent = from.holdings.find((holding) => holding.code === code)!;
  // The cost moves in proportion to the shares, worked out before `sent.quantity` is lowered. Of 3
  // shares that cost 1000, moving 1 takes 333 along and leaves 667, so rounding never changes the
  // sum of both sides.
  const cost = Math.round((sent.cost * quantity) / sent.quantity);
  sent.quantity = shares(sent.quantity - quantity);
  sent.cost -= cost;
  // A holding that was moved whole must go: `holdingsOf` divides its cost by its quantity for the
  // average price.
  from.holdings = from.holdings.filter((holding) => holding.quantity > 0);
  const held = to.holdings.find((holding) => holding.code === code);
  if (held) Object.assign(held, { quantity: shares(held.quantity + quantity), cost: held.cost + cost });
  else to.holdings.push({ code, quantity, cost });
  shareTransfers(store).push({ from: from.id, to: to.id, code, quantity, at });
};
