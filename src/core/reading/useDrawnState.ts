import { useCallback, useState } from 'react';

/** Keeps a state beside React's own, and tells whether a change has to be drawn. */
const keep = <State>(initial: State) => {
  let state = initial;
  let isDrawn = false;
  return {
    latest: () => state,
    change: (next: (before: State) => State) => {
      state = next(state);
      return isDrawn;
    },
    /** Another function for each drawing: who keeps what the last one has answered asks the next one anew. */
    forDrawing: () => () => {
      isDrawn = true;
      return state;
    },
  };
};

/**
 * State that redraws its component only if that has read it: most components only run a call, and a page or a whole
 * list hangs on them. `known` is for drawing, `latest` for functions that are called later.
 */
export const useDrawnState = <State>(initial: State) => {
  const [{ latest, change: apply, forDrawing }] = useState(() => keep(initial));
  const [known, draw] = useState(forDrawing);
  const change = useCallback(
    (next: (before: State) => State) => {
      if (apply(next)) draw(forDrawing);
    },
    [apply, forDrawing],
  );
  return { known, latest, change };
};
