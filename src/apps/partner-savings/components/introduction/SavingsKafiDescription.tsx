import type { Icon } from 'phosphor-react-native';
import { themeColors } from '@/core/theme';
import { Box, Text } from '@/libs/ui';

/** One reason for a product. */
export const SavingsKafiDescription = ({ icon: Glyph, content }: { icon: Icon; content: string }) => (
  <Box flexDirection="row" alignItems="center" gap={12} paddingVertical={8}>
    <Glyph size={20} color={themeColors.primary100} />
    <Text flex={1}>{content}</Text>
  </Box>
);
