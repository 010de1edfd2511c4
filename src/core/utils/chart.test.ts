import { closePath, createPath, getIndexFromPositionX, getYAndIndexForX } from './chart';

const WIDTH = 400;
const HEIGHT = 200;
const shared = () => ({ value: -1 });

const cursorAt = (points: [number, number][], finger: number) => {
  const [x, y, index] = [shared(), shared(), shared()];
  const arrX = points.map(([value]) => value);
  const arrY = points.map(([, value]) => value);
  getYAndIndexForX(arrX, arrY, finger, WIDTH, HEIGHT, x, y, index);
  return { x: x.value, y: y.value, index: index.value, arrX };
};

const cornersOf = (path: string) =>
  [...path.matchAll(/(-?[\d.]+)[ ,](-?[\d.]+)/g)].map(([, x, y]) => [+x!, +y!]);

const DAYS: [number, number][] = [
  [10, 500],
  [20, 700],
  [40, 300],
  [50, 400],
];

test('the cursor stands on the line, at every point and from every finger position', () => {
  const line = cornersOf(createPath(DAYS, WIDTH, HEIGHT)!);
  DAYS.forEach((_, index) => {
    const [x, y] = line[index]!;
    expect(cursorAt(DAYS, x! + 3)).toMatchObject({ x, y, index });
  });
});

test('both look-ups agree on 2,000 points, wherever the finger is', () => {
  const points = Array.from({ length: 2000 }, (_, at): [number, number] => [at ** 1.3, Math.sin(at)]);
  for (let finger = -30; finger < WIDTH + 30; finger += 0.7) {
    const { x, index, arrX } = cursorAt(points, finger);
    const found = shared();
    getIndexFromPositionX(arrX, x, WIDTH, found);
    expect(found.value).toBe(index);
  }
});

test.each([
  ['left of the chart', DAYS, -50, 0],
  ['right of the chart', DAYS, WIDTH + 50, 3],
  ['a single point', DAYS.slice(0, 1), 12, 0],
  ['no points', [], 12, -1],
])('the nearest point from %s', (_, points, finger, index) => {
  expect(cursorAt(points as [number, number][], finger as number).index).toBe(index);
});

test('the area goes down to both bottom corners', () => {
  const corners = cornersOf(closePath(createPath(DAYS, WIDTH, HEIGHT)!, WIDTH, HEIGHT));
  expect(corners[0]).toEqual([0, HEIGHT]);
  expect(corners.at(-1)).toEqual([WIDTH, HEIGHT]);
});

test('a level series is drawn in the middle, a broken or too short one not at all', () => {
  const level = cornersOf(
    createPath(
      [
        [0, 5],
        [1, 5],
      ],
      WIDTH,
      HEIGHT,
    )!,
  );
  expect(level.every(([, y]) => y! > 0.4 * HEIGHT && y! < 0.6 * HEIGHT)).toBe(true);
  expect(createPath([[0, 5]], WIDTH, HEIGHT)).toBeNull();
  expect(
    createPath(
      [
        [0, 5],
        [1, NaN],
      ],
      WIDTH,
      HEIGHT,
    ),
  ).toBeNull();
});
