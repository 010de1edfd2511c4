import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Center, Text } from '@/libs/ui';

/** Stands where the customer has bought nothing so far. */
export const NothingYet = ({ picture, title }: { picture: ReactNode; title: string }) => (
  <Center paddingVertical={48} paddingHorizontal={24}>
    {picture}
    <Text marginTop={16} textAlign="center" color={themeColors.text60}>
      {title}
    </Text>
  </Center>
);
