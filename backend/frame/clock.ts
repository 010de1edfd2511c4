/** The back end's time. Tests move it forward; what waits for a moment is then due. */
export interface Clock {
  now(): number;
  date(): Date;
  advance(milliseconds: number): void;
  /** Called after every move, so that what fell due in between can be settled. */
  onMove(listener: () => void): void;
}

export const createClock = (): Clock => {
  let offset = 0;
  const listeners: (() => void)[] = [];
  const now = () => Date.now() + offset;
  return {
    now,
    date: () => new Date(now()),
    advance(milliseconds) {
      offset += milliseconds;
      for (const listener of listeners) listener();
    },
    onMove: (listener) => void listeners.push(listener),
  };
};
