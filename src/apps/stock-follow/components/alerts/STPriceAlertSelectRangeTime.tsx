import { StockPricingAlertPeriodTime } from '@/core/constants/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STSelect, STText } from '@/libs/ui';

const RANGE_TIMES = [
  { key: StockPricingAlertPeriodTime.WEEK, value: 'stock.stock_price_alert.range_time.week' },
  { key: StockPricingAlertPeriodTime.MONTH, value: 'stock.stock_price_alert.range_time.month' },
  { key: StockPricingAlertPeriodTime.QUARTER, value: 'stock.stock_price_alert.range_time.quarter' },
  { key: StockPricingAlertPeriodTime.YEAR, value: 'stock.stock_price_alert.range_time.year' },
] as const;

interface STPriceAlertSelectRangeTimeProps {
  period: StockPricingAlertPeriodTime;
  onSelectRangeTime: (period: StockPricingAlertPeriodTime) => void;
}

/** Over which period a change counts. */
export const STPriceAlertSelectRangeTime = (props: STPriceAlertSelectRangeTimeProps) => {
  const { t } = useTranslation();
  const chosen = RANGE_TIMES.find(({ key }) => key === props.period) ?? RANGE_TIMES[0];
  return (
    <STSelect
      data={RANGE_TIMES}
      label={t(chosen.value)}
      selectionPopUpTitle="stock.stock_price_alert.duration"
      keyExtractor={({ key }) => key}
      onSelect={({ key }) => props.onSelectRangeTime(key)}
      renderItem={({ item }) => (
        <Box paddingVertical={12}>
          <STText
            semiBold={item === chosen}
            color={item === chosen ? themeColors.primary100 : themeColors.text100}
          >
            {t(item.value)}
          </STText>
        </Box>
      )}
    />
  );
};
