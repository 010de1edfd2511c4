import { useEffect, useMemo } from 'react';
import { holdingsAtPartner, mergeDCMFAndMaveloMFAccount, type FundHolding } from '@/core/funds';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useDCUserFundPortfolios } from '@/core/portfolio';
import { useAppSelector } from '@/core/state';
import { useLatest } from '@/core/utils';
import { readAccounts } from '../../api/accounts';

export type HoldingType = 'active' | 'sold';

const keyOf = (type: HoldingType, byAmount: boolean) => (holding: FundHolding) => {
  const { total_sell_amount, total_sell_profit_amount } = holding.trade_orders ?? {};
  const [amount, profit] =
    type === 'active'
      ? [holding.current_value, holding.total_profit]
      : [total_sell_amount, total_sell_profit_amount];
  return (byAmount ? amount : profit) ?? 0;
};

/** What is held at the partner; only of interest beside what is held now. */
const usePartnerHoldings = (type: HoldingType) => {
  const partnerId = useAppSelector(({ openROVOV }) => openROVOV.partner?.id);
  const { portfolios, getDCUserFundPortfolios } = useDCUserFundPortfolios();
  const load = useLatest(getDCUserFundPortfolios);
  useEffect(() => {
    if (partnerId && type === 'active') void load.current({ variables: { partner_id: partnerId } });
  }, [partnerId, type, load]);
  return portfolios;
};

/** One entry a fund, in the order that the customer has chosen. */
export const useHoldings = (type: HoldingType) => {
  const { data: accounts, ...read } = useFocusedRead(() => readAccounts(type));
  useWhile(!!accounts?.some(({ trade_orders }) => trade_orders?.docs?.length), read.retry);
  const atPartner = usePartnerHoldings(type);
  const isByAmount = useAppSelector(({ appSetting }) => (appSetting.mfListingSort || 'amount') === 'amount');
  const holdings = useMemo(() => {
    if (!accounts) return undefined;
    const key = keyOf(type, isByAmount);
    return mergeDCMFAndMaveloMFAccount(holdingsAtPartner(atPartner), accounts).toSorted(
      (one, other) => key(other) - key(one),
    );
  }, [accounts, atPartner, type, isByAmount]);
  return { holdings, read };
};
