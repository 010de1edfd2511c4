import { useCallback } from 'react';
import { push } from '@/core/navigation';
import type { WatchListStock } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STPriceExplain, STText } from '@/libs/ui';
import { StockRow } from './StockRow';

interface STWatchListProps {
  data: readonly WatchListStock[];
  /** The list that they stand on, for the analytics. */
  watchListId?: string;
  watchListLabel?: string | null;
  watchListOrder?: number | null;
}

/** The stocks of a watch list with their prices, on the portfolio. */
export const STWatchList = ({ data, watchListId, watchListLabel, watchListOrder }: STWatchListProps) => {
  const { t } = useTranslation();
  const openStock = useCallback(
    ({ code }: WatchListStock) =>
      push('STStockDetailScreen', {
        code: code ?? '',
        fromScreen: 'STWatchlistOnPortfolio',
        watchlist_id: watchListId,
        watchlist_name: watchListLabel ?? undefined,
        watchlist_order: watchListOrder ?? undefined,
      }),
    [watchListId, watchListLabel, watchListOrder],
  );
  return (
    <Box>
      <STText size={12} lineHeight={16} marginBottom={12} color={themeColors.text60}>
        {t('stock.portfolio_asset_tab.watch_list_length_label', {
          numberOfStock: data.length,
          count: data.length,
        })}
      </STText>
      {data.map((stock) => (
        <StockRow
          key={stock.id}
          stock={stock}
          id="go-to-stock-detail-from-watching-list-item"
          onPress={openStock}
        />
      ))}
      {data.length > 0 && <STPriceExplain />}
    </Box>
  );
};
