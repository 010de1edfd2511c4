import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, Text } from '@/libs/ui';

interface SavingsKafiRowProps {
  leftContent: string;
  rightContent: ReactNode;
  hasBottomLine?: boolean;
  leftContentBold?: boolean;
  rightContentBold?: boolean;
  rightContentColor?: string;
  paddingVertical?: number;
}

/** What something is, and its value. */
export const SavingsKafiRow = ({
  leftContent,
  rightContent,
  hasBottomLine,
  leftContentBold,
  rightContentBold = true,
  rightContentColor,
  paddingVertical = 8,
}: SavingsKafiRowProps) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    gap={12}
    paddingVertical={paddingVertical}
    borderBottomWidth={hasBottomLine ? 0.5 : 0}
    borderBottomColor={themeColors.breakLine}
  >
    <Text bold={leftContentBold} flexShrink={1} color={leftContentBold ? undefined : themeColors.text70}>
      {leftContent}
    </Text>
    {typeof rightContent === 'string' ? (
      <Text bold={rightContentBold} flexShrink={1} textAlign="right" color={rightContentColor}>
        {rightContent}
      </Text>
    ) : (
      rightContent
    )}
  </Box>
);
