import { holdingsAtPartner, getMFDCPortfolios, readDCOrders } from '@/core/funds';

/** What is held at the fund partner, with the orders under way there; nothing when it can't be read. */
export const readPartnerHoldings = async () => {
  const [holdings, orders] = await Promise.all([
    getMFDCPortfolios(),
    readDCOrders({ query: 'status:PROCESSING', first: 100 }),
  ]);
  if (!holdings || !orders) return undefined;
  return holdingsAtPartner(
    holdings.map((holding) => ({
      ...holding,
      orders: orders.nodes?.filter(({ portfolio_id }) => portfolio_id === holding.id),
    })),
  );
};
