import { calculateActualReceiveTermSaving, TAX_RATE } from '@/core/savings';
import { inDong } from '@/core/utils';

const YEAR = 365;

export interface EarlyWithdrawal {
  amount?: number;
  /** Yearly fractions: for money that is taken back today, and for money that stays. */
  currentRate?: number;
  matureRate?: number;
  feeRate?: number;
  /** In days: how long the money has been held, and the whole term. */
  holdingDays?: number;
  duration?: number;
}

/** What a withdrawal before the end of the term gives up. */
export const calculateEarlyLostMoney = ({
  amount = 0,
  currentRate = 0,
  matureRate = 0,
  feeRate = 0,
  holdingDays = 0,
  duration = 0,
}: EarlyWithdrawal) => {
  const profit = (interestRate: number, days: number) =>
    calculateActualReceiveTermSaving({ amount, feeRate, holdingDays: days, interestRate }).netInterest;
  const currentValue = profit(currentRate, holdingDays);
  const matureValue = profit(matureRate, duration);
  const compareValue = matureValue - currentValue;
  return {
    currentValue,
    matureValue,
    compareValue,
    currentValueString: inDong(currentValue),
    matureValueString: inDong(matureValue),
    compareValueString: inDong(compareValue),
  };
};

interface Rollover {
  depositAmount: number;
  /** Terms in days. */
  depositTerm: number;
  matureInterestRate: number;
  rolloverRate: number;
  rolloverTerm: number;
  feeRate: number;
}

/** What the term that follows earns on everything that the first one pays; not rounded. */
export const calculateActualReceiveRolloverTermSaving = ({
  depositAmount,
  depositTerm,
  matureInterestRate,
  rolloverRate,
  rolloverTerm,
  feeRate,
}: Rollover) => {
  const profit = (amount: number, rate: number, days: number) => {
    const gross = amount * rate * (days / YEAR) - amount * feeRate * (days / YEAR);
    return gross - gross * TAX_RATE;
  };
  const rolled = depositAmount + profit(depositAmount, matureInterestRate, depositTerm);
  return { netInterestRollover: profit(rolled, rolloverRate, rolloverTerm) };
};
