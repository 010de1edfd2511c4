import { timeLeftOfBlock } from './blockedTime';

const NOW = Date.UTC(2026, 7, 15, 9);
const HOUR = 3_600_000;
const inHours = (hours: number) => new Date(NOW + hours * HOUR + 20_000).toISOString();

test.each([
  ['hours and minutes', inHours(2.5), 24, { hours: 2, minutes: 30 }],
  ['whole hours', inHours(3), 24, { hours: 3, minutes: 0 }],
  ['minutes', inHours(0.75), 0, { hours: 0, minutes: 45 }],
  ['longer than a block lasts', inHours(30), 24, undefined],
  ['an hour where blocks have no length', inHours(1), 0, undefined],
  ['over', inHours(-1), 24, undefined],
  ['only support can lift it', null, 24, undefined],
  ['no date', 'soon', 24, undefined],
])('time left of a block: %s', (_, unlockAt, hours, left) => {
  expect(timeLeftOfBlock(unlockAt, hours, NOW)).toEqual(left);
});
