import { STGreenArrowUp } from '@/assets/icons/STGreenArrowUp';
import { STRedArrowDown } from '@/assets/icons/STRedArrowDown';
import { formatPercentChange, formatStockPrice } from '@/core/stock';
import { themeColors } from '@/core/theme';
import { Box, STText, type TextProps, UnseenTrend } from '@/libs/ui';

type Figure = number | null | undefined;

/** 0.35 (1.5%) */
export const describeChange = (change: Figure, percentage: Figure) =>
  `${formatStockPrice(typeof change === 'number' ? Math.abs(change) : change)} (${formatPercentChange(percentage)})`;

export const colorOfMove = (isFall: boolean) =>
  isFall ? themeColors.destructiveText : themeColors.positive100;

interface PriceChangeProps extends TextProps {
  isFall: boolean;
}

/** A figure with the arrow and the colour that say whether it is a rise or a fall. */
export const PriceChange = ({ isFall, children, ...text }: PriceChangeProps) => {
  const Arrow = isFall ? STRedArrowDown : STGreenArrowUp;
  const color = colorOfMove(isFall);
  return (
    <Box flexDirection="row" alignItems="center" gap={2} flexShrink={1}>
      <UnseenTrend falls={isFall} />
      <Arrow width={12} height={12} fill={color} />
      <STText size={12} lineHeight={16} flexShrink={1} color={color} {...text}>
        {children}
      </STText>
    </Box>
  );
};
