import { appGraphql, useLazyWQuery, type ResultOf } from '@/core/graphql';
import { readStateOf } from '@/core/utils';
import { MOVEMENT_FIELDS } from './transactions';

const DEPOSIT_FIELDS = `
  ... on TransactionResult {
    id
    ids
    transaction_id
    status
    created_at
    amount
    description
    investment_package {
      id
    }
  }
` as const;

const GET_WAITING_DEPOSITS = appGraphql(`
  query ($input: PendingOrdersInput) {
    pending_order(input: $input) {
      docs {
        ${DEPOSIT_FIELDS}
      }
    }
  }
`);

const GET_TRANSACTIONS_WAITING_WITHDRAW = appGraphql(`
  query {
    groupTransactions(
      input: {
        page: 1
        limit: 100
        filter: { statuses: ["new", "pending", "processing"], description: ["savings_withdrawal"] }
      }
    ) {
      docs {
        transaction_id
        ${MOVEMENT_FIELDS}
      }
    }
  }
`);

const GET_EXPIRED_ORDERS = appGraphql(`
  query {
    expired_orders(input: { page: 1, limit: 20 }) {
      docs {
        ${DEPOSIT_FIELDS}
      }
    }
  }
`);

const GET_FS_PENDING_WITHDRAW_STATUS = appGraphql(`
  query has_savings_pending_withdraw {
    has_savings_pending_withdraw {
      fs
    }
  }
`);

type Orders = ResultOf<typeof GET_WAITING_DEPOSITS>['pending_order'];
type Order = NonNullable<NonNullable<Orders>['docs']>[number];
export type WaitingDeposit = Extract<Order, { id: unknown }>;
export type WaitingWithdrawal = NonNullable<
  NonNullable<ResultOf<typeof GET_TRANSACTIONS_WAITING_WITHDRAW>['groupTransactions']>['docs']
>[number];

const depositsOf = (orders: Orders | undefined): WaitingDeposit[] =>
  (orders?.docs ?? []).flatMap((order) => ('id' in order ? [order] : []));

interface Call {
  called: boolean;
  loading: boolean;
}

const stateOf = (page: unknown, { called, loading }: Call) => readStateOf(page, loading || !called);

const waiting = (transaction_status: string) => ({
  input: { page: 1, limit: 100, filter: { transaction_type: 'SAVINGS', transaction_status } },
});

/** Deposits that are not paid yet. */
export const useGetWaitingPayment = () => {
  const [getTransactionsWaitingPayment, { data, ...call }] = useLazyWQuery(GET_WAITING_DEPOSITS, {
    variables: waiting('WAITING_PAYMENT'),
  });
  const state = stateOf(data?.pending_order, call);
  return { getTransactionsWaitingPayment, data: depositsOf(data?.pending_order), state };
};

/** Deposits whose payment the bank has not confirmed yet. */
export const useGetConfirmPayment = () => {
  const [getTransactionsConfirmPayment, { data, ...call }] = useLazyWQuery(GET_WAITING_DEPOSITS, {
    variables: waiting('WAITING_CONFIRMATION'),
  });
  const state = stateOf(data?.pending_order, call);
  return { getTransactionsConfirmPayment, data: depositsOf(data?.pending_order), state };
};

/** Withdrawals that are not paid out yet. */
export const useGetWaitingWithdrawTransactions = () => {
  const [getWaitingWithdrawTransactions, { data, ...call }] = useLazyWQuery(
    GET_TRANSACTIONS_WAITING_WITHDRAW,
  );
  const state = stateOf(data?.groupTransactions, call);
  return { getWaitingWithdrawTransactions, data: data?.groupTransactions?.docs ?? [], state };
};

/** Deposits that were never paid. */
export const useGetExpiredOrders = () => {
  const [getExpiredOrders, { data }] = useLazyWQuery(GET_EXPIRED_ORDERS);
  return { getExpiredOrders, data: depositsOf(data?.expired_orders) };
};

/** Whether a withdrawal waits. @public */
export const useGetPendingWithdrawStatus = () => {
  const [getFsPendingWithdrawStatus, { loading }] = useLazyWQuery(GET_FS_PENDING_WITHDRAW_STATUS);
  return { getFsPendingWithdrawStatus, loadingPendingWithdraw: loading };
};
