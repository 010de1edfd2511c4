interface OwnAccount {
  balance?: number | null;
  growth?: number | null;
  marketValue: number;
}

interface PartnerTotals {
  totalMoney: number;
  totalGainLossValue: number;
  totalMarketValue: number;
}

/** What the accounts are worth together, in dong. The own one counts when it is given. */
export const calculateTotalValues = (partner: PartnerTotals, own?: OwnAccount) => ({
  totalBalance: partner.totalMoney + (own?.balance ?? 0),
  totalGrowthValue: partner.totalGainLossValue + (own?.growth ?? 0),
  totalMarketValue: partner.totalMarketValue + (own?.marketValue ?? 0),
});

/** What a sale brings is counted with this much less while it waits, for the price may fall. */
const SAFETY = 0.95;

export interface OpenOrder {
  /** "BUY" or "SELL"; the older service names them by their first letter. */
  bidask_type?: string | null;
  total_pending_amount?: number | null;
  /** Comes on top. */
  commission?: number | null;
}

const sumOf = (
  orders: readonly OpenOrder[],
  side: 'B' | 'S',
  part: 'total_pending_amount' | 'commission' = 'total_pending_amount',
) =>
  orders
    .filter(({ bidask_type }) => bidask_type?.[0] === side)
    .reduce((sum, order) => sum + (order[part] ?? 0), 0);

/** The own account with what its open orders hold, which the account's balance leaves out. */
export const withOpenOrders = (balance: number, orders: readonly OpenOrder[]) =>
  Math.round(balance + sumOf(orders, 'B') + sumOf(orders, 'S') / SAFETY);

/** The part of the account's total that open buys hold: what they pay for shares, and their fees. */
export const heldByBuys = (orders: readonly OpenOrder[]) =>
  sumOf(orders, 'B') + sumOf(orders, 'B', 'commission');
