import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { usePaginatedList } from '@/core/hooks';
import { getSavingPortfolio } from '@/core/portfolio';
import { TS_ACCOUNT_STATUS, useSavings } from '@/core/savings';
import { GET_TS_ACCOUNTS_OVERVIEW } from '../../api/accounts';

/** The running accounts and the products on sale, read anew on every visit. */
export const useAccounts = () => {
  const { loadProductList } = useSavings();
  const pages = usePaginatedList(GET_TS_ACCOUNTS_OVERVIEW, {
    parseVariables: (page, limit) => ({ input: { page, limit, status: TS_ACCOUNT_STATUS.ACTIVE } }),
    parseData: ({ ts_accounts }) => ({ docs: ts_accounts?.docs ?? [], total: ts_accounts?.total ?? 0 }),
  });
  const { refresh, loadFirstTime } = pages;
  const isOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      void loadProductList();
      // The list loads by itself when it opens.
      if (isOpened.current) void refresh();
      isOpened.current = true;
    }, [loadProductList, refresh]),
  );
  return {
    ...pages,
    pullDown: () => {
      void getSavingPortfolio();
      void refresh();
    },
    retry: () => void loadFirstTime(),
  };
};
