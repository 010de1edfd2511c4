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
/** The division may end just below a whole dong. */
const TINY = 1e-6;

export interface OpenOrder {
  /** "BUY" or "SELL"; the older service names them by their first letter. */
  bidask_type?: string | null;
  total_pending_amount?: number | null;
}

const sumOf = (orders: readonly OpenOrder[], side: 'B' | 'S') =>
  orders
    .filter(({ bidask_type }) => bidask_type?.[0] === side)
    .reduce((sum, { total_pending_amount }) => sum + (total_pending_amount ?? 0), 0);

/** The own account with what its open orders hold, which the account's balance leaves out. */
export const withOpenOrders = (balance: number, orders: readonly OpenOrder[]) =>
  Math.floor(balance + sumOf(orders, 'B') + sumOf(orders, 'S') / SAFETY + TINY);

/** What open buys pay for shares; their fees come on top. */
export const heldByBuys = (orders: readonly OpenOrder[]) => sumOf(orders, 'B');
