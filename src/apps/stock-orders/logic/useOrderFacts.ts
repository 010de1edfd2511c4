import { useCallback } from 'react';
import { useVisits } from '@/core/hooks';
import { useFRSTradingFeeRate, useOrderPhase } from '@/core/stock';
import { useLatest } from '@/core/utils';
import { useMarketPrice } from '../api/prices';

/** What every order stands on, read anew on each visit, with what else the order needs: `readMeans` reads that. */
export const useOrderFacts = (code: string, readMeans: () => Promise<unknown>) => {
  const { marketPrice, latestPrice, state, getMarketPrice } = useMarketPrice();
  const { feeRate, fetchFRSTradingFeeRate } = useFRSTradingFeeRate();
  const phase = useOrderPhase();
  const { readPhase } = phase;
  const latest = useLatest({ readMeans, feeRate });
  const refresh = useCallback(async () => {
    await Promise.all([
      getMarketPrice({ variables: { stock_code: code } }),
      latest.current.readMeans(),
      readPhase(),
      latest.current.feeRate === undefined && fetchFRSTradingFeeRate(),
    ]);
  }, [code, getMarketPrice, readPhase, latest, fetchFRSTradingFeeRate]);
  useVisits(refresh);
  return {
    logo: marketPrice?.logo ?? '',
    latestPrice,
    isLoading: state === 'loading',
    feeRate,
    phase,
    refresh,
  };
};
