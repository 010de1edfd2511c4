import { useTranslation } from '@/core/texts';
import { Box, SAVING_HISTORY_MAP, Text } from '@/libs/ui';

export const TransactionStatusBadge = ({ status }: { status: string }) => {
  const { t } = useTranslation();
  const { status: texts, textColor, badgeColor } = SAVING_HISTORY_MAP;
  const text = texts[status];
  if (!text) return null;
  return (
    <Box paddingHorizontal={10} paddingVertical={4} borderRadius={24} backgroundColor={badgeColor[status]}>
      <Text semiBold size={12} lineHeight={16} color={textColor[status]}>
        {t(text)}
      </Text>
    </Box>
  );
};
