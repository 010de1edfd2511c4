import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Center } from '../../molecules/Center';
import { HStack } from '../../molecules/HStack';
import { WPlaceholder, WPlaceholderFacts, WPlaceholderRows } from './WPlaceholder';

/** A transaction that is being loaded: what it is, its amount, and a card of facts. */
export const WPlaceholderDetail = ({ isCentered = false }: { isCentered?: boolean }) => (
  <>
    {isCentered ? (
      <Center paddingVertical={24} gap={12}>
        <WPlaceholder width={44} height={44} radius={22} />
        <WPlaceholder width={120} />
        <WPlaceholder width={180} height={24} />
      </Center>
    ) : (
      <Box paddingVertical={10}>
        <WPlaceholderRows count={1} />
      </Box>
    )}
    <WPlaceholderFacts />
  </>
);

/** The cards of a history that is being loaded: what moved money and how much, and below it when and how it ended. */
export const WPlaceholderEntries = ({ count = 5 }: { count?: number }) => (
  <Box gap={12}>
    {Array.from({ length: count }, (_, place) => (
      <Box key={place} padding={16} gap={12} borderRadius={12} backgroundColor={themeColors.surfacePrimary}>
        <HStack>
          <WPlaceholder width="45%" />
          <WPlaceholder width="30%" />
        </HStack>
        <HStack>
          <WPlaceholder width="25%" height={12} />
          <WPlaceholder width="20%" height={12} />
        </HStack>
      </Box>
    ))}
  </Box>
);
