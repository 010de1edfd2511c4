import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box, Text, type BoxProps } from '@/libs/ui';

interface CaptionImageProps extends Omit<BoxProps, 'children'> {
  image: ReactNode;
  caption: string;
  accessibilityLabel: string;
  testIDScreen: string;
}

export const CaptionImage = (props: CaptionImageProps) => {
  const { image, caption, accessibilityLabel, testIDScreen, ...box } = props;
  return (
    <Box
      {...generateTestProps(`${testIDScreen}.${accessibilityLabel}.box`)}
      alignItems="center"
      gap={8}
      paddingVertical={12}
      borderWidth={1}
      borderRadius={12}
      borderColor={themeColors.inputBorder}
      backgroundColor={themeColors.cardBackground}
      {...box}
    >
      {image}
      <Text size={12} lineHeight={18} textAlign="center">
        {caption}
      </Text>
    </Box>
  );
};
