import type { ReactNode } from 'react';
import { formatStockPrice } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate } from '@/core/utils';
import { Box, RecommendationBar, STText, TouchArea, type AdviceCounts } from '@/libs/ui';
import type { BrokerHouseAnalyst } from '../../api/detail';
import { ADVICE, newestFirst } from '../../logic/reports';
import { useReport } from '../../logic/useReport';

type Report = NonNullable<BrokerHouseAnalyst['recommendations']>[number];

export interface STRcmdDetailProps extends AdviceCounts {
  code: string;
  averageTargetPrice?: number | null;
  recommendations?: readonly Report[] | null;
  expectation?: number | null;
}

const COLUMNS = [0.9, 1.35, 1.2, 1.5];

const Row = ({ cells, columns = COLUMNS }: { cells: readonly ReactNode[]; columns?: number[] }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap={4}
    paddingVertical={12}
    borderBottomWidth={1}
    borderColor={themeColors.borderBottomTabBar}
  >
    {cells.map((cell, index) => (
      <Box key={index} flex={columns[index]}>
        {cell}
      </Box>
    ))}
  </Box>
);

const Heading = ({ children }: { children: string }) => <STText semiBold>{children}</STText>;

/** A price that an earlier report named is marked. */
const targetOf = ({ target_price, from_rcmd_id }: Report) =>
  `${formatStockPrice(target_price || undefined)}${target_price && from_rcmd_id ? '*' : ''}`;

/** What each broker house advises on a stock, the latest first, with their reports. */
export const STRcmdDetail = (props: STRcmdDetailProps) => {
  const { code, averageTargetPrice, recommendations, expectation, ...counts } = props;
  const { t } = useTranslation();
  const open = useReport(code);
  if (!counts.buyValue && !counts.holdValue && !counts.sellValue) return null;
  return (
    <Box>
      <STText semiBold size={16} lineHeight={24} marginBottom={12}>
        {t('stock.stock_detail.rcmd_detail_title')}
      </STText>
      <RecommendationBar {...counts} />
      <Row
        cells={[
          t('stock.stock_detail.stock_company'),
          t('stock.rcmd_screen.recommend_label'),
          t('stock.stock_detail.valuation'),
          t('stock.stock_detail.report_date_label'),
        ].map((title) => (
          <Heading key={title}>{title}</Heading>
        ))}
      />
      {newestFirst(recommendations ?? []).map((report, index) => {
        const advice = ADVICE[report.analyst_recommendation ?? ''];
        return (
          <Row
            key={index}
            cells={[
              <STText key="house">{report.broker_house?.code}</STText>,
              <STText key="advice">{advice && t(advice)}</STText>,
              <STText key="target">{targetOf(report)}</STText>,
              <TouchArea
                key="date"
                accessibilityLabel="open-analyst-report"
                onPress={() => open(report, expectation)}
              >
                <STText color={themeColors.primary100}>{formatDate(report.report_date)}</STText>
              </TouchArea>,
            ]}
          />
        );
      })}
      <Row
        columns={[2.5, 2.5]}
        cells={[
          <Heading key="label">{t('stock.stock_detail.average_label')}</Heading>,
          <Heading key="price">{formatStockPrice(averageTargetPrice || undefined)}</Heading>,
        ]}
      />
      <STText size={12} lineHeight={16} marginTop={8} color={themeColors.text40}>
        {t('stock.stock_detail.adjust_valuation_explain')}
      </STText>
    </Box>
  );
};
