import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, Text } from '@/libs/ui';

const colorOf = (status: string) => {
  switch (status) {
    case 'new':
      return themeColors.warning100;
    case 'claimed':
      return themeColors.positive100;
    case 'expired':
    case 'cancelled':
      return themeColors.destructiveText;
    default:
      return themeColors.primary100;
  }
};

/** Where a gift stands, in a word. */
export const GiftStatus = ({ status }: { status: string }) => {
  const { tx } = useTranslation();
  const color = colorOf(status);
  return (
    <Box paddingHorizontal={10} paddingVertical={3} borderRadius={12} overflow="hidden">
      <Box position="absolute" top={0} right={0} bottom={0} left={0} opacity={0.05} backgroundColor={color} />
      <Text bold size={12} lineHeight={18} color={color}>
        {tx(`gift_tracking.${status}`)}
      </Text>
    </Box>
  );
};
