import { useState } from 'react';
import type { useStockChoice } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { STStockList, STTabbar, SwipePages, WListState } from '@/libs/ui';

interface StockTabsProps extends Pick<
  ReturnType<typeof useStockChoice>,
  'tabs' | 'search' | 'refresh' | 'refreshing'
> {
  chooseStock: (code: string) => void;
}

/** The stocks that can be bought: those that are held, those that are watched, and all others. */
export const StockTabs = ({ tabs, search, refresh, refreshing, chooseStock }: StockTabsProps) => {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const isSearchOf = (key: string) => key === 'all_stock' && search.state !== 'read';
  return (
    <>
      <STTabbar routes={tabs} currentIndex={index} onPress={setIndex} />
      <SwipePages index={index} onChangeIndex={setIndex}>
        {tabs.map(({ key }) => (
          <STStockList
            key={key}
            dataStockCard={isSearchOf(key) ? [] : search.shown[key]}
            emptyComponent={
              <WListState
                state={isSearchOf(key) ? search.state : 'read'}
                emptyMessage={t('stock.st_no_search_result')}
                onRetry={search.retry}
                testIDScreen="st_buy_listing"
              />
            }
            onPress={chooseStock}
            refresh={refresh}
            refreshing={refreshing}
          />
        ))}
      </SwipePages>
    </>
  );
};
