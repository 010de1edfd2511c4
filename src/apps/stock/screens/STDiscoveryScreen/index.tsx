import { useEffect, useState } from 'react';
import { useSettled } from '@/core/hooks';
import { goBack } from '@/core/navigation';
import { useStockMaintenance } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import {
  Box,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STHeader,
  STSafeAreaView,
  STSearchInput,
} from '@/libs/ui';
import { STSearchLayout } from '../../components/discovery/STSearchLayout';
import { STDiscoveryLayout } from './STDiscoveryLayout';

/** The pause after which a text is searched, in ms. */
const PAUSE = 300;

/** Where a customer finds a stock: by its name, its list, or somebody's advice. */
export const STDiscoveryScreen = () => {
  const { t } = useTranslation();
  const { checkMaintenance } = useStockMaintenance();
  const [typed, setTyped] = useState('');
  const [refreshing, setRefreshing] = useState(false);
  const searchText = useSettled(typed, PAUSE);
  useEffect(() => void checkMaintenance(), [checkMaintenance]);

  const layout = { refreshing, onRefreshFinish: () => setRefreshing(false) };
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
        <STHeader title={t('stock.st_discovery')} onBackPress={goBack} />
      </Box>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => setRefreshing(true)} />}
        contentContainerStyle={{ paddingBottom: 80 }}
      >
        <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingVertical={16}>
          <STSearchInput
            value={typed}
            onChangeText={setTyped}
            placeholder={t('stock.st_search_placeholder_full')}
            isSearching={!!typed.trim()}
            onCloseSearch={() => setTyped('')}
          />
        </Box>
        {searchText.trim() ? (
          <STSearchLayout searchText={searchText} {...layout} />
        ) : (
          <STDiscoveryLayout {...layout} />
        )}
      </ScrollView>
    </STSafeAreaView>
  );
};
