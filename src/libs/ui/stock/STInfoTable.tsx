import type { BoxProps } from '../atoms/Box';
import { Box } from '../atoms/Box';
import { themeColors } from '@/core/theme';

/** A card of `STInfoItem` rows. */
export const STInfoTable = (props: BoxProps) => (
  <Box
    borderRadius={16}
    paddingHorizontal={16}
    paddingVertical={4}
    backgroundColor={themeColors.surfacePrimary}
    {...props}
  />
);
