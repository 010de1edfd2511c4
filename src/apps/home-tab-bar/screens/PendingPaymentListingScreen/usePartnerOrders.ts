import { useCallback } from 'react';
import { MFDCOrderType, MFDCPartnerOrderStatus, useDCOrders, useDCUserFundPortfolios } from '@/core/funds';
import { useVisits, useWhile } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { useLatest } from '@/core/utils';
import { fundOf } from '../../logic/pendingOrders';

const UNPAID = `status:${MFDCPartnerOrderStatus.NEW} type:${MFDCOrderType.SUBSCRIPTION}`;

/** The subscriptions at the fund partner that wait for money, each with its fund. */
export const usePartnerOrders = () => {
  const partner = useAppSelector((state) => state.openROVOV.partner);
  const hasNoAccount = useAppSelector(({ dcAccount: { user } }) => !!user && !user.id);
  const { orders, state, getDCOrders } = useDCOrders();
  const { portfolios, getDCUserFundPortfolios } = useDCUserFundPortfolios();

  const load = useLatest((partner_id: string) => {
    void getDCOrders({ query: UNPAID });
    void getDCUserFundPortfolios({ variables: { partner_id } });
  });
  const visit = useCallback(() => load.current(partner?.id ?? ''), [partner, load]);
  useVisits(visit);
  useWhile(orders.length > 0, visit);

  return {
    orders: orders.map((order) => ({ order, fund: fundOf(order, portfolios) })),
    /** Whoever has no account there has ordered nothing. */
    state: hasNoAccount ? 'read' : state,
    retry: visit,
  } as const;
};
