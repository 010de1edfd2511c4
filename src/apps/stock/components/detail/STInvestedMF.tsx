import { push } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, STText, TouchArea, useExplanation } from '@/libs/ui';
import type { StockFund } from '../../api/evaluation';
import { FundName, YearGrowth } from './FundOfStock';
import { SectionTitle } from './SectionTitle';

export interface MFItemProps {
  item: StockFund;
  isLast: boolean;
  onPress: (fund: StockFund) => void;
}

export const MFItem = ({ item, isLast, onPress }: MFItemProps) => (
  <TouchArea
    accessibilityLabel={`mf-item-${item.code}`}
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    gap={12}
    paddingVertical={12}
    borderBottomWidth={isLast ? 0 : 1}
    borderColor={themeColors.borderBottomTabBar}
    onPress={() => onPress(item)}
  >
    <FundName fund={item} />
    <YearGrowth fund={item} />
  </TouchArea>
);

const open = ({ id }: StockFund) =>
  push('MFDetailScreen', { id: id ?? '', fromSection: 'STStockDetailScreen' });

/** Our own funds that hold a stock. */
export const STInvestedMF = ({ code, data }: { code: string; data: readonly StockFund[] }) => {
  const { t } = useTranslation();
  const { explain, explanation } = useExplanation();
  if (!data.length) return null;
  return (
    <Box>
      <SectionTitle
        title={t('stock.stock_detail.stock_invested_mf.title', { code })}
        explainId="mf-tooltip"
        onExplain={() =>
          explain(
            'stock.stock_detail.stock_invested_mf.tooltip_title',
            'stock.stock_detail.stock_invested_mf.tooltip_content',
          )
        }
      />
      <HStack marginTop={12} gap={12}>
        <STText color={themeColors.text60}>{t('stock.stock_detail.stock_invested_mf.fund')}</STText>
        <STText color={themeColors.text60}>
          {t('stock.stock_detail.stock_invested_mf.performance_1_year')}
        </STText>
      </HStack>
      {data.map((fund, index) => (
        <MFItem key={fund.id} item={fund} isLast={index === data.length - 1} onPress={open} />
      ))}
      {explanation}
    </Box>
  );
};
