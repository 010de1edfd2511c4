import { useCallback, useState } from 'react';
import type { useStockChoice } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useAnnouncedMatches } from '../../atoms/useAnnounced';
import { SwipePages } from '../../molecules/SwipePages';
import { WListState } from '../../wealth/info/WListState';
import { STTabbar } from '../STTabbar';
import { STStockListing, type STStockListingProps } from './STStockListing';

type Choice = ReturnType<typeof useStockChoice>;
type ListKey = Choice['tabs'][number]['key'];

interface ChosenFrom {
  /** Rows stay as they are while this function does. */
  onChoose: (code: string, list: ListKey) => void;
  testIDScreen: string;
}

interface StocksProps extends ChosenFrom, Pick<STStockListingProps, 'refresh' | 'refreshing'> {
  list: ListKey;
  search: Choice['search'];
}

const Stocks = ({ list, search, onChoose, testIDScreen, ...refreshing }: StocksProps) => {
  const { t } = useTranslation();
  // Only the search through all stocks asks the server.
  const state = list === 'all_stock' ? search.state : 'read';
  const choose = useCallback((code: string) => onChoose(code, list), [onChoose, list]);
  return (
    <STStockListing
      {...refreshing}
      dataStockCard={state === 'read' ? search.shown[list] : []}
      emptyComponent={
        <WListState
          state={state}
          emptyMessage={t('stock.st_no_search_result')}
          onRetry={search.retry}
          testIDScreen={testIDScreen}
        />
      }
      onPress={choose}
    />
  );
};

interface STStockChoiceProps
  extends ChosenFrom, Pick<Choice, 'tabs' | 'search' | 'state' | 'retry' | 'refresh' | 'refreshing'> {}

/** The stocks to choose from: those that are held, those that are watched, and all others. */
export const STStockChoice = (props: STStockChoiceProps) => {
  const { tabs, search, state, retry, refresh, refreshing, onChoose, testIDScreen } = props;
  const [chosen, setChosen] = useState<ListKey>();
  // A list that has gone takes its tab along: all stocks are always there.
  const position = tabs.findIndex(({ key }) => key === chosen);
  const index = !chosen ? 0 : position < 0 ? tabs.length - 1 : position;
  const setIndex = (tab: number) => setChosen(tabs[tab]?.key);
  // What shows stays when a list that stands before it is told of late.
  if (!chosen && state === 'read') setIndex(0);
  const found = search.state === 'read' ? search.shown[tabs[index]?.key ?? 'all_stock'] : undefined;
  useAnnouncedMatches(search.text, found?.length);
  if (state !== 'read')
    return <WListState state={state} onRetry={retry} paddingHorizontal={24} testIDScreen={testIDScreen} />;
  return (
    <>
      {tabs.length > 1 && <STTabbar routes={tabs} currentIndex={index} onPress={setIndex} />}
      <SwipePages index={index} onChangeIndex={setIndex}>
        {tabs.map(({ key }) => (
          <Stocks
            key={key}
            list={key}
            search={search}
            refresh={refresh}
            refreshing={refreshing}
            onChoose={onChoose}
            testIDScreen={testIDScreen}
          />
        ))}
      </SwipePages>
    </>
  );
};
