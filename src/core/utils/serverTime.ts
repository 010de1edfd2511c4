/** Smaller differences tell nothing, in ms: the header leaves out fractions of a second, and an answer takes its time. */
const TOLERANCE = 2000;

/** Another machine's clock, as far as its answers tell it. */
export const createServerClock = () => {
  /** How far it is ahead of the phone's, in ms. */
  let ahead = 0;
  /** What it shows, or showed, at a moment of the phone's clock. */
  const at = (phoneTime: number) => phoneTime + ahead;
  return {
    at,
    /** Takes the time from an answer's `date` header. */
    note: (date: string | null | undefined) => {
      const time = Date.parse(date ?? '');
      if (Number.isNaN(time)) return;
      const difference = time - Date.now();
      if (Math.abs(difference - ahead) > TOLERANCE) ahead = difference;
    },
    now: () => at(Date.now()),
  };
};

const servers = createServerClock();

export const noteServerTime = servers.note;

/** The time by the servers' clock: deadlines run by it, however the phone's clock is set. */
export const serverNow = servers.now;
