import { appGraphql } from '../graphql';

const PLACED_PACKAGE = `
  id
  package_id
  prefix_package_id
  offer {
    id
    interest_rate
  }
  latest_transaction {
    id
    amount
    reward_amount
    confirmed_payment
    created_at
  }
` as const;

export const CREATE_FS_ACCOUNT = appGraphql(`
  mutation create_package($input: CreatePackageInput!) {
    create_package(input: $input) { ${PLACED_PACKAGE} }
  }
`);

/** The latest flexible orders that are not paid yet. */
export const PLACED_FS_ACCOUNTS = appGraphql(`
  query placed_packages($input: PendingOrdersInput) {
    pending_order(input: $input) {
      docs {
        ... on TransactionResult {
          investment_package { ${PLACED_PACKAGE} }
        }
      }
    }
  }
`);

const PLACED_TERM = `
  pid
  amount
  rewardAmount
  status
  createdAt
  paymentMethod
  account {
    pid
    memo
    product {
      pid
      name
      matureInterestRate {
        duration
        durationKey
        interestRate
      }
    }
  }
` as const;

export const CREATE_TS_ACCOUNT = appGraphql(`
  mutation create_ts_account($input: CreateTSAccountInput!) {
    create_ts_account(input: $input) { ${PLACED_TERM} }
  }
`);

/** The latest term orders, paid or not. */
export const PLACED_TS_ACCOUNTS = appGraphql(`
  query placed_ts_accounts($input: TermSavingTransactionsInput) {
    ts_transactions(input: $input) {
      docs { ${PLACED_TERM} }
    }
  }
`);

/** A flexible order as its payment screens read it. */
export const INVESTMENT_PACKAGE = appGraphql(`
  query investment_package($id: ID) {
    investment_package(input: { id: $id }) {
      id
      prefix_package_id
      package_id
      status
      offer {
        property {
          name
        }
      }
      transactions {
        id
        amount
        reward_amount
        created_at
        confirmed_payment
        status
      }
    }
  }
`);

/** A term order as its payment screens read it. */
export const TS_TRANSACTION = appGraphql(`
  query ts_transaction($pid: String) {
    ts_transaction(input: { pid: $pid }) {
      pid
      code
      amount
      rewardAmount
      originalAmount
      createdAt
      paymentConfirmed
      status
      account {
        pid
        code
        memo
        product {
          pid
          name
        }
      }
    }
  }
`);

/** A deposit into a group as its payment screen reads it. */
export const GS_TRANSACTION = appGraphql(`
  query gs_transaction($pid: String) {
    gs_transaction(input: { pid: $pid }) {
      pid
      amount
      rewardAmount
      status
      paymentConfirmed
      createdAt
      account {
        memo
        code
        group {
          campaign {
            name
          }
        }
      }
    }
  }
`);

/** An order for shares of a fund as its payment screen reads it. */
export const BUY_ORDER = appGraphql(`
  query buy_order($id: ID) {
    buy_order(input: { id: $id }) {
      id
      total_amount
      reward_amount
      prefix_code
      created_at
      approved_at
      confirmed_payment
      status
      code
      asset {
        code
      }
    }
  }
`);

/** A flexible order as the result of a purchase reads it. */
export const FS_TRANSACTION = appGraphql(`
  query fs_transaction($id: ID) {
    investment_package(input: { id: $id }) {
      id
      prefix_package_id
      transactions {
        id
        amount
        reward_amount
        created_at
      }
    }
  }
`);
