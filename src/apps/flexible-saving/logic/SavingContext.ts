import { createContext, useCallback, useContext, useEffect, useState } from 'react';
import { getSavingPortfolio } from '@/core/portfolio';
import { getFSRemainingAmount } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useGetDistributedPackages } from '../api/packages';
import { useGetTotalReceivedProfit } from '../api/profit';
import { useLocalReceivedProfit, useLocalTotalSaving } from './localTotals';

export const useSavingDetail = () => ({
  ...useGetTotalReceivedProfit(),
  ...useGetDistributedPackages(),
  ...useLocalReceivedProfit(),
  ...useLocalTotalSaving(),
});

/** The figures need this long to roll, in ms. */
const ROLLING = 1000;

/**
 * What the overview shows. Profit that has come since the customer last looked is news: it is announced, the figures
 * then roll from what the customer last saw, and the new ones are kept for the next visit.
 */
export const useOverview = () => {
  const detail = useSavingDetail();
  const { totalReceivedProfit, localTotalReceivedProfit, localTotalSaving } = detail;
  const { setLocalTotalReceivedProfit, setLocalTotalSaving } = detail;
  const balance = useAppSelector(({ portfolio }) => portfolio?.savings_balance ?? undefined);
  const [triggerAnimation, setTriggerAnimation] = useState(false);
  const [isTold, setIsTold] = useState(false);
  const [isLoading, setIsLoading] = useState(true);

  const isRead = localTotalReceivedProfit !== undefined && localTotalSaving !== undefined;
  const hasNews =
    !!totalReceivedProfit &&
    typeof localTotalReceivedProfit === 'number' &&
    localTotalReceivedProfit !== totalReceivedProfit;

  useEffect(() => {
    if (!isRead || hasNews) return;
    if (totalReceivedProfit && localTotalReceivedProfit === null) {
      setLocalTotalReceivedProfit(totalReceivedProfit);
    }
    if (balance !== localTotalSaving) setLocalTotalSaving(balance);
  }, [
    isRead,
    hasNews,
    totalReceivedProfit,
    localTotalReceivedProfit,
    balance,
    localTotalSaving,
    setLocalTotalReceivedProfit,
    setLocalTotalSaving,
  ]);

  const { getDistributedPackages, getTotalReceivedProfit } = detail;
  const { fetchLocalTotalSaving, fetchLocalTotalReceivedProfit } = detail;
  const load = useCallback(async () => {
    setIsLoading(true);
    void getDistributedPackages();
    void getTotalReceivedProfit();
    void getFSRemainingAmount();
    await getSavingPortfolio();
    await fetchLocalTotalSaving();
    await fetchLocalTotalReceivedProfit();
    setIsLoading(false);
  }, [getDistributedPackages, getTotalReceivedProfit, fetchLocalTotalSaving, fetchLocalTotalReceivedProfit]);

  const closeNews = () => {
    setIsTold(true);
    setTriggerAnimation(true);
    setTimeout(() => {
      setLocalTotalReceivedProfit(totalReceivedProfit);
      setIsTold(false);
    }, ROLLING);
  };

  const { distributedPackages: groups } = detail;
  return {
    ...detail,
    /** Until they are loaded, there may be some. */
    hasPackages: !groups || groups.some(({ pkgs }) => !!pkgs?.length),
    balance,
    isLoading,
    triggerAnimation,
    load,
    /** Profit that the customer does not know of yet. */
    difference: hasNews && !isTold ? totalReceivedProfit - localTotalReceivedProfit : 0,
    closeNews,
  };
};

export type SavingOverview = ReturnType<typeof useOverview>;

export const SavingContext = createContext<SavingOverview | undefined>(undefined);

export const useSavingContext = () => {
  const overview = useContext(SavingContext);
  if (!overview) throw new Error('no overview of the flexible savings around this');
  return overview;
};
