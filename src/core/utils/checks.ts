const PHONE = /^(\+?84)?(0?[35789]\d{8})$/;
/** Unseen marks, too: an iPhone copies them along with a number. */
const BETWEEN_DIGITS = /[\s.()\u200b-\u206f-]/g;

/**
 * The Vietnamese mobile number that a text is, also as phones fill it in ("+84 912 345 678"); "" for any other text.
 * It keeps the form that the customer gave it, with or without a leading 0.
 */
export const readPhoneNumber = (text: string): string => {
  const [, countryCode, number = ''] = PHONE.exec(text.replace(BETWEEN_DIGITS, '')) ?? [];
  return countryCode ? number.replace(/^0?/, '0') : number;
};

/** A phone number as it is written and dialled in Vietnam, with its leading 0; any other text as it is. */
export const nationalNumber = (text: string): string =>
  readPhoneNumber(text).replace(/^0?(?=.)/, '0') || text;

export const isPhoneNumber = (text: string): boolean => readPhoneNumber(text) !== '';

/** Letters with marks come from a keyboard that was left in Vietnamese, the others with a list that was pasted. */
const IN_NO_EMAIL = /[\u00c0-\u024f\u1e00-\u1eff<>,;]|\.$/;

export const isEmail = (text: string): boolean =>
  /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text) && !IN_NO_EMAIL.test(text.normalize());

/** Nothing, a text of blanks, or a list or record without entries. */
export const isEmpty = (value: unknown): boolean => {
  if (value === undefined || value === null) return true;
  if (typeof value === 'string') return !value.trim();
  return typeof value === 'object' && Object.keys(value).length === 0;
};
