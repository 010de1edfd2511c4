// What a customer types on the stock keypad is kept as a text: "1,234.5" with its commas, "0" for nothing.
import { convertTextToNumber, formatAmount } from '@/core/stock/numbers';

export { convertText2Number } from '@/core/stock/numbers';

/** The text after a key, its digits not yet grouped anew. Without `maxDecimalDigit` any number of decimals is taken. */
export const onKeyPressed = (key: string, text: string, onlyInteger = false, maxDecimalDigit = Infinity) => {
  if (text === '') return '0';
  if (text === '0') {
    if (key === 'del') return '0';
    return key === '.' ? (onlyInteger ? '0' : '0.') : key;
  }
  const [whole = '', decimals] = text.split('.');
  if (key === 'del') return (onlyInteger && decimals !== undefined ? whole : text.slice(0, -1)) || '0';
  if (key === '.') return onlyInteger || decimals !== undefined ? text : `${text}.`;
  return decimals !== undefined && decimals.length >= maxDecimalDigit ? text : text + key;
};

const group = (text: string) => {
  const [whole = '', ...decimals] = text.split('.');
  return [formatAmount(convertTextToNumber(whole)), ...decimals].join('.');
};

/** The text that shows after a key. One that would make the number too long to be exact changes nothing. */
export const textAfterKey = (key: string, text: string, onlyInteger?: boolean, maxDecimalDigit?: number) => {
  const typed = onKeyPressed(key, text, onlyInteger, maxDecimalDigit);
  return Math.abs(convertTextToNumber(typed)) > Number.MAX_SAFE_INTEGER ? text : group(typed);
};

/** Types into a holder; its screen judges the new text and puts the last good one back if it has to. */
export const createText = (
  holder: { current: string },
  key: string,
  onlyInteger?: boolean,
  maxDecimalDigit?: number,
) => {
  holder.current = textAfterKey(key, holder.current, onlyInteger, maxDecimalDigit);
};
