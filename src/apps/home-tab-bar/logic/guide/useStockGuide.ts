import { useState } from 'react';
import { useCheckRodizoAccessible, useMissing } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { isAccountLinked, partnerAccountOf, useRodizoAssets, useStockAccountStatus } from '@/core/stock';
import { answerInTime } from '@/core/utils';
import { toSubAccountOption } from '@/libs/ui';
import { useGuideReload } from './steps';

/** How far the customer is on the way to a first stock at the partner. */
export const useStockGuide = () => {
  const isAccessible = useCheckRodizoAccessible();
  const account = useAppSelector(({ stock }) => stock.rodizoAccount);
  const state = useAppSelector(({ stock }) => partnerAccountOf(stock));
  const { fetchRodizo } = useStockAccountStatus();
  const { fetchData, isRead, listAccount, totalOverview } = useRodizoAssets();
  const [isLoading, setIsLoading] = useState(false);

  const load = async () => {
    if (!isAccessible) return;
    setIsLoading(true);
    await answerInTime<unknown>(() => Promise.all([fetchRodizo(), fetchData()]));
    setIsLoading(false);
  };
  useGuideReload(load, isLoading);
  const isUnknown = isAccessible && state === 'unknown';
  useMissing(isUnknown, fetchRodizo);

  const hasAccount = isAccountLinked(state);
  return {
    isLoading,
    /** Nobody has told whether there is an account. */
    isUnknown,
    retry: () => void load(),
    status: account?.status,
    custodyCode: account?.custody_code ?? '',
    hasAccount,
    hasMoney: totalOverview.totalMoney > 0,
    /** Nothing while it isn't known. */
    totalMoney: isRead || !hasAccount ? totalOverview.totalMoney : undefined,
    accounts: hasAccount ? listAccount.map(toSubAccountOption) : [],
  };
};
