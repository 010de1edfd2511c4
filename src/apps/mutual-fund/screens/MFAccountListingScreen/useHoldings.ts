import { useMemo } from 'react';
import { mergeDCMFAndMaveloMFAccount, type FundHolding } from '@/core/funds';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { readAccounts } from '../../api/accounts';
import { readPartnerHoldings } from './partnerHoldings';

export type HoldingType = 'active' | 'sold';

const keyOf = (type: HoldingType, byAmount: boolean) => (holding: FundHolding) => {
  const { total_sell_amount, total_sell_profit_amount } = holding.trade_orders ?? {};
  const [amount, profit] =
    type === 'active'
      ? [holding.current_value, holding.total_profit]
      : [total_sell_amount, total_sell_profit_amount];
  return (byAmount ? amount : profit) ?? 0;
};

/** One entry a fund, in the order that the customer has chosen. */
export const useHoldings = (type: HoldingType) => {
  const { data: accounts, ...read } = useFocusedRead(() => readAccounts(type));
  useWhile(!!accounts?.some(({ trade_orders }) => trade_orders?.docs?.length), read.retry);
  // What is sold there isn't listed.
  const { data: atPartner } = useFocusedRead(async () => (type === 'active' ? readPartnerHoldings() : []));
  const isByAmount = useAppSelector(({ appSetting }) => (appSetting.mfListingSort || 'amount') === 'amount');
  const holdings = useMemo(() => {
    if (!accounts) return undefined;
    const key = keyOf(type, isByAmount);
    return mergeDCMFAndMaveloMFAccount(atPartner ?? [], accounts).toSorted(
      (one, other) => key(other) - key(one),
    );
  }, [accounts, atPartner, type, isByAmount]);
  return { holdings, read };
};
