import { useMemo } from 'react';
import {
  FRSAccountStatus,
  ST_PARTNER_MAIN_ACCOUNT_STATUS,
  StockAccount,
  WSAccountStatus,
} from '@/core/constants/stock';
import { useCheckFRSAccessible, useCheckRodizoAccessible } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import type { PartnerSubAccount } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { toSubAccountOption, type STAccountOption } from '@/libs/ui';

/** How the customer's accounts stand, as far as the portfolio is concerned. */
export const useStockAccounts = () => {
  const isOwnAccessible = useCheckFRSAccessible();
  const isPartnerAccessible = useCheckRodizoAccessible();
  const ownStatus = useAppSelector(({ stock }) => stock.frsAccount.status);
  const isEnabledFRS = useAppSelector(({ stock }) => stock.isEnabledFRS);
  const partner = useAppSelector(({ stock }) => stock.rodizoAccount);
  // An account has its number from its opening on, before it is linked.
  const isApproved = partner?.status === ST_PARTNER_MAIN_ACCOUNT_STATUS.APPROVED;
  const isLinked = isPartnerAccessible && isApproved && !!partner.custody_code;
  return {
    isOwnAccessible,
    isPartnerAccessible,
    hasOwn: !!ownStatus,
    /** It holds money and shares that count. */
    isOwnActive: isEnabledFRS && ownStatus === FRSAccountStatus.APPROVED,
    canOpenOwn: isEnabledFRS && isOwnAccessible && !ownStatus,
    /** Since the sign-in somebody has told whether there is one. */
    isPartnerKnown: !!partner,
    isPartnerLinked: isLinked,
    needsPartnerLogin: isLinked && !!partner.tokenExpired,
  };
};

export type StockAccounts = ReturnType<typeof useStockAccounts>;

/** The accounts that can be looked into, by name: the own one first. */
export const useAccountOptions = (
  { isOwnActive, isPartnerLinked }: Pick<StockAccounts, 'isOwnActive' | 'isPartnerLinked'>,
  subAccounts: readonly Pick<PartnerSubAccount, 'sub_account_no' | 'sub_account_type'>[],
) => {
  const { t } = useTranslation();
  return useMemo(() => {
    const own: STAccountOption = {
      id: 'mavelo',
      type: StockAccount.FRS,
      name: t('stock.main_portfolio.mavelo_account'),
    };
    return [...(isOwnActive ? [own] : []), ...(isPartnerLinked ? subAccounts.map(toSubAccountOption) : [])];
  }, [isOwnActive, isPartnerLinked, subAccounts, t]);
};

/** The account at the broker, for customers who have one. */
export const useBrokerOption = (): STAccountOption[] => {
  const { t } = useTranslation();
  const status = useAppSelector(({ stock }) => stock.wsAccount.status);
  if (status !== WSAccountStatus.APPROVED) return [];
  return [{ id: 'broker', type: StockAccount.WS, name: t('stock.main_portfolio.broker_account') }];
};
