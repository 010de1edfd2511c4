import { Box, WPlaceholder } from '@/libs/ui';

/** Gifts that are being loaded. */
export const GiftListSkeleton = () => (
  <Box gap={24}>
    {[0, 1, 2].map((place) => (
      <Box key={place} gap={10}>
        <WPlaceholder height={140} radius={16} />
        <WPlaceholder width="70%" />
        <WPlaceholder width="25%" />
      </Box>
    ))}
  </Box>
);
