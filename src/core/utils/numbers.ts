import { t } from '../texts';

export interface NumberOptions {
  /** Fraction digits, always this many; a minimum or maximum of its own wins over it. */
  decimalCount?: number;
  minDecimalCount?: number;
  maxDecimalCount?: number;
  showSign?: 'always' | 'only-positive' | 'only-negative' | 'never';
  /** Adds " đ" and drops the fraction. */
  showCurrency?: boolean;
  /** The sign of 0 when signs always show. */
  signOnZero?: 'positive' | 'negative';
}

const signOf = (value: number, { showSign = 'only-negative', signOnZero }: NumberOptions) => {
  if (value > 0) return showSign === 'always' || showSign === 'only-positive' ? '+' : '';
  if (value < 0) return showSign === 'always' || showSign === 'only-negative' ? '-' : '';
  if (showSign !== 'always' || !signOnZero) return '';
  return signOnZero === 'positive' ? '+' : '-';
};

const formats = new Map<string, Intl.NumberFormat>();

/** Phones are slow to make a format, and lists show hundreds of numbers. */
const formatOf = (minimumFractionDigits: number, maximumFractionDigits: number) => {
  const key = `${minimumFractionDigits}-${maximumFractionDigits}`;
  const format =
    formats.get(key) ?? new Intl.NumberFormat('en-US', { minimumFractionDigits, maximumFractionDigits });
  formats.set(key, format);
  return format;
};

// The first format takes by far the longest: it is made before a screen waits for it.
formatOf(0, 2);

const movePoint = (value: number, places: number) => {
  const [figures, exponent = 0] = `${value}`.split('e');
  return Number(`${figures}e${Number(exponent) + places}`);
};

/** A half goes up. A format alone would have it go to the even figure on iPhones: 34.625 to 34.62. */
const roundHalfUp = (value: number, fractionDigits: number) =>
  Number.isFinite(value) ? movePoint(Math.round(movePoint(value, fractionDigits)), -fractionDigits) : value;

/** A number as the app shows it: 1,234,567.89. What is no number gives "NaN". */
export const formatNumber = (value?: number | string | null, options: NumberOptions = {}): string => {
  const number = Number(value);
  if (Number.isNaN(number)) return 'NaN';
  const { decimalCount, minDecimalCount, maxDecimalCount, showCurrency } = options;
  const minimum = minDecimalCount || decimalCount || 0;
  const maximum = maxDecimalCount || (decimalCount ?? (showCurrency ? 0 : 2));
  const most = Math.max(minimum, maximum);
  const digits = formatOf(minimum, most).format(roundHalfUp(Math.abs(number), most));
  return `${signOf(number, options)}${digits}${showCurrency ? ' đ' : ''}`;
};

/** An amount of dong, or two dashes for one that isn't known. */
export const inDong = (amount?: number | null, showSign?: NumberOptions['showSign']): string =>
  amount === undefined || amount === null ? '--' : formatNumber(amount, { showCurrency: true, showSign });

/** What is taken away, with "-" unless it is nothing. */
export const deductedDong = (amount?: number | null) => inDong(amount && -amount);

/** The figure of a yearly rate: 0.065 is 6.50. Two dashes for one that isn't known. */
export const inPercent = (rate?: number | null): string =>
  rate === undefined || rate === null ? '--' : formatNumber(rate * 100, { decimalCount: 2 });

/** An amount of dong in words: 3 tỷ, 1000 triệu. */
export const formatNumber2VietnameseString = (amount: number): string => {
  if (amount >= 1e9) return t('format_money.billion', { value: Math.round(amount / 1e9) });
  if (amount >= 1e6) return t('format_money.million', { value: Math.round(amount / 1e6) });
  return t('format_money.thousand', { value: Math.round(amount / 1e3) });
};
