import { push } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STHeaderSection, STRcmdCard, STText, useExplanation, type STRcmdCardProps } from '@/libs/ui';

export interface STRcmdSectionProps extends STRcmdCardProps {
  code: string;
}

/** What analysts think of a stock, and the way to what each of them writes. */
export const STRcmdSection = ({ code, ...card }: STRcmdSectionProps) => {
  const { t } = useTranslation();
  const { explain, explanation } = useExplanation();
  if (!card.buyValue && !card.holdValue && !card.sellValue) return null;
  return (
    <Box gap={16}>
      <STHeaderSection
        isTooltip
        visibleRightComponent
        title={t('stock.stock_detail.rcmd_label')}
        openTooltip={() => explain('stock.stock_detail.rcmd_label', 'stock.stock_detail.rcmd_description')}
        rightComponent={
          <STText semiBold color={themeColors.primary100}>
            {t('stock.stock_detail.rcmd_detail_label')}
          </STText>
        }
        onPress={() => push('STRcmdDetail', { code, fromScreen: 'STStockDetailScreen' })}
      />
      <STRcmdCard {...card} />
      {explanation}
    </Box>
  );
};
