// Orders that are paid by bank transfer, whatever was bought, in one form for their payment screens.
import { useCallback, useEffect } from 'react';
import { client, type ResultOf } from '../graphql';
import { useWhile } from '../hooks';
import { dataIn, stateIn, useReading, type Answer } from '../reading';
import { showApiError } from '../toast';
import { GET_TOTAL_PENDING_SIGN_CONTRACT_SAVINGS } from './contract';
import { BUY_ORDER, GS_TRANSACTION, INVESTMENT_PACKAGE, TS_TRANSACTION } from './orderDocuments';

/** What names an order on its way through the payment. */
export interface OrderReference {
  /** A flexible package's id, a term or group transaction's `pid`, a fund order's id. */
  id: string;
  /** "fs", "ts", "gs", "mf" or "re". */
  type: string;
}

/** Amounts are whole dong. */
export interface PayableOrder {
  /** What a confirmation of the payment names. */
  paymentId: string;
  /** What the transfer must say. */
  content: string;
  code: string;
  /** A text's key or a name. */
  productName: string;
  /** The whole order, the reward included. */
  total: number;
  reward: number;
  /** What is left to transfer. */
  due: number;
  createdAt?: string;
  /** The customer has said that the money was sent, or it has arrived. */
  isDeclared: boolean;
  isCancelled: boolean;
  /** The money has arrived and the order is done. */
  isDone: boolean;
  /** The money has arrived and waits for the service contract. */
  isUnsigned: boolean;
}

export const hasArrived = ({ isDone, isUnsigned }: PayableOrder) => isDone || isUnsigned;

type Package = NonNullable<ResultOf<typeof INVESTMENT_PACKAGE>['investment_package']>;
type TermTransaction = NonNullable<ResultOf<typeof TS_TRANSACTION>['ts_transaction']>;
type GroupDeposit = NonNullable<ResultOf<typeof GS_TRANSACTION>['gs_transaction']>;
type FundOrder = NonNullable<ResultOf<typeof BUY_ORDER>['buy_order']>;

const isOver = (status?: string | null) => ['cancelled', 'failed'].includes(status?.toLowerCase() ?? '');

const states = (status?: string | null, isConfirmed?: boolean | null) => {
  const isDone = status === 'success';
  return {
    isDone,
    isUnsigned: false,
    isCancelled: isOver(status),
    isDeclared: isDone || isConfirmed === true,
  };
};

const fromPackage = ({ transactions, ...order }: Package, type: string): PayableOrder => {
  const payment = transactions?.[0];
  const total = payment?.amount ?? 0;
  const reward = payment?.reward_amount ?? 0;
  const state = states(payment?.status, payment?.confirmed_payment);
  return {
    paymentId: payment?.id ?? '',
    content: order.prefix_package_id ?? '',
    code: order.package_id ?? '',
    productName: type === 're' ? (order.offer?.property?.name ?? '') : 'common.flexible_saving',
    total,
    reward,
    due: total - reward,
    createdAt: payment?.created_at ?? undefined,
    ...state,
    isCancelled: state.isCancelled || isOver(order.status),
  };
};

const fromTermTransaction = ({ account, ...payment }: TermTransaction): PayableOrder => {
  const due = payment.amount ?? 0;
  const reward = payment.rewardAmount ?? 0;
  return {
    paymentId: payment.pid ?? '',
    content: account?.memo ?? '',
    code: account?.code ?? '',
    productName: account?.product?.name ?? '',
    total: payment.originalAmount ?? due + reward,
    reward,
    due,
    createdAt: payment.createdAt ?? undefined,
    ...states(payment.status, payment.paymentConfirmed),
  };
};

const fromGroupDeposit = ({ account, ...payment }: GroupDeposit): PayableOrder => {
  const due = payment.amount ?? 0;
  const reward = payment.rewardAmount ?? 0;
  return {
    paymentId: payment.pid ?? '',
    content: account?.memo ?? '',
    code: account?.code ?? '',
    productName: account?.group?.campaign?.name ?? '',
    total: due + reward,
    reward,
    due,
    createdAt: payment.createdAt ?? undefined,
    ...states(payment.status, payment.paymentConfirmed),
  };
};

const fromFundOrder = ({ asset, ...order }: FundOrder): PayableOrder => {
  const total = order.total_amount ?? 0;
  const reward = order.reward_amount ?? 0;
  return {
    paymentId: order.id ?? '',
    content: order.prefix_code ?? '',
    code: order.code ?? '',
    productName: asset?.code ?? '',
    total,
    reward,
    due: total - reward,
    createdAt: order.created_at ?? undefined,
    // It is paid days before it has its units.
    ...states(order.approved_at ? 'success' : order.status, order.confirmed_payment),
  };
};

/**
 * Paid savings wait for the service contract as "pending", and so may orders that nobody has paid: only then is there
 * nothing that waits.
 */
const withContract = async (order: PayableOrder, status?: string | null): Promise<PayableOrder> => {
  if (status !== 'pending') return order;
  const { data } = await client.query({ query: GET_TOTAL_PENDING_SIGN_CONTRACT_SAVINGS });
  const waiting = data?.total_pending_sign_contract_savings?.total_amount ?? 0;
  return waiting > 0 && waiting >= order.due ? { ...order, isUnsigned: true, isDeclared: true } : order;
};

const readOrder = async ({ id, type }: OrderReference): Promise<PayableOrder | undefined> => {
  if (type === 'ts') {
    const { data } = await client.query({ query: TS_TRANSACTION, variables: { pid: id } });
    const payment = data?.ts_transaction;
    return payment ? withContract(fromTermTransaction(payment), payment.status) : undefined;
  }
  if (type === 'gs') {
    const { data } = await client.query({ query: GS_TRANSACTION, variables: { pid: id } });
    const payment = data?.gs_transaction;
    return payment ? withContract(fromGroupDeposit(payment), payment.status) : undefined;
  }
  if (type === 'mf') {
    const { data } = await client.query({ query: BUY_ORDER, variables: { id } });
    return data?.buy_order ? fromFundOrder(data.buy_order) : undefined;
  }
  const { data } = await client.query({ query: INVESTMENT_PACKAGE, variables: { id } });
  const order = data?.investment_package;
  return order ? withContract(fromPackage(order, type), order.transactions?.[0]?.status) : undefined;
};

/**
 * Reads an order when its payment screen opens, and again on `retry`; a refusal of the server is told. `follow` reads it
 * anew without a word.
 */
export const usePayableOrder = ({ id, type }: OrderReference) => {
  const { known, ask } = useReading<PayableOrder>('first');
  const follow = useCallback(
    () => ask<Answer<PayableOrder>>(async () => ({ data: await readOrder({ id, type }) }), { about: id }),
    [ask, id, type],
  );
  const retry = useCallback(async () => {
    const { answer, isNewest } = await follow();
    if (isNewest) showApiError(answer.error);
  }, [follow]);
  useEffect(() => void retry(), [retry]);
  return { order: dataIn(known(), id), isLoading: stateIn(known(), id) === 'loading', retry, follow };
};

/** The order of a payment screen, which sees the money arrive: nobody is asked for it again. */
export const useFollowedOrder = (reference: OrderReference) => {
  const { follow, ...read } = usePayableOrder(reference);
  const { order } = read;
  useWhile(!!order && !order.isDone && !order.isCancelled, follow);
  return read;
};
