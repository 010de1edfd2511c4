import { useState } from 'react';
import { useDebounced } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { matching } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import {
  Box,
  FlashList,
  STButton,
  STSafeAreaView,
  STSearchHeader,
  TypingPage,
  useAnnouncedMatches,
  WListState,
} from '@/libs/ui';
import { StockRow } from '../components/lists/StockRow';
import { useChosenStocks } from '../logic/useChosenStocks';

const TYPING_PAUSE = 400;

/** The choice of all stocks of a watch list. */
export const STAddStockToWatchListScreen = () => {
  const { t } = useTranslation();
  const { screenTitle = t('stock.watch_list.update_screen_title') } = useRouteParams(
    'STAddStockToWatchListScreen',
  );
  const { stocks, state, retry, isChosen, toggle, save, isSaving } = useChosenStocks();
  const [text, setText] = useState('');
  const [wanted, setWanted] = useState('');
  const settle = useDebounced(setWanted, TYPING_PAUSE);
  const change = (typed: string) => {
    setText(typed);
    settle(typed);
  };
  const found = matching(stocks, wanted);
  useAnnouncedMatches(wanted, state === 'read' ? found.length : undefined);
  return (
    <STSafeAreaView>
      <TypingPage>
        <Box paddingHorizontal={24} paddingTop={12} paddingBottom={16}>
          <STSearchHeader
            title={screenTitle}
            searchText={text}
            onChangeSearchText={change}
            onCloseSearch={() => change('')}
          />
        </Box>
        <FlashList
          data={found}
          extraData={isChosen}
          keyExtractor={({ id }) => id}
          keyboardDismissMode="on-drag"
          contentContainerStyle={{ paddingHorizontal: 24 }}
          renderItem={({ item }) => (
            <StockRow
              stock={item}
              id={`add-${item.code}-to-watch-list`}
              isOnList={isChosen(item.id)}
              onPress={toggle}
            />
          )}
          ListEmptyComponent={
            <WListState
              state={state}
              emptyMessage={t('stock.st_no_search_result')}
              onRetry={retry}
              testIDScreen="st_add_stocks"
            />
          }
        />
        <Box paddingHorizontal={24} paddingVertical={12}>
          <STButton
            title={t('stock.watch_list.done_select_stock')}
            accessibilityLabel="save-stocks-of-watch-list"
            disabled={state !== 'read'}
            loading={isSaving}
            onPress={() => void save()}
          />
        </Box>
      </TypingPage>
    </STSafeAreaView>
  );
};
