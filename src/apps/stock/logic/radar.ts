// The geometry of the chart that shows five scores around a centre. Angles go clockwise from straight up.

type Point = readonly [x: number, y: number];

/** The best score. */
export const BEST = 5;
const LABEL_WIDTH = 70;
/** How far the labels stand from the outermost circle. */
const LABEL_DISTANCE = 35;
const SIDE_MARGIN = 10;

const onCircle = (index: number, count: number, radius: number): Point => {
  const angle = (2 * Math.PI * index) / count;
  return [Math.sin(angle) * radius, -Math.cos(angle) * radius];
};

/** The radius of the best score; on a narrow phone it leaves the labels their room. */
export const radiusIn = (width: number) =>
  Math.min(120, (width / 2 - LABEL_WIDTH / 2 - SIDE_MARGIN) / Math.sin((2 * Math.PI) / 5) - LABEL_DISTANCE);

const write = (...points: Point[]) => points.map(([x, y]) => `${x.toFixed(1)},${y.toFixed(1)}`).join(' ');

/** A closed smooth curve through one point a score, around the origin; undefined when a score is no number. */
export const outlineOf = (scores: readonly number[], radius: number) => {
  const points = scores.map((score, index) => onCircle(index, scores.length, (score / BEST) * radius));
  if (points.length < 3 || !points.flat().every(Number.isFinite)) return undefined;
  const at = (index: number) => points[(index + points.length) % points.length]!;
  /** Where the curve heads for at a point: along the line between its neighbours. */
  const lean = (index: number, way: 1 | -1): Point => {
    const [[x, y], [beforeX, beforeY], [afterX, afterY]] = [at(index), at(index - 1), at(index + 1)];
    return [x + (way * (afterX - beforeX)) / 6, y + (way * (afterY - beforeY)) / 6];
  };
  const curves = points.map((_, index) => `C${write(lean(index, 1), lean(index + 1, -1), at(index + 1))}`);
  return `M${write(points[0]!)}${curves.join('')}Z`;
};

/** The end of each axis, from the origin. */
export const axesOf = (count: number, radius: number) =>
  Array.from({ length: count }, (_, index) => onCircle(index, count, radius));

/** The top left corner of each label's box in a square of that width. */
export const labelsOf = (count: number, width: number) => {
  const radius = radiusIn(width) + LABEL_DISTANCE;
  return Array.from({ length: count }, (_, index) => {
    const [x, y] = onCircle(index, count, radius);
    const angle = (360 * index) / count;
    const [right, down] =
      angle === 0 ? [0, 10] : angle <= 90 ? [SIDE_MARGIN, 0] : angle <= 270 ? [0, -11] : [0, 0];
    return { left: width / 2 + x - LABEL_WIDTH / 2 + right, top: width / 2 + y + down, width: LABEL_WIDTH };
  });
};
