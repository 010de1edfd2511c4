import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  stock: {
    ws_buy: {
      buy_stock_label: 'Buy',
      buying_power: 'Buying power: {{buyingPower}} đ',
      continue_label: 'Continue',
      deposit: 'Deposit',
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
      market_price_label: 'Market price: {{price}}',
      not_loaded: 'Prices and your account are still loading. Please try again in a moment.',
      order_price: 'Price (thousand đồng)',
      order_quantity_place: 'Shares',
      order_value_place: 'Order value',
      refresh_new_data: 'Refresh prices',
    },
    ws_confirm: {
      amount_label: 'Shares',
      buy_order_value_place: 'Value of your purchase',
      matching_price: 'Price (thousand đồng)',
      sell_order_value_place: 'Value of your sale',
      stock_code: 'Stock',
    },
    ws_sell: {
      amount_want_to_sell: 'Shares to sell',
      continue_label: 'Continue',
      error_no_enough_sellable_quantity: 'You do not have that many shares to sell',
      market_price_label: 'Market price: {{price}}',
      price_want_to_sell: 'Price (thousand đồng)',
      refresh_new_data: 'Refresh prices',
      sell_stock_label: 'Sell',
      sellable_quantity: 'To sell: {{sellableQuantity}} shares',
      selling_value: 'Value of the sale',
    },
  },
} satisfies Translated<typeof vi>;
