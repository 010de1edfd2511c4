import { useEffect, useState } from 'react';
import { readStateOf, useLatest, type ReadState } from '@/core/utils';

interface Read<Data> {
  key: string;
  data?: Data;
}

/**
 * What belongs to a key, read anew for each one; without a key there is nothing to read. `read` answers nothing when it
 * fails. An answer for an earlier key is dropped.
 */
export const useReadOf = <Data>(key: string | undefined, read: () => Promise<Data | undefined>) => {
  const [shown, setShown] = useState<Read<Data>>();
  const [attempt, setAttempt] = useState(0);
  const latest = useLatest(read);
  useEffect(() => {
    if (key === undefined) return undefined;
    let isWanted = true;
    void latest.current().then((data) => isWanted && setShown({ key, data }));
    return () => {
      isWanted = false;
    };
  }, [key, attempt, latest]);
  const own = shown && shown.key === key ? shown : undefined;
  const state: ReadState = readStateOf(own?.data, !own);
  const retry = () => {
    setShown(undefined);
    setAttempt(attempt + 1);
  };
  return { data: own?.data, state, retry };
};
