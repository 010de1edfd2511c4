type Figure = number | null | undefined;

/** The ratio of an industry's companies. */
export interface IndustryRange {
  min?: Figure;
  max?: Figure;
  average?: Figure;
}

/** Rounded to one decimal; what a computer takes for 4.3499999 is 4.35. Halves go up. */
export const inTenths = (value: Figure) => Math.round(Number(((value ?? 0) * 10).toPrecision(12))) / 10;

/** Whether enough is known to put a stock beside its industry. */
export const isCompared = ({ value, range }: { value: Figure; range: IndustryRange }) =>
  [value, range.max, range.average].every((figure) => typeof figure === 'number');
