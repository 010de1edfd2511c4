import { LABEL_DEFAULT_VALUE } from '../constants/stock';
import { t } from '../texts';
import { formatNumber } from '../utils/numbers';

/** What isn't known. */
type Missing = null | undefined;

const isMissing = (value: number | Missing): value is Missing => value === undefined || value === null;

/** 1234567.89 is 1,234,567.89. */
export const formatAmount = (value: number | Missing, floor = false) => {
  if (isMissing(value)) return LABEL_DEFAULT_VALUE;
  if (Number.isNaN(value)) return '0';
  return formatNumber(floor ? Math.floor(value) : value, { maxDecimalCount: 3 });
};

/** An amount in whole dong, cut down: 1,234 đ. */
export const formatDong = (amount: number | Missing) =>
  isMissing(amount) ? LABEL_DEFAULT_VALUE : `${formatAmount(amount, true)} đ`;

/** A price or a fee to its last digit: 25,333.333 đ. */
export const formatExactDong = (amount: number | Missing) =>
  isMissing(amount) ? LABEL_DEFAULT_VALUE : `${formatAmount(amount)} đ`;

/** A number of shares; `fixed` keeps all its decimals, zeros too. */
export const formatStockQuantity = (value: number | Missing, fixed = true, decimals = 1) => {
  if (isMissing(value)) return LABEL_DEFAULT_VALUE;
  return formatNumber(value, fixed ? { decimalCount: decimals } : { maxDecimalCount: 20 });
};

/** What stands behind a number of shares: only "1" is one in English, not "1.00". */
export const shareUnitOf = (quantity: number | string) =>
  t('common.share_unit', { count: String(quantity) === '1' ? 1 : 2 });

/** 12.50 is "12.50 cp". */
export const withShareUnit = (quantity: number | string) => `${quantity} ${shareUnitOf(quantity)}`;

/** +1,500 đ (2.3%); an unknown rate is left out. */
export const formatStockGrowth = ({
  change,
  percentChange,
}: {
  change: number | Missing;
  percentChange: number | Missing;
}) => {
  if (isMissing(change)) return LABEL_DEFAULT_VALUE;
  const rate = isMissing(percentChange) ? '' : ` (${formatPercentChange(percentChange)})`;
  return `${change > 0 ? '+' : ''}${formatDong(change)}${rate}`;
};

/** The section shows prices in thousands of dong: 23450 is 23.45. */
export const formatStockPrice = (price: number | Missing) =>
  isMissing(price) ? LABEL_DEFAULT_VALUE : formatNumber(price / 1000, { decimalCount: 2 });

/** A price that stands where nothing else says what it is counted in: "23.45 nghìn đồng". */
export const withPriceUnit = (price: string) => `${price} ${t('common.price_unit')}`;

/** 2.3%, up or down: colour and arrow tell which. */
export const formatPercentChange = (percent: number | Missing) =>
  isMissing(percent) ? LABEL_DEFAULT_VALUE : `${formatNumber(Math.abs(percent), { decimalCount: 1 })}%`;

/** The whole number that a text holds; NaN without one. */
export const convertTextToNumber = (text: string) => Number.parseInt(text.replace(/[^\d ]/g, ''), 10);

/** The number that a typed text shows, its decimals too: 1,234.5. NaN without digits. */
export const convertText2Number = (text: string) => {
  const [whole = '', decimals] = text.split('.');
  const number = convertTextToNumber(whole);
  return decimals ? Number(`${number}.${decimals}`) : number;
};

/** What was typed as a price or a percentage, with a comma or a point, and no more than its decimals. */
export const formatPriceAlert = (text: string, decimals = 1) => {
  const typed = text.replace(/[^\d.,]/g, '').replace(',', '.');
  if (typed === '.') return '0.';
  const number = decimals === 1 ? /\d+\.?\d?/ : /\d+\.?\d{0,2}/;
  return number.exec(typed)?.[0] ?? typed;
};

/** Up to three amounts that begin with what was typed and lie within the limits. */
export const generateAutoSuggestion = (value: number, minimum?: number, maximum?: number) => {
  const suggestions: number[] = [];
  if (!(value > 0)) return suggestions;
  for (let candidate = value * 10; suggestions.length < 3; candidate *= 10) {
    if (maximum && candidate >= maximum) return [...suggestions, maximum];
    if (!minimum || candidate >= minimum) suggestions.push(candidate);
  }
  return suggestions;
};

/** Cuts what was typed behind the point to that many digits. */
export const removeRedundantDecimal = (text: string, decimals = 1) => {
  const point = text.indexOf('.');
  return point < 0 ? text : text.slice(0, point + 1 + decimals);
};
