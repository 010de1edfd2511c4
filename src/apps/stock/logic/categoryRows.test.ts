import { toCategoryRows } from './categoryRows';

const named = (...lengths: number[]) => lengths.map((length) => ({ name: 'x'.repeat(length) }));
const sizes = (rows: unknown[][]) => rows.map((row) => row.length);

test('four rows take what their estimated widths allow, in order', () => {
  expect(sizes(toCategoryRows(named(5, 5, 5, 5, 5, 5, 5, 5, 5)))).toEqual([2, 2, 2, 2]);
  expect(sizes(toCategoryRows(named(4, 11, 3)))).toEqual([1, 0, 0, 0]);
  expect(sizes(toCategoryRows([]))).toEqual([0, 0, 0, 0]);
});
