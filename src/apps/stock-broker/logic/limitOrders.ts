// The exchange's rules for orders with a price of their own.
import type { TextKey } from '@/core/texts';

export type Side = 'Buy' | 'Sell';

export const LEAST_SHARES = 100;
export const MOST_SHARES = 500_000;

/** Prices come in steps, which grow with the price. */
const STEPS: { below: number; step: number; error: TextKey }[] = [
  { below: 10_000, step: 10, error: 'stock.ws_buy.error_order_less_than_10_must_be_divisible_by_001' },
  { below: 50_000, step: 50, error: 'stock.ws_buy.error_order_from_10_to_4995_must_be_divisible_by_005' },
  { below: Infinity, step: 100, error: 'stock.ws_buy.error_order_from_50_and_more_must_be_divisible_by_01' },
];

interface LimitOrder {
  side: Side;
  /** In dong. */
  price: number;
  quantity: number;
  /** The money for buying, or the shares that can be sold. */
  means: number;
  floor: number;
  ceiling: number;
}

export const OUT_OF_RANGE =
  'stock.ws_buy.error_price_must_be_less_than_ceiling_price_and_gather_than_floor_price';
export const TOO_MANY_TO_SELL = 'stock.ws_sell.error_no_enough_sellable_quantity';

/** The first rule that a limit order breaks. */
export const checkLimitOrder = (order: LimitOrder) => {
  const { side, price, quantity, means, floor, ceiling } = order;
  const ofPrice = STEPS.find(({ below }) => price < below)!;
  const rules: [isBroken: boolean, key: TextKey][] = [
    [!(quantity > 0), 'stock.ws_buy.error_empty_shares_amount'],
    [!(price > 0), 'stock.ws_buy.error_empty_price'],
    [quantity < LEAST_SHARES, 'stock.ws_buy.error_min_shares_amount'],
    [quantity > MOST_SHARES, 'stock.ws_buy.error_max_shares_amount'],
    [quantity % LEAST_SHARES !== 0, 'stock.ws_buy.error_amount_must_be_divisible_by_100'],
    [price < floor || price > ceiling, OUT_OF_RANGE],
    [price % ofPrice.step !== 0, ofPrice.error],
    [side === 'Buy' && price * quantity > means, 'stock.ws_buy.error_no_enough_buying_power'],
    [side === 'Sell' && quantity > means, TOO_MANY_TO_SELL],
  ];
  return rules.find(([isBroken]) => isBroken)?.[1];
};
