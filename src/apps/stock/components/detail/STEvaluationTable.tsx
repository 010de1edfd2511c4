import { LABEL_DEFAULT_VALUE } from '@/core/constants';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber } from '@/core/utils';
import { Box, STText } from '@/libs/ui';
import type { StockCategoryEvaluation, StockEvaluation } from '../../api/evaluation';
import { CRITERIA } from './STPolarChart';

type Score = number | null | undefined;

const inTenths = (score: Score) =>
  typeof score === 'number' ? formatNumber(score, { decimalCount: 1 }) : LABEL_DEFAULT_VALUE;

interface RowProps {
  label?: string;
  own: string;
  others: string;
  isLast?: boolean;
}

const Row = ({ label, own, others, isLast }: RowProps) => (
  <Box
    flexDirection="row"
    borderTopWidth={1}
    borderBottomWidth={isLast ? 1 : 0}
    borderColor={themeColors.borderBottomTabBar}
  >
    <Box flex={3} paddingVertical={8}>
      <STText bold={isLast}>{label}</STText>
    </Box>
    <Box flex={1} paddingVertical={8} backgroundColor={themeColors.primary10}>
      <STText bold textAlign="center">
        {own}
      </STText>
    </Box>
    <Box flex={2} paddingVertical={8}>
      <STText bold textAlign="center">
        {others}
      </STText>
    </Box>
  </Box>
);

export interface STEvaluationTableProps {
  code: string;
  evaluation?: StockEvaluation;
  categoryEvaluation?: StockCategoryEvaluation;
}

/** The scores of a stock beside the average of its category. */
export const STEvaluationTable = ({ code, evaluation, categoryEvaluation }: STEvaluationTableProps) => {
  const { t } = useTranslation();
  return (
    <Box>
      <Row own={code} others={t('stock.stock_detail.stock_evaluation.tb_vn30')} />
      {CRITERIA.map(({ field, label }) => (
        <Row
          key={field}
          label={t(label)}
          own={formatNumber(evaluation?.[field] ?? 0)}
          others={inTenths(categoryEvaluation?.[field])}
        />
      ))}
      <Row
        isLast
        label={t('stock.stock_detail.stock_evaluation.evaluate')}
        own={inTenths(evaluation?.evaluation_score ?? 0)}
        others={inTenths(categoryEvaluation?.evaluation_score)}
      />
    </Box>
  );
};
