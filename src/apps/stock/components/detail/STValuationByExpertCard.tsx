import { useCallback } from 'react';
import { STStockContentCode } from '@/core/constants/stock';
import { useVisits } from '@/core/hooks';
import { formatPercentChange } from '@/core/stock';
import { themeColors } from '@/core/theme';
import { Box, STText } from '@/libs/ui';
import { useStockContentLogic } from '../../api/contents';
import { PriceChange } from '../PriceChange';
import { STGrowthLine, type STGrowthLineProps } from './STGrowthLine';

export interface STValuationByExpertCardProps extends STGrowthLineProps {
  stockAssetId?: string;
  isETF?: boolean;
}

/** What analysts think a stock is worth, beside its price. */
export const STValuationByExpertCard = ({ stockAssetId, isETF, ...line }: STValuationByExpertCardProps) => {
  const { getStockContents, stockContents } = useStockContentLogic();
  useVisits(
    useCallback(() => {
      if (stockAssetId && isETF === false)
        void getStockContents(stockAssetId, [STStockContentCode.ANALYST_RCMD_1]);
    }, [stockAssetId, isETF, getStockContents]),
  );
  const { expectation, latestPrice, averageTargetPrice } = line;
  const comment = stockContents[0]?.parsed_content;
  return (
    <Box gap={12} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      <STGrowthLine {...line} />
      {expectation && latestPrice !== averageTargetPrice ? (
        <Box alignItems="center">
          <PriceChange bold size={14} lineHeight={22} isFall={(expectation ?? 0) < 0}>
            {formatPercentChange(expectation)}
          </PriceChange>
        </Box>
      ) : null}
      {comment ? <STText>{comment}</STText> : null}
    </Box>
  );
};
