import { appGraphql, type ResultOf } from '@/core/graphql';

export const GS_TRANSACTION_RESULT = appGraphql(`
  query gs_transaction($pid: String) {
    gs_transaction(input: { pid: $pid }) {
      pid
      amount
      code
      status
      createdAt
      paymentMethod
      totalAmount
      autoTriggerSource
      triggerType
      account {
        group {
          pid
          campaign {
            name
          }
        }
      }
    }
  }
`);

export const GS_TRANSACTION = appGraphql(`
  query gs_transaction($pid: String) {
    gs_transaction(input: { pid: $pid }) {
      pid
      paymentMethod
      paymentConfirmed
      status
      account {
        code
        group {
          name
        }
        product {
          matureInterestRate {
            interestRate
          }
        }
      }
      type
      description
      interestRate
      createdAt
      code
      amount
      totalAmount
      originalAmount
      receiveMethod
      interestAmount
      feeAmount
      taxAmount
      rewardAmount
      autoTriggerSource
      triggerType
    }
  }
`);

export type TransactionDetail = NonNullable<ResultOf<typeof GS_TRANSACTION>['gs_transaction']>;

export const GS_TRANSACTIONS = appGraphql(`
  query gs_transactions($page: Int, $limit: Int) {
    gs_transactions(input: { page: $page, limit: $limit }) {
      total
      docs {
        pid
        totalAmount
        type
        description
        createdAt
        status
        paymentConfirmed
        autoTriggerSource
        triggerType
      }
    }
  }
`);

export type TransactionRow = NonNullable<
  NonNullable<ResultOf<typeof GS_TRANSACTIONS>['gs_transactions']>['docs']
>[number];
