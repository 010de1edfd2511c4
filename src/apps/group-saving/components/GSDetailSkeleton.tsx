import { Box, WPlaceholder, WPlaceholderFacts } from '@/libs/ui';

/** Stands in the place of a group while it is being read: its cover, its name, its members and its terms. */
export const GSDetailSkeleton = ({ hasCover = true }: { hasCover?: boolean }) => (
  <Box gap={16}>
    {hasCover ? <WPlaceholder height={160} radius={16} /> : null}
    <WPlaceholder width="66%" height={26} />
    <WPlaceholder width="45%" />
    <WPlaceholder height={115} radius={16} />
    <WPlaceholderFacts />
  </Box>
);
