import { useEffect, useState } from 'react';
import { goBack, navigate, useRouteParams } from '@/core/navigation';
import { findStocks, useStockList } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  CloseButton,
  SCREEN_PADDING_HORIZONTAL,
  STPriceExplain,
  STSafeAreaView,
  STSearchInput,
  STStockListing,
  STText,
  WFooter,
  WListState,
} from '@/libs/ui';
import { openStock } from '../../logic/openStock';

const open = openStock('STSelectStock');

/** Every stock of the exchange, of which the customer picks one. */
export const STSelectStock = () => {
  const { t, tx } = useTranslation();
  const { title = 'stock.select_stock.only_in_mavelo_title', shouldRedirectToStock } =
    useRouteParams('STSelectStock');
  const [getStockList, stocks, state] = useStockList();
  const [typed, setTyped] = useState('');
  const read = () => getStockList('HOSE');
  useEffect(() => void getStockList('HOSE'), [getStockList]);
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <Box padding={SCREEN_PADDING_HORIZONTAL} gap={16}>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <STText bold size={24} lineHeight={32} flexShrink={1}>
            {t('stock.st_choose_stock')}
          </STText>
          <CloseButton
            accessibilityLabel="close-icon"
            onPress={() => (shouldRedirectToStock ? navigate('STPortfolioScreen') : goBack())}
          />
        </Box>
        <STText color={themeColors.text80}>{tx(title)}</STText>
        <STSearchInput
          value={typed}
          onChangeText={setTyped}
          placeholder={t('stock.st_search_placeholder')}
          isSearching={!!typed.trim()}
          onCloseSearch={() => setTyped('')}
        />
      </Box>
      <STStockListing
        dataStockCard={findStocks(stocks, typed)}
        emptyComponent={
          <WListState
            state={state}
            emptyMessage={t('stock.st_no_search_result')}
            onRetry={() => void read()}
            testIDScreen="st_select_stock"
          />
        }
        listId="gift"
        onPress={open}
        refresh={read}
      />
      <WFooter separateLine>
        <STPriceExplain />
      </WFooter>
    </STSafeAreaView>
  );
};
