import { themeColors } from '@/core/theme';
import { Box, STRowLabel } from '@/libs/ui';

export type Fact = readonly [label: string, value: string];

/** Names and values in a card. */
export const OrderFacts = ({ rows }: { rows: readonly Fact[] }) => (
  <Box paddingHorizontal={16} paddingVertical={4} borderRadius={16} backgroundColor={themeColors.primary5}>
    {rows.map(([label, value]) => (
      <STRowLabel key={label} label={label} value={value} />
    ))}
  </Box>
);
