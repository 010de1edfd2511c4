import { Box, SCREEN_WIDTH, WPlaceholder } from '@/libs/ui';

const Lines = ({ count }: { count: number }) => (
  <Box gap={20}>
    {Array.from({ length: count }, (_, line) => (
      <Box key={line} flexDirection="row" justifyContent="space-between">
        <WPlaceholder width="40%" />
        <WPlaceholder width={48} />
        <WPlaceholder width={48} />
      </Box>
    ))}
  </Box>
);

/** How a stock is rated, while that loads: the scores around their centre, and the table. */
export const RatingPlaceholder = () => (
  <Box gap={32}>
    <WPlaceholder width="45%" height={24} />
    <Box alignItems="center">
      <WPlaceholder width={SCREEN_WIDTH / 2} height={SCREEN_WIDTH / 2} radius={SCREEN_WIDTH / 4} />
    </Box>
    <Lines count={6} />
  </Box>
);

/** What a stock is worth, while that loads: the card with the target, the bar of opinions, and who holds them. */
export const ValuationPlaceholder = () => (
  <Box gap={16}>
    <WPlaceholder width="55%" height={24} />
    <WPlaceholder height={180} radius={16} />
    <Box height={16} />
    <WPlaceholder width="45%" height={24} />
    <WPlaceholder height={24} radius={12} />
    <Lines count={5} />
  </Box>
);
