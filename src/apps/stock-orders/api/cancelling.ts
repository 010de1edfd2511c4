import { stockGraphql } from '@/core/graphql';

export const CANCEL_ORDER = stockGraphql(`
  mutation cancel_order($order_id: ID!, $pin_code: String!) {
    cancel_order(order_id: $order_id, pin_code: $pin_code) { status error_message }
  }
`);
