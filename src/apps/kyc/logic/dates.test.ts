import { formatKeptDate } from './dates';

test('a birthday is the same one on every phone', () => {
  const kept = ['1992-05-20T00:00:00.000Z', '1992-05-19T17:00:00.000Z', null];
  expect(kept.map((date) => formatKeptDate(date))).toEqual(['20/05/1992', '20/05/1992', '']);
});
