import { formatStockPrice } from '@/core/stock/numbers';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { underWhite } from '../../atoms/legible';
import { STRowLabel } from '../STRowLabel';
import { STSignalLabel } from '../STSignalLabel';
import { STText } from '../STText';
import { useExplanation } from '../useExplanation';

export interface AdviceCounts {
  sellValue?: number;
  holdValue?: number;
  buyValue?: number;
}

/** How many houses advise what. Each part has room for its words; the rest goes by their numbers. */
export const RecommendationBar = ({ sellValue = 0, holdValue = 0, buyValue = 0 }: AdviceCounts) => {
  const { t } = useTranslation();
  const all: { label: TextKey; count: number; color: string }[] = [
    { label: 'stock.rcmd_screen.sell_label', count: sellValue, color: themeColors.destructive },
    { label: 'stock.rcmd_screen.hold_label', count: holdValue, color: themeColors.warning100 },
    { label: 'stock.rcmd_screen.buy_label', count: buyValue, color: themeColors.positive100 },
  ];
  const parts = all.filter(({ count }) => count > 0);
  if (!parts.length) return null;
  return (
    <Box flexDirection="row" minHeight={24} marginBottom={16} borderRadius={100} overflow="hidden">
      {parts.map(({ label, count, color }) => (
        <Box
          key={label}
          flexGrow={count}
          flexShrink={1}
          alignItems="center"
          justifyContent="center"
          paddingHorizontal={8}
          paddingVertical={4}
          backgroundColor={underWhite(color)}
        >
          <STText semiBold size={12} lineHeight={16} numberOfLines={1} color={themeColors.white}>
            {`${t(label)}: ${count}`}
          </STText>
        </Box>
      ))}
    </Box>
  );
};

export interface STRcmdCardProps extends AdviceCounts {
  /** In dong. */
  targetPrice?: number | null;
  /** In percent. */
  profit?: number | null;
}

/** What analysts think of a stock together. */
export const STRcmdCard = ({ targetPrice, profit, ...counts }: STRcmdCardProps) => {
  const { t } = useTranslation();
  const { explain, explanation } = useExplanation();
  return (
    <Box padding={16} paddingBottom={4} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      <RecommendationBar {...counts} />
      <STRowLabel
        isTooltip
        label={t('stock.rcmd_screen.average_target_price_title')}
        value={formatStockPrice(targetPrice || undefined)}
        openTooltip={() =>
          explain(
            'stock.rcmd_screen.average_target_price_title',
            'stock.rcmd_screen.average_target_price_description',
          )
        }
      />
      <STRowLabel
        isTooltip
        label={t('stock.rcmd_screen.expected_return_title')}
        value={<STSignalLabel changeValue={profit} />}
        openTooltip={() =>
          explain('stock.rcmd_screen.expected_return_title', 'stock.rcmd_screen.expected_return_description')
        }
      />
      {explanation}
    </Box>
  );
};
