import { useState } from 'react';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { answerInTime } from '@/core/utils';
import { PENDING, PRODUCT_TYPES, useAccounts, useSchemes, useTransactions } from '../../api/savings';
import { useWalletUser } from '../../logic/useWalletUser';

const LATEST = { limit: 3, productTypes: PRODUCT_TYPES };

/** All that the home shows, each as it comes. What could not be read anew stands as it was read before. */
export const useWalletHome = () => {
  const offer = useSchemes();
  const { getUser, user } = useWalletUser();
  const { getAccounts, accounts, portfolio, state } = useAccounts();
  const pending = useTransactions();
  const latest = useTransactions();
  /** Before the ways in and out nobody knows what is in the way of money; but nobody waits for a silent server. */
  const [areWaysRead, setAreWaysRead] = useState(false);

  const { refreshing, refresh, retry } = useFocusedRead(async () => {
    const ways = Promise.all([
      offer.fetchData(),
      getUser(),
      getAccounts({ params: { statuses: ['ACTIVE'] } }),
    ]);
    void answerInTime(() => ways).then(() => setAreWaysRead(true));
    const transactions = [pending.fetchData(PENDING), latest.fetchData(LATEST)];
    const answers = [...(await ways), ...(await Promise.all(transactions))];
    return answers.every(Boolean) || undefined;
  });
  useWhile(pending.data.length > 0, retry);

  return {
    refreshing,
    refresh,
    retry,
    state,
    areWaysRead,
    holdings: {
      user,
      accounts,
      totalBalance: accounts && portfolio.totalBalance,
      scheme: offer.scheme,
      isOfferRead: offer.state === 'read',
    },
    /** What is missing beside the accounts and the latest transactions, which say so themselves. */
    unread: {
      offer: areWaysRead && offer.state !== 'read',
      user: areWaysRead && !user,
      pending: pending.state === 'failed' && latest.state !== 'failed',
    },
    pendingQuantity: pending.data.length,
    latest: { transactions: latest.data, state: latest.state },
  };
};

export type Holdings = ReturnType<typeof useWalletHome>['holdings'];
