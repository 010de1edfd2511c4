import { useCallback } from 'react';
import { useRefreshing, useVisits } from '@/core/hooks';
import { useTotalInsurancePolicy } from '@/core/insurance';
import { getSavingsKafiAccountInfo } from '@/core/partner-savings';
import { initPortfolio, usePortfolioTotalBalance, useWSAccountInfo } from '@/core/portfolio';
import { useUserRewardBalance } from '@/core/session';
import { useAppSelector } from '@/core/state';
import { initCustomerTier } from '@/core/tier';
import { initUserInvestedStatus } from '@/core/user';
import { useLatest } from '@/core/utils';
import { useContractOwed } from '../../logic/useContractOwed';
import { useMissingAmounts } from '../../logic/useMissingAmounts';
import { usePortfolioPendingOrder } from '../../logic/usePortfolioPendingOrder';
import { usePortfolioLines } from './usePortfolioLines';

/** What the portfolio tab shows. Everything is read anew on each visit and on a pull. */
export const usePortfolioTab = () => {
  const { totalInsurancePolicy, isKnown, fetchTotalInsurancePolicy } = useTotalInsurancePolicy();
  const { rewardBalance, refetchRewardBalance } = useUserRewardBalance();
  const { accountInfo, getWSAccountInfo } = useWSAccountInfo();
  const orders = usePortfolioPendingOrder();
  const { confirmedOrders, pendingOrders, getPortfolioPendingTransactions } = orders;

  const latest = useLatest(async () => {
    void initUserInvestedStatus();
    void initCustomerTier();
    await initPortfolio();
    void fetchTotalInsurancePolicy();
    getPortfolioPendingTransactions();
    void refetchRewardBalance();
    void getWSAccountInfo();
    void getSavingsKafiAccountInfo({ withPortfolio: true });
  });
  const load = useCallback(() => latest.current(), [latest]);
  useVisits(load);
  useMissingAmounts();
  const { refreshing, handleRefreshing } = useRefreshing({ onRefreshing: load });

  const policies = isKnown ? totalInsurancePolicy : undefined;
  const brokerBalance = accountInfo?.total_account_balance ?? 0;
  const lines = usePortfolioLines({ rewardBalance, brokerBalance, policies });
  const isContractOwed = useContractOwed(refreshing);
  const isInvested = useAppSelector((state) => state.user?.status === 'invested');
  const hasBalance = usePortfolioTotalBalance() !== 0;
  const hasOrders = confirmedOrders.length + pendingOrders.length > 0;
  return {
    /** Whether there is anything to show. Paid savings that wait for the contract are in no balance yet. */
    holdsSomething: isInvested || hasBalance || hasOrders || totalInsurancePolicy !== 0 || isContractOwed,
    isContractOwed,
    lines,
    policies,
    confirmedOrders,
    pendingOrders,
    hasExpiredOrders: orders.hasExpiredOrders,
    areOrdersUnread: orders.isIncomplete,
    readOrders: getPortfolioPendingTransactions,
    refreshing,
    handleRefreshing,
  };
};
