import { useAppSelector } from '@/core/state';

/** What the customer holds at the partner and what it has earned, in dong; nothing until it is known. */
export const useKafiTotals = () => {
  const isKnown = useAppSelector(({ savingKafiPartner }) => !!savingKafiPartner.kafiAccount?.portfolio);
  const total = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.totalAvailableAmount);
  const profit = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.totalEstimatedProfit);
  return isKnown ? { total, profit } : {};
};
