import { useState } from 'react';
import { push } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STText, Swiper } from '@/libs/ui';
import type { StockBasket } from '../../api/baskets';
import { STThemeHoldingStockCard } from '../detail/STThemeHoldingStockCard';
import { STDotPagination } from '../STDotPagination';

const HEIGHT = 302;

/** What the customer's baskets hold of a stock, one page a basket. */
export const STThemeHoldingStockSection = ({ baskets, code }: { baskets: StockBasket[]; code: string }) => {
  const { t } = useTranslation();
  const [page, setPage] = useState(0);
  /** Counts how often the page that showed has gone. */
  const [round, setRound] = useState(0);
  const [height, setHeight] = useState(HEIGHT);
  if (baskets.length === 0) return null;
  if (page >= baskets.length) {
    setPage(0);
    setRound(round + 1);
  }
  return (
    <Box marginTop={16}>
      <Swiper
        key={round}
        loop={false}
        height={height}
        paginationStyle={{ display: 'none' }}
        onIndexChanged={setPage}
      >
        {baskets.map((basket) => (
          <STThemeHoldingStockCard
            key={basket.id}
            data={basket}
            onPressThemeTransactionHistory={(themeId) =>
              push('STThemeDetail', { themeId, fromScreen: 'STStockDetailScreen' })
            }
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          />
        ))}
      </Swiper>
      {baskets.length > 1 && (
        <Box marginTop={16}>
          <STDotPagination
            curPage={page}
            maxPage={baskets.length}
            activeDotColor={themeColors.primary100}
            inactiveDotColor={themeColors.text100}
          />
        </Box>
      )}
      <STText size={12} lineHeight={16} marginTop={8} color={themeColors.text60}>
        {t('stock.stock_detail.holding_section.theme_holding_stock_note', { code })}
      </STText>
    </Box>
  );
};
