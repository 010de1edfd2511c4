import { memo, useCallback, useEffect, useState } from 'react';
import { ST_STOCK_DETAIL_SECTION, ST_STOCK_DETAIL_TAB_NAME } from '@/core/constants/stock';
import { useRefreshing } from '@/core/hooks';
import { visitAgain } from '@/core/reading';
import { useTranslation } from '@/core/texts';
import { Box, RefreshControl, SCREEN_PADDING_HORIZONTAL, ScrollView, STText, WListState } from '@/libs/ui';
import { useStockDetailLogic } from '../api/detail';
import { loadedDataInValuationTabNotifer } from '../api/tabs';
import { ValuationPlaceholder } from '../components/detail/placeholders';
import { SectionTitle } from '../components/detail/SectionTitle';
import { STRcmdDetail } from '../components/detail/STRcmdDetail';
import { STSectionContainer } from '../components/detail/STSectionContainer';
import { STValuation as Comparison } from '../components/detail/STValuation';
import { STValuationByExpertCard } from '../components/detail/STValuationByExpertCard';
import { useCheckSectionInViewPortLogic } from '../logic/useReadSections';
import { TAB_CONTENT } from './tabContent';

export interface STValuationProps {
  stockCode: string;
  /** In dong; 0 while it isn't known. */
  latestPrice: number;
  isActiveTab: boolean;
  /** Missing until the stock has been read, like the next one. */
  stockAssetId?: string;
  isETF?: boolean;
}

const useValuationTab = ({ stockCode }: STValuationProps) => {
  const { getStockBroker, stockBrokerData: analyst, stockBrokerState } = useStockDetailLogic();
  const [isCompared, setIsCompared] = useState(false);
  const load = useCallback(
    () => getStockBroker({ variables: { stock_code: stockCode } }),
    [getStockBroker, stockCode],
  );
  useEffect(() => void load(), [load]);
  const isFilled = (analyst?.buy ?? 0) > 0 || isCompared;
  const hasData = isFilled || stockBrokerState === 'read' ? isFilled : undefined;
  useEffect(() => loadedDataInValuationTabNotifer.notify({ code: stockCode, hasData }), [stockCode, hasData]);
  const { refreshing, handleRefreshing } = useRefreshing({
    onRefreshing: () => {
      // The comparison asks on visits.
      visitAgain();
      return load();
    },
  });
  return { analyst, state: stockBrokerState, load, setIsCompared, refreshing, handleRefreshing };
};

/** The third tab of a stock's page: what analysts think it is worth, and how dear it is beside its industry. */
export const STValuation = memo((props: STValuationProps) => {
  const { stockCode: code, latestPrice, isActiveTab, stockAssetId, isETF } = props;
  const { t } = useTranslation();
  const { analyst, state, load, refreshing, handleRefreshing, setIsCompared } = useValuationTab(props);
  const { handleChangeLayout, handleScrollEvent, checkInViewPortByCurrentOffset } =
    useCheckSectionInViewPortLogic(ST_STOCK_DETAIL_TAB_NAME.VALUATION, isActiveTab);
  useEffect(() => {
    if (isActiveTab) checkInViewPortByCurrentOffset();
  }, [isActiveTab, checkInViewPortByCurrentOffset]);

  const { buy, hold, sell, average_target_price, expectation, recommendations } = analyst ?? {};
  const isAdvised = !!recommendations?.length && !!(buy || hold || sell);
  const section = { onLayout: handleChangeLayout, paddingHorizontal: SCREEN_PADDING_HORIZONTAL };
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={handleScrollEvent}
      contentContainerStyle={TAB_CONTENT}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={handleRefreshing} />}
    >
      {state === 'read' ? null : (
        <WListState
          state={state}
          placeholder={<ValuationPlaceholder />}
          onRetry={() => void load()}
          marginHorizontal={SCREEN_PADDING_HORIZONTAL}
          testIDScreen="stock_valuation"
        />
      )}
      {isAdvised && (
        <STSectionContainer name={ST_STOCK_DETAIL_SECTION.VALUATION_BY_EXPERT} {...section}>
          <Box gap={12}>
            <SectionTitle title={t('stock.stock_detail.valuation_by_expert')} />
            {average_target_price ? (
              <STValuationByExpertCard
                averageTargetPrice={average_target_price}
                expectation={expectation}
                latestPrice={latestPrice}
                stockAssetId={stockAssetId}
                isETF={isETF}
              />
            ) : (
              <STText>{t('stock.stock_detail.no_valuation_by_expert')}</STText>
            )}
          </Box>
        </STSectionContainer>
      )}
      <STSectionContainer name={ST_STOCK_DETAIL_SECTION.RCMD_DETAIL} {...section}>
        <STRcmdDetail
          code={code}
          buyValue={buy ?? 0}
          holdValue={hold ?? 0}
          sellValue={sell ?? 0}
          averageTargetPrice={average_target_price}
          recommendations={recommendations}
          expectation={expectation}
        />
      </STSectionContainer>
      <STSectionContainer name={ST_STOCK_DETAIL_SECTION.COMPARE_WITH_INDUSTRY} {...section}>
        <Comparison
          code={code}
          stockAssetId={stockAssetId}
          isETF={isETF}
          onCompletedFetchData={setIsCompared}
        />
      </STSectionContainer>
    </ScrollView>
  );
});
