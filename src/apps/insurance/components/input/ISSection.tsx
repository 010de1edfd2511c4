import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';

interface ISSectionProps {
  title: string;
  subTitle?: string;
  /** A band above sets it apart. */
  hasBreakLine?: boolean;
  children: ReactNode;
}

export const ISSection = ({ title, subTitle, hasBreakLine, children }: ISSectionProps) => (
  <>
    {hasBreakLine ? <Box height={8} backgroundColor={themeColors.surfacePrimary} /> : null}
    <Box padding={SCREEN_PADDING_HORIZONTAL} gap={16}>
      <Box>
        <Text bold size={16} lineHeight={24}>
          {title}
        </Text>
        {subTitle ? (
          <Text size={12} lineHeight={18} marginTop={4} color={themeColors.text60}>
            {subTitle}
          </Text>
        ) : null}
      </Box>
      {children}
    </Box>
  </>
);
