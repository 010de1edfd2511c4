import { warningsOf } from './warnings';

const theme = (rebalancing: number, end: number, cancelled: string | null = null) => ({
  subscription: { id: 's', planId: 'p', ended_at: String(end), unsubscribed_at: cancelled },
  schedules: [{ id: 'next', status: 'NEW' as const, rebalanced_at: String(rebalancing) }],
});
const warned = (...days: Parameters<typeof theme>) => {
  const { rebalancing, renewal } = warningsOf(theme(...days), Number, { rebalancing: 3, renewal: 3 });
  return [!!rebalancing, !!renewal];
};

test.each([
  ['today', [0, 0], [true, true]],
  ['on the last day that counts', [3, 3], [true, true]],
  ['a day earlier, and a day later', [4, -1], [false, false]],
  ['after cancelling, before the end', [1, 2, 'then'], [true, false]],
  ['after cancelling, behind the end', [2, 1, 'then'], [false, false]],
] as const)('%s', (_, days, expected) => {
  expect(warned(...(days as unknown as Parameters<typeof theme>))).toEqual(expected);
});

test('who has not subscribed is not warned', () => {
  expect(warningsOf({ ...theme(0, 0), subscription: null }, Number, { rebalancing: 3, renewal: 3 })).toEqual(
    {},
  );
});
