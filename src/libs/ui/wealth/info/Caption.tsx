import { themeColors } from '@/core/theme';
import { Text, type TextProps } from '../../atoms/Text';

/** The small print: labels over values, dates, notes. */
export const Caption = (props: TextProps) => (
  <Text size={12} lineHeight={18} color={themeColors.text60} {...props} />
);
