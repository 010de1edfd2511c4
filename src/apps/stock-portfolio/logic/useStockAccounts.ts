import { useMemo } from 'react';
import { StockAccount } from '@/core/constants/stock';
import { useCheckFRSAccessible, useCheckRodizoAccessible } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import {
  brokerAccountOf,
  isAccountLinked,
  isAccountOpen,
  isAccountThere,
  ownAccountOf,
  partnerAccountOf,
  type PartnerSubAccount,
} from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { toSubAccountOption, type STAccountOption } from '@/libs/ui';

/** How the customer's accounts stand, as far as the portfolio is concerned. */
export const useStockAccounts = () => {
  const isOwnAccessible = useCheckFRSAccessible();
  const isPartnerAccessible = useCheckRodizoAccessible();
  const own = useAppSelector(({ stock }) => ownAccountOf(stock));
  const partner = useAppSelector(({ stock }) => partnerAccountOf(stock));
  const isEnabledFRS = useAppSelector(({ stock }) => stock.isEnabledFRS);
  return {
    isOwnAccessible,
    isPartnerAccessible,
    /** Since the sign-in somebody has told whether there is one. */
    isOwnKnown: own !== 'unknown',
    isPartnerKnown: partner !== 'unknown',
    hasOwn: isAccountThere(own),
    /** It holds money and shares that count. */
    isOwnActive: isEnabledFRS && own === 'ready',
    hasOwnHistory: isEnabledFRS && isAccountThere(own),
    canOpenOwn: isEnabledFRS && isOwnAccessible && own === 'none',
    isPartnerLinked: isPartnerAccessible && isAccountLinked(partner),
    needsPartnerLogin: isPartnerAccessible && partner === 'loggedOut',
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
  const broker = useAppSelector(({ stock }) => brokerAccountOf(stock));
  if (!isAccountOpen(broker)) return [];
  return [{ id: 'broker', type: StockAccount.WS, name: t('stock.main_portfolio.broker_account') }];
};
