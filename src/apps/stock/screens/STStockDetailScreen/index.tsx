import { useCallback, useState, type ReactNode } from 'react';
import { Box, Later, STSafeAreaView } from '@/libs/ui';
import { OverallTab } from '../../components/overall/OverallTab';
import { Part } from '../../components/Part';
import { STEvaluation } from '../../tabs/STEvaluation';
import { STValuation } from '../../tabs/STValuation';
import { Header } from './Header';
import { Tabs } from './Tabs';
import { TAB_NAMES, useStockPage } from './useStockPage';

/** All tabs are there from the start: each says by itself whether it has anything to show. */
const Tab = ({ isActive, children }: { isActive: boolean; children: ReactNode }) => (
  <Box flex={1} display={isActive ? 'flex' : 'none'}>
    {children}
  </Box>
);

/** The page of one stock, from which it is bought and sold. */
export const STStockDetailScreen = () => {
  const { code, index, openTab, stock, stockState, isETF, frsPortfolio, flags, read } = useStockPage();
  const [isPricePassed, setIsPricePassed] = useState(false);
  const onPassPrice = useCallback((isPassed: boolean) => setIsPricePassed(isPassed), []);
  const tabName = TAB_NAMES[index] ?? TAB_NAMES[0];
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <Header code={code} stock={stock} tabName={tabName} showsPrice={index > 0 || isPricePassed} />
      <Tabs code={code} current={index} onPress={openTab} />
      <Tab isActive={index === 0}>
        <OverallTab
          code={code}
          stock={stock}
          stockState={stockState}
          frsPortfolio={frsPortfolio}
          isETF={isETF}
          isActive={index === 0}
          showsHighlights={!!flags.investment_highlights}
          onRefresh={read}
          onPassPrice={onPassPrice}
        />
      </Tab>
      <Later>
        <Tab isActive={index === 1}>
          <STEvaluation
            code={code}
            stockAssetId={stock?.id ?? undefined}
            isActiveTab={index === 1}
            isDisplayedTopContent={!!flags.evaluation_tab}
            isDisplayedMFContent={!!flags.evaluation_mf}
          />
        </Tab>
        <Tab isActive={index === 2}>
          <STValuation
            stockCode={code}
            latestPrice={stock?.price_data?.latest_price ?? 0}
            stockAssetId={stock?.id ?? undefined}
            isActiveTab={index === 2}
            isETF={isETF}
          />
        </Tab>
      </Later>
      <Part
        name="STGroupOrderButton"
        icon={stock?.logo ?? ''}
        fromScreen="STStockDetailScreen"
        code={code}
        stockDetailTabName={tabName}
      />
    </STSafeAreaView>
  );
};
