import { ArrowsClockwiseIcon } from 'phosphor-react-native/src/icons/ArrowsClockwise';
import { memo } from 'react';
import { formatStockPrice, type StockStatsMap } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STMarketDept, STPriceIndex, STText, TouchArea, type MarketDepth } from '@/libs/ui';
import type { Side } from '../logic/limitOrders';

interface MarketBoxProps {
  side: Side;
  latestPrice?: number;
  stats: StockStatsMap;
  depth: MarketDepth;
  onRefresh: () => void;
}

/** What the stock costs today, and what others bid and ask. It stays as it is while a customer types. */
export const MarketBox = memo(({ side, latestPrice, stats, depth, onRefresh }: MarketBoxProps) => {
  const { t } = useTranslation();
  const text = side === 'Buy' ? 'stock.ws_buy' : 'stock.ws_sell';
  const day = { floorValue: stats.FloorPrice, refValue: stats.BasicPrice, ceilValue: stats.CeilingPrice };
  return (
    <Box gap={12}>
      <Box flexDirection="row" justifyContent="space-between" alignItems="center">
        <STText semiBold>{t(`${text}.market_price_label`, { price: formatStockPrice(latestPrice) })}</STText>
        <TouchArea
          accessibilityLabel="refresh-daily-price"
          flexDirection="row"
          alignItems="center"
          gap={4}
          onPress={onRefresh}
        >
          <ArrowsClockwiseIcon size={16} color={themeColors.primary100} />
          <STText size={12} lineHeight={16} color={themeColors.primary100}>
            {t(`${text}.refresh_new_data`)}
          </STText>
        </TouchArea>
      </Box>
      <STPriceIndex {...day} />
      <STMarketDept data={depth} {...day} />
    </Box>
  );
});
