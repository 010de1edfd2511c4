import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ST_STOCK_DETAIL_TAB_NAME } from '@/core/constants/stock';
import { useRefreshing } from '@/core/hooks';
import type { FrsHolding } from '@/core/stock';
import { useLatest, type ReadState } from '@/core/utils';
import { Box, Later, RefreshControl, SCREEN_PADDING_HORIZONTAL, ScrollView, STPriceExplain } from '@/libs/ui';
import { useChartLogic } from '../../api/chart';
import { useCategoryLogic, useStockDetailLogic, type StockDetail } from '../../api/detail';
import { useCheckSectionInViewPortLogic } from '../../logic/useReadSections';
import { Part } from '../Part';
import { IndexTable } from './IndexTable';
import { Introduction } from './Introduction';
import { PriceChart } from './PriceChart';
import { RelatedCategories } from './RelatedCategories';

export interface OverallTabProps {
  code: string;
  stock?: StockDetail;
  stockState: ReadState;
  frsPortfolio: FrsHolding[];
  isETF?: boolean;
  isActive: boolean;
  showsHighlights: boolean;
  /** Reads the stock itself anew. */
  onRefresh: () => Promise<unknown>;
  /** Tells whether the chart's own price has been scrolled away. */
  onPassPrice: (isPassed: boolean) => void;
}

/** The height of the price above the chart. */
const PRICE_HEIGHT = 54;

/** What is read on each visit and on each pull. */
const useOverall = (code: string, onRefresh: () => Promise<unknown>) => {
  const chart = useChartLogic();
  const { stockStatsMap, getStockStats, stockBrokerData, getStockBroker } = useStockDetailLogic();
  const { categories, getCategories } = useCategoryLogic();
  const latest = useLatest({ chart, onRefresh });

  const read = useCallback(() => {
    const { time, onTimeLabelPress } = latest.current.chart;
    const ofStock = { variables: { stock_code: code } };
    return Promise.all([
      onTimeLabelPress(time, code),
      getStockStats(ofStock),
      getCategories(ofStock),
      getStockBroker(ofStock),
    ]);
  }, [code, latest, getStockStats, getCategories, getStockBroker]);
  useFocusEffect(useCallback(() => void read(), [read]));

  const { refreshing, handleRefreshing } = useRefreshing({
    onRefreshing: () => Promise.all([read(), latest.current.onRefresh()]),
  });
  return { chart, stockStatsMap, stockBrokerData, categories, refreshing, handleRefreshing };
};

/** A stock's price, what the customer holds of it, and what there is to know about it. */
export const OverallTab = (props: OverallTabProps) => {
  const { code, stock, frsPortfolio } = props;
  const { chart, stockStatsMap, categories, ...pull } = useOverall(code, props.onRefresh);
  const { handleScrollEvent } = useCheckSectionInViewPortLogic(
    ST_STOCK_DETAIL_TAB_NAME.OVERALL,
    props.isActive,
  );
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      refreshControl={<RefreshControl refreshing={pull.refreshing} onRefresh={pull.handleRefreshing} />}
      contentContainerStyle={{ paddingBottom: 120 }}
      onScroll={(event) => {
        props.onPassPrice(event.nativeEvent.contentOffset.y > PRICE_HEIGHT);
        handleScrollEvent(event);
      }}
    >
      <Box>
        <PriceChart code={code} stock={stock} stockState={props.stockState} chart={chart} />
      </Box>
      <Later>
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <Part name="STPriceAlertSuggestion" code={code} stockInfo={stock} frsPortfolio={frsPortfolio} />
        </Box>
        <Box marginTop={24} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <IndexTable code={code} stats={stockStatsMap} />
        </Box>
        <Box marginTop={24} paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <Introduction description={stock?.description} />
        </Box>
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
          <RelatedCategories categories={categories} />
        </Box>
        <Box marginTop={24}>
          <STPriceExplain />
        </Box>
      </Later>
    </ScrollView>
  );
};
