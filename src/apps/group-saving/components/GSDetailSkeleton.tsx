import { Box, WPlaceholder } from '@/libs/ui';

/** Stands in the place of a group while it is being read. */
export const GSDetailSkeleton = () => (
  <Box gap={16} paddingVertical={16}>
    <WPlaceholder width="66%" height={25} />
    {[120, 170].map((width) => (
      <Box key={width} flexDirection="row" justifyContent="space-between">
        <WPlaceholder width={width} height={22} />
        <WPlaceholder width={110} height={22} />
      </Box>
    ))}
    {[1, 2, 3].map((card) => (
      <WPlaceholder key={card} height={90} radius={16} />
    ))}
  </Box>
);
