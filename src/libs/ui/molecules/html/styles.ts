/*
 * Works out the style of an HTML element and fits it to React Native. styleOf lays the sources
 * over one another, splitStyle parts the result into what texts inherit and what stays on the box,
 * and withFace turns weight and slant into a font face. That last step belongs at the drawing of a
 * text, on a copy: weight and slant have to be inherited separately so that bold inside italic can
 * add up to both.
 */
import { processColor, StyleSheet, type TextStyle } from 'react-native';
import { themeColors } from '@/core/theme';
import { getFontFamily, SupportedFontFamily, supportedFontFamily } from '../../atoms/fontFamily';
import type { HtmlElement } from './parseHtml';

/** The faces that HTML may name. */
const FACES: readonly string[] = Object.values(supportedFontFamily).flatMap((faces) => Object.values(faces));

const BOLD: TextStyle = { fontWeight: 'bold' };
const ITALIC: TextStyle = { fontStyle: 'italic' };
/**
 * At a scale of 1 the size is 14 and the line height 20, so `h1` at 1.6 comes to about 22.4 and
 * 32.
 */
const heading = (scale: number): TextStyle => ({ ...BOLD, fontSize: 14 * scale, lineHeight: 20 * scale });

/** What a browser does with these elements when nobody says more. */
const ELEMENTS: Readonly<Record<string, TextStyle | undefined>> = {
  b: BOLD,
  strong: BOLD,
  th: BOLD,
  i: ITALIC,
  em: ITALIC,
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  p: { marginBottom: 12 },
  ul: { marginBottom: 12 },
  ol: { marginBottom: 12 },
  blockquote: { marginBottom: 12, marginLeft: 16 },
  h1: { ...heading(1.6), marginBottom: 12 },
  h2: { ...heading(1.4), marginBottom: 12 },
  h3: { ...heading(1.2), marginBottom: 8 },
  h4: { ...heading(1), marginBottom: 8 },
  center: { textAlign: 'center' },
};

/**
 * Readers by CSS property. Each gets its value trimmed and in lower case, and answers undefined to
 * what it can't use, so that the style from a weaker source stays. A property without a reader,
 * such as `margin`, is skipped.
 */
const INLINE: Readonly<Record<string, (value: string) => TextStyle | undefined>> = {
  // The test is for null or undefined and not for any falsy value, because `transparent` is a
  // valid colour that processColor turns into 0.
  color: (color) => (processColor(color) == null ? undefined : { color }),
  'background-color': (color) => (processColor(color) == null ? undefined : { backgroundColor: color }),
  'font-weight': (weight) => (/bold|[6-9]00/.test(weight) ? BOLD : { fontWeight: 'normal' }),
  'font-style': (style) => (style === 'italic' ? ITALIC : undefined),
  'font-family': (family) => {
    const wanted = family.replace(/["']/g, '');
    // The value comes in lower case, so the names are compared that way, but the style gets the
    // face in its listed spelling.
    const face = FACES.find((name) => name.toLowerCase() === wanted);
    return face ? { fontFamily: face } : undefined;
  },
  'font-size': (size) => {
    // `16px` gives a size of 16 and a line height of 24; without the latter, large letters would
    // keep the inherited line height. Sizes in other units are dropped.
    const points = /^([\d.]+)px$/.exec(size)?.[1];
    return points ? { fontSize: Number(points), lineHeight: Number(points) * 1.5 } : undefined;
  },
  'text-align': (align) =>
    /^(left|center|right|justify)$/.test(align) ? { textAlign: align as 'left' } : undefined,
  'text-decoration': (line) => (line.includes('underline') ? { textDecorationLine: 'underline' } : undefined),
  display: (display) => (display === 'none' ? { display } : undefined),
};

const readInline = (css = '') =>
  css.split(';').map((rule) => {
    // A value may hold colons itself, so all that follows the first one is joined again. The empty
    // rule after a final `;` finds no reader.
    const [name = '', ...value] = rule.split(':');
    return INLINE[name.trim().toLowerCase()]?.(value.join(':').trim().toLowerCase());
  });

export interface HtmlStyles {
  /** Styles by tag, over the element's usual ones. */
  tagsStyles?: Readonly<Record<string, TextStyle>>;
  /** Styles by class name, over those by tag. */
  classesStyles?: Readonly<Record<string, TextStyle>>;
  /** Whether styles written in the HTML count; they do unless this is false. */
  enableCSSInlineProcessing?: boolean;
}

export const styleOf = ({ tag, attributes }: HtmlElement, styles: HtmlStyles): TextStyle => {
  const classes = (attributes.class ?? '').split(/\s+/);
  // Later entries win, property by property, and `flatten` passes over false and undefined ones.
  // It goes into inner arrays in order, so with `class="a b"` the style of `b` wins over that of
  // `a`, however classesStyles is ordered.
  return StyleSheet.flatten([
    ELEMENTS[tag],
    tag === 'a' && { color: themeColors.primary100, textDecorationLine: 'underline' },
    styles.tagsStyles?.[tag],
    classes.map((name) => styles.classesStyles?.[name]),
    styles.enableCSSInlineProcessing !== false && readInline(attributes.style),
  ]) as TextStyle;
};

/**
 * What isn't listed stays with the box: a block's backgroundColor, for one, fills its View and
 * isn't repeated behind each text.
 */
const INHERITED = [
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
] as const satisfies (keyof TextStyle)[];

/** An element's style in two: what its texts take on, and what concerns its own box. */
export const splitStyle = (style: TextStyle) => {
  const text: TextStyle = {};
  const box: TextStyle = { ...style };
  for (const name of INHERITED) {
    // An undefined value must not be copied: spread over the inherited style, it would wipe out
    // what the parent gave.
    if (style[name] !== undefined) Object.assign(text, { [name]: style[name] });
    delete box[name];
  }
  return { text, box };
};

/** Bold and italic are faces of their own in the app's fonts. */
export const withFace = ({ fontWeight, fontStyle, ...style }: TextStyle): TextStyle => {
  // `Muli-Regular` is read as the family `Muli` and the face `Regular`; without a fontFamily both
  // are empty.
  const [family = '', face = ''] = (style.fontFamily ?? '').split('-');
  const useFontFamily = Object.values(SupportedFontFamily).find((name) => name === family.toLowerCase());
  // For a family that isn't among the app's, weight and slant are left for the platform to apply.
  if (!useFontFamily) return { ...style, fontWeight, fontStyle };
  // The face's own name counts as well: `Muli-Bold` inside an `em` has to become bold and italic,
  // not italic alone. A missing weight becomes the text `undefined`, which doesn't match.
  const bold = /bold|[6-9]00/.test(String(fontWeight)) || /Bold/.test(face);
  const italic = fontStyle === 'italic' || /Italic/.test(face);
  // Weight and slant are left out of the result, as the chosen face stands for them.
  return {
    ...style,
    fontFamily: bold || italic ? getFontFamily({ useFontFamily, bold, italic }) : style.fontFamily,
  };
};
