import { Box, WPlaceholder } from '@/libs/ui';
import { GROWTH_CHART_HEIGHT } from './growth/GrowthChartSection';

/** A fund's page while it loads. */
export const DetailSkeleton = () => (
  <Box gap={16}>
    <Box flexDirection="row" gap={12}>
      <WPlaceholder width={48} height={48} radius={24} />
      <Box flex={1} gap={8}>
        <WPlaceholder width="40%" height={20} />
        <WPlaceholder width="70%" />
      </Box>
    </Box>
    <WPlaceholder height={64} radius={12} />
    <WPlaceholder width="45%" height={20} />
    <WPlaceholder width="60%" />
    <WPlaceholder height={GROWTH_CHART_HEIGHT} radius={12} />
    <WPlaceholder height={30} radius={15} />
    <WPlaceholder width="45%" height={20} />
  </Box>
);
