import { useCallback, useReducer, useRef } from 'react';

/**
 * State that redraws its component only if that has read it: most components only run a call, and a page or a whole
 * list hangs on them.
 */
export const useReadState = <State>(initial: State) => {
  const state = useRef(initial);
  const isRead = useRef(false);
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  const read = () => {
    isRead.current = true;
    return state.current;
  };
  const change = useCallback((next: (before: State) => State) => {
    state.current = next(state.current);
    if (isRead.current) redraw();
  }, []);
  return [read, change] as const;
};
