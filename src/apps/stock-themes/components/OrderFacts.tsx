import { themeColors } from '@/core/theme';
import { Box, STRowLabel } from '@/libs/ui';

/** Names and values in a card. */
export const OrderFacts = ({ rows }: { rows: readonly (readonly [label: string, value: string])[] }) => (
  <Box paddingHorizontal={16} paddingVertical={4} borderRadius={16} backgroundColor={themeColors.primary5}>
    {rows.map(([label, value]) => (
      <STRowLabel key={label} label={label} value={value} />
    ))}
  </Box>
);
