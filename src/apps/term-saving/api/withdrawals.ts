import { appGraphql, client, sendOnce, type VariablesOf } from '@/core/graphql';
import { inDong } from '@/core/utils';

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

const CREATE_TS_WITHDRAWAL = appGraphql(`
  mutation create_ts_withdrawal($input: CreateTSWithdrawalInput!) {
    create_ts_withdrawal(input: $input) { ${WITHDRAWAL} }
  }
`);

/** What has lately moved an account. */
const LATEST_TS_MOVEMENTS = appGraphql(`
  query latest_ts_movements($input: TermSavingTransactionsInput) {
    ts_transactions(input: $input) {
      docs {
        description
        receiveMethod
        ${WITHDRAWAL}
      }
    }
  }
`);

export const createWithdrawal = (input: VariablesOf<typeof CREATE_TS_WITHDRAWAL>['input']) =>
  sendOnce(
    async (context) => {
      const { data } = await client.mutate({ mutation: CREATE_TS_WITHDRAWAL, variables: { input }, context });
      const withdrawal = data?.create_ts_withdrawal;
      return withdrawal?.code && typeof withdrawal.totalAmount === 'number'
        ? { ...withdrawal, receiveMethod: input.receiveMethod as string | null }
        : undefined;
    },
    async (isNew) => {
      const { accountPid, withdrawalAmount } = input;
      const variables = { input: { page: 1, limit: 5, accountPid } };
      const { data } = await client.query({ query: LATEST_TS_MOVEMENTS, variables });
      return data?.ts_transactions?.docs?.find(
        ({ description, amount, createdAt, pid, status }) =>
          description === 'withdrawal' &&
          amount === withdrawalAmount &&
          isNew(createdAt, pid, status === 'failed'),
      );
    },
    {
      idsOf: ({ pid }) => [pid],
      // Whoever tries again may let the money go elsewhere.
      beside: ['pinCode', 'withdrawalReason', 'interestRate', 'totalAmount', 'receiveMethod'],
      again: { kind: 'withdrawal', what: inDong(input.withdrawalAmount) },
    },
  );
