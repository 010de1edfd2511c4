import { STEmptyListIcon } from '@/assets/icons/STEmptyListIcon';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, MessageText } from '@/libs/ui';

/** Stands where no stock fits what was asked for. */
export const NothingFound = () => {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" marginTop={60} gap={16}>
      <STEmptyListIcon />
      <MessageText size={16} lineHeight={24} color={themeColors.text100}>
        {t('stock.st_no_search_result')}
      </MessageText>
    </Box>
  );
};
