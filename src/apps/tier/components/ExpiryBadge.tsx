import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, Text } from '@/libs/ui';
import { getGiftExpiredStatus } from '../logic/expiry';

/** How long a voucher is still good for. */
export const ExpiryBadge = ({ expired }: { expired?: string | null }) => {
  const { t } = useTranslation();
  const { label, isExpired } = getGiftExpiredStatus(expired);
  return (
    <HStack alignItems="center" justifyContent="space-between" gap={8}>
      <Text size={12} lineHeight={18} color={themeColors.text70}>
        {isExpired ? '' : label}
      </Text>
      <Box
        paddingHorizontal={10}
        paddingVertical={2}
        borderRadius={100}
        backgroundColor={isExpired ? themeColors.background700 : themeColors.primary10}
      >
        <Text
          bold
          size={12}
          lineHeight={18}
          color={isExpired ? themeColors.destructiveText : themeColors.primary100}
        >
          {t(isExpired ? 'tier_gift_history.expired' : 'tier_gift_history.unexpired')}
        </Text>
      </Box>
    </HStack>
  );
};
