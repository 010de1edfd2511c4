import { useCallback, useRef, useState } from 'react';

/** State that handlers read as it stands now, and not as it was last drawn: two quick keys may come in between. */
export const useLiveState = <State extends object>(initial: State) => {
  const [drawn, draw] = useState(initial);
  const live = useRef(initial);
  const change = useCallback((changes: Partial<State>) => {
    live.current = { ...live.current, ...changes };
    draw(live.current);
  }, []);
  return { drawn, live, change };
};
