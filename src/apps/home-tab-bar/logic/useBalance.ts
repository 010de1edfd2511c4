import { HIDDEN, HIDDEN_SHORT, useHideBalance } from '@/core/hooks';
import {
  getPortfolioInterestRate,
  usePortfolioTotalBalance,
  usePortfolioTotalInterest,
} from '@/core/portfolio';
import { useAppSelector } from '@/core/state';
import type { PortfolioState } from '@/core/state/slices/portfolio';
import { themeColors } from '@/core/theme';
import { formatNumber, readStateOf } from '@/core/utils';

const isKnown = (amount?: number | null) => amount !== undefined && amount !== null;

/** Whether both halves of the balances have arrived at least once: without one of them the total is wrong. */
const isComplete = (portfolio: PortfolioState) =>
  isKnown(portfolio?.term_savings_balance) && isKnown(portfolio?.stock_total_balance);

/** What the customer holds and has earned, as the balance cards show it. */
export const useBalance = () => {
  const { isHidden, toggleHideBalance } = useHideBalance();
  const total = usePortfolioTotalBalance();
  const interest = usePortfolioTotalInterest();
  // Older amounts stay while new ones load, and when these can't be loaded.
  const state = useAppSelector(({ portfolio }) =>
    readStateOf(isComplete(portfolio) || undefined, Boolean(portfolio?.loading_portfolio)),
  );
  const shownTotal = isHidden ? HIDDEN : formatNumber(total, { showCurrency: true });
  const { totalInterestRateStr } = getPortfolioInterestRate(total, interest);
  return {
    total,
    interest,
    isFirstLoad: state === 'loading',
    isUnknown: state === 'failed',
    isHidden,
    toggleHideBalance,
    totalText: state === 'read' ? shownTotal : '---',
    interestText: isHidden ? HIDDEN_SHORT : totalInterestRateStr,
  };
};

/** The colour of an amount earned or lost. */
export const interestColor = (interest: number, earned: string = themeColors.positive100) =>
  interest < 0 ? themeColors.destructiveText : earned;
