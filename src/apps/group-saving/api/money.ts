import { appGraphql, sentOnce, useLazyWQuery, useWMutation, type ResultOf } from '@/core/graphql';

const GET_GS_PRODUCT_REMAINING_AMOUNT = appGraphql(`
  query get_gs_remaining_amount($productPid: String!) {
    gs_product_remaining(input: { productPid: $productPid }) {
      externalRemainingAmount
      limitSavingsAmount
    }
  }
`);

const CREATE_GS_DEPOSIT = appGraphql(`
  mutation create_gs_deposit($input: CreateGSDepositInput) {
    create_gs_deposit(input: $input) {
      pid
      paymentMethod
    }
  }
`);

const GET_PREVIEW = appGraphql(`
  query ($groupPid: String!, $accountPid: String!, $withdrawalAmount: Float!) {
    gs_group(input: { pid: $groupPid }) {
      campaign {
        product {
          duration
          prematureInterestRates {
            interestRate
          }
          matureInterestRate {
            interestRate
          }
        }
      }
      accounts {
        userId
        pid
        interestRate
      }
    }
    preview_gs_withdrawal(input: { accountPid: $accountPid, withdrawalAmount: $withdrawalAmount }) {
      totalAmount
      amount
      interestAmount
      taxAmount
      feeAmount
    }
  }
`);

const CREATE_WITHDRAWAL = appGraphql(`
  mutation create_gs_withdrawal($input: CreateGSWithdrawalInput!) {
    create_gs_withdrawal(input: $input) {
      pid
      code
      createdAt
      totalAmount
    }
  }
`);

export type Withdrawal = NonNullable<ResultOf<typeof CREATE_WITHDRAWAL>['create_gs_withdrawal']>;

const quiet = { onError: () => undefined };

export const useRemainingAmount = () => useLazyWQuery(GET_GS_PRODUCT_REMAINING_AMOUNT)[0];
export const useCreateDeposit = () => useWMutation(CREATE_GS_DEPOSIT, { ...quiet, context: sentOnce() })[0];
export const usePreviewWithdrawal = () => useLazyWQuery(GET_PREVIEW)[0];
export const useCreateWithdrawal = () =>
  useWMutation(CREATE_WITHDRAWAL, { ...quiet, context: sentOnce() })[0];
