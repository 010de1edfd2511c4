import { barsOf, growthOf, rangesOf } from './drawing';

test.each([
  [26_500, 25_000, '▲ 1.50 (6.0%)'],
  [25_000, 25_000, '▲ 0.00 (0.0%)'],
  [24_000, 25_000, '▼ 1.00 (4.0%)'],
])('%i after %i reads %s', (price, base, text) => {
  expect(growthOf(price, base).text).toBe(text);
});

const seriesOf = (...prices: number[]) => prices.map((y, x) => ({ x, y, v: 0 }));

test('the marks stand at the first lowest and highest price, and stay within the chart', () => {
  expect(rangesOf(seriesOf(20_000, 25_000, 22_000, 25_000, 21_000, 20_000), 300, 200)).toEqual({
    low: { text: '20.00', x: 0, y: 199 },
    high: { text: '25.00', x: 60, y: 16 },
  });
  expect(rangesOf(seriesOf(20_000, 21_000, 22_000), 300, 200)!.high.x).toBe(300 - 5 * 9);
  expect(rangesOf([], 300, 200)).toBeUndefined();
});

test('volume bars fill the width evenly, the tallest as high as the chart; without trades there are none', () => {
  expect(barsOf([50, 0, 100], 300, 100, 120)).toEqual({ path: 'M8 120V70M292 120V20', width: 16 });
  expect(barsOf([7], 300, 100, 120)).toEqual({ path: 'M150 120V20', width: 16 });
  expect(barsOf(Array(300).fill(1), 300, 100, 120)!.width).toBe(0.5);
  for (const none of [[], [0], [0, 0]]) expect(barsOf(none, 300, 100, 120)).toBeUndefined();
});
