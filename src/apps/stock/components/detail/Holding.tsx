import { STRoundBlueInfoIcon } from '@/assets/icons/STRoundBlueInfoIcon';
import { formatDong, formatStockGrowth, formatStockPrice } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, STText, TouchArea, reachAround } from '@/libs/ui';
import { colorOfMove } from '../PriceChange';

type Figure = number | null | undefined;

export interface HoldingProps {
  /** What the number of shares is called, and what opens its explanation. */
  quantityLabel: string;
  onExplain: () => void;
  /** Texts: each account counts its shares in its own way. */
  sellable: string;
  total: string;
  value: Figure;
  averagePrice: Figure;
  growth: Figure;
  /** In percent. */
  growthRate: Figure;
}

const Line = ({ label, value, color }: { label: string; value: string; color?: string }) => (
  <HStack gap={12} paddingVertical={8}>
    <STText>{label}</STText>
    <STText bold color={color} flexShrink={1} textAlign="right">
      {value}
    </STText>
  </HStack>
);

/** How many shares the customer has, what they cost and what they are worth. */
export const Holding = (props: HoldingProps) => {
  const { quantityLabel, onExplain, sellable, total, value, averagePrice, growth, growthRate } = props;
  const { t } = useTranslation();
  return (
    <Box>
      <HStack gap={12} paddingVertical={8}>
        <Box flexDirection="row" alignItems="center" gap={4} flexShrink={1}>
          <STText flexShrink={1}>{quantityLabel}</STText>
          <TouchArea
            hitSlop={reachAround(16)}
            accessibilityLabel="open-tooltip"
            spokenLabel={t('stock.explain', { what: quantityLabel })}
            onPress={onExplain}
          >
            <STRoundBlueInfoIcon width={16} height={16} color={themeColors.primary100} />
          </TouchArea>
        </Box>
        <STText bold>
          {sellable}
          <STText color={themeColors.text40}>
            {t('stock.stock_detail.holding_section.of_total', { qty: total })}
          </STText>
        </STText>
      </HStack>
      <Line label={t('stock.stock_detail.holding_section.value')} value={formatDong(value)} />
      <Line label={t('stock.stock_detail.holding_section.dca')} value={formatStockPrice(averagePrice)} />
      <Line
        label={t('stock.stock_detail.holding_section.growth')}
        // What cost nothing has no rate.
        value={formatStockGrowth({ change: growth, percentChange: averagePrice === 0 ? null : growthRate })}
        color={colorOfMove((growth ?? 0) < 0)}
      />
    </Box>
  );
};
