// What the price chart says, and where its marks and volume bars stand.
import { formatPercentChange, formatStockPrice } from '@/core/stock/numbers';
import { chartScales } from '@/core/utils/chart';

/** How a price differs from the period's first one. */
export const growthOf = (price: number, base: number) => {
  const growth = price - base;
  const rises = growth >= 0;
  const rate = base ? ` (${formatPercentChange((growth / base) * 100)})` : '';
  return { rises, text: `${rises ? '▲' : '▼'} ${formatStockPrice(Math.abs(growth))}${rate}` };
};

export interface PricePoint {
  x: number;
  /** The price in dong. */
  y: number;
  /** The volume traded. */
  v: number;
}

export interface PriceMark {
  x: number;
  y: number;
  text: string;
}

/** The width of a mark's digit, roughly. */
const DIGIT = 9;

/** The marks at the first lowest and the first highest price. They stay within the chart's sides. */
export const rangesOf = (data: readonly PricePoint[], width: number, height: number) => {
  const [first] = data;
  if (!first) return undefined;
  let [low, high] = [first, first];
  for (const point of data) {
    if (point.y < low.y) low = point;
    if (point.y > high.y) high = point;
  }
  const scales = chartScales([first.x, data[data.length - 1]!.x], [low.y, high.y], width, height);
  const mark = ({ x, y }: PricePoint): PriceMark => {
    const text = formatStockPrice(y);
    const room = text.length * DIGIT;
    const place = scales.x(x);
    return {
      text,
      x: place < room ? 0 : Math.min(place, width - room),
      y: scales.y(y),
    };
  };
  return { low: mark(low), high: mark(high) };
};

const WIDEST_BAR = 16;
const round = (value: number) => Math.round(value * 100) / 100;

/** The volume bars as the path of one stroke, and its width. A time without any trade has none. */
export const barsOf = (volumes: readonly number[], width: number, height: number, bottom: number) => {
  const count = volumes.length;
  const most = volumes.reduce((a, b) => Math.max(a, b), 0);
  if (!most) return undefined;
  const bar = Math.min(width / 2 / count, WIDEST_BAR);
  const step = count > 1 ? (width - count * bar) / (count - 1) + bar : 0;
  const start = count > 1 ? bar / 2 : width / 2;
  const path = volumes
    .map((volume, index) => [round(start + step * index), round(bottom - (height * volume) / most)] as const)
    .filter(([, top]) => top < bottom)
    .map(([x, top]) => `M${x} ${bottom}V${top}`)
    .join('');
  return { path, width: bar };
};
