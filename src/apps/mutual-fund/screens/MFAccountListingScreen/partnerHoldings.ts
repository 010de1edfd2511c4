import {
  getMFDCPortfolios,
  hasNothingAtPartner,
  holdingsAtPartner,
  readDCOrders,
  soldAtPartner,
} from '@/core/funds';
import { readWholeList } from '@/core/hooks';
import { store } from '@/core/state';
import type { HoldingType } from './useHoldings';

/** What is held at the fund partner, with the orders under way there, or what was sold; nothing when it can't be read. */
export const readPartnerHoldings = async (type: HoldingType) => {
  const isKnownEmpty = () => hasNothingAtPartner(store.getState());
  if (isKnownEmpty()) return [];
  const isHeld = type === 'active';
  const [holdings, orders] = await Promise.all([
    getMFDCPortfolios(),
    readWholeList((after) =>
      readDCOrders({ query: `status:${isHeld ? 'PROCESSING' : 'SUCCESS'}`, first: 100, after }),
    ),
  ]);
  // Only now the server may have said that there is no partner.
  if (!holdings || !orders) return isKnownEmpty() ? [] : undefined;
  return (isHeld ? holdingsAtPartner : soldAtPartner)(
    holdings.map((holding) => ({
      ...holding,
      orders: orders.filter(({ portfolio_id }) => portfolio_id === holding.id),
    })),
  );
};
