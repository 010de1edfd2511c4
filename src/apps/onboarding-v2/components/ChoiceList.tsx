import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, ScrollView, Text } from '@/libs/ui';

interface ChoiceListProps {
  /** The bar at the top. */
  bar: ReactNode;
  title: string;
  children: ReactNode;
}

/** A question with its answers below one another. */
export const ChoiceList = ({ bar, title, children }: ChoiceListProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      {bar}
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box
          paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
          paddingTop={8}
          paddingBottom={24 + bottom}
          gap={16}
        >
          <Text extraBold size={24} lineHeight={34} marginBottom={8}>
            {title}
          </Text>
          {children}
        </Box>
      </ScrollView>
    </Box>
  );
};
