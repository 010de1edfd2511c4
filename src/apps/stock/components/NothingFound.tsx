import { STEmptyListIcon } from '@/assets/icons/STEmptyListIcon';
import { useTranslation } from '@/core/texts';
import { Box, STText } from '@/libs/ui';

/** Stands where no stock fits what was asked for. */
export const NothingFound = () => {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" marginTop={60} gap={16}>
      <STEmptyListIcon />
      <STText size={16} lineHeight={24}>
        {t('stock.st_no_search_result')}
      </STText>
    </Box>
  );
};
