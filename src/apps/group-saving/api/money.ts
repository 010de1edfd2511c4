import { appGraphql, client, sendOnce, useLazyWQuery, type VariablesOf } from '@/core/graphql';
import { inDong } from '@/core/utils';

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
    }
  }
`);

/** What has moved the customer's money last. */
const LATEST = appGraphql(`
  query latest_gs_transactions {
    gs_transactions(input: { page: 1, limit: 5 }) {
      docs {
        pid
        type
        createdAt
        totalAmount
        paymentMethod
        account {
          pid
          group {
            pid
          }
        }
      }
    }
  }
`);

const latest = async () => {
  const { data } = await client.query({ query: LATEST });
  return data?.gs_transactions?.docs ?? [];
};

export const useRemainingAmount = () => useLazyWQuery(GET_GS_PRODUCT_REMAINING_AMOUNT)[0];
export const usePreviewWithdrawal = () => useLazyWQuery(GET_PREVIEW)[0];

type Input<Document> = NonNullable<VariablesOf<Document>['input' & keyof VariablesOf<Document>]>;

export const createDeposit = (input: Input<typeof CREATE_GS_DEPOSIT>) =>
  sendOnce(
    async (context) => {
      const { data } = await client.mutate({ mutation: CREATE_GS_DEPOSIT, variables: { input }, context });
      return data?.create_gs_deposit;
    },
    async (isNew) =>
      (await latest()).find(
        ({ pid, type, account, totalAmount, createdAt }) =>
          type === 'outcome' &&
          account?.group?.pid === input.groupPid &&
          totalAmount === input.amount &&
          isNew(createdAt, pid),
      ),
    {
      idsOf: ({ pid }) => [pid],
      beside: ['rewardAmount', 'paymentMethod'],
      again: { kind: 'deposit', what: inDong(input.amount) },
    },
  );

export type CreatedDeposit = NonNullable<Awaited<ReturnType<typeof createDeposit>>['answer']>;

export const createWithdrawal = (input: Input<typeof CREATE_WITHDRAWAL>) =>
  sendOnce(
    async (context) => {
      const { data } = await client.mutate({ mutation: CREATE_WITHDRAWAL, variables: { input }, context });
      return data?.create_gs_withdrawal;
    },
    async (isNew) =>
      (await latest()).find(
        ({ pid, type, account, createdAt }) =>
          type === 'income' && account?.pid === input.accountPid && isNew(createdAt, pid),
      ),
    { idsOf: ({ pid }) => [pid], beside: ['withdrawalReason'] },
  );
