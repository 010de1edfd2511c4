import { Box, WPlaceholder, WPlaceholderFacts } from '@/libs/ui';

/** A basket's page while it loads: how it has done, and what the customer has of it. */
export const ThemePlaceholder = () => (
  <Box gap={24}>
    <Box gap={12}>
      <WPlaceholder width="50%" height={24} />
      <WPlaceholder width="65%" />
      <WPlaceholder width="40%" />
      <WPlaceholder height={180} radius={12} />
    </Box>
    <WPlaceholder width="55%" height={24} />
    <WPlaceholderFacts count={4} />
  </Box>
);
