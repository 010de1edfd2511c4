import { colorSet } from '@/core/theme';
import type { DayPrices } from './STPriceIndex';

/** What is offered at one price: the price in dong, and the shares. */
export type DepthLevel = readonly [price?: number | null, volume?: number | null];

/** The best offers on both sides, the best first. */
export interface MarketDepth {
  buy: readonly DepthLevel[];
  sell: readonly DepthLevel[];
}

export const largestVolume = ({ buy, sell }: MarketDepth) =>
  Math.max(0, ...[...buy, ...sell].map(([, volume]) => volume ?? 0));

/** The best offers among a stock's key figures. */
export const depthFrom = (stats: Partial<Record<string, number>>): MarketDepth => {
  const side = (name: 'Bid' | 'Offer') =>
    [1, 2, 3].map((level) => [stats[`Best${level}${name}`], stats[`Best${level}${name}Vol`]] as const);
  return { buy: side('Bid'), sell: side('Offer') };
};

/** A price's colour, by where it stands between the day's prices. */
export const colorOfLevel = (price: DepthLevel[0], { floorValue, refValue, ceilValue }: DayPrices) => {
  const [floor, reference, ceiling] = [floorValue ?? 0, refValue ?? 0, ceilValue ?? 0];
  if (!price) return colorSet.violet;
  if (price === floor) return colorSet.blue;
  if (price > floor && price < reference) return colorSet.destructive30;
  if (price === reference) return colorSet.warning30;
  if (price > reference && price < ceiling) return colorSet.positive30;
  return colorSet.violet;
};
