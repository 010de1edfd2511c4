import { formatStockPrice } from '@/core/stock/numbers';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { TouchArea } from '../../atoms/TouchArea';
import { STText } from '../STText';
import { useExplanation } from '../useExplanation';

export interface IndexItemProps {
  title: string;
  value: string;
  color?: string;
  bgColor?: string;
  onPress?: () => void;
}

/** A figure under its name, one of a row. */
export const IndexItem = ({ title, value, color, bgColor, onPress }: IndexItemProps) => (
  <TouchArea
    flex={1}
    alignItems="center"
    paddingVertical={8}
    borderRadius={16}
    backgroundColor={bgColor}
    label={title}
    onPress={onPress}
  >
    <STText color={themeColors.text80}>{title}</STText>
    <STText bold color={color}>
      {value}
    </STText>
  </TouchArea>
);

/** The prices of a day, in dong. */
export interface DayPrices {
  floorValue?: number;
  refValue?: number;
  ceilValue?: number;
}

/** Between which prices a stock can be traded today. */
export const STPriceIndex = ({ floorValue, refValue, ceilValue }: DayPrices) => {
  const { t } = useTranslation();
  const { explain, explanation } = useExplanation();
  const cells = [
    { title: t('stock.stock_detail.price_index.floor'), price: floorValue, color: themeColors.blue },
    { title: t('stock.stock_detail.price_index.reference'), price: refValue, color: themeColors.orange },
    { title: t('stock.stock_detail.price_index.ceiling'), price: ceilValue, color: themeColors.violet },
  ];
  return (
    <Box flexDirection="row" gap={8}>
      {cells.map(({ title, price, color }) => (
        <IndexItem
          key={title}
          title={title}
          value={formatStockPrice(price || undefined)}
          color={color}
          bgColor={themeColors.surfacePrimary}
          onPress={() =>
            explain(
              'stock.stock_detail.price_index.price_level',
              'stock.stock_detail.price_index.explaination',
            )
          }
        />
      ))}
      {explanation}
    </Box>
  );
};
