// What may be typed where the partner's funds are bought and sold.

export const MAX_AMOUNT = 1_000_000_000;

export interface SellLimits {
  /** What the customer has. */
  available: number;
  /** The fewest units of one order. */
  minSell: number;
  /** The fewest that a partial sale may leave. */
  minRemaining: number;
}

const rounded = (units: number) => Math.round(units * 100) / 100;

/** What is wrong with a number of units. All of them can always be sold. */
export const sellProblem = (units: number, { available, minSell, minRemaining }: SellLimits) => {
  if (units > 0 && units < minSell && units !== available) return 'min';
  if (units > available) return 'max';
  const left = rounded(available - units);
  return units > 0 && left > 0 && left < minRemaining ? 'remaining' : undefined;
};

/** Whether so little is there that no smaller sale is possible. */
export const isAllOrNothing = ({ available, minSell, minRemaining }: SellLimits) =>
  available > 0 && minRemaining > 0 && available <= minSell;
