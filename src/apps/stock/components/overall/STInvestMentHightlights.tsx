import { useCallback } from 'react';
import { STStockContentSortKeys } from '@/core/constants/stock';
import { useVisits } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, RemoteDrawing, STHeaderSection } from '@/libs/ui';
import { useStockContentLogic } from '../../api/contents';
import { STDescription } from '../detail/STDescription';

export interface STInvestMentHightlightsProps {
  stockId?: string | null;
  /** Not known until the stock has been read. Nobody writes about a fund. */
  isETF?: boolean;
}

/** What makes a stock worth a look, in a few lines. */
export const STInvestMentHightlights = ({ stockId, isETF }: STInvestMentHightlightsProps) => {
  const { t } = useTranslation();
  const { stockContents, getStockContents } = useStockContentLogic();
  useVisits(
    useCallback(() => {
      if (stockId && isETF === false)
        void getStockContents(stockId, undefined, STStockContentSortKeys.PRIORITY);
    }, [stockId, isETF, getStockContents]),
  );
  if (stockContents.length === 0) return null;
  return (
    <Box marginTop={24} gap={12}>
      <STHeaderSection title={t('stock.stock_detail.stock_investment_hightlights.title')} />
      <Box padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
        {stockContents.map(({ id, icon, parsed_content }, index) => (
          <STDescription
            key={id}
            icon={icon ? <RemoteDrawing url={icon} size={24} /> : null}
            content={parsed_content}
            containerStyle={index === 0 && { marginTop: 0 }}
          />
        ))}
      </Box>
    </Box>
  );
};
