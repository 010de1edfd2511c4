import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, Text, type BoxProps } from '@/libs/ui';

interface ISSectionProps {
  title: string;
  subTitle?: string;
  /** A band above sets it apart. */
  hasBreakLine?: boolean;
  onLayout?: BoxProps['onLayout'];
  children: ReactNode;
}

export const ISSection = ({ title, subTitle, hasBreakLine, onLayout, children }: ISSectionProps) => (
  <>
    {hasBreakLine ? <Box height={8} backgroundColor={themeColors.surfacePrimary} /> : null}
    <Box padding={SCREEN_PADDING_HORIZONTAL} gap={16} onLayout={onLayout}>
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
