import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, Text } from '@/libs/ui';

/** Who invited the customer, with a mark at the end. */
export const ReferrerBox = ({ name, mark }: { name: string; mark?: ReactNode }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    minHeight={52}
    paddingHorizontal={16}
    borderRadius={12}
    borderWidth={1}
    borderColor={themeColors.primary20}
  >
    <Text bold flex={1} marginRight={12}>
      {name}
    </Text>
    {mark}
  </Box>
);
