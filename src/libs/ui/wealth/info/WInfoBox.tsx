import { themeColors } from '@/core/theme';
import { Box, type BoxProps } from '../../atoms/Box';

export type WInfoBoxProps = BoxProps;

/** The card of facts; its rows are `WInfoBoxItem`s. */
export const WInfoBox = (props: WInfoBoxProps) => (
  <Box
    alignSelf="stretch"
    paddingHorizontal={16}
    paddingVertical={4}
    borderRadius={12}
    backgroundColor={themeColors.surfacePrimary}
    {...props}
  />
);
