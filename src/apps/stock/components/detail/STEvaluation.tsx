import { useMemo } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, RichText, SCREEN_PADDING_HORIZONTAL, STText, STTooltipLayout } from '@/libs/ui';
import { useDisclosure } from '@/core/hooks';
import type { StockCategoryEvaluation, StockEvaluation } from '../../api/evaluation';
import { SectionTitle } from './SectionTitle';
import { STEvaluationTable } from './STEvaluationTable';
import { CRITERIA, STPolarChart } from './STPolarChart';

export interface STEvaluationProps {
  code: string;
  stockEvaluation?: StockEvaluation;
  stockCategoryEvaluation?: StockCategoryEvaluation;
}

/** How a stock is rated, beside its category. */
export const STEvaluation = ({ code, stockEvaluation, stockCategoryEvaluation }: STEvaluationProps) => {
  const { t } = useTranslation();
  const { isVisible, onShow, onHide } = useDisclosure();
  const scores = useMemo(() => CRITERIA.map(({ field }) => stockEvaluation?.[field] ?? 0), [stockEvaluation]);
  if (!stockEvaluation?.evaluation_score) return null;
  return (
    <Box>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <SectionTitle
          title={t('stock.stock_detail.stock_evaluation.title')}
          explainId="stock_evaluation_tab_tooltip"
          onExplain={onShow}
        />
      </Box>
      <STPolarChart data={scores} />
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <STEvaluationTable
          code={code}
          evaluation={stockEvaluation}
          categoryEvaluation={stockCategoryEvaluation}
        />
        <STText size={12} lineHeight={16} marginTop={8} color={themeColors.text40}>
          {t('stock.stock_detail.stock_evaluation.note')}
        </STText>
      </Box>
      <STTooltipLayout
        visible={isVisible}
        onClose={onHide}
        title="stock.stock_detail.stock_evaluation.title"
        renderDescription={() => <RichText text="stock.stock_detail.stock_evaluation.tooltip_content" />}
      />
    </Box>
  );
};
