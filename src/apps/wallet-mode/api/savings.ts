import { useCallback } from 'react';
import { inDong } from '@/core/utils';
import { postOnce, useGet } from './calls';
import { zlpApiClient, type CallOptions } from './client';
import {
  PORTFOLIO,
  type AccountsAnswer,
  type DepositBank,
  type DepositOrder,
  type Scheme,
  type WalletTransaction,
  type WalletUser,
  type Withdrawal,
} from './records';

export const PRODUCT_TYPES = ['NFS', 'PFS'];

export const useAccounts = () => {
  const { data, fetchData: getAccounts, ...call } = useGet<AccountsAnswer>('/accounts');
  const getAccountById = useCallback(
    async (accountPid?: string, accountId?: string) =>
      (await getAccounts({ params: { accountPid, accountId } }))?.accounts?.[0],
    [getAccounts],
  );
  const { accounts, ...totals } = data ?? {};
  return {
    ...call,
    accounts: data && (accounts ?? []),
    portfolio: { ...PORTFOLIO, ...totals },
    getAccounts,
    getAccountById,
  };
};

const SCHEMES = { params: { productTypes: PRODUCT_TYPES, status: 'ACTIVE' } };

export const useSchemes = () => {
  const { data, ...call } = useGet<{ schemes?: Scheme[] }>('/schemes', undefined, SCHEMES);
  const schemes = data?.schemes ?? [];
  /** The one that takes deposits. */
  const scheme = schemes.find(({ productType, status }) => productType === 'NFS' && status === 'ACTIVE');
  return { ...call, schemes, scheme };
};

export interface TransactionFilter {
  skip?: number;
  limit?: number;
  fromDate?: string;
  toDate?: string;
  productTypes?: string[];
  status?: string;
  descriptions?: string[];
}

/** Deposits and withdrawals that are not done yet; no more are counted. */
export const PENDING: TransactionFilter = {
  limit: 1000,
  productTypes: PRODUCT_TYPES,
  status: 'PENDING',
  descriptions: ['DEPOSIT', 'WITHDRAW'],
};

const inParams = (filter: TransactionFilter): CallOptions => ({
  params: { skip: 0, limit: 10, productTypes: ['NFS'], ...filter },
});

interface TransactionsAnswer {
  transactions?: WalletTransaction[];
}

export const useTransactions = (pid = '') => {
  const { data, fetchData: fetchList, ...list } = useGet<TransactionsAnswer>('/transactions');
  const detail = useGet<WalletTransaction>(`/transactions/${encodeURIComponent(pid)}`);
  const fetchData = useCallback((filter: TransactionFilter = {}) => fetchList(inParams(filter)), [fetchList]);
  return {
    ...list,
    fetchData,
    data: data?.transactions ?? [],
    transactionDetail: detail.data,
    detailState: detail.state,
    detailLoading: detail.loading,
    detailError: detail.error,
    fetchDetailData: detail.fetchData,
  };
};

export const useUser = () => {
  const { data: user, fetchData: getUser, ...call } = useGet<WalletUser>('/user');
  return { ...call, user, getUser };
};

export const useDepositMetadata = () => {
  const call = useGet<{ minDepositAmount: number; remainingDepositAmount: number }>(
    '/savings/deposit/metadata',
  );
  const { data: metadata, fetchData, ...rest } = call;
  const getData = useCallback((schemePid: string) => fetchData({ params: { schemePid } }), [fetchData]);
  return { ...rest, metadata, getData };
};

export const useWithdrawalMetadata = () => {
  const { fetchData, ...call } = useGet<{ transactionFees?: { transferFeeAmount: number }[] }>(
    '/savings/withdraw/metadata',
  );
  const getWithdrawalMetadata = useCallback(
    (accountPid: string, amount: number) => fetchData({ params: { accountPid, amount } }),
    [fetchData],
  );
  return { ...call, getWithdrawalMetadata };
};

export const useBankDeposit = () => useGet<{ bankDeposit?: DepositBank[] }>('/banks/bank-deposit');

/** The latest transactions of this kind and amount. */
const findLike = async (description: string, amount: number) => {
  const filter = { descriptions: [description], productTypes: PRODUCT_TYPES };
  const { transactions = [] } = await zlpApiClient.get<TransactionsAnswer>('/transactions', inParams(filter));
  return transactions.filter(({ totalAmount }) => totalAmount === amount);
};

/** Orders a deposit, which the customer then pays by a transfer with the order's content. */
export const depositBankTransfer = (schemePid: string, amount: number) =>
  postOnce<DepositOrder>(
    '/savings/deposit/bank-transfer',
    { schemePid, amount },
    {
      lookUp: async (isNew) => {
        const orders = await findLike('DEPOSIT', amount);
        const found = orders.find(({ createdAt, bankMemo }) => bankMemo && isNew(createdAt, bankMemo));
        return found?.bankMemo ? { payment: { amount, bankMemo: found.bankMemo } } : undefined;
      },
      idOf: ({ payment }) => payment?.bankMemo,
      again: { kind: 'deposit', what: inDong(amount) },
    },
  );

export interface WithdrawalWish {
  accountPid: string;
  amount: number;
  accountNumber: string;
}

export const withdrawBankTransfer = (wish: WithdrawalWish, headers: CallOptions['headers']) =>
  postOnce<Withdrawal>(
    '/savings/withdraw/bank-transfer',
    { ...wish },
    {
      headers,
      lookUp: async (isNew) => {
        const withdrawals = await findLike('WITHDRAW', wish.amount);
        const transaction = withdrawals.find(({ createdAt, code, status }) =>
          isNew(createdAt, code, status === 'FAILED'),
        );
        return transaction && { transaction, productType: 'NFS' };
      },
      idOf: ({ transaction }) => transaction?.code,
      again: { kind: 'withdrawal', what: inDong(wish.amount) },
    },
  );
