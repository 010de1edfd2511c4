import { themeColors } from '@/core/theme';
import { Box } from '@/libs/ui';

const bar = { height: 4, borderRadius: 2 };

export const CaptureImageProgressBar = ({ width, percent = 0 }: { width: number; percent?: number }) => (
  <Box {...bar} width={width} backgroundColor={themeColors.mono10} testID="capture_progress.track">
    <Box
      {...bar}
      width={(percent / 100) * width}
      backgroundColor={themeColors.primary100}
      testID="capture_progress.bar"
    />
  </Box>
);
