import { rebalancesOf } from './rebalances';
import { contentOf } from './subscription';

const theme = {
  subscription_plans: [
    { id: 'm', type: 'MONTH' as const, cost: 10_000 },
    { id: 'y', type: 'YEAR' as const, cost: 109_000 },
  ],
};

test.each([
  ['MONTH', [2024, 11, 17], '16/01/2025'],
  ['YEAR', [2024, 11, 17], '17/12/2025'],
  ['MONTH', [2025, 0, 31], '02/03/2025'],
  ['YEAR', [2024, 1, 29], '01/03/2025'],
] as const)('a %s from %j ends on %s', (period, [year, month, day], end) => {
  // One o'clock in the morning in Vietnam, when it is the day before further west.
  const now = Date.UTC(year, month, day) - 6 * 3_600_000;
  expect(contentOf(theme, period, now)).toMatchObject({ subscriptionExpiredDate: end });
});

test('a theme without such a plan can not be paid for', () => {
  expect(contentOf({ subscription_plans: [] }, 'YEAR', 0)).toBeUndefined();
});

test.each([
  [['NEW'], ['INITIAL']],
  [
    ['NEW', 'REBALANCED', 'REBALANCED', 'REBALANCED'],
    ['NEXT', 'LATEST_DONE', 'DONE', 'INITIAL'],
  ],
  [
    ['REBALANCED', 'CANCELLED', 'REBALANCED'],
    ['DONE', 'INITIAL'],
  ],
  [['CANCELLED'], []],
])('rebalancings that are %j show as %j', (statuses, types) => {
  expect(rebalancesOf(statuses.map((status) => ({ status }))).map(({ type }) => type)).toEqual(types);
});
