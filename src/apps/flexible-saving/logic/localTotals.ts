import { useCallback, useState } from 'react';
import { loadStorage, saveStorage } from '@/core/config';
import { useAppSelector } from '@/core/state';

/** A figure that the customer last saw: nothing until it has been read, null when there is none. */
const useLocalTotal = (key: string) => {
  const [total, setTotal] = useState<number | null>();
  const fetch = useCallback(async () => {
    const stored = await loadStorage(key);
    setTotal(stored === null ? null : Number(stored));
  }, [key]);
  const set = useCallback(
    (value?: number) => {
      if (value === undefined) return;
      void saveStorage(key, String(value));
      setTotal(value);
    },
    [key],
  );
  return [total, fetch, set] as const;
};

const useUserId = () => useAppSelector(({ user }) => user?.id);

export const useLocalTotalSaving = () => {
  const [localTotalSaving, fetchLocalTotalSaving, setLocalTotalSaving] = useLocalTotal(
    `TOTAL_SAVING_${useUserId()}`,
  );
  return { localTotalSaving, fetchLocalTotalSaving, setLocalTotalSaving };
};

export const useLocalReceivedProfit = () => {
  // Phones hold values under this key, its brace included.
  const [localTotalReceivedProfit, fetchLocalTotalReceivedProfit, setLocalTotalReceivedProfit] =
    useLocalTotal(`TOTAL_RECEIVED_PROFIT_${useUserId()}}`);
  return { localTotalReceivedProfit, fetchLocalTotalReceivedProfit, setLocalTotalReceivedProfit };
};
