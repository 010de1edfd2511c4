/** The back end's time. Tests move it forward; what waits for a moment is then due. */
export interface Clock {
  now(): number;
  date(): Date;
  advance(milliseconds: number): void;
  /** How far it has been moved so far. */
  moved(): number;
}

const MINUTE = 60_000;

/**
 * A clock that stands still only moves when it is told to: for tests, which are then exact on a busy machine, too. It
 * begins with a minute, so that no test depends on the second at which it starts. One that goes to a certain day names
 * `begins`, as that day will pass.
 */
export const createClock = ({ standsStill = false, begins = Date.now() } = {}): Clock => {
  const start = begins - (begins % MINUTE);
  let offset = 0;
  const now = () => (standsStill ? start : Date.now()) + offset;
  return {
    now,
    date: () => new Date(now()),
    advance: (milliseconds) => {
      if (!Number.isFinite(milliseconds)) throw new RangeError(`not a span of time: ${milliseconds}`);
      offset += milliseconds;
    },
    moved: () => offset,
  };
};
