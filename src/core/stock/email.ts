/** Letters with marks come from a keyboard that was left in Vietnamese. */
const WORD = String.raw`[^<>()[\]\\.,;:\s@"\u00c0-\u024f\u1e00-\u1eff]+`;
const LOCAL = String.raw`(?:${WORD}(?:\.${WORD})*|".+")`;
const DOMAIN = String.raw`(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})`;
const EMAIL = new RegExp(`^${LOCAL}@${DOMAIN}$`, 'i');

/** Whether a text as a whole is an e-mail address. */
export const validateEmail = (text: string) => EMAIL.test(text.normalize());
