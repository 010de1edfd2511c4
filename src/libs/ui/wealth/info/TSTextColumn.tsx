import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text, type TextProps } from '../../atoms/Text';

export interface TSTextColumnProps extends BoxProps {
  label: ReactNode;
  value: ReactNode;
  labelColor?: string;
  valueColor?: string;
  labelStyle?: Partial<TextProps>;
  valueStyle?: Partial<TextProps>;
  testIDScreen?: string;
}

/** A label over its value, which stays on one line. */
export const TSTextColumn = ({
  label,
  value,
  labelColor = themeColors.text70,
  valueColor = themeColors.text100,
  labelStyle,
  valueStyle,
  testIDScreen = '',
  accessibilityLabel = '',
  ...frame
}: TSTextColumnProps) => {
  const id = `${testIDScreen}.${accessibilityLabel}`;
  return (
    <Box testID={`${id}_column.box`} {...frame}>
      <Text semiBold color={labelColor} testID={`${id}_label.text`} {...labelStyle}>
        {label}
      </Text>
      <Text
        bold
        numberOfLines={1}
        adjustsFontSizeToFit
        color={valueColor}
        testID={`${id}_value.text`}
        {...valueStyle}
      >
        {value}
      </Text>
    </Box>
  );
};
