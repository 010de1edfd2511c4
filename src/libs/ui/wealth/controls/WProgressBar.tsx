import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';

export interface WProgressBarProps {
  percentage?: number;
  /** The most that is ever drawn, for instance so that a running term never looks finished. */
  maxPercentage?: number;
  barWidth?: DimensionValue;
  wrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const WProgressBar = ({
  percentage = 50,
  maxPercentage = 100,
  barWidth = '100%',
  wrapperStyle,
  style,
  testID,
}: WProgressBarProps) => (
  <Box
    testID={testID}
    width={barWidth}
    height={6}
    borderRadius={100}
    overflow="hidden"
    backgroundColor={themeColors.primary10}
    style={wrapperStyle}
  >
    <Box
      width={`${Math.max(0, Math.min(percentage, maxPercentage))}%`}
      height="100%"
      borderRadius={100}
      backgroundColor={themeColors.primary100}
      style={style}
    />
  </Box>
);
