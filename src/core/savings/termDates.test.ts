import { dayjs } from '../utils';
import { expectedEnd } from './termDates';

// A term of ten days, by when its money arrives in Vietnam.
test.each([
  ['2026-06-04T20:00', '2026-06-14'],
  ['2026-06-05T11:59', '2026-06-15'],
  ['2026-06-05T12:00', '2026-06-18'],
  ['2026-06-06T08:00', '2026-06-18'],
  ['2026-06-07T23:00', '2026-06-18'],
])('money of %s is expected to end on %s', (arrival, end) => {
  const ends = expectedEnd(10, dayjs(`${arrival}:00+07:00`));
  expect(ends.utcOffset(7).format('YYYY-MM-DD')).toBe(end);
});
