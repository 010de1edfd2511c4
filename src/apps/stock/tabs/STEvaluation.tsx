import { memo, useEffect } from 'react';
import { ST_STOCK_DETAIL_SECTION, ST_STOCK_DETAIL_TAB_NAME } from '@/core/constants/stock';
import { SCREEN_PADDING_HORIZONTAL, ScrollView } from '@/libs/ui';
import { useFundsWithStock, useStockEvaluationLogic } from '../api/evaluation';
import { loadedDataInEvaluationTabNotifer } from '../api/tabs';
import { STAdvantageDisadvantage } from '../components/detail/STAdvantageDisadvantage';
import { STEvaluation as Evaluation } from '../components/detail/STEvaluation';
import { STInvestedMF } from '../components/detail/STInvestedMF';
import { STSectionContainer } from '../components/detail/STSectionContainer';
import { useCheckSectionInViewPortLogic } from '../logic/useReadSections';
import { TAB_CONTENT } from './tabContent';

export interface STEvaluationProps {
  code: string;
  /** Missing until the stock has been read. */
  stockAssetId?: string;
  isActiveTab: boolean;
  /** Shows how the stock is rated. */
  isDisplayedTopContent: boolean;
  /** Shows the funds that hold it. */
  isDisplayedMFContent: boolean;
}

const useEvaluationTab = ({ code, stockAssetId, ...shown }: STEvaluationProps) => {
  const { getStockEvaluation, getStockCategoryEvaluation, ...evaluations } = useStockEvaluationLogic();
  const { getFunds, funds } = useFundsWithStock();
  useEffect(() => {
    if (stockAssetId) void getStockEvaluation({ variables: { stock_asset_id: stockAssetId } });
    void getStockCategoryEvaluation();
  }, [stockAssetId, getStockEvaluation, getStockCategoryEvaluation]);
  useEffect(() => void getFunds(code), [code, getFunds]);

  const hasContent = !!evaluations.stockEvaluation?.id || funds.length > 0;
  const hasData = hasContent && (shown.isDisplayedTopContent || shown.isDisplayedMFContent);
  useEffect(() => loadedDataInEvaluationTabNotifer.notify({ code, hasData }), [code, hasData]);
  return { ...evaluations, funds };
};

/** The second tab of a stock's page: how it is rated, and which of our funds hold it. */
export const STEvaluation = memo((props: STEvaluationProps) => {
  const { code, isActiveTab, isDisplayedTopContent, isDisplayedMFContent } = props;
  const { stockEvaluation, stockCategoryEvaluation, funds } = useEvaluationTab(props);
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
