import { useCallback } from 'react';
import { dataIn, stateIn, useReading, useVisits, type Purpose } from '../reading';
import { useLatest } from '../utils';

interface Options {
  /**
   * What is read where that changes on the same screen: an id, the chosen filter. It is read anew then, and nothing of
   * the last one is left. As long as it is null there is nothing to read yet.
   */
  about?: unknown;
}

/**
 * Something that a screen reads on each visit. `read` answers nothing when it fails; what was read before stands then. It is
 * told when it is only repeated: nobody has asked for that, so a failure stays silent.
 */
export const useFocusedRead = <Data>(
  read: (isRepeated: boolean) => Promise<Data | null | undefined>,
  { about }: Options = {},
) => {
  const { known, ask } = useReading<Data>('first');
  const latest = useLatest(read);
  const load = useCallback(
    async (purpose: Purpose, isRepeated = false) => {
      if (about !== null)
        await ask(async () => ({ data: await latest.current(isRepeated) }), { purpose, about });
    },
    [about, ask, latest],
  );
  const retry = useCallback(() => load('first'), [load]);
  useVisits(retry);

  return {
    get data() {
      return dataIn(known(), about);
    },
    get state() {
      return stateIn(known(), about);
    },
    get refreshing() {
      return known().purpose === 'refresh';
    },
    refresh: () => load('refresh'),
    retry,
    /** For `useWhile`. */
    repeat: () => load('first', true),
  };
};
