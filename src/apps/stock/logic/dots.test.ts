import { getDotStyle, offsetOf } from './dots';

const sizes = (curPage: number, maxPage: number) =>
  Array.from({ length: maxPage }, (_, idx) => getDotStyle({ idx, curPage, maxPage }).size);

test.each([
  [0, 4, [8, 8, 8, 8], 0],
  [0, 5, [8, 8, 8, 5, 3], 0],
  [5, 8, [3, 3, 5, 8, 8, 8, 5, 3], 27],
  [9, 10, [3, 3, 3, 3, 3, 3, 5, 8, 8, 8], 63],
])('page %s of %s', (curPage, maxPage, expected, offset) => {
  expect(sizes(curPage, maxPage)).toEqual(expected);
  expect(offsetOf(curPage)).toBe(offset);
});
