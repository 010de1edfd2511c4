import { isAllOrNothing, sellProblem } from './amounts';

test.each([
  [1, 'min'],
  [8, 'remaining'],
  [7, undefined],
  [10, undefined],
  [10.5, 'max'],
  [0, undefined],
])('of 10 units, at least 2 sold and 3 left, %s can be sold: %s', (units, problem) =>
  expect(sellProblem(units, { available: 10, minSell: 2, minRemaining: 3 })).toBe(problem),
);

test('a small rest is sold as a whole', () => {
  const rest = { available: 1.5, minSell: 2, minRemaining: 3 };
  expect(isAllOrNothing(rest)).toBe(true);
  expect(sellProblem(1.5, rest)).toBeUndefined();
  expect(isAllOrNothing({ ...rest, minRemaining: 0 })).toBe(false);
  expect(isAllOrNothing({ ...rest, available: 2.5 })).toBe(false);
});
