import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, getHeight, HStack, Image, SCREEN_PADDING_HORIZONTAL, Text } from '@/libs/ui';

interface ProductDescriptionProps {
  image: string;
  imageWidth: number;
  imageHeight: number;
  title: string;
  descriptions: { icon: ReactNode; label: string }[];
}

/** What a product is, in a picture and some points. */
export const ProductDescription = (props: ProductDescriptionProps) => {
  const { image, imageWidth, imageHeight, title, descriptions } = props;
  return (
    <Box>
      <Box
        height={getHeight(40)}
        alignItems="center"
        justifyContent="flex-end"
        backgroundColor={themeColors.primary5}
      >
        <Image
          source={{ uri: image }}
          width={imageWidth}
          height={imageHeight}
          borderRadius={8}
          resizeMode="contain"
        />
      </Box>
      <Box padding={SCREEN_PADDING_HORIZONTAL} gap={12}>
        <Text bold size={18} lineHeight={26} marginBottom={4}>
          {title}
        </Text>
        {descriptions.map(({ icon, label }) => (
          <HStack
            key={label}
            justifyContent="flex-start"
            gap={21.5}
            padding={16}
            borderRadius={16}
            backgroundColor={themeColors.primary5}
          >
            {icon}
            <Text flex={1}>{label}</Text>
          </HStack>
        ))}
      </Box>
    </Box>
  );
};
