import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, ScrollView, TouchArea } from '@/libs/ui';
import type { StockFund } from '../../api/evaluation';
import { FundName, YearGrowth } from './FundOfStock';

export interface STMFInvestedListProps {
  data: readonly StockFund[];
  onPressItem: (fund: StockFund) => void;
}

/** The funds that hold a stock, as a strip of cards. */
export const STMFInvestedList = ({ data, onPressItem }: STMFInvestedListProps) => {
  const { t } = useTranslation();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 12, paddingLeft: SCREEN_PADDING_HORIZONTAL, paddingRight: 8 }}
    >
      {data.map((fund) => (
        <TouchArea
          key={fund.id}
          accessibilityLabel={`press-mf-invested-item-${fund.id}`}
          padding={16}
          borderRadius={16}
          backgroundColor={themeColors.surfacePrimary}
          onPress={() => onPressItem(fund)}
        >
          <FundName fund={fund} />
          <Box
            alignSelf="flex-start"
            marginTop={12}
            paddingHorizontal={8}
            borderRadius={100}
            backgroundColor={
              (fund.year_growth_rate ?? 0) < 0 ? themeColors.destructive10 : themeColors.positive10
            }
          >
            <YearGrowth fund={fund} suffix={` ${t('stock.stock_detail.mf_invested.1_year')}`} />
          </Box>
        </TouchArea>
      ))}
    </ScrollView>
  );
};
