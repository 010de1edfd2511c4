import { useCallback } from 'react';
import { updateFundPartner, initFundPartner } from '@/core/funds';
import { useVisits } from '@/core/hooks';
import { checkReKyc } from '@/core/kyc';
import { initNotifications } from '@/core/notifications';
import { getSavingsAccountBalance, getSavingsKafiAccountInfo } from '@/core/partner-savings';
import { initPortfolio } from '@/core/portfolio';
import { isKycPending, useReadReward } from '@/core/session';
import { store, useAppSelector } from '@/core/state';
import { initCustomerTier } from '@/core/tier';
import { initUserInvestedStatus, useRefreshMe } from '@/core/user';
import { useLatest } from '@/core/utils';
import { useHomeRefresh } from '../../logic/useHomeRefresh';
import { useMissingAmounts } from '../../logic/useMissingAmounts';
import { useReadAnew } from '../../logic/useReadAnew';

/** The sign-in asks in which products the customer has invested. Unless that was answered, the home does. */
const readMissingStatus = () => {
  if (store.getState().user?.invested_status?.real_estate === undefined) void initUserInvestedStatus();
};

/** What the home shows, and when it reads it anew: on every visit and on a pull. */
export const useDefaultHome = () => {
  const refreshMe = useRefreshMe();
  const refetchReward = useReadReward();

  const visit = useLatest(() => {
    void refreshMe();
    readMissingStatus();
    // The home asks for what the profile still lacks.
    void isKycPending();
    void getSavingsAccountBalance();
    void updateFundPartner();
    void checkReKyc();
    // At the sign-in the company's messages may not know yet who reads them.
    initNotifications();
  });
  useVisits(useCallback(() => visit.current(), [visit]));
  useReadAnew(() => {
    void initUserInvestedStatus();
    void initPortfolio();
    void getSavingsKafiAccountInfo({ withPortfolio: true });
  });

  useMissingAmounts();

  const refresh = useHomeRefresh(async () => {
    readMissingStatus();
    void initFundPartner();
    void initCustomerTier();
    void checkReKyc();
    void refetchReward();
    void getSavingsAccountBalance();
    void getSavingsKafiAccountInfo({ withPortfolio: true });
    await refreshMe();
    await initPortfolio();
  });

  return {
    ...refresh,
    isInvested: useAppSelector((state) => state.user?.status === 'invested'),
    isHideKafiProduct: useAppSelector((state) => state.savingKafiPartner.hiddenFeatureFlag),
  };
};
