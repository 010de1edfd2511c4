/** The names of the characters from U+00A0 to U+00FF, in order. */
const LATIN =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro ' +
  'para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil ' +
  'Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave ' +
  'Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml ' +
  'igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute ' +
  'thorn yuml';

/**
 * A name's place in LATIN gives its code: `nbsp` at index 0 is U+00A0 and `copy` at index 9 is
 * U+00A9, so a name left out would shift all that follow. Case counts, as it alone tells `Agrave`
 * from `agrave`.
 */
const NAMED = new Map([
  ...LATIN.split(' ').map((name, index) => [name, String.fromCharCode(0xa0 + index)] as const),
  ...Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    ndash: '–',
    mdash: '—',
    lsquo: '‘',
    rsquo: '’',
    ldquo: '“',
    rdquo: '”',
    bull: '•',
    hellip: '…',
    euro: '€',
    trade: '™',
    rarr: '→',
    larr: '←',
    le: '≤',
    ge: '≥',
  }),
]);

/**
 * Past U+10FFFF `String.fromCodePoint` would throw, so such numbers, and zero, become the
 * replacement character.
 */
const fromCode = (code: number) => (code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : '\uFFFD');

/** The text with its character references resolved; what is none stays as it is. */
export const decodeEntities = (text: string) =>
  text.replace(
    /&(?:#x([\da-f]+)|#(\d+)|(\w+));/gi,
    (whole, hex?: string, decimal?: string, name?: string) => {
      // The pattern ignores case but this lookup doesn't: `&AMP;` isn't found and stays as
      // written.
      if (name) return NAMED.get(name) ?? whole;
      // `&#x41;` and `&#65;` both arrive at 65, an `A`.
      return fromCode(hex ? parseInt(hex, 16) : Number(decimal));
    },
  );
