import type { StyleProp, ViewStyle } from 'react-native';
import { themeColors } from '@/core/theme';
import { Box, HStack, WPlaceholder } from '@/libs/ui';

const Post = () => (
  <Box padding={16} borderBottomWidth={4} borderBottomColor={themeColors.sectionHeaderBackground} gap={8}>
    <HStack justifyContent="flex-start" gap={12}>
      <WPlaceholder width={40} height={40} radius={20} />
      <Box flex={1} gap={4}>
        <WPlaceholder width="30%" />
        <WPlaceholder width="20%" />
      </Box>
    </HStack>
    <WPlaceholder height={150} radius={10} />
    <WPlaceholder />
    <WPlaceholder width="70%" />
    <HStack justifyContent="flex-start" gap={12}>
      <WPlaceholder width={118} height={32} radius={12} />
      <WPlaceholder width={118} height={32} radius={12} />
    </HStack>
    <HStack justifyContent="flex-start" gap={12}>
      <WPlaceholder width={84} height={26} />
      <WPlaceholder width={84} height={26} />
      <WPlaceholder width={84} height={26} />
    </HStack>
  </Box>
);

interface STBlogSkeletonProps {
  numberOfPost?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** News that are being loaded. */
export const STBlogSkeleton = ({ numberOfPost = 3, contentContainerStyle }: STBlogSkeletonProps) => (
  <Box style={contentContainerStyle}>
    {Array.from({ length: numberOfPost }, (_, index) => (
      <Post key={index} />
    ))}
  </Box>
);

/** The stock home before its tabs are known. */
export const STNewsHomepageSkeleton = () => (
  <Box overflow="hidden" backgroundColor={themeColors.background700}>
    <Box flexDirection="row" gap={20} padding={16}>
      {Array.from({ length: 4 }, (_, index) => (
        <WPlaceholder key={index} width={88} height={24} />
      ))}
    </Box>
    <Box flexDirection="row" gap={16} paddingHorizontal={16} paddingBottom={16}>
      {Array.from({ length: 3 }, (_, index) => (
        <WPlaceholder key={index} width={210} height={38} radius={12} />
      ))}
    </Box>
    <STBlogSkeleton numberOfPost={2} />
  </Box>
);
