import type { ReactNode } from 'react';
import { Box, HStack, Text } from '@/libs/ui';

interface SectionProps {
  title: string;
  /** At the end of the title's line. */
  right?: ReactNode;
  children: ReactNode;
}

export const Section = ({ title, right, children }: SectionProps) => (
  <Box marginTop={28}>
    <HStack marginBottom={12}>
      <Text bold size={16} lineHeight={24}>
        {title}
      </Text>
      {right}
    </HStack>
    {children}
  </Box>
);
