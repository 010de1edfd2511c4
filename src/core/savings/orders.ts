import { useCallback } from 'react';
import { Platform } from 'react-native';
import { sentOnce, useWMutation, type ApiError, type ResultOf } from '../graphql';
import { SAVING_PAYMENT_METHODS, type SavingPaymentMethod } from './constants';
import { CREATE_FS_ACCOUNT, CREATE_TS_ACCOUNT } from './orderDocuments';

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
  /** Carries `graphQLErrors` when the server refused; without them nobody knows whether there is an order now. */
  error?: ApiError;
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

/** Creates an unpaid order for either kind of savings; it never rejects. */
export const useCreateSavingAccount = () => {
  const [createPackage] = useWMutation(CREATE_FS_ACCOUNT);
  const [createTermAccount] = useWMutation(CREATE_TS_ACCOUNT);

  const createSavingAccount = useCallback(
    async (order: NewSavingAccount): Promise<SavingAccountAnswer> => {
      if (!order.productPid) return { account: null };
      try {
        if (order.productType === 'fs') {
          const { data } = await createPackage({
            variables: { input: packageInput(order) },
            context: sentOnce(),
          });
          return { account: data?.create_package ? fromPackage(data.create_package) : null };
        }
        const { data } = await createTermAccount({
          variables: { input: termInput(order) },
          context: sentOnce(),
        });
        return { account: data?.create_ts_account ? fromTermTransaction(data.create_ts_account) : null };
      } catch (error) {
        return { account: null, error: error as ApiError };
      }
    },
    [createPackage, createTermAccount],
  );
  return { createSavingAccount };
};
