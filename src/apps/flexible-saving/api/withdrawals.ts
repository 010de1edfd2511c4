import { appGraphql } from '@/core/graphql';

export const GET_FS_WITHDRAW_FEE = appGraphql(`
  query savings_fee($amount: Float) {
    savings_fee(input: { amount: $amount }) {
      immediate_paid_amount
      future_paid_amount
    }
  }
`);

/** The latest withdrawals, done or not. */
export const LATEST_FS_WITHDRAWALS = appGraphql(`
  query latest_withdrawals {
    groupTransactions(input: { page: 1, limit: 5, filter: { description: ["savings_withdrawal"] } }) {
      docs {
        amount
        created_at
        transaction_id
      }
    }
  }
`);

export const CREATE_FS_WITHDRAWAL = appGraphql(`
  mutation create_withdrawal($amount: Float!, $reason: String, $pin_code: String!) {
    create_withdrawal(input: { amount: $amount, reason: $reason, pin_code: $pin_code }) {
      created_at
      transaction_id
    }
  }
`);
