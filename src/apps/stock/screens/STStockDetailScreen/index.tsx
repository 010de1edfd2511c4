import { useCallback, useState, type ReactNode } from 'react';
import { Box, STSafeAreaView } from '@/libs/ui';
import { OverallTab } from '../../components/overall/OverallTab';
import { Part } from '../../components/Part';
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
