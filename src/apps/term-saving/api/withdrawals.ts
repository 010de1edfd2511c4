import { appGraphql } from '@/core/graphql';

export const PREVIEW_TS_WITHDRAWAL = appGraphql(`
  query preview_ts_withdrawal($input: PreviewTSWithdrawalInput!) {
    preview_ts_withdrawal(input: $input) {
      totalAmount
      taxAmount
      feeAmount
      status
      notes
      interestAmount
      amount
      interestRate
    }
  }
`);

const WITHDRAWAL = `
  pid
  code
  status
  amount
  createdAt
  totalAmount
  account {
    pid
    code
    balance
    availableBalance
  }
` as const;

export const CREATE_TS_WITHDRAWAL = appGraphql(`
  mutation create_ts_withdrawal($input: CreateTSWithdrawalInput!) {
    create_ts_withdrawal(input: $input) { ${WITHDRAWAL} }
  }
`);

/** What has lately moved an account. */
export const LATEST_TS_MOVEMENTS = appGraphql(`
  query latest_ts_movements($accountPid: String) {
    ts_transactions(input: { page: 1, limit: 5, accountPid: $accountPid }) {
      docs {
        description
        ${WITHDRAWAL}
      }
    }
  }
`);
