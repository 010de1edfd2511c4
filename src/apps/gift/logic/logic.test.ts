import type { FollowedGift } from '../api/following';
import { convertToNumberString, mapProductTypeToName, searchContacts } from './contacts';
import { statusTextOf } from './timeLeft';
import { timelineOf } from './timeline';
import { texts } from '../texts';

beforeAll(() => texts.load());

test.each([
  ['+84 901 234 505', '0901234505'],
  ['090-123-4505', '0901234505'],
  ['+84 (0)90 123 4505', '0901234505'],
  ['84', '0'],
  ['8484', '084'],
  ['không', ''],
])('the number %s is %s', (written, expected) => expect(convertToNumberString(written)).toBe(expected));

const contacts = ['Lê Thị Hương', 'Trần Minh', 'Đỗ An'].map((name, index) => ({
  name,
  phone: `090123450${index}`,
}));

test.each([
  ['huong', [0]],
  ['minh le', [0, 1]],
  ['4502', [2]],
  ['đỗ', [2]],
  ['do', []],
  ['an ', [0, 1, 2]],
])('"%s" finds the contacts %j', (search, expected) =>
  expect(searchContacts(search, contacts)).toEqual(expected.map((index) => contacts[index])),
);

test('a number that nobody has is offered itself', () => {
  expect(searchContacts('0987650001', contacts)).toEqual([{ name: '0987650001', phone: '0987650001' }]);
  expect(['FS', 'fs', 'TS'].map(mapProductTypeToName)).toEqual(['Tích luỹ linh hoạt', 'fs', 'TS']);
});

const NOW = Date.parse('2026-03-05T09:00:00Z');
const hoursFromNow = (hours: number) => new Date(NOW + hours * 3_600_000).toISOString();

test.each([
  [{ status: 'new', created_at: hoursFromNow(-23.5) }, 'Còn 0 giờ'],
  [{ status: 'new', created_at: hoursFromNow(-25) }, 'Còn 0 giờ'],
  [{ status: 'claimable', expired_at: hoursFromNow(36) }, 'Còn 1 ngày'],
  [{ status: 'claimable', expired_at: hoursFromNow(20) }, 'Còn 20 giờ'],
  [{ status: 'cancelled', cancelled_at: '2026-03-04T09:00:00Z' }, '04/03/2026'],
])('%j reads "%s"', (gift, expected) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  expect(
    statusTextOf({ created_at: null, expired_at: null, claimed_at: null, cancelled_at: null, ...gift }),
  ).toBe(expected);
});

test.each([
  ['sender', 'new', '✓···'],
  ['sender', 'cancelled', '✓✗··'],
  ['sender', 'claimable', '✓✓✓·'],
  ['sender', 'claimed', '✓✓✓✓'],
  ['sender', 'expired', '✓✓✓✗'],
  ['receiver', 'claimable', '✓·'],
  ['receiver', 'expired', '✓✗'],
  ['receiver', 'cancelled', '··'],
] as const)('to its %s a gift that is %s has come so far: %s', (side, status, expected) => {
  const marks = timelineOf({ status } as FollowedGift, side).map(({ isReached, hasFailed }) => {
    if (hasFailed) return '✗';
    return isReached ? '✓' : '·';
  });
  expect(marks.join('')).toBe(expected);
});
