import { stockGraphql } from '@/core/graphql';

const PLACED = stockGraphql(`
  fragment placed on PlacedOrder {
    status
    error_message
    order {
      id
      created_at
      updated_at
      quantity
      matching_price
      total_amount_placed
      reward_amount
      total_pending_amount
      status
      price
      tax_amount
      matching_type
    }
  }
`);

export const PLACE_ORDER_BY_AMOUNT = stockGraphql(
  `
    mutation place_order_by_amount($input: PlaceOrderByAmountInput!) {
      place_order_by_amount(input: $input) { ...placed }
    }
  `,
  [PLACED],
);

export const PLACE_ORDER_BY_QUANTITY = stockGraphql(
  `
    mutation place_order_by_quantity($input: PlaceOrderByQuantityInput!) {
      place_order_by_quantity(input: $input) { ...placed }
    }
  `,
  [PLACED],
);
