import { formatDayInVietnam } from '../utils';
import { expectedEnd } from './termDates';

// A term of ten days, by when its money arrives in Vietnam.
test.each([
  ['2026-06-04T20:00', '14/06/2026'],
  ['2026-06-05T11:59', '15/06/2026'],
  ['2026-06-05T12:00', '18/06/2026'],
  ['2026-06-06T08:00', '18/06/2026'],
  ['2026-06-07T23:00', '18/06/2026'],
  // Before the New Year, and in Tết.
  ['2026-12-31T11:59', '10/01/2027'],
  ['2026-12-31T12:00', '14/01/2027'],
  ['2027-02-04T14:00', '20/02/2027'],
  ['2027-02-08T09:00', '20/02/2027'],
])('money of %s is expected to end on %s', (arrival, end) => {
  expect(formatDayInVietnam(expectedEnd(10, Date.parse(`${arrival}:00+07:00`)))).toBe(end);
});
