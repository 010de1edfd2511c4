import type { ReactNode } from 'react';
import { Box, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';

interface SectionProps {
  title: string;
  /** At the end of the heading's row. */
  right?: ReactNode;
  children: ReactNode;
}

export const Section = ({ title, right, children }: SectionProps) => (
  <Box marginTop={24} marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
    <Box flexDirection="row" alignItems="center" marginBottom={12}>
      <Text bold size={16} lineHeight={24} flex={1}>
        {title}
      </Text>
      {right}
    </Box>
    {children}
  </Box>
);
