import { useMemo } from 'react';

/**
 * What is new moves the others on, so that one may stand on two pages: it shows once. `idOf` stays the same function; what
 * has no id always shows.
 */
export const useEachOnce = <Entry>(
  entries: readonly Entry[] | undefined,
  idOf?: (entry: Entry) => string | number | null | undefined,
) =>
  useMemo(() => {
    if (!entries || !idOf) return entries;
    const known = new Set<unknown>();
    return entries.filter((entry) => {
      const id = idOf(entry);
      const isRepeated = known.has(id);
      if (id) known.add(id);
      return !isRepeated;
    });
  }, [entries, idOf]);
