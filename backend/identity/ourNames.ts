// Nobody's name makes them our support in the eyes of others, however it is spelled.
import type { Customer } from '../frame/customer.ts';

/** What looks like a letter: figures, and letters of other alphabets. Upper and lower case are the same. */
const ALIKE: Record<string, string> = {
  a: 'aаαᴀ4',
  c: 'cсσᴄ',
  d: 'dđԁᴅ',
  e: 'eеεᴇ3',
  h: 'hһнʜ',
  i: 'iіl1',
  k: 'kкκᴋ',
  l: 'lіiӏłʟ1',
  m: 'mмμᴍ',
  o: 'oоοøᴏ0',
  p: 'pрρᴘ',
  s: 'sѕꜱ5',
  t: 'tтτᴛ',
  v: 'vѵνʋᴠ',
};

const looksLike = (letter: string) =>
  letter === 'm' ? `(?:[${ALIKE.m}]|rn)` : `[${ALIKE[letter] ?? letter}]`;
const spelled = (words: readonly string[], between: string) =>
  words.map((word) => [...word].map(looksLike).join(between)).join('|');

/** As words of their own, with any marks, blanks and hyphens between the letters. */
const asWords = (...words: string[]) =>
  new RegExp(
    String.raw`(?<![\p{L}\p{M}])(?:${spelled(words, String.raw`[\p{M}\s'-]*`)})\p{M}*(?![\p{L}\p{M}])`,
    'giu',
  );

const NAMES = ['mavelo', 'cskh'];
const INSIDE = new RegExp(
  String.raw`[\p{L}\p{M}\d]*(?:${spelled(NAMES, String.raw`\p{M}*`)})[\p{L}\p{M}\d]*`,
  'giu',
);
const APART = asWords(
  ...NAMES,
  'chamsockhachhang',
  'chamsockh',
  'hotrokhachhang',
  'hotrokh',
  'dichvukhachhang',
  'customerservice',
  'customercare',
  'support',
  'admin',
);
/** Harmless by themselves: some people are called Tống Đại, and friends save for "Quỹ hỗ trợ mẹ". */
const BESIDE = asWords(
  'hotro',
  'tongdai',
  'nhanvien',
  'tuvan',
  'chamsoc',
  'khachhang',
  'hotline',
  'service',
  'care',
);
const ALONE =
  /^(?:(?:trung tâm|bộ phận|nhân viên|tổng đài) )?(?:hỗ trợ|ho tro|tổng đài)(?: viên| vien)?(?: 24\/7)?$/iu;

/** Ma, Vệ and Lộ are names of people. */
const isPerson = (found: string) => /^ma\p{M}*\sve\p{M}*\slo\p{M}*$/iu.test(found) && /\p{M}/u.test(found);
const initialOf = (found: string) => (isPerson(found) ? found : found.charAt(0));

/** The name with an initial in place of each word by which its owner would pass for us. */
export const withoutOurName = (name: string) => {
  const written = name.normalize('NFKD');
  const shown = written.replace(INSIDE, initialOf).replace(APART, initialOf);
  if (shown !== written) return shown.replace(BESIDE, initialOf).normalize('NFC');
  return ALONE.test(name.normalize('NFC').trim()) ? name.trim().charAt(0) : name;
};

/** The same for a name in two parts, which others read as one. */
export const namesForOthers = ({ last_name, first_name }: Pick<Customer, 'last_name' | 'first_name'>) => {
  const name = `${last_name} ${first_name}`.trim();
  const shown = withoutOurName(name);
  return shown === name ? { last_name, first_name } : { last_name: '', first_name: shown };
};
