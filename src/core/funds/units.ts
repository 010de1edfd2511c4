import { t, type TextKey } from '../texts';
import { formatNumber } from '../utils/numbers';

/** Units are held more finely than they are sold: what of them can be sold, in hundredths. */
export const sellableUnits = (units: number) => Math.floor(Math.round(units * 1e8) / 1e6) / 100;

/** What a sale takes out of a holding: with the last units goes what is too little to be sold alone. */
export const unitsTaken = (held: number, wanted: number) => (sellableUnits(held) === wanted ? held : wanted);

interface UnitsOptions {
  /** The word behind the figure. */
  unit?: TextKey;
  /** To the nearest hundredth, where nobody takes the figure for what can be sold. */
  isRounded?: boolean;
  decimalCount?: number;
}

/** Fund units as the app shows them: "1,234.56 CCQ", or two dashes for what isn't known. */
export const inUnits = (
  units?: number | null,
  { unit = 'common.mf_unit', isRounded = false, decimalCount }: UnitsOptions = {},
): string => {
  if (units === undefined || units === null) return '--';
  const shown = isRounded ? units : sellableUnits(units);
  return `${formatNumber(shown, { decimalCount })} ${t(unit, { count: shown })}`;
};

/** What a unit costs: "21,480.35 đ", or two dashes for what isn't known. */
export const inUnitPrice = (price?: number | null): string =>
  price ? formatNumber(price, { showCurrency: true, decimalCount: 2 }) : '--';
