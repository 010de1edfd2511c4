/*
 * Gathers what checkAlert needs for one stock, reading only what the kind of alert calls for. The
 * first read yields the stock's id, and that id then sets off the read of its existing alerts. The
 * facts are worked out anew on each render, with 0 standing in for figures that haven't arrived.
 */
import { useCallback, useEffect, useState } from 'react';
import type { StockPricingAlertPeriodTime } from '@/core/constants/stock';
import { useCloseScreen } from '@/core/navigation';
import {
  useFRSPortfolio,
  useStockAssetInfo,
  useStockDetailStats,
  useStockPriceAlertByStockAsset,
} from '@/core/stock';
import { t } from '@/core/texts';
import { showToast } from '@/core/toast';
import { ALERT_KINDS, type AlertKind } from './alertKinds';
import type { AlertFacts } from './checkAlert';

/** What a new alert on a stock is compared with. Without the stock its screen closes. */
export const useAlertFacts = (kind: AlertKind, code: string, period: StockPricingAlertPeriodTime) => {
  const { type } = ALERT_KINDS[kind];
  const closeScreen = useCloseScreen();
  const { stockInfo, getStockAssetInfo } = useStockAssetInfo();
  const { stockStatsData, periodTimeMap, getStockDetailStats } = useStockDetailStats();
  const { frsPortfolio, getFRSPortfolio } = useFRSPortfolio();
  const { existAlertStock, getStockPriceAlertByStockAsset } = useStockPriceAlertByStockAsset();
  // Only GROWTH kinds compare with the customer's shares, so the others needn't wait for the
  // portfolio.
  const [hasHoldings, setHasHoldings] = useState(type !== 'GROWTH');

  const read = useCallback(async () => {
    const variables = { stock_code: code };
    // This isn't awaited, so the portfolio and the stock are read side by side.
    if (type === 'GROWTH') void getFRSPortfolio().then(() => setHasHoldings(true));
    const { data } = await (type === 'PERCHANGE' ? getStockDetailStats : getStockAssetInfo)({ variables });
    // The id decides whether the read succeeded; an answer without one gives the toast and closes
    // the screen.
    if (data?.get_stock_details?.id) return;
    showToast(t('stock.stock_price_alert.bad_connection'));
    closeScreen();
  }, [type, code, getFRSPortfolio, getStockDetailStats, getStockAssetInfo, closeScreen]);
  useEffect(() => void read(), [read]);

  // It has to come from the same source that the read above used: the stats for PERCHANGE, the
  // asset info for the rest.
  const stockAssetId = (type === 'PERCHANGE' ? stockStatsData : stockInfo)?.id;
  useEffect(() => {
    if (stockAssetId) void getStockPriceAlertByStockAsset({ variables: { stockAssetId } });
  }, [stockAssetId, getStockPriceAlertByStockAsset]);

  // Upper and lower case are ignored, so "abc" finds a holding "ABC".
  const holding = frsPortfolio.find((one) => one.code?.toLowerCase() === code.toLowerCase());
  // Another period only picks another entry of periodTimeMap; the stock isn't read again for it.
  const facts: AlertFacts = {
    existing: existAlertStock,
    lastPrice: stockInfo?.price_data?.latest_price ?? 0,
    change: periodTimeMap[period] ?? 0,
    growth: holding?.price_data?.total_growth?.growth_rate ?? 0,
    period,
  };
  return {
    /** Nothing until all is there that the alert is compared with. */
    stockAssetId: hasHoldings ? stockAssetId : undefined,
    facts,
    holding,
    targetPrice: stockInfo?.broker_house_analyst?.average_target_price ?? 0,
  };
};
