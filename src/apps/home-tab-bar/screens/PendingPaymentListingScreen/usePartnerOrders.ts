import { useCallback } from 'react';
import {
  awaitsPayment,
  hasNothingAtPartner,
  MFDCOrderType,
  MFDCPartnerOrderStatus,
  useDCOrders,
  useDCUserFundPortfolios,
} from '@/core/funds';
import { useVisits, useWhile } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { useLatest } from '@/core/utils';
import { fundOf } from '../../logic/pendingOrders';

const { NEW, PROCESSING } = MFDCPartnerOrderStatus;
const UNFINISHED = `status:${NEW},${PROCESSING} type:${MFDCOrderType.SUBSCRIPTION}`;

/** The subscriptions at the fund partner that wait for money, each with its fund. */
export const usePartnerOrders = () => {
  const partner = useAppSelector((state) => state.openROVOV.partner);
  const hasNothing = useAppSelector(hasNothingAtPartner);
  const { orders, state, getDCOrders } = useDCOrders();
  const { portfolios, getDCUserFundPortfolios } = useDCUserFundPortfolios();

  const load = useLatest((partner_id?: string) =>
    Promise.all([
      getDCOrders({ query: UNFINISHED, first: 100 }),
      partner_id && getDCUserFundPortfolios({ variables: { partner_id } }),
    ]),
  );
  const visit = useCallback(() => load.current(partner?.id), [partner, load]);
  useVisits(visit);
  const unpaid = orders.filter(awaitsPayment);
  useWhile(unpaid.length > 0, visit);

  return {
    orders: unpaid.map((order) => ({ order, fund: fundOf(order, portfolios) })),
    /** Whoever has no account there has ordered nothing. */
    state: hasNothing ? 'read' : state,
    retry: visit,
  } as const;
};
