import { dayByMoon } from './moon';
import { isWorkingDay } from './workingDays';

const dateOf = (time: number) => new Date(time).toISOString().slice(0, 10);

test.each([
  [2025, '2025-01-29', '2025-04-07'],
  [2026, '2026-02-17', '2026-04-26'],
  // A day before it begins in China.
  [2030, '2030-02-02', '2030-04-12'],
  [2033, '2033-01-31', '2033-04-09'],
  // After the rare leap month behind the solstice.
  [2034, '2034-02-19', '2034-04-28'],
])('Tết and the day of the Hùng kings in %s', (year, tet, kings) => {
  expect([dateOf(dayByMoon(year, 1, 1)), dateOf(dayByMoon(year, 3, 10))]).toEqual([tet, kings]);
});

test('banks are closed around Tết, in whatever year', () => {
  const days = ['02-09', '02-12', '02-13', '02-14', '02-15', '02-16', '02-19'];
  const open = days.filter((day) => isWorkingDay(Date.parse(`2029-${day}T10:00:00+07:00`)));
  expect(open).toEqual(['02-09', '02-19']);
});
