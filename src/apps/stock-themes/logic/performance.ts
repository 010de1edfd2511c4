// Two series of a performance chart: the theme, or the customer's basket, beside the market.
import { getClosetZeroValue, getNextDozenValue } from '@/core/stock/chartAxes';
import type { BasketChart, Tested } from '../api/theme';

export interface Performance {
  /** Milliseconds. */
  time: readonly number[];
  /** In percent since the first point. */
  sourcePercent: readonly number[];
  targetPercent: readonly number[];
}

const rebase = (levels: readonly number[]) => levels.map((level) => (level / (levels[0] || 1) - 1) * 100);

const seriesOf = (
  time?: readonly number[] | null,
  sourcePercent?: readonly number[] | null,
  targetPercent?: readonly number[] | null,
): Performance => ({
  time: time ?? [],
  sourcePercent: rebase(sourcePercent ?? []),
  targetPercent: rebase(targetPercent ?? []),
});

/** The whole back test, and what of it lies after the theme's issue. */
export const performancesOf = ({
  created_at,
  historical_performance_chart: tested,
}: Pick<Tested, 'created_at' | 'historical_performance_chart'>) => {
  const time = tested?.timestamp ?? [];
  const issued = created_at ? Date.parse(created_at) : Infinity;
  const start = time.findIndex((moment) => moment >= issued);
  const since = (levels?: readonly number[] | null) => (start < 0 ? [] : levels?.slice(start));
  return {
    theme: seriesOf(
      since(time),
      since(tested?.historical_performances),
      since(tested?.theme_index_performances),
    ),
    backTest: seriesOf(time, tested?.historical_performances, tested?.theme_index_performances),
  };
};

/** The customer's own basket. */
export const basketPerformanceOf = (chart?: BasketChart) =>
  seriesOf(chart?.timestamp, chart?.basket_performances, chart?.theme_index_performances);

const NUMBER_OF_FRAME = 5;
/** Without a series to measure. */
const EMPTY_GRID = [0, 10, 15, 20, 25];

/** Halves go away from zero; adding 0 makes a plain zero of -0. */
const inPercent = (value: number) => `${Math.sign(value) * Math.round(Math.abs(value)) + 0}%`;

/** The values of the grid's lines from the bottom up, and how far the series are moved so that one stands for 0. */
export const gridOf = ({ sourcePercent, targetPercent }: Performance) => {
  const top = getNextDozenValue(Math.max(0, ...sourcePercent, ...targetPercent));
  const bottom = getNextDozenValue(Math.min(0, ...sourcePercent, ...targetPercent));
  const isEmpty = sourcePercent.length < 2 && targetPercent.length < 2;
  const frames = isEmpty
    ? EMPTY_GRID
    : Array.from(
        { length: NUMBER_OF_FRAME },
        (_, index) => bottom + (index * (top - bottom)) / (NUMBER_OF_FRAME - 1),
      );
  const shift = getClosetZeroValue(frames);
  return { top, bottom, shift, labels: frames.map((frame) => inPercent(frame - shift)) };
};

/** A series as SVG path data within a width; `high` and `low` are where the grid's top and bottom lie. */
export const lineOf = (
  values: readonly number[],
  { top, bottom, shift }: ReturnType<typeof gridOf>,
  { width, high, low }: { width: number; high: number; low: number },
) => {
  if (values.length < 2) return undefined;
  const points = values.map((value, index) => {
    const share = top === bottom ? 0.5 : (value + shift - bottom) / (top - bottom);
    return `${((index * width) / (values.length - 1)).toFixed(1)},${(low - share * (low - high)).toFixed(1)}`;
  });
  return `M${points.join('L')}`;
};
