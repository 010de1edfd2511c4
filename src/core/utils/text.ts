/** Keeps the first and the last three digits of a ten-digit number. */
export const formatPhone = (phone?: string | null): string =>
  phone ? `${phone.slice(0, 3)}****${phone.slice(7, 10)}` : '';

/** Keeps the first two letters and the host. */
export const formatEmail = (email?: string | null): string =>
  (email ?? '').replace(/^(.{1,2})[^@]*(@.*)?$/, '$1****$2');

export const toTitleCase = (text: string): string =>
  text.toLowerCase().replace(/(^|\s)\S/g, (letter) => letter.toUpperCase());

export const capitalizeFirstLetter = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

interface Named {
  first_name?: string | null;
  last_name?: string | null;
}

/** A customer's name as it is written in Vietnam, the family's name first. */
export const fullNameOf = (person?: Named | null): string =>
  [person?.last_name, person?.first_name].filter(Boolean).join(' ');

/** Letters without their marks. "đ" is a letter of its own. */
export const removeAccents = (text: string): string => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

/** For a search: small letters without their marks. */
export const foldText = (text: string): string => removeAccents(text.toLowerCase());
