import { t } from '../texts';
import { formatNumber } from '../utils/numbers';

/** Units are held more finely than they are sold: what of them can be sold, in hundredths. */
export const sellableUnits = (units: number) => Math.floor(Math.round(units * 1e8) / 1e6) / 100;

/** What a sale takes out of a holding: with the last units goes what is too little to be sold alone. */
export const unitsTaken = (held: number, wanted: number) => (sellableUnits(held) === wanted ? held : wanted);

/** Fund units as the app shows them: "1,234.56 CCQ", or two dashes for what isn't known. */
export const inUnits = (units?: number | null): string =>
  units === undefined || units === null
    ? '--'
    : `${formatNumber(sellableUnits(units))} ${t('common.mf_unit', { count: sellableUnits(units) })}`;

/** What a unit costs: "21,480.35 đ", or two dashes for what isn't known. */
export const inUnitPrice = (price?: number | null): string =>
  price ? formatNumber(price, { showCurrency: true, decimalCount: 2 }) : '--';
