/*
 * Draws the legend below the ring, one pill for each slice above zero, in the order of the data.
 * The slice's x serves as the React key, so it has to be unique within the data.
 */
import type { PieSlice } from '@/core/stock';
import { themeColors } from '@/core/theme';
import { Box, STText } from '@/libs/ui';

/**
 * The share is rounded for display only: 33.333 reads "(33.3%)", and 0.04 passes the filter yet
 * reads "(0.0%)".
 */
const STPiceChartNotation = ({ color, stockCode = '', y }: PieSlice) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap={6}
    paddingHorizontal={10}
    paddingVertical={4}
    borderRadius={12}
    backgroundColor={themeColors.surfacePrimary}
  >
    <Box width={10} height={10} borderRadius={5} backgroundColor={color} />
    <STText size={12} lineHeight={16}>
      <STText bold size={12} lineHeight={16}>
        {stockCode}
      </STText>
      {` (${y.toFixed(1)}%)`}
    </STText>
  </Box>
);

/** Which colour of the ring is which stock. */
export const STPieChartNotations = ({ data }: { data: readonly PieSlice[] }) => (
  <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap={8}>
    {data
      .filter(({ y }) => y > 0)
      .map((slice) => (
        <STPiceChartNotation key={slice.x} {...slice} />
      ))}
  </Box>
);
