/** A Vietnamese mobile number, with or without its leading 0. */
export const isPhoneNumber = (text: string): boolean => /^0?[35789]\d{8}$/.test(text);

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/** Nothing, a text of blanks, or a list or record without entries. */
export const isEmpty = (value: unknown): boolean => {
  if (value === undefined || value === null) return true;
  if (typeof value === 'string') return !value.trim();
  return typeof value === 'object' && Object.keys(value).length === 0;
};
