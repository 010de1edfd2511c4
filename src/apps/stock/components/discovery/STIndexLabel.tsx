import { memo } from 'react';
import { formatAmount, formatPercentChange } from '@/core/stock';
import { themeColors } from '@/core/theme';
import { Box, STText } from '@/libs/ui';
import { colorOfMove, PriceChange } from '../PriceChange';

export interface STIndexLabelProps {
  code: string;
  latestPrice?: number | null;
  percentageChange?: number | null;
}

/** How a market index stands. Its value is in points. */
export const STIndexLabel = memo(({ code, latestPrice, percentageChange }: STIndexLabelProps) => {
  const isFall = (percentageChange ?? 0) < 0;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={8}
      maxWidth={260}
      marginRight={16}
      paddingHorizontal={12}
      paddingVertical={8}
      borderRadius={12}
      backgroundColor={themeColors.surfacePrimary}
    >
      <STText bold>{code}</STText>
      <STText bold color={colorOfMove(isFall)}>
        {formatAmount(latestPrice)}
      </STText>
      <PriceChange isFall={isFall}>{formatPercentChange(percentageChange)}</PriceChange>
    </Box>
  );
});
