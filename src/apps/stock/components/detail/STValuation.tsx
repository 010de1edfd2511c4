import { useCallback, useEffect, type ReactNode } from 'react';
import { STStockContentCode, StockStatsCode } from '@/core/constants/stock';
import { useVisits } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLatest } from '@/core/utils/useLatest';
import { Box, STText, useExplanation } from '@/libs/ui';
import { useStockContentLogic } from '../../api/contents';
import { useStockDetailLogic } from '../../api/detail';
import { inTenths, isCompared, type IndustryRange } from '../../logic/ratios';
import { SectionTitle } from './SectionTitle';
import { STValuationBar } from './STValuationBar';

export interface STValuationProps {
  code: string;
  stockAssetId?: string;
  /** Unknown until the stock has been read. */
  isETF?: boolean;
  /** Told whether there is anything to compare. */
  onCompletedFetchData: (hasData: boolean) => void;
}

interface RatioProps {
  title: string;
  explainId: string;
  onExplain: () => void;
  code: string;
  value?: number;
  range: IndustryRange;
  comment?: string | null;
}

const Ratio = ({ title, explainId, onExplain, code, value, range, comment }: RatioProps) => (
  <Box gap={12}>
    <SectionTitle size={16} title={title} explainId={explainId} onExplain={onExplain} />
    <STValuationBar
      code={code}
      value={inTenths(value)}
      minValue={inTenths(range.min)}
      maxValue={inTenths(range.max)}
      averageValue={inTenths(range.average)}
    />
    {comment ? <STText>{comment}</STText> : null}
  </Box>
);

const useRatios = ({ code, stockAssetId, isETF }: STValuationProps) => {
  const { getStockStats, getStockMetrics, stockStatsMap, stockMetrics } = useStockDetailLogic();
  const { getStockContents, stockContents } = useStockContentLogic();
  useVisits(
    useCallback(() => {
      const variables = { stock_code: code };
      void getStockStats({ variables });
      void getStockMetrics({ variables });
    }, [code, getStockStats, getStockMetrics]),
  );
  useVisits(
    useCallback(() => {
      if (stockAssetId && isETF === false)
        void getStockContents(stockAssetId, [STStockContentCode.PE_1, STStockContentCode.PB_1]);
    }, [stockAssetId, isETF, getStockContents]),
  );
  const commentOn = (wanted: STStockContentCode) =>
    stockContents.find((content) => content.code === wanted)?.parsed_content;
  const { min_pe, max_pe, avg_pe, min_pb, max_pb, avg_pb } = stockMetrics ?? {};
  return {
    pe: {
      value: stockStatsMap[StockStatsCode.PE],
      range: { min: min_pe, max: max_pe, average: avg_pe },
      comment: commentOn(STStockContentCode.PE_1),
    },
    pb: {
      value: stockStatsMap[StockStatsCode.PB],
      range: { min: min_pb, max: max_pb, average: avg_pb },
      comment: commentOn(STStockContentCode.PB_1),
    },
  };
};

/** How dear a stock is beside its industry. */
export const STValuation = (props: STValuationProps) => {
  const { t } = useTranslation();
  const { explain, explanation } = useExplanation();
  const { pe, pb } = useRatios(props);
  const [hasPE, hasPB] = [isCompared(pe), isCompared(pb)];
  const hasData = hasPE || hasPB;
  const report = useLatest(props.onCompletedFetchData);
  useEffect(() => void report.current(hasData), [hasData, report]);
  if (!hasData) return null;

  const draw = (ratio: 'pe' | 'pb', figures: typeof pe): ReactNode => {
    const title = `stock.stock_detail.stock_valuation_section.${ratio}` as const;
    return (
      <Ratio
        {...figures}
        code={props.code}
        title={t(title)}
        explainId={`open-${ratio}-tooltip`}
        onExplain={() => explain(title, `${title}_explain`)}
      />
    );
  };
  return (
    <Box gap={16}>
      <SectionTitle title={t('stock.stock_detail.stock_valuation_section.title')} />
      <Box gap={16} padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
        {hasPE && draw('pe', pe)}
        {hasPE && hasPB && <Box height={1} backgroundColor={themeColors.primary10} />}
        {hasPB && draw('pb', pb)}
      </Box>
      {explanation}
    </Box>
  );
};
