import { useMemo } from 'react';
import { FRSAccountStatus, ST_PARTNER_MAIN_ACCOUNT_STATUS, StockAccount } from '@/core/constants/stock';
import { useCheckFRSAccessible, useCheckRodizoAccessible } from '@/core/hooks';
import { useAppSelector } from '@/core/state';

/** How the customer's accounts stand, as far as the portfolio is concerned. */
export const useStockAccounts = () => {
  const isOwnAccessible = useCheckFRSAccessible();
  const isPartnerAccessible = useCheckRodizoAccessible();
  const ownStatus = useAppSelector(({ stock }) => stock.frsAccount.status);
  const isEnabledFRS = useAppSelector(({ stock }) => stock.isEnabledFRS);
  const partner = useAppSelector(({ stock }) => stock.rodizoAccount);
  return useMemo(() => {
    const isLinked = isPartnerAccessible && !!partner?.custody_code;
    return {
      isOwnAccessible,
      isPartnerAccessible,
      hasOwn: !!ownStatus,
      /** It holds money and shares that count. */
      isOwnActive: isEnabledFRS && ownStatus === FRSAccountStatus.APPROVED,
      canOpenOwn: isEnabledFRS && isOwnAccessible && !ownStatus,
      isPartnerLinked: isLinked,
      isPartnerApproved: partner?.status === ST_PARTNER_MAIN_ACCOUNT_STATUS.APPROVED,
      needsPartnerLogin: isLinked && !!partner.tokenExpired,
    };
  }, [isOwnAccessible, isPartnerAccessible, ownStatus, isEnabledFRS, partner]);
};

export const OWN_ACCOUNT = { id: 'mavelo', type: StockAccount.FRS } as const;
