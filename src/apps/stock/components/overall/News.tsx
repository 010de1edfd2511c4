import { useCallback } from 'react';
import { useVisits } from '@/core/hooks';
import { push } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { Box, STHeaderSection } from '@/libs/ui';
import { useNewsLogic } from '../../api/newsOfStock';
import { STStockDetailNewsList } from '../detail/STStockDetailNewsList';

/** So many posts show; one more tells whether there are others. */
const SHOWN = 3;

export interface NewsProps {
  stockId?: string | null;
  code: string;
}

/** What has been written about a stock lately. */
export const News = ({ stockId, code }: NewsProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { newsList, read, handleLikePost, handleShareSuccess } = useNewsLogic(stockId, SHOWN + 1);
  useVisits(useCallback(() => void read(), [read]));
  if (!stockId || newsList.length === 0) return null;
  return (
    <Box marginTop={24} gap={12}>
      <STHeaderSection
        title={t('stock.stock_detail.news')}
        visibleRightComponent={newsList.length > SHOWN}
        onPress={() => push('STAllStockNewsScreen', { stock: { code, id: stockId } })}
      />
      <STStockDetailNewsList
        data={newsList.slice(0, SHOWN)}
        onPress={({ id, title }) => {
          logEvent('stock_visit_marketnews_details', {
            news_id: id,
            title,
            from_screen: 'STStockDetailScreen',
          });
          push('STBlogDetailScreen', { newsId: id });
        }}
        onPressLike={handleLikePost}
        onShareSuccess={handleShareSuccess}
      />
    </Box>
  );
};
