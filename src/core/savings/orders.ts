import { Platform } from 'react-native';
import { client, sendOnce, type ApiError, type Once, type ResultOf } from '../graphql';
import { initCustomerTier } from '../tier';
import { inDong } from '../utils';
import { SAVING_PAYMENT_METHODS, type SavingPaymentMethod } from './constants';
import {
  CREATE_FS_ACCOUNT,
  CREATE_TS_ACCOUNT,
  PLACED_FS_ACCOUNTS,
  PLACED_TS_ACCOUNTS,
} from './orderDocuments';

const YEAR = 365;

/** An unpaid savings order, flexible or with a term, in one form. Amounts are whole dong. */
export interface CreatedSavingAccount {
  id: string;
  account_id: string;
  prefix_account_id: string;
  name: string;
  latest_transaction: {
    /** What the payment screens of a term order take. */
    id: string;
    /** The whole order, the reward included. */
    amount: number;
    reward_amount: number;
    confirmed_payment: boolean;
    created_at: string;
  };
  product: { id: string; interest_rate: number; duration: number };
  status?: string;
  paymentMethod: string;
}

export interface NewSavingAccount {
  productPid?: string;
  /** "fs" is flexible; every other value has a term. */
  productType?: string;
  amount: number;
  rewardAmount: number;
  /** This and what follows count for term savings only. */
  paymentMethod?: SavingPaymentMethod;
  settlementType?: string;
  settlementProductPid?: string;
}

export interface SavingAccountAnswer {
  account: CreatedSavingAccount | null;
  /** Why the server refused. Without an account and a refusal nobody knows whether there is an order now. */
  error?: ApiError;
  /** Asks the server once more whether there is one. */
  findAccount?: () => Promise<CreatedSavingAccount | undefined>;
}

type Package = NonNullable<ResultOf<typeof CREATE_FS_ACCOUNT>['create_package']>;
type TermTransaction = NonNullable<ResultOf<typeof CREATE_TS_ACCOUNT>['create_ts_account']>;

const fromPackage = ({ latest_transaction: payment, offer, ...order }: Package): CreatedSavingAccount => ({
  id: order.id ?? '',
  account_id: order.package_id ?? '',
  prefix_account_id: order.prefix_package_id ?? '',
  name: '',
  latest_transaction: {
    id: payment?.id ?? '',
    amount: payment?.amount ?? 0,
    reward_amount: payment?.reward_amount ?? 0,
    confirmed_payment: !!payment?.confirmed_payment,
    created_at: payment?.created_at ?? '',
  },
  product: { id: offer?.id ?? '', interest_rate: offer?.interest_rate ?? 0, duration: YEAR },
  paymentMethod: SAVING_PAYMENT_METHODS.BANK_TRANSFER,
});

const fromTermTransaction = ({ account, ...payment }: TermTransaction): CreatedSavingAccount => {
  const rewardAmount = payment.rewardAmount ?? 0;
  const product = account?.product;
  return {
    id: account?.pid ?? '',
    account_id: account?.memo ?? '',
    prefix_account_id: account?.pid ?? '',
    name: product?.name ?? '',
    latest_transaction: {
      id: payment.pid ?? '',
      amount: (payment.amount ?? 0) + rewardAmount,
      reward_amount: rewardAmount,
      confirmed_payment: payment.status !== 'new',
      created_at: payment.createdAt ?? '',
    },
    product: {
      id: product?.pid ?? '',
      interest_rate: product?.matureInterestRate?.interestRate ?? 0,
      duration: product?.matureInterestRate?.duration ?? 0,
    },
    status: payment.status ?? undefined,
    paymentMethod: payment.paymentMethod ?? '',
  };
};

/** Whether an order is the one that was wished for. It may have used the reward up, so that the next try has none. */
const isAsWished = (
  { product, latest_transaction: payment }: CreatedSavingAccount,
  { productPid, amount }: NewSavingAccount,
) => product.id === productPid && payment.amount === amount;

/** How it is paid may differ with the next try, and what happens at its end can still be changed. */
const once = ({ amount }: NewSavingAccount): Once<CreatedSavingAccount> => ({
  idsOf: ({ latest_transaction }) => [latest_transaction.id],
  beside: [
    'use_reward',
    'use_reward_amount',
    'rewardAmount',
    'paymentMethod',
    'settlementType',
    'settlementProductPid',
  ],
  again: { kind: 'deposit', what: inDong(amount) },
});

const packageInput = ({ productPid = '', amount, rewardAmount }: NewSavingAccount) => ({
  platform: Platform.OS,
  is_multiple_savings: true,
  offer: productPid,
  saving_amount: amount,
  use_reward: rewardAmount > 0,
  use_reward_amount: rewardAmount,
});

const termInput = ({ productPid = '', ...order }: NewSavingAccount) => ({
  amount: order.amount,
  paymentMethod: order.paymentMethod,
  platform: Platform.OS,
  productPid,
  rewardAmount: order.rewardAmount,
  settlementType: order.settlementType,
  settlementProductPid: order.settlementProductPid,
});

const placeDeposit = (order: NewSavingAccount) =>
  sendOnce(
    async (context) => {
      const variables = { input: packageInput(order) };
      const { data } = await client.mutate({ mutation: CREATE_FS_ACCOUNT, variables, context });
      return data?.create_package && fromPackage(data.create_package);
    },
    async (isNew) => {
      const variables = { input: { page: 1, limit: 5, filter: { transaction_type: 'SAVINGS' } } };
      const { data } = await client.query({ query: PLACED_FS_ACCOUNTS, variables });
      const placed = data?.pending_order?.docs?.flatMap((one) =>
        'investment_package' in one && one.investment_package ? fromPackage(one.investment_package) : [],
      );
      return placed?.find(
        (one) =>
          isAsWished(one, order) && isNew(one.latest_transaction.created_at, one.latest_transaction.id),
      );
    },
    once(order),
  );

const placeTerm = (order: NewSavingAccount) =>
  sendOnce(
    async (context) => {
      const variables = { input: termInput(order) };
      const { data } = await client.mutate({ mutation: CREATE_TS_ACCOUNT, variables, context });
      return data?.create_ts_account && fromTermTransaction(data.create_ts_account);
    },
    async (isNew) => {
      const variables = { input: { page: 1, limit: 5, type: 'outcome' } };
      const { data } = await client.query({ query: PLACED_TS_ACCOUNTS, variables });
      const placed = data?.ts_transactions?.docs?.map(fromTermTransaction);
      return placed?.find(
        (one) =>
          isAsWished(one, order) && isNew(one.latest_transaction.created_at, one.latest_transaction.id),
      );
    },
    once(order),
  );

export const createSavingAccount = async (order: NewSavingAccount): Promise<SavingAccountAnswer> => {
  if (!order.productPid) return { account: null };
  const { answer, refusal, findOut } = await (order.productType === 'fs'
    ? placeDeposit(order)
    : placeTerm(order));
  // A month's end may have changed the customer's rank, and its offers with it.
  if (refusal?.graphQLErrors?.[0]?.message === 'product_not_found') await initCustomerTier();
  return { account: answer ?? null, error: refusal, findAccount: findOut };
};

/** Creates an unpaid order for either kind of savings; it never rejects. */
export const useCreateSavingAccount = () => ({ createSavingAccount });
