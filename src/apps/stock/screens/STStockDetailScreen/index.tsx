import { useState, type ReactNode } from 'react';
import { Box, Later, STSafeAreaView } from '@/libs/ui';
import { Part } from '../../components/Part';
import { STEvaluation } from '../../tabs/STEvaluation';
import { STOverAll } from '../../tabs/STOverAll';
import { STValuation } from '../../tabs/STValuation';
import { STHeader } from './STHeader';
import { STTabbar } from './STTabbar';
import { TAB_NAMES, useStockPage } from './useStockPage';

/** All tabs are there from the start: each says by itself whether it has anything to show. */
const Tab = ({ isActive, children }: { isActive: boolean; children: ReactNode }) => (
  <Box flex={1} display={isActive ? 'flex' : 'none'}>
    {children}
  </Box>
);

/** The page of one stock, from which it is bought and sold. */
export const STStockDetailScreen = () => {
  const { code, index, openTab, stock, stockState, isETF, flags, flagsState, readFlags, read, ...own } =
    useStockPage();
  const [isPricePassed, setIsPricePassed] = useState(false);
  const tabName = TAB_NAMES[index] ?? TAB_NAMES[0];
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <STHeader
        code={code}
        stock={stock}
        isLoading={stockState === 'loading'}
        tabName={tabName}
        showSubTitleWithPrice={index > 0 || isPricePassed}
      />
      <STTabbar code={code} current={index} onPress={openTab} />
      <Tab isActive={index === 0}>
        <STOverAll
          code={code}
          stockDetail={stock}
          stockState={stockState}
          {...own}
          isETF={isETF}
          isActiveTab={index === 0}
          isDisplayedInvestmentHighlight={!!flags.investment_highlights}
          onRefresh={read}
          onScrollOverChartSubtitle={setIsPricePassed}
        />
      </Tab>
      <Later>
        <Tab isActive={index === 1}>
          <STEvaluation
            code={code}
            stockAssetId={stock?.id ?? undefined}
            stockState={stockState}
            onRefresh={read}
            isActiveTab={index === 1}
            switchesState={flagsState}
            onRefreshSwitches={readFlags}
            isDisplayedTopContent={flags.evaluation_tab}
            isDisplayedMFContent={flags.evaluation_mf}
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
