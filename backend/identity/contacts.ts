const PHONE = /^(?:\+?84)?0?([35789]\d{8})$/;

/** Phone books write numbers as their phone's region does, and mark where a copied one begins and ends. */
const BETWEEN_DIGITS = /[\s.()\u200b-\u206f-]/g;

/** Longer addresses don't exist, and would take long to look at. */
const LONGEST = 254;

export const isEmail = (text: string) => text.length <= LONGEST && /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

type Written = string | null | undefined;

const cut = (text: Written) => (text ?? '').slice(0, LONGEST + 1).trim();

/** One form for every way to write a phone number ("0912345678"); "" for anything else. */
export const phoneOf = (text: Written) => {
  const number = PHONE.exec(cut(text).replace(BETWEEN_DIGITS, ''))?.[1];
  return number ? `0${number}` : '';
};

/** The same for e-mail addresses. */
export const emailOf = (text: Written) => (isEmail(cut(text)) ? cut(text).toLowerCase() : '');

/** The same for either of them. */
export const contactOf = (text: Written) => phoneOf(text) || emailOf(text);
