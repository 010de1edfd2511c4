import { dayjs, inVietnam, serverNow } from '../utils';

const [SUNDAY, FRIDAY, SATURDAY] = [0, 5, 6];
const NOON = 12;

/** The term of money that arrives on a weekend, which begins on Friday at noon, begins on Monday. */
const daysUntilBegin = (arrival: dayjs.Dayjs) => {
  const local = inVietnam(arrival);
  if (local.day() === SATURDAY) return 2;
  if (local.day() === SUNDAY) return 1;
  return local.day() === FRIDAY && local.hour() >= NOON ? 3 : 0;
};

/** When a term ends whose money arrives now. Only the server knows the holidays. */
export const expectedEnd = (days = 0, arrival = dayjs(serverNow())) =>
  arrival.add(daysUntilBegin(arrival) + days, 'day');
