import { themeColors } from '@/core/theme';
import { Box, Center, HStack, WPlaceholder, WPlaceholderRows } from '@/libs/ui';
import { PIE_SIZE, PIE_WIDTH } from './proportion/pie';

/** What an account is worth, while that loads: the total over its parts. */
export const AssetsPlaceholder = ({ parts = 3 }: { parts?: number }) => (
  <Box gap={24} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
    <Center gap={12}>
      <WPlaceholder width="25%" />
      <WPlaceholder width="55%" height={26} />
    </Center>
    {Array.from({ length: parts }, (_, part) => (
      <HStack key={part} justifyContent="flex-start" gap={12}>
        <WPlaceholder width={40} height={40} radius={20} />
        <Box flex={1} gap={8}>
          <WPlaceholder width="30%" height={12} />
          <WPlaceholder width="45%" />
        </Box>
      </HStack>
    ))}
  </Box>
);

/** How an account is divided, while that loads: the ring over the shares. */
export const ProportionPlaceholder = () => (
  <Box gap={24}>
    <Center>
      <WPlaceholder width={PIE_SIZE} height={PIE_SIZE} radius={PIE_SIZE / 2} />
      <Center
        position="absolute"
        gap={8}
        width={PIE_SIZE - 2 * PIE_WIDTH}
        height={PIE_SIZE - 2 * PIE_WIDTH}
        borderRadius={PIE_SIZE / 2}
        backgroundColor={themeColors.background700}
      >
        <WPlaceholder width="35%" />
        <WPlaceholder width="55%" height={22} />
      </Center>
    </Center>
    <WPlaceholderRows />
  </Box>
);
