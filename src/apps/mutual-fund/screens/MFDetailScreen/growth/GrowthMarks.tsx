import { inUnitPrice } from '@/core/funds';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam } from '@/core/utils';
import { chartScales } from '@/core/utils/chart';
import { Box, HStack, Text, type ChartPoint } from '@/libs/ui';

/** Says nothing without the line. */
const Mark = ({ children }: { children: string }) => (
  <Text aria-hidden size={12} lineHeight={16} color={themeColors.text60}>
    {children}
  </Text>
);

/** The highest or the lowest price, as far along as its point of the line, and never past the sides. */
export const PriceMark = ({ points, of }: { points: readonly ChartPoint[]; of: 'highest' | 'lowest' }) => {
  const prices = points.map(({ y }) => y);
  const price = of === 'highest' ? Math.max(...prices) : Math.min(...prices);
  const days = points.map(({ x }) => x);
  const along = chartScales(days, prices, 1, 1).x(days[prices.indexOf(price)]!);
  return (
    <Box flexDirection="row">
      <Box flex={along} />
      <Mark>{inUnitPrice(price)}</Mark>
      <Box flex={1 - along} />
    </Box>
  );
};

/** From when to when the line goes. */
export const DayMarks = ({ points }: { points: readonly ChartPoint[] }) => (
  <HStack marginBottom={12}>
    <Mark>{formatDayInVietnam(points[0]?.x)}</Mark>
    <Mark>{formatDayInVietnam(points.at(-1)?.x)}</Mark>
  </HStack>
);
