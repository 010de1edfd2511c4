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

export const CREATE_TS_WITHDRAWAL = appGraphql(`
  mutation create_ts_withdrawal($input: CreateTSWithdrawalInput!) {
    create_ts_withdrawal(input: $input) {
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
    }
  }
`);
