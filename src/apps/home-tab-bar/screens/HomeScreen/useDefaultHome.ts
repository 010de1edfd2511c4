import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { MF_DC_CODE, useMFPartner } from '@/core/funds';
import { initNotifications } from '@/core/notifications';
import { initPortfolio, useGetKafiAccountBalance } from '@/core/portfolio';
import { useUserRewardBalance } from '@/core/session';
import { store, useAppSelector } from '@/core/state';
import { initCustomerTier } from '@/core/tier';
import { useLatest } from '@/core/utils';
import { useCheckReKyc, useRefreshMe } from '../../api/home';
import { useHomeRefresh } from '../../logic/useHomeRefresh';

/** What the home shows, and when it reads it anew: on every visit and on a pull. */
export const useDefaultHome = () => {
  const refreshMe = useRefreshMe();
  const checkReKyc = useCheckReKyc();
  const { refetchRewardBalance } = useUserRewardBalance();
  const { getMFPartner } = useMFPartner();
  const { getSavingsAccountBalance } = useGetKafiAccountBalance();

  const visit = useLatest(() => {
    void refreshMe();
    void refetchRewardBalance();
    void initPortfolio();
    void checkReKyc();
    initNotifications();
  });
  useFocusEffect(useCallback(() => visit.current(), [visit]));

  const refresh = useHomeRefresh(async () => {
    const partner_id = store.getState().savingKafiPartner.partner?.id ?? '';
    void getMFPartner({ variables: { code: MF_DC_CODE } });
    void initCustomerTier();
    void checkReKyc();
    void refetchRewardBalance();
    void getSavingsAccountBalance({ variables: { partner_id } });
    await refreshMe();
    await initPortfolio();
  });

  return {
    ...refresh,
    isInvested: useAppSelector((state) => state.user?.status === 'invested'),
    isHideKafiProduct: useAppSelector((state) => state.savingKafiPartner.hiddenFeatureFlag),
  };
};
