import { appGraphql, client, sendOnce } from '@/core/graphql';
import { inDong } from '@/core/utils';

export const GET_FS_WITHDRAW_FEE = appGraphql(`
  query savings_fee($amount: Float) {
    savings_fee(input: { amount: $amount }) {
      immediate_paid_amount
      future_paid_amount
    }
  }
`);

/** The latest withdrawals, done or not. */
const LATEST_FS_WITHDRAWALS = appGraphql(`
  query latest_withdrawals {
    groupTransactions(input: { page: 1, limit: 5, filter: { description: ["savings_withdrawal"] } }) {
      docs {
        amount
        created_at
        transaction_id
        status
      }
    }
  }
`);

const CREATE_FS_WITHDRAWAL = appGraphql(`
  mutation create_withdrawal($amount: Float!, $reason: String, $pin_code: String!) {
    create_withdrawal(input: { amount: $amount, reason: $reason, pin_code: $pin_code }) {
      created_at
      transaction_id
    }
  }
`);

interface Wish {
  amount: number;
  reason?: string;
  pin_code: string;
}

export const createWithdrawal = ({ amount, reason, pin_code }: Wish) =>
  sendOnce(
    async (context) => {
      const variables = { amount, reason, pin_code };
      const { data } = await client.mutate({ mutation: CREATE_FS_WITHDRAWAL, variables, context });
      const [withdrawal] = data?.create_withdrawal ?? [];
      return withdrawal?.transaction_id ? withdrawal : undefined;
    },
    async (isNew) => {
      const { data } = await client.query({ query: LATEST_FS_WITHDRAWALS });
      return data?.groupTransactions?.docs?.find(
        (one) =>
          Math.abs(one.amount ?? 0) === amount &&
          isNew(one.created_at, one.transaction_id, one.status === 'failed'),
      );
    },
    {
      idsOf: ({ transaction_id }) => [transaction_id],
      beside: ['pin_code', 'reason'],
      again: { kind: 'withdrawal', what: inDong(amount) },
    },
  );
