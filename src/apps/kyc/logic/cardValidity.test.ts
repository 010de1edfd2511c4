import {
  calculateCMNDExpiredDate,
  calculateExpiredDate,
  checkUnderEighteen,
  validateExpiredDate,
} from './cardValidity';

const BIRTHDAY = '06/15/1990';
const on = (day: string) => jest.useFakeTimers({ now: new Date(`${day}T00:00:00`) });
afterEach(() => jest.useRealTimers());

test.each([
  { issued: '06/15/2004', last: undefined, shown: '06/15/2015' },
  { issued: '06/16/2004', last: '2015-06-14', end: '2015-06-15', shown: '06/15/2015' },
  { issued: '06/15/2013', last: '2015-06-14', end: '2015-06-15', shown: '06/15/2015' },
  { issued: '06/16/2013', last: '2030-06-14', end: '2030-06-15', shown: '06/15/2030' },
  { issued: '06/15/2048', last: '2050-06-14', end: '2050-06-15', shown: '06/15/2050' },
  { issued: '06/16/2048', last: '2100-01-01', shown: '' },
])('a chip card issued on $issued is valid until $last', ({ issued, last, end, shown }) => {
  on(last ?? '2005-01-01');
  expect(validateExpiredDate(issued, BIRTHDAY, false)).toBe(!!last);
  if (end) {
    on(end);
    expect(validateExpiredDate(issued, BIRTHDAY, false)).toBe(false);
  }
  expect(calculateExpiredDate(issued, BIRTHDAY, false)).toBe(shown);
});

test('an old card is valid for 15 years, and none after 2024', () => {
  expect(calculateCMNDExpiredDate('03/01/2005')).toEqual(new Date(2020, 2, 1));
  expect(calculateExpiredDate('03/01/2012', BIRTHDAY, true)).toBe('12/31/2024');
  on('2024-12-30');
  expect(validateExpiredDate('03/01/2012', BIRTHDAY, true)).toBe(true);
  on('2024-12-31');
  expect(validateExpiredDate('03/01/2012', BIRTHDAY, true)).toBe(false);
});

test.each([
  ['06/15/2008', '2026-06-14', true],
  ['06/15/2008', '2026-06-15', false],
  ['02/29/2008', '2026-02-28', false],
])('born on %s, on %s under 18: %s', (birthday, day, isUnder) => {
  on(day);
  expect(checkUnderEighteen(birthday)).toBe(isUnder);
});
