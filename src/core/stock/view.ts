import { useCallback, useState } from 'react';
import { inTime, type ReadState } from '../utils';

/**
 * What a view of an account has read so far; what can't be read stays as it was. `isRead` tells figures that are not known
 * from those of 0, `isError` that the newest ones have not come in time, or not at all.
 */
export const useView = <Data extends object>(initial: Data) => {
  const [view, setView] = useState({ ...initial, loading: false, isRead: false, isError: false });
  type Change = Partial<Data> & { isRead?: true };
  /** Takes over what `read` finds: `isRead` says that it is all that the view needs. */
  const fill = useCallback(async (read: () => Promise<Change>) => {
    setView((before) => ({ ...before, loading: true }));
    const found = read();
    await inTime(() => found).catch(() => setView((before) => ({ ...before, isError: true })));
    const change = await found;
    setView((before) => ({ ...before, ...change, loading: false, isError: !change.isRead }));
  }, []);
  return [view, fill] as const;
};

/** How far figures are known: those that have come once stand. */
export const stateOfView = ({ isRead, isError }: { isRead: boolean; isError: boolean }): ReadState => {
  if (isRead) return 'read';
  return isError ? 'failed' : 'loading';
};
