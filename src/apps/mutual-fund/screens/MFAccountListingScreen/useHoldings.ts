import { useMemo } from 'react';
import { hasNothingAtPartner, mergeDCMFAndMaveloMFAccount, type FundHolding } from '@/core/funds';
import { useFocusedRead, useWhile } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { readAccounts } from '../../api/accounts';
import { readPartnerHoldings } from './partnerHoldings';

export type HoldingType = 'active' | 'sold';

const NONE: FundHolding[] = [];

const keyOf = (type: HoldingType, byAmount: boolean) => (holding: FundHolding) => {
  const { total_sell_amount, total_sell_profit_amount } = holding.trade_orders ?? {};
  const [amount, profit] =
    type === 'active'
      ? [holding.current_value, holding.total_profit]
      : [total_sell_amount, total_sell_profit_amount];
  return (byAmount ? amount : profit) ?? 0;
};

const hasOrders = (holdings?: readonly FundHolding[]) =>
  !!holdings?.some(({ trade_orders }) => trade_orders?.docs?.length);

/** One entry a fund, in the order that the customer has chosen. Those at the partner are read beside ours. */
export const useHoldings = (type: HoldingType) => {
  const { data: accounts, ...own } = useFocusedRead((isRepeated) => readAccounts(type, isRepeated));
  const { data: atPartner = NONE, ...partner } = useFocusedRead(() => readPartnerHoldings(type), {
    about: useAppSelector(hasNothingAtPartner),
  });
  const isByAmount = useAppSelector(({ appSetting }) => (appSetting.mfListingSort || 'amount') === 'amount');
  const holdings = useMemo(() => {
    if (!accounts) return undefined;
    const key = keyOf(type, isByAmount);
    const all =
      type === 'active' ? mergeDCMFAndMaveloMFAccount(atPartner, accounts) : [...atPartner, ...accounts];
    return all.toSorted((one, other) => key(other) - key(one));
  }, [accounts, atPartner, type, isByAmount]);

  const retry = () => {
    void own.retry();
    void partner.retry();
  };
  // Apart, or a partner that hangs holds up the news of our own orders.
  useWhile(hasOrders(accounts), own.repeat);
  useWhile(hasOrders(atPartner), partner.repeat);
  const refresh = () => {
    void own.refresh();
    void partner.retry();
  };
  return {
    holdings,
    /** Without an entry of ours it counts whether those at the partner were read. */
    read: { ...own, state: accounts && !holdings?.length ? partner.state : own.state, retry, refresh },
    partner,
  };
};
