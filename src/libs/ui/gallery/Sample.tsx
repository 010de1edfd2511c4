import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';

/** One variation with its name above it. */
export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <Box marginBottom={16}>
    <Text size={11} lineHeight={16} color={themeColors.text60} marginBottom={4}>
      {name}
    </Text>
    {children}
  </Box>
);
