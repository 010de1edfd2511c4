import { navigate } from '@/core/navigation';
import { useLogEvent } from '@/core/tracking';

interface Report {
  broker_house?: { code?: string | null } | null;
  analyst_recommendation?: string | null;
  target_price?: number | null;
  report_date?: string | null;
  report_link?: string | null;
}

/** Opens a broker house's report about a stock, if there is one to read. */
export const useReport = (code: string) => {
  const logEvent = useLogEvent();
  return (report: Report, expectedReturn?: number | null) => {
    logEvent('stock_view_analyst_report', {
      stock_code: code,
      broker_house_code: report.broker_house?.code,
      analyst_recommendation: report.analyst_recommendation,
      target_price: report.target_price ?? 0,
      report_date: report.report_date,
      expected_return: expectedReturn ?? 0,
    });
    if (report.report_link) navigate('STPDFViewerScreen', { uri: report.report_link, filename: code });
  };
};
