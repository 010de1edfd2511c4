import { calculateActualReceiveTermSaving } from '@/core/savings';
import { inDong } from '@/core/utils';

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

/** What the term that follows earns on everything that the first one pays. */
export const calculateActualReceiveRolloverTermSaving = ({
  depositAmount,
  depositTerm,
  matureInterestRate,
  rolloverRate,
  rolloverTerm,
  feeRate,
}: Rollover) => {
  const { actualReceive } = calculateActualReceiveTermSaving({
    amount: depositAmount,
    feeRate,
    holdingDays: depositTerm,
    interestRate: matureInterestRate,
  });
  const { netInterest } = calculateActualReceiveTermSaving({
    amount: actualReceive,
    feeRate,
    holdingDays: rolloverTerm,
    interestRate: rolloverRate,
  });
  return { netInterestRollover: netInterest };
};
