import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  ws_buy: {
    error_amount_must_be_divisible_by_100: 'Shares come in hundreds',
    error_empty_price: 'Please enter a price',
    error_empty_shares_amount: 'Please enter a number of shares',
    error_max_shares_amount: 'An order is for 500,000 shares at most',
    error_min_shares_amount: 'An order is for 100 shares at least',
    error_no_enough_buying_power: 'Your buying power does not cover this order',
    error_order_from_10_to_4995_must_be_divisible_by_005: 'Prices from 10 to 49.95 come in steps of 0.05',
    error_order_from_50_and_more_must_be_divisible_by_01: 'Prices from 50 on come in steps of 0.1',
    error_order_less_than_10_must_be_divisible_by_001: 'Prices below 10 come in steps of 0.01',
    error_price_must_be_less_than_ceiling_price_and_gather_than_floor_price:
      "Today's prices are from {{floorPrice}} to {{ceilingPrice}}",
    not_loaded: 'Prices and buying power are not there yet. Please try again in a moment.',
  },
} satisfies Translated<typeof vi>;
