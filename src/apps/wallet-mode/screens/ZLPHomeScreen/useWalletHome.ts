import { useState } from 'react';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { PENDING, PRODUCT_TYPES, useAccounts, useSchemes, useTransactions } from '../../api/savings';
import { useWalletUser } from '../../logic/useWalletUser';

const LATEST = { limit: 3, productTypes: PRODUCT_TYPES };

/** All that the home shows. What could not be read anew stands as it was read before. */
export const useWalletHome = () => {
  const offer = useSchemes();
  const { getUser, user } = useWalletUser();
  const { getAccounts, accounts, portfolio } = useAccounts();
  const pending = useTransactions();
  const latest = useTransactions();
  const [areWaysRead, setAreWaysRead] = useState(false);

  const readWays = async () => {
    const answers = await Promise.all([offer.fetchData(), getUser()]);
    setAreWaysRead(true);
    return answers.every(Boolean);
  };
  const visit = useFocusedRead(async () => {
    const answers = await Promise.all([
      readWays(),
      getAccounts({ params: { statuses: ['ACTIVE'] } }),
      pending.fetchData(PENDING),
      latest.fetchData(LATEST),
    ]);
    return answers.every(Boolean) || undefined;
  });
  useWhile(pending.data.length > 0, visit.retry);

  const { state, refreshing, refresh, retry } = visit;
  // What has come is shown, whatever else has failed. Before the ways in and out nobody knows what is in the way of money.
  const holdings =
    areWaysRead && accounts
      ? {
          user,
          accounts,
          totalBalance: portfolio.totalBalance,
          scheme: offer.scheme,
          isOfferRead: offer.state === 'read',
        }
      : undefined;
  return {
    state,
    refreshing,
    refresh,
    retry,
    holdings,
    pendingQuantity: pending.data.length,
    latest: { transactions: latest.data, state: latest.state },
  };
};

export type Holdings = NonNullable<ReturnType<typeof useWalletHome>['holdings']>;
