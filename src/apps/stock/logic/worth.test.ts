import { serverNow } from '@/core/utils';
import { labelsOf, outlineOf, radiusIn } from './radar';
import { inTenths, isCompared } from './ratios';
import { byDay } from './reports';

test('reports stand under their days, the latest first; one without a date comes last', () => {
  const now = serverNow();
  const daysAgo = (days: number) => new Date(now - days * 86_400_000).toISOString();
  const reports = [daysAgo(3), daysAgo(0), daysAgo(1), undefined, daysAgo(0)].map((report_date, id) => ({
    id,
    report_date,
  }));
  expect(byDay(reports).map(({ title, data }) => [title, data.map(({ id }) => id)])).toEqual([
    ['stock.rcmd_screen.today_label', [1, 4]],
    ['stock.rcmd_screen.yesterday_label', [2]],
    [expect.stringMatching(/^\d\d\/\d\d\/\d{4}$/), [0]],
    ['--', [3]],
  ]);
});

test.each([
  [12.25, 12.3],
  [-12.25, -12.2],
  [4.35, 4.4],
  [undefined, 0],
])('%p is shown as %p', (ratio, shown) => expect(inTenths(ratio)).toBe(shown));

test('a ratio is compared once it, the average and the highest of the industry are known', () => {
  expect(isCompared({ value: 9, range: { max: 20, average: 12 } })).toBe(true);
  expect(isCompared({ value: undefined, range: { max: 20, average: 12 } })).toBe(false);
  expect(isCompared({ value: 9, range: { min: 1, average: 12 } })).toBe(false);
});

test('the outline of the scores goes through their points and closes', () => {
  const outline = outlineOf([5, 5, 5, 5, 5], 100)!;
  expect(outline).toMatch(/^M0\.0,-100\.0C.* 0\.0,-100\.0Z$/);
  expect(outlineOf([1, NaN, 1, 1, 1], 100)).toBeUndefined();
});

test.each([320, 360, 390])('on a phone %i wide all labels of the scores are within the screen', (width) => {
  for (const { left, width: labelWidth } of labelsOf(5, width)) {
    expect(left).toBeGreaterThanOrEqual(0);
    expect(left + labelWidth).toBeLessThanOrEqual(width);
  }
  expect(radiusIn(width)).toBeGreaterThan(80);
});
