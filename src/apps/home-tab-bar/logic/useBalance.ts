import {
  getPortfolioInterestRate,
  usePortfolioTotalBalance,
  usePortfolioTotalInterest,
} from '@/core/portfolio';
import { saveAppSetting, useAppDispatch, useAppSelector } from '@/core/state';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import type { PortfolioState } from '../state';

const hasBalance = (portfolio: PortfolioState) =>
  Object.keys(portfolio ?? {}).some((field) => field.endsWith('_balance'));

/** Every amount of the home and the portfolio is hidden and shown by one switch. */
export const useHideBalance = () => {
  const dispatch = useAppDispatch();
  const isHidden = useAppSelector((state) => state.appSetting.isHideBalance);
  return { isHidden, toggleHideBalance: () => dispatch(saveAppSetting({ isHideBalance: !isHidden })) };
};

/** What the customer holds and has earned, as the balance cards show it. */
export const useBalance = () => {
  const { isHidden, toggleHideBalance } = useHideBalance();
  const total = usePortfolioTotalBalance();
  const interest = usePortfolioTotalInterest();
  // Older amounts stay while new ones load.
  const isFirstLoad = useAppSelector(
    ({ portfolio }) => Boolean(portfolio?.loading_portfolio) && !hasBalance(portfolio),
  );
  const { totalInterestRateStr } = getPortfolioInterestRate(total, interest);
  return {
    total,
    interest,
    isFirstLoad,
    isHidden,
    toggleHideBalance,
    totalText: isHidden ? '*** *** ***' : formatNumber(total, { showCurrency: true }),
    interestText: isHidden ? '*** ***' : totalInterestRateStr,
  };
};

/** The colour of an amount earned or lost. */
export const interestColor = (interest: number, earned: string = themeColors.positive100) =>
  interest < 0 ? themeColors.destructive : earned;
