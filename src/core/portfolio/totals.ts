import { useAppSelector, type RootState } from '../state';
import type { MfPartnerUserPortfolio } from '../state/slices/dcAccount';
import { formatNumber } from '../utils';

const sum = (amounts: (number | null | undefined)[]) =>
  amounts.reduce<number>((total, amount) => total + (amount || 0), 0);

/** What the holdings at the fund partner are worth, with what was paid for more of them. What is being sold is left out. */
export const fundPartnerBalance = (holdings: readonly MfPartnerUserPortfolio[]) =>
  sum(
    holdings.flatMap((holding) => [
      (holding.available_quantity ?? 0) * (holding.nav ?? 0),
      holding.total_pending_subscription_amount,
    ]),
  );

/** Whether it is known what the customer holds at the fund partner. Whoever has no account there holds nothing. */
export const areFundsAtPartnerKnown = ({ dcAccount: { user, arePortfoliosRead } }: RootState) =>
  Boolean(arePortfoliosRead || (user && !user.id));

/** Everything that the customer holds, in dong, the reward included. */
export const portfolioBalance = ({ portfolio, user, dcAccount, savingKafiPartner, gs }: RootState) =>
  sum([
    portfolio?.savings_balance,
    portfolio?.term_savings_balance,
    gs.gsProductEnableFlag ? portfolio?.group_savings_balance : 0,
    portfolio?.certificate_of_deposit_balance,
    portfolio?.mf_balance,
    portfolio?.real_estate_balance,
    portfolio?.stock_total_balance,
    user?.user_credits?.[0]?.reward_balance,
    savingKafiPartner.kafiAccount?.portfolio?.total_amount,
    fundPartnerBalance(dcAccount.portfolios),
  ]);

/** What the customer has earned with all products; below 0 for a loss. */
export const portfolioInterest = ({ portfolio, dcAccount, savingKafiPartner, gs }: RootState) =>
  sum([
    portfolio?.savings_temp_interest,
    portfolio?.term_savings_interest,
    gs.gsProductEnableFlag ? portfolio?.group_savings_interest : 0,
    portfolio?.certificate_of_deposit_temp_interest,
    portfolio?.mf_profit,
    portfolio?.real_estate_interest,
    portfolio?.stock_total_growth,
    savingKafiPartner.kafiAccount?.portfolio?.total_profit,
    ...dcAccount.portfolios.map(({ profit }) => profit),
  ]);

export const usePortfolioTotalBalance = () => useAppSelector(portfolioBalance);
export const usePortfolioTotalInterest = () => useAppSelector(portfolioInterest);

/** The rate that an interest makes of a balance, and the interest as the balance cards show it: +2,500 đ. */
export const getPortfolioInterestRate = (totalBalance: number, totalInterest: number) => ({
  totalInterestRate: totalInterest / totalBalance,
  totalInterestRateStr: formatNumber(totalInterest, { showSign: 'always', showCurrency: true }),
});
