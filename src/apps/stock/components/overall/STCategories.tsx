import { push } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { Box, STHeaderSection } from '@/libs/ui';
import type { StockCategory } from '../../api/detail';
import { STCategoryItem } from '../discovery/STCategoryItem';

/** The lists that a stock stands in, each the way to its other stocks. */
export const STCategories = ({ categories }: { categories: readonly StockCategory[] }) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const open = ({ id, name, description }: StockCategory) => {
    logEvent('stock_view_stock_category', {
      stock_category_id: id,
      stock_category_name: name ?? '',
      from_screen: 'STStockDetailScreen',
    });
    push('STCategoryScreen', {
      categoryId: id ?? '',
      item: { id: id ?? '', name: name ?? '', description },
    });
  };
  if (categories.length === 0) return null;
  return (
    <Box marginTop={16}>
      <STHeaderSection title={t('stock.stock_detail.stock_category.relative_category')} />
      <Box flexDirection="row" flexWrap="wrap" marginTop={12}>
        {categories.map((category) => (
          <STCategoryItem
            key={category.id}
            icon={category.icon}
            label={category.name ?? ''}
            onPress={() => open(category)}
          />
        ))}
      </Box>
    </Box>
  );
};
