import { type DimensionValue } from 'react-native';
import Animated from 'react-native-reanimated';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { HStack } from '../../molecules/HStack';

interface WPlaceholderProps {
  width?: DimensionValue;
  height?: number;
  radius?: number;
}

const BREATH = { from: { opacity: 1 }, to: { opacity: 0.4 } };

/** Stands where a text, a figure or a picture is being loaded. */
export const WPlaceholder = ({ width = '100%', height = 16, radius = 6 }: WPlaceholderProps) => (
  <Animated.View
    aria-hidden
    style={{
      width,
      height,
      borderRadius: radius,
      backgroundColor: themeColors.primary10,
      animationName: BREATH,
      animationDuration: 900,
      animationIterationCount: 'infinite',
      animationDirection: 'alternate',
      animationTimingFunction: 'ease-in-out',
    }}
  />
);

const Row = () => (
  <HStack alignItems="center" paddingVertical={12}>
    <WPlaceholder width={40} height={40} radius={20} />
    <Box flex={1} marginHorizontal={12}>
      <WPlaceholder width="60%" />
      <Box height={8} />
      <WPlaceholder width="35%" height={12} />
    </Box>
    <WPlaceholder width={72} />
  </HStack>
);

/** The rows of a list that is being loaded. */
export const WPlaceholderRows = ({ count = 4 }: { count?: number }) => (
  <Box>
    {Array.from({ length: count }, (_, index) => (
      <Row key={index} />
    ))}
  </Box>
);
