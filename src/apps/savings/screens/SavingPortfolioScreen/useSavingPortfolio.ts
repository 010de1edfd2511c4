import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { getSavingPortfolio } from '@/core/portfolio';
import { useSavings } from '@/core/savings';
import { formatNumber, useLatest } from '@/core/utils';
import { useSavingTotals } from '../../logic/savingTotals';

const UNKNOWN = '--';

/** The total as it is shown, read anew on every visit. */
export const useSavingPortfolio = () => {
  const { loadProductList } = useSavings();
  const { balance } = useSavingTotals();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const visit = useLatest(() => {
    setIsRefreshing(true);
    void getSavingPortfolio().finally(() => setIsRefreshing(false));
    void loadProductList();
  });
  useFocusEffect(useCallback(() => visit.current(), [visit]));

  const isUnknown = balance === undefined || (balance === 0 && isRefreshing);
  return { isRefreshing, total: isUnknown ? UNKNOWN : formatNumber(balance, { showCurrency: true }) };
};
