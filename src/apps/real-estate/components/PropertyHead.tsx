import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box, Image, Text, type BoxProps } from '@/libs/ui';

interface PropertyHeadProps extends Omit<BoxProps, 'id'> {
  property?: { name?: string | null; featured_image?: string | null } | null;
  /** Before the name. */
  tag?: ReactNode;
  /** Below the name. */
  children?: ReactNode;
  /** Names the picture and the name in tests. */
  ids?: { image: string; name: string };
}

/** The property that a card or a screen speaks of. */
export const PropertyHead = ({ property, tag, children, ids, ...box }: PropertyHeadProps) => (
  <Box flexDirection="row" alignItems="center" gap={12} {...box}>
    <Image
      source={property?.featured_image ? { uri: property.featured_image } : undefined}
      width={48}
      height={48}
      borderRadius={24}
      backgroundColor={themeColors.primary10}
      resizeMode="cover"
      useFastImage
      testID={ids?.image}
    />
    <Box flex={1} gap={4}>
      <Box flexDirection="row" alignItems="center" gap={8}>
        {tag}
        <Text bold size={16} lineHeight={22} flexShrink={1} numberOfLines={2} testID={ids?.name}>
          {property?.name ?? ''}
        </Text>
      </Box>
      {children}
    </Box>
  </Box>
);
