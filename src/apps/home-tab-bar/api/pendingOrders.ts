// Orders that are placed and not finished: they wait for the customer's transfer, or for its confirmation.
import { appGraphql, type ResultOf } from '@/core/graphql';
import type { GET_PENDING_TS_TRANSACTIONS } from '@/core/savings';

const BUY_ORDER_FIELDS = `
  id
  total_amount
  reward_amount
  created_at
  asset {
    id
    code
    issuer {
      id
      image
    }
  }
` as const;

const TRANSACTION_FIELDS = `
  id
  amount
  reward_amount
  created_at
  description
` as const;

const PACKAGE_FIELDS = `
  investment_package {
    id
    type
    num_of_shares
    offer {
      id
      property {
        id
        featured_image
        name
        developer {
          name
          image
        }
      }
    }
  }
` as const;

const BUY_REQUEST_FIELDS = `
  buy_request {
    id
    price
    num_of_shares
    sell_request {
      investment_package {
        offer {
          property {
            featured_image
            name
          }
        }
      }
    }
  }
` as const;

/** For the list of orders that wait for confirmation. */
export const PENDING_CONFIRMATION_ORDERS = appGraphql(`
  query pending_order($input: PendingOrdersInput) {
    pending_order(input: $input) {
      total
      docs {
        ... on BuyOrderResult { ${BUY_ORDER_FIELDS} }
        ... on TransactionResult { ${TRANSACTION_FIELDS} ${PACKAGE_FIELDS} }
      }
    }
  }
`);

/** For the list of orders that wait for payment. */
export const PENDING_PAYMENT_ORDERS = appGraphql(`
  query pending_order($input: PendingOrdersInput) {
    pending_order(input: $input) {
      total
      docs {
        ... on BuyOrderResult { ${BUY_ORDER_FIELDS} }
        ... on TransactionResult { ${TRANSACTION_FIELDS} ${BUY_REQUEST_FIELDS} ${PACKAGE_FIELDS} }
      }
    }
  }
`);

/** Orders that ended unpaid. */
export const EXPIRED_ORDERS = appGraphql(`
  query expired_orders($page: Int!, $limit: Int!) {
    expired_orders(input: { page: $page, limit: $limit }) {
      total
      limit
      page
      pages
      docs {
        ... on BuyOrderResult { ${BUY_ORDER_FIELDS} }
        ... on TransactionResult { ${TRANSACTION_FIELDS} ${PACKAGE_FIELDS} deposit_withdraw { id } }
      }
    }
  }
`);

/** For the portfolio tab and the fund guide. */
export const PENDING_ORDERS = appGraphql(`
  query pending_order($input: PendingOrdersInput) {
    pending_order(input: $input) {
      docs {
        ... on BuyOrderResult {
          id
          created_at
          confirmed_payment
          total_amount
          asset {
            code
            issuer {
              image
            }
          }
        }
        ... on TransactionResult {
          id
          created_at
          confirmed_payment
          amount
          investment_package {
            id
            type
          }
        }
      }
    }
  }
`);

export const BUY_ORDER = appGraphql(`
  query buy_order($id: ID) {
    buy_order(input: { id: $id }) {
      id
      total_amount
      code
      created_at
      partner_source
    }
  }
`);

export const INVESTMENT_PACKAGE = appGraphql(`
  query investment_package($id: ID) {
    investment_package(input: { id: $id }) {
      id
      package_id
      partner_source
      transactions {
        amount
        created_at
      }
    }
  }
`);

type DocsOf<List> = List extends { docs: (infer Doc)[] | null } ? Doc : never;

/** An unpaid term savings purchase. */
export type TermPurchase = DocsOf<ResultOf<typeof GET_PENDING_TS_TRANSACTIONS>['ts_transactions']>;
