import { basketPerformanceOf, gridOf, lineOf, performancesOf } from './performance';

const answer = (created_at: string | null) => ({
  created_at,
  historical_performance_chart: {
    timestamp: [1000, 2000, 3000],
    historical_performances: [100, 110, 121],
    theme_index_performances: [1000, 1000, 900],
  },
});

test('a theme counts from its issue, the back test from its first day', () => {
  const { theme, backTest } = performancesOf(answer(new Date(1500).toISOString()));
  expect(theme.time).toEqual([2000, 3000]);
  expect(theme.sourcePercent.map(Math.round)).toEqual([0, 10]);
  expect(backTest.sourcePercent.map(Math.round)).toEqual([0, 10, 21]);
  expect(backTest.targetPercent.map(Math.round)).toEqual([0, 0, -10]);
  expect(basketPerformanceOf(null)).toEqual({ time: [], sourcePercent: [], targetPercent: [] });
  expect(performancesOf(answer(new Date(9000).toISOString())).theme.time).toEqual([]);
});

test.each([
  [
    [0, 12, -7],
    [0, 4, -3],
    ['-15%', '-8%', '0%', '8%', '15%'],
  ],
  [
    [0, 12],
    [0, 4],
    ['0%', '5%', '10%', '15%', '20%'],
  ],
  [
    [0, 0],
    [0, 0],
    ['0%', '0%', '0%', '0%', '0%'],
  ],
  [[], [], ['0%', '10%', '15%', '20%', '25%']],
])('%j beside %j has one line at zero', (sourcePercent, targetPercent, labels) => {
  expect(gridOf({ time: [], sourcePercent, targetPercent }).labels).toEqual(labels);
});

test('a value meets the line of the grid that names it', () => {
  const grid = gridOf({ time: [], sourcePercent: [0, 15, -15], targetPercent: [] });
  expect(lineOf([0, 10], grid, { width: 100, high: 0, low: 100 })).toMatch(/^M0.0,\d+\.\dL100.0,/);
  expect(lineOf([0], grid, { width: 100, high: 0, low: 100 })).toBeUndefined();
});
