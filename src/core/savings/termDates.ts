import { termStart } from '../calendar';
import { dayjs, serverNow } from '../utils';

/** When a term ends whose money arrives at a moment, or now. */
export const expectedEnd = (days = 0, arrival = serverNow()) =>
  dayjs.utc(termStart(arrival)).add(days, 'day');
