const PHONE = /^(?:\+?84)?0?([35789]\d{8})$/;

/** Phone books write numbers as their phone's region does, and mark where a copied one begins and ends. */
const BETWEEN_DIGITS = /[\s.()\u200b-\u206f-]/g;

/** Longer addresses don't exist, and would take long to look at. */
const LONGEST = 254;

export const isEmail = (text: string) => text.length <= LONGEST && /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/** One form for every way to write a phone number ("0912345678") or an e-mail address; "" for anything else. */
export const contactOf = (text: string | null | undefined) => {
  const written = (text ?? '').slice(0, LONGEST + 1).trim();
  const number = PHONE.exec(written.replace(BETWEEN_DIGITS, ''))?.[1];
  if (number) return `0${number}`;
  return isEmail(written) ? written.toLowerCase() : '';
};
