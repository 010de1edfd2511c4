/** Smaller differences tell nothing, in ms: the header leaves out fractions of a second, and an answer takes its time. */
const TOLERANCE = 2000;

/** How far the servers' clock is ahead of the phone's, in ms. */
let ahead = 0;

/** Takes the time from an answer's `date` header. */
export const noteServerTime = (date: string | null | undefined) => {
  const time = Date.parse(date ?? '');
  if (Number.isNaN(time)) return;
  const difference = time - Date.now();
  if (Math.abs(difference - ahead) > TOLERANCE) ahead = difference;
};

/** The time by the servers' clock: deadlines run by it, however the phone's clock is set. */
export const serverNow = () => Date.now() + ahead;
