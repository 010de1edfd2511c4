import { t } from '../texts';
import { inDong } from './numbers';

const LONGER_AMOUNTS = 3;

/**
 * The amounts that a keypad offers: the base list before anything is typed, then the typed digits with noughts behind
 * them. All lie within the limits and are multiples of the divisible amount.
 */
export const getSuggestion = (
  value: number,
  divisibleAmount: number,
  minimum: number,
  maximum: number,
  baseList: readonly number[],
): number[] => {
  const isPossible = (amount: number) =>
    amount >= minimum && amount <= maximum && amount % (divisibleAmount || 1) === 0;
  if (value <= 0) return baseList.filter(isPossible);
  const longer = Array.from({ length: 12 }, (_, noughts) => value * 10 ** (noughts + 1));
  return longer.filter(isPossible).slice(0, LONGER_AMOUNTS);
};

/** The least that can be taken out of a balance: one that is below the usual least goes as a whole. */
export const leastWithdrawal = (usual: number, balance = 0) => Math.min(usual, balance || usual);

/** Says so of such a balance. */
export const wholeOnly = (usual: number, balance = 0) =>
  balance && balance < usual ? t('common.whole_balance_only', { amount: inDong(balance) }) : undefined;

/** A duration in whole minutes, rounded up, so that it shows 0 only when nothing is left. */
export const formatRemainingTime = (seconds: number): { hours: number; minutes: number } => {
  const minutes = Math.ceil(seconds / 60);
  return { hours: Math.floor(minutes / 60), minutes: minutes % 60 };
};
