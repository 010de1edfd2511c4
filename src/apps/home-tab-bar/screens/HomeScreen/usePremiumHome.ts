import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { updateFundPartner, initFundPartner, readFundPartner } from '@/core/funds';
import { useVisits } from '@/core/hooks';
import { checkReKyc } from '@/core/kyc';
import { initNotifications } from '@/core/notifications';
import { getSavingsKafiAccountInfo } from '@/core/partner-savings';
import { initPortfolio } from '@/core/portfolio';
import { getSystemMaintenance } from '@/core/system';
import { initCustomerTier } from '@/core/tier';
import { useRefreshMe } from '@/core/user';
import { useLatest } from '@/core/utils';
import { useLogVisitHomepage } from '../../logic/events';
import { useHomeRefresh } from '../../logic/useHomeRefresh';
import { useMissingAmounts } from '../../logic/useMissingAmounts';
import { useReadAnew } from '../../logic/useReadAnew';

/** When the premium home reads its data anew: on every visit and on a pull. */
export const usePremiumHome = () => {
  const refreshMe = useRefreshMe();
  const logVisitHomepage = useLogVisitHomepage();

  const visit = useLatest(() => {
    void refreshMe();
    void checkReKyc();
    // At the sign-in the company's messages may not know yet who reads them.
    initNotifications();
    void getSystemMaintenance();
    void updateFundPartner();
  });
  useVisits(useCallback(() => visit.current(), [visit]));
  // A push or a returned connection has all of this read anew, but nobody has come.
  useFocusEffect(logVisitHomepage);
  useReadAnew(() => {
    void initPortfolio();
    void initCustomerTier();
    void readFundPartner();
    void getSavingsKafiAccountInfo({ withPortfolio: true });
  });

  useMissingAmounts();

  return useHomeRefresh(async () => {
    void initFundPartner();
    void initCustomerTier();
    void checkReKyc();
    void getSavingsKafiAccountInfo({ withPortfolio: true });
    await refreshMe();
    await initPortfolio();
  });
};
