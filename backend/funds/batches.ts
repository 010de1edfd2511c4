// Orders are traded together. In life a batch takes days; here one closes every 20 seconds and has its result 20
// seconds later, so that nobody needs to wait for their units.

const SECOND = 1000;
const LENGTH = 20 * SECOND;

/** In seconds after a batch has closed. */
export const SUBMITTED_AFTER = 5;
export const TRADED_AFTER = 10;
export const CONFIRMED_AFTER = 20;

/** When the batch closes that takes an order of that moment. */
export const closingTime = (time: number) => (Math.floor(time / LENGTH) + 1) * LENGTH;

/** The times of a batch, by when it closes. */
export const batchOf = (closesAt: number) => ({
  blocked_at: new Date(closesAt).toISOString(),
  traded_at: new Date(closesAt + TRADED_AFTER * SECOND).toISOString(),
  confirmed_at: new Date(closesAt + CONFIRMED_AFTER * SECOND).toISOString(),
});
