// One mapping from a series of points to a chart box: the line, its labels and the cursor all stand on it.
// x grows to the right and y downwards, from the top left corner of the box.

/** A value that both threads can write and read. */
interface Shared<Value> {
  value: Value;
}

type Range = readonly [number, number];

/** The free space above the highest point and below the lowest one. */
const TOP = 16;
const BOTTOM = 1;

const rangeOf = (values: readonly number[]): Range => {
  let [low, high] = [Infinity, -Infinity];
  for (const value of values) {
    if (value < low) low = value;
    if (value > high) high = value;
  }
  return [low, high];
};

/** A range without extent lies in the middle. */
const between = ([from, to]: Range, [start, end]: Range) => {
  const extent = to - from;
  return (value: number) => start + (extent ? (value - from) / extent : 0.5) * (end - start);
};

const scaleX = (arrX: readonly number[], width: number) =>
  between([arrX[0] ?? 0, arrX.at(-1) ?? 0], [0, width]);
const scaleY = (arrY: readonly number[], height: number) => between(rangeOf(arrY), [height - BOTTOM, TOP]);

/** Where the values of a series lie in the chart box. */
export const chartScales = (
  arrX: readonly number[],
  arrY: readonly number[],
  width: number,
  height: number,
) => ({ x: scaleX(arrX, width), y: scaleY(arrY, height) });

/** The point that is nearest to a horizontal position, the first of several; -1 without points. */
const nearestIndex = (arrX: readonly number[], position: number, width: number) => {
  const x = scaleX(arrX, width);
  let nearest = -1;
  let shortest = Infinity;
  arrX.forEach((value, index) => {
    const distance = Math.abs(x(value) - position);
    if (distance < shortest) [nearest, shortest] = [index, distance];
  });
  return nearest;
};

const round = (value: number) => Math.round(value * 100) / 100;

type Points = readonly (readonly [number, number])[];

/** Where the points [x, y] lie in the chart box; null when there is no line to draw. */
const placesOf = (points: Points, width: number, height: number) => {
  if (points.length < 2 || !points.flat().every(Number.isFinite)) return null;
  const scales = chartScales(
    points.map(([x]) => x),
    points.map(([, y]) => y),
    width,
    height,
  );
  return points.map(([x, y]) => [round(scales.x(x)), round(scales.y(y))] as const);
};

/** The line through the points [x, y] as SVG path data; null when there is none to draw. */
export const createPath = (points: Points, width: number, height: number) => {
  const places = placesOf(points, width, height);
  return places && `M${places.map((place) => place.join()).join('L')}`;
};

/** The same without corners: it is level in every point. */
export const createCurve = (points: Points, width: number, height: number) => {
  const [first, ...others] = placesOf(points, width, height) ?? [];
  if (!first) return null;
  let [x, y] = first;
  const bends = others.map(([nextX, nextY]) => {
    const middle = round((x + nextX) / 2);
    const bend = `C${middle},${y} ${middle},${nextY} ${nextX},${nextY}`;
    [x, y] = [nextX, nextY];
    return bend;
  });
  return `M${first.join()}${bends.join('')}`;
};

/** The area between such a line and the bottom edge. */
export const closePath = (line: string, width: number, height: number) =>
  `M0 ${height}L${line.slice(1)} L${width} ${height} Z`;

/** Writes the place and the index of the point under the finger, whose position may lie outside the box. */
export const getYAndIndexForX = (
  arrX: readonly number[],
  arrY: readonly number[],
  x: number,
  width: number,
  height: number,
  translation: Shared<number>,
  translationY: Shared<number>,
  currentPointIndex: Shared<number>,
) => {
  const index = nearestIndex(arrX, x, width);
  currentPointIndex.value = index;
  if (index < 0) return;
  const scales = chartScales(arrX, arrY, width, height);
  translation.value = scales.x(arrX[index] ?? 0);
  translationY.value = scales.y(arrY[index] ?? 0);
};

/** Writes the index of the point at a horizontal position. */
export const getIndexFromPositionX = (
  arrX: readonly number[],
  position: number,
  width: number,
  currentPointIndex: Shared<number>,
) => {
  currentPointIndex.value = nearestIndex(arrX, position, width);
};
