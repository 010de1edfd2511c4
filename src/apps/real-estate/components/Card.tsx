import { themeColors } from '@/core/theme';
import { Box, TouchArea, type BoxProps, type TouchAreaProps } from '@/libs/ui';

const look = { padding: 16, gap: 12, borderRadius: 16 } as const;

/** One entry of a list, which opens it. */
export const PressableCard = (props: TouchAreaProps) => (
  <TouchArea {...look} backgroundColor={themeColors.surfacePrimary} {...props} />
);

export const PlainCard = (props: BoxProps) => (
  <Box {...look} backgroundColor={themeColors.surfacePrimary} {...props} />
);

export const Line = () => <Box height={1} backgroundColor={themeColors.breakLine} />;
