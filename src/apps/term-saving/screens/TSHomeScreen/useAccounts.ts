import { usePaginatedList, useVisits, useWhile } from '@/core/hooks';
import { renewSavingPortfolio } from '@/core/portfolio';
import { TS_ACCOUNT_STATUS, useSavings } from '@/core/savings';
import { GET_TS_ACCOUNTS_OVERVIEW } from '../../api/accounts';

/** The running accounts and the products on sale, read anew on every visit, and as long as a withdrawal is under way. */
export const useAccounts = () => {
  const { loadProductList } = useSavings();
  const pages = usePaginatedList(GET_TS_ACCOUNTS_OVERVIEW, {
    parseVariables: (page, limit) => ({ input: { page, limit, status: TS_ACCOUNT_STATUS.ACTIVE } }),
    parseData: ({ ts_accounts }) => ts_accounts,
  });
  useVisits(loadProductList);
  useWhile(!!pages.data?.docs.some(({ hasPendingWithdraw }) => hasPendingWithdraw), async () => {
    await pages.renew();
    // Read last, the total knows of every withdrawal that the list has seen arrive.
    await renewSavingPortfolio();
  });
  return pages;
};
