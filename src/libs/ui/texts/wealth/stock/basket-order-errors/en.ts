import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  tmt_already_has_pending_theme_subscription_transaction: 'Your last subscription is still under way.',
  tmt_basket_group_order_not_found: 'This order was not found.',
  tmt_rebalance_schedule_not_found: 'This rebalancing was not found.',
  tmt_stock_asset_not_found: 'A stock of the basket was not found.',
  tmt_subscription_plan_not_found: 'This plan was not found.',
  tmt_subscription_transaction_not_found: 'This subscription was not found.',
  tmt_supplier_not_found: 'The basket’s manager was not found.',
  tmt_theme_already_subscribed: 'You are subscribed to this basket already.',
  tmt_theme_basket_not_found: 'Your basket was not found.',
  tmt_theme_not_found: 'This basket was not found.',
  tmt_theme_not_subscribe_yet: 'Please subscribe to this basket first.',
  tmt_theme_subscription_not_found: 'Your subscription was not found.',
  tmt_invalid_close_price: 'A stock of the basket has no price yet. Please try again in a few minutes.',
  tmt_invalid_price: 'A stock of the basket has no price yet. Please try again in a few minutes.',
  tmt_invalid_sellable_quantity: 'You do not have enough shares to sell in this basket.',
  tmt_theme_basket_stock_portfolio_item_not_found: 'A stock of your basket was not found.',
  tmt_theme_stock_portfolio_item_not_found: 'A stock of the basket was not found.',
  tmt_order_amount_out_of_range: 'The basket does not take orders of this amount.',
  tmt_buying_power_not_enough: 'Your buying power does not cover the order and its fee.',
  tmt_market_is_closed: 'Baskets are only traded while the market is open.',
  tmt_still_basket_group_order_is_pending: 'Your last order of this basket still waits to be filled.',
} satisfies Translated<typeof vi>;
