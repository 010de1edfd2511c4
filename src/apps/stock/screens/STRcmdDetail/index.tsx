import { useCallback, useEffect, useMemo } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  SCREEN_PADDING_HORIZONTAL,
  STHeader,
  STRcmdCard,
  STSafeAreaView,
  STText,
  WListState,
  WTitledList,
} from '@/libs/ui';
import { useAnalystReports, type Analyst } from '../../api/analysts';
import { Part } from '../../components/Part';
import { byDay } from '../../logic/reports';
import { useReport } from '../../logic/useReport';
import { STRcmdItem } from './STRcmdItem';

const useRcmdDetail = () => {
  const { code, fromScreen, price_alert_type } = useRouteParams('STRcmdDetail');
  const { tx } = useTranslation();
  const logEvent = useLogEvent();
  const { getReports, analyst, state } = useAnalystReports();
  const load = useCallback(async () => {
    const read = await getReports(code);
    if (!read) return;
    logEvent('stock_view_rcmd_detail', {
      stock_code: code,
      target_price: read.average_target_price ?? 0,
      expected_return: read.expectation ?? 0,
      price_alert_type,
      from_screen: fromScreen,
    });
  }, [code, fromScreen, price_alert_type, getReports, logEvent]);
  useEffect(() => void load(), [load]);
  const sections = useMemo(
    () =>
      byDay(analyst?.recommendations ?? []).map(({ title, data }) => ({
        title: tx(title),
        // A house may have several reports of one day.
        data: data.map((report, place) => ({ ...report, key: `${title} ${place}` })),
      })),
    [analyst, tx],
  );
  return { code, analyst, state, load, sections };
};

const keyOf = ({ key }: { key: string }) => key;

const Summary = ({ analyst }: { analyst: Analyst }) => {
  const { t } = useTranslation();
  return (
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingTop={8}>
      <STRcmdCard
        sellValue={analyst.sell ?? 0}
        holdValue={analyst.hold ?? 0}
        buyValue={analyst.buy ?? 0}
        targetPrice={analyst.average_target_price}
        profit={analyst.expectation}
      />
      <STText semiBold size={16} lineHeight={24} marginTop={24}>
        {t('stock.rcmd_screen.report_detail_label')}
      </STText>
    </Box>
  );
};

/** What each broker house advises on a stock, day by day, with its reports. */
export const STRcmdDetail = () => {
  const { t } = useTranslation();
  const { code, analyst, state, load, sections } = useRcmdDetail();
  const openReport = useReport(code);
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingBottom={8}>
        <STHeader title={t('stock.rcmd_screen.title')} titleSize={18} />
      </Box>
      <Box flex={1}>
        <WTitledList
          isWide
          sections={sections}
          keyOf={keyOf}
          showsVerticalScrollIndicator={false}
          renderRow={(report) => (
            <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
              <STRcmdItem
                brokerHouseCode={report.broker_house?.code ?? ''}
                brokerHouseName={report.broker_house?.name}
                analystRecommendation={report.analyst_recommendation}
                targetPrice={report.target_price}
                change={report.expectation}
                onPress={() => openReport(report, report.expectation)}
              />
            </Box>
          )}
          ListHeaderComponent={analyst && <Summary analyst={analyst} />}
          ListEmptyComponent={
            <WListState
              state={state}
              what={t('stock.rcmd_screen.reports')}
              onRetry={() => void load()}
              marginTop={40}
              marginHorizontal={SCREEN_PADDING_HORIZONTAL}
              testIDScreen="stock_rcmd_detail"
            />
          }
          ListFooterComponent={<Box height={24} />}
        />
      </Box>
      <Part name="STGroupOrderButton" icon="" fromScreen="STRcmdDetail" code={code} />
    </STSafeAreaView>
  );
};
