import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, Text } from '@/libs/ui';

interface BankSectionProps {
  title: string;
  description: string;
  children: ReactNode;
}

/** The accounts to which one company pays. */
export const BankSection = ({ title, description, children }: BankSectionProps) => (
  <Box gap={12}>
    <Box gap={4}>
      <Text bold size={16} lineHeight={24}>
        {title}
      </Text>
      <Text color={themeColors.text70}>{description}</Text>
    </Box>
    {children}
  </Box>
);
