import { HIDDEN, HIDDEN_SHORT, useHideBalance } from '@/core/hooks';
import {
  getPortfolioInterestRate,
  usePortfolioTotalBalance,
  usePortfolioTotalInterest,
  useTotalsState,
} from '@/core/portfolio';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';

/** What the customer holds and has earned, as the balance cards show it. */
export const useBalance = () => {
  const { isHidden, toggleHideBalance } = useHideBalance();
  const total = usePortfolioTotalBalance();
  const interest = usePortfolioTotalInterest();
  const { state, without } = useTotalsState();
  const shownTotal = isHidden ? HIDDEN : formatNumber(total, { showCurrency: true });
  const { totalInterestRateStr } = getPortfolioInterestRate(total, interest);
  return {
    total,
    interest,
    isFirstLoad: state === 'loading',
    isUnknown: state === 'failed',
    /** The partners that have not answered: their part is in neither amount. */
    without,
    isHidden,
    toggleHideBalance,
    totalText: state === 'read' ? shownTotal : '---',
    interestText: isHidden ? HIDDEN_SHORT : totalInterestRateStr,
  };
};

/** The colour of an amount earned or lost. */
export const interestColor = (interest: number, earned: string = themeColors.positive100) =>
  interest < 0 ? themeColors.destructiveText : earned;
