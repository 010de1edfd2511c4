import { HStack, Text } from '@/libs/ui';
import { themeColors } from '@/core/theme';

/** What a button costs, above it. */
export const PriceLine = ({ label, amount }: { label: string; amount: string }) => (
  <HStack marginBottom={12}>
    <Text color={themeColors.text70}>{label}</Text>
    <Text bold size={18} lineHeight={26} color={themeColors.primary100}>
      {amount}
    </Text>
  </HStack>
);
