import { useCallback, useState } from 'react';
import { updateFSTotalPendingTransaction } from '@/apps/flexible-saving/state';
import { updateTSTotalPendingTransaction } from '@/apps/term-saving/state';
import { appGraphql, client } from '../graphql';
import { usePaginatedList } from '../hooks';
import { store } from '../state';

export const GET_PENDING_TS_TRANSACTIONS = appGraphql(`
  query ts_transactions($input: TermSavingTransactionsInput) {
    ts_transactions(input: $input) {
      total
      docs {
        pid
        amount
        rewardAmount
        createdAt
        confirmed_payment
        account {
          pid
          product {
            pid
            name
            matureInterestRate {
              interestRate
              duration
            }
          }
        }
      }
    }
  }
`);

const GET_PENDING_FS_ORDERS = appGraphql(`
  query pending_order($page: Int, $limit: Int) {
    pending_order(input: { page: $page, limit: $limit, filter: { transaction_type: "SAVINGS" } }) {
      total
      docs {
        ... on TransactionResult {
          id
          amount
          reward_amount
          created_at
          investment_package {
            id
            offer {
              interest_rate
              net_interest_rate
            }
          }
        }
      }
    }
  }
`);

const COUNT_TS_PENDING = appGraphql(`
  query {
    ts_transactions(input: { page: 1, limit: 1, status: "new", type: "outcome" }) {
      total
    }
  }
`);

const COUNT_FS_PENDING = appGraphql(`
  query {
    pending_order(input: { page: 1, limit: 1, filter: { transaction_type: "SAVINGS" } }) {
      total
    }
  }
`);

interface TSListOptions {
  limit?: number;
  status?: string;
  type?: string;
}

const keepTSCount = (total = 0) => {
  store.dispatch(updateTSTotalPendingTransaction(total));
  return total;
};
const keepFSCount = (total = 0) => {
  store.dispatch(updateFSTotalPendingTransaction(total));
  return total;
};

/** The customer's term purchases, by default the unpaid ones. */
export const useTSTransactions = ({ limit = 5, status = 'new', type }: TSListOptions = {}) =>
  usePaginatedList(GET_PENDING_TS_TRANSACTIONS, {
    limit,
    parseVariables: (page, count) => ({ input: { page, limit: count, status, type } }),
    parseData: ({ ts_transactions }) => ({
      docs: ts_transactions?.docs ?? [],
      total: ts_transactions?.total ?? 0,
    }),
    onCompleted: ({ ts_transactions }) => keepTSCount(ts_transactions?.total ?? 0),
  });

/** The customer's unpaid flexible deposits. */
export const useFSTransactions = ({ limit = 10 }: { limit?: number } = {}) =>
  usePaginatedList(GET_PENDING_FS_ORDERS, {
    limit,
    parseVariables: (page, count) => ({ page, limit: count }),
    parseData: ({ pending_order }) => ({
      docs: (pending_order?.docs ?? []).flatMap((order) => ('id' in order ? [order] : [])),
      total: pending_order?.total ?? 0,
    }),
    onCompleted: ({ pending_order }) => keepFSCount(pending_order?.total ?? 0),
  });

const countTS = async () => {
  const { data } = await client.query({ query: COUNT_TS_PENDING });
  return data?.ts_transactions?.total ?? 0;
};
const countFS = async () => {
  const { data } = await client.query({ query: COUNT_FS_PENDING });
  return data?.pending_order?.total ?? 0;
};

/** Counts the customer's unpaid savings orders anew; a count that fails is taken as none. */
export const useSavingTotalPendingTransaction = () => {
  const [loading, setLoading] = useState(false);
  const getTotalSavingPendingTransaction = useCallback(async () => {
    setLoading(true);
    const [ts, fs] = await Promise.all([countTS().catch(() => 0), countFS().catch(() => 0)]);
    setLoading(false);
    return keepTSCount(ts) + keepFSCount(fs);
  }, []);
  return { getTotalSavingPendingTransaction, loading };
};
