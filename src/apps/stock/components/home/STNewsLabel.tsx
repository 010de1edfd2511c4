import { memo } from 'react';
import { formatStockPrice } from '@/core/stock';
import { themeColors } from '@/core/theme';
import { STText, TouchArea } from '@/libs/ui';
import { colorOfMove, PriceChange } from '../PriceChange';

export interface STNewsLabelProps {
  code: string;
  price_data?: {
    percentage_change?: number | null;
    last_price?: number | null;
    change?: number | null;
  } | null;
  disabled?: boolean;
  onPress?: (code: string) => void;
}

/** A stock that a piece of news is about, and its price. */
export const STNewsLabel = memo(({ code, price_data, disabled, onPress }: STNewsLabelProps) => {
  const { percentage_change, last_price, change } = price_data ?? {};
  const isFall = (percentage_change ?? 0) < 0;
  return (
    <TouchArea
      accessibilityLabel="press-stock-news-label"
      label={code}
      disabled={disabled}
      flexDirection="row"
      alignItems="center"
      gap={8}
      maxWidth={260}
      paddingHorizontal={12}
      paddingVertical={6}
      borderRadius={12}
      backgroundColor={isFall ? themeColors.destructive5 : themeColors.positive5}
      onPress={() => onPress?.(code)}
    >
      <STText bold>{code}</STText>
      <STText bold color={colorOfMove(isFall)}>
        {formatStockPrice(last_price)}
      </STText>
      <PriceChange isFall={isFall}>
        {formatStockPrice(typeof change === 'number' ? Math.abs(change) : change)}
      </PriceChange>
    </TouchArea>
  );
});
