import { kafiHoldingOf } from '@/core/partner-savings';
import { areFundsAtPartnerKnown, fundPartnerBalance } from '@/core/portfolio';
import type { RootState } from '@/core/state';

const sum = (amounts: (number | null | undefined)[]) =>
  amounts.includes(undefined)
    ? undefined
    : amounts.reduce<number>((total, amount) => total + (amount ?? 0), 0);

/** The money of a sale that is under way is still to come: nobody leaves before that. */
const atFundPartner = (state: RootState) => {
  const { portfolios } = state.dcAccount;
  const sold = portfolios.map((holding) => holding.total_pending_redemption_amount ?? 0);
  return areFundsAtPartnerKnown(state) ? sum([fundPartnerBalance(portfolios), ...sold]) : undefined;
};

/** What the customer holds, line by line; undefined is not known. The store knows nothing of the broker. */
export const holdingsOf = (state: RootState, atBroker: number | undefined) => {
  const { portfolio } = state;
  return {
    saving: sum([
      portfolio?.savings_balance,
      portfolio?.term_savings_balance,
      portfolio?.group_savings_balance,
    ]),
    mutual_fund: sum([portfolio?.mf_balance]),
    fund_partner: atFundPartner(state),
    stock: sum([portfolio?.stock_total_balance]),
    broker: atBroker,
    wealth: kafiHoldingOf(state),
    real_estate: sum([portfolio?.real_estate_balance]),
  };
};

export const HOLDINGS = [
  'saving',
  'mutual_fund',
  'fund_partner',
  'stock',
  'broker',
  'wealth',
  'real_estate',
] as const;

/** Whether an amount stands in the way: what is owed does, too. */
export const isHeld = (amount = 0) => Math.abs(amount) >= 1;

/** Whether the customer holds nothing; undefined while a line is not known and no other one has money. */
export const isSettled = (holdings: ReturnType<typeof holdingsOf>) => {
  const amounts = Object.values(holdings);
  if (amounts.some(isHeld)) return false;
  return amounts.includes(undefined) ? undefined : true;
};
