import { memo, useCallback, useEffect } from 'react';
import { ST_STOCK_DETAIL_SECTION, ST_STOCK_DETAIL_TAB_NAME } from '@/core/constants/stock';
import type { ReadState } from '@/core/utils';
import { SCREEN_PADDING_HORIZONTAL, ScrollView, WListState } from '@/libs/ui';
import { useFundsWithStock, useStockEvaluationLogic } from '../api/evaluation';
import { loadedDataInEvaluationTabNotifer } from '../api/tabs';
import { STAdvantageDisadvantage } from '../components/detail/STAdvantageDisadvantage';
import { STEvaluation as Evaluation } from '../components/detail/STEvaluation';
import { STInvestedMF } from '../components/detail/STInvestedMF';
import { STSectionContainer } from '../components/detail/STSectionContainer';
import { RatingPlaceholder } from '../components/detail/placeholders';
import { useCheckSectionInViewPortLogic } from '../logic/useReadSections';
import { TAB_CONTENT } from './tabContent';

export interface STEvaluationProps {
  code: string;
  /** Missing until the stock has been read. */
  stockAssetId?: string;
  stockState: ReadState;
  /** Reads the stock itself anew. */
  onRefresh: () => Promise<unknown>;
  isActiveTab: boolean;
  /** Whether the next two are known. */
  switchesState: ReadState;
  onRefreshSwitches: () => void;
  /** Shows how the stock is rated. */
  isDisplayedTopContent?: boolean;
  /** Shows the funds that hold it. */
  isDisplayedMFContent?: boolean;
}

const useEvaluationTab = ({ code, stockAssetId, stockState, onRefresh, ...shown }: STEvaluationProps) => {
  const { getStockEvaluation, getStockCategoryEvaluation, ...evaluations } = useStockEvaluationLogic();
  const { getFunds, funds, fundsState } = useFundsWithStock();
  const readRatings = useCallback(() => {
    if (stockAssetId) void getStockEvaluation({ variables: { stock_asset_id: stockAssetId } });
    void getStockCategoryEvaluation();
  }, [stockAssetId, getStockEvaluation, getStockCategoryEvaluation]);
  useEffect(readRatings, [readRatings]);
  useEffect(() => void getFunds(code), [code, getFunds]);
  const retry = () => {
    if (shown.switchesState !== 'read') shown.onRefreshSwitches();
    if (!stockAssetId) void onRefresh();
    readRatings();
    void getFunds(code);
  };

  const { switchesState, isDisplayedTopContent, isDisplayedMFContent } = shown;
  const ratingState = stockState === 'read' ? evaluations.stockEvaluationState : stockState;
  const isFailed = isDisplayedMFContent && fundsState === 'failed';
  const contentState: ReadState =
    isDisplayedTopContent && ratingState !== 'read' ? ratingState : isFailed ? 'failed' : 'read';
  const state = switchesState === 'read' ? contentState : switchesState;
  const hasContent = !!evaluations.stockEvaluation?.id || funds.length > 0;
  const isFilled = hasContent && !!(isDisplayedTopContent || isDisplayedMFContent);
  const hasData = isFilled || state === 'read' ? isFilled : undefined;
  useEffect(() => loadedDataInEvaluationTabNotifer.notify({ code, hasData }), [code, hasData]);
  return { ...evaluations, funds, state, retry };
};

/** The second tab of a stock's page: how it is rated, and which of our funds hold it. */
export const STEvaluation = memo((props: STEvaluationProps) => {
  const { code, isActiveTab, isDisplayedTopContent, isDisplayedMFContent } = props;
  const { stockEvaluation, stockCategoryEvaluation, funds, state, retry } = useEvaluationTab(props);
  const { handleChangeLayout, handleScrollEvent } = useCheckSectionInViewPortLogic(
    ST_STOCK_DETAIL_TAB_NAME.EVALUATION,
    isActiveTab,
  );
  const section = { onLayout: handleChangeLayout, paddingHorizontal: SCREEN_PADDING_HORIZONTAL };
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={handleScrollEvent}
      contentContainerStyle={TAB_CONTENT}
    >
      {state === 'read' ? null : (
        <WListState
          state={state}
          placeholder={<RatingPlaceholder />}
          onRetry={retry}
          marginHorizontal={SCREEN_PADDING_HORIZONTAL}
          testIDScreen="stock_evaluation"
        />
      )}
      {isDisplayedTopContent && (
        <>
          <STSectionContainer name={ST_STOCK_DETAIL_SECTION.EVALUATION} onLayout={handleChangeLayout}>
            <Evaluation
              code={code}
              stockEvaluation={stockEvaluation}
              stockCategoryEvaluation={stockCategoryEvaluation}
            />
          </STSectionContainer>
          <STSectionContainer name={ST_STOCK_DETAIL_SECTION.ADVANTAGE_DISADVANTAGE} {...section}>
            <STAdvantageDisadvantage evaluation={stockEvaluation} />
          </STSectionContainer>
        </>
      )}
      {isDisplayedMFContent && (
        <STSectionContainer name={ST_STOCK_DETAIL_SECTION.MF_LIST} {...section}>
          <STInvestedMF code={code} data={funds} />
        </STSectionContainer>
      )}
    </ScrollView>
  );
});
