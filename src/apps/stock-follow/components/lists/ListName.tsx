import type { WatchListCategory } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STText } from '@/libs/ui';

/** A watch list's name, over the number of its stocks. */
export const ListName = ({ name, stocks }: WatchListCategory) => {
  const { t } = useTranslation();
  const count = stocks?.length ?? 0;
  return (
    <Box flex={1}>
      <STText semiBold numberOfLines={2}>
        {name}
      </STText>
      <STText size={12} lineHeight={16} color={themeColors.text60}>
        {t('stock.watch_list.number_of_stock', { numberOfStock: count, count })}
      </STText>
    </Box>
  );
};
