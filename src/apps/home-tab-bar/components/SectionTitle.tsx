import type { ReactNode } from 'react';
import { Box, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';

/** The heading of a section of the home, with what stands at its right. */
export const SectionTitle = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    marginHorizontal={SCREEN_PADDING_HORIZONTAL}
    marginBottom={12}
  >
    <Text role="heading" bold size={16} lineHeight={24}>
      {title}
    </Text>
    {children}
  </Box>
);
