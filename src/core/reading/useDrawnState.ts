import { useCallback, useState } from 'react';

/** Keeps a state beside React's own, and tells whether it has to be drawn anew. */
const keep = <State extends object>(initial: State) => {
  let state = initial;
  /** What the last drawing has read. */
  const fields = new Set<keyof State>();
  let isOutdated = false;
  const seen = new Proxy(initial, {
    get: (_, field) => {
      fields.add(field as keyof State);
      return state[field as keyof State];
    },
  });
  return {
    latest: () => state,
    change: (next: (before: State) => State) => {
      const before = state;
      state = next(before);
      isOutdated ||= [...fields].some((field) => !Object.is(state[field], before[field]));
    },
    takeOutdated: () => {
      const wasOutdated = isOutdated;
      if (wasOutdated) fields.clear();
      isOutdated = false;
      return wasOutdated;
    },
    /** Another function for each drawing: whoever keeps what the last one has answered asks the next one anew. */
    forDrawing: () => () => seen,
  };
};

/**
 * State that redraws its component only when something changes that this has read of it: most components only run a
 * call, and a page or a whole list hangs on them. `known` is for drawing, `latest` for functions that are called later.
 * What is noted is drawn with the next change, or when `show` is called.
 */
export const useDrawnState = <State extends object>(initial: State) => {
  const [{ latest, change: note, takeOutdated, forDrawing }] = useState(() => keep(initial));
  const [known, draw] = useState(forDrawing);
  const show = useCallback(() => {
    if (takeOutdated()) draw(forDrawing);
  }, [takeOutdated, forDrawing]);
  const change = useCallback(
    (next: (before: State) => State) => {
      note(next);
      show();
    },
    [note, show],
  );
  return { known, latest, note, show, change };
};
