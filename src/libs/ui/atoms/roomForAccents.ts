import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

const firstNumber = (...values: unknown[]) => values.find((value) => value !== undefined) ?? 0;

/**
 * Capitals with two marks, as in Ẩ, reach above a tight line and would be cut. This gives them room without moving
 * the line.
 */
export const roomForAccents = (style: StyleProp<TextStyle>): TextStyle | undefined => {
  const all = StyleSheet.flatten(style) ?? {};
  const { fontSize = 14, lineHeight = 22 } = all;
  const missing = Math.ceil(0.72 * fontSize - lineHeight / 2);
  const margin = firstNumber(all.marginTop, all.marginVertical, all.margin);
  const padding = firstNumber(all.paddingTop, all.paddingVertical, all.padding);
  if (missing <= 0 || typeof margin !== 'number' || typeof padding !== 'number') return undefined;
  return { marginTop: margin - missing, paddingTop: padding + missing };
};
