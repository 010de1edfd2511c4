import { DotsThreeIcon } from 'phosphor-react-native/src/icons/DotsThree';
import { HeartIcon } from 'phosphor-react-native/src/icons/Heart';
import { PencilSimpleIcon } from 'phosphor-react-native/src/icons/PencilSimple';
import { TrashIcon } from 'phosphor-react-native/src/icons/Trash';
import { useCallback, useState } from 'react';
import { STEmptyFolderIcon } from '@/assets/icons/STEmptyFolderIcon';
import { goBack, navigate, push } from '@/core/navigation';
import { matching, type WatchListStock } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  CircleButton,
  FlashList,
  STAnimationSearchHeader,
  STBottomMenuItem,
  STBottomSheet,
  STButton,
  STSafeAreaView,
  STText,
  useAnnouncedMatches,
  WListState,
} from '@/libs/ui';
import { Question } from '../components/Question';
import { STCreateWatchListPopup } from '../components/lists/STCreateWatchListPopup';
import { StockRow } from '../components/lists/StockRow';
import { useWatchListPage } from '../logic/useWatchListPage';

const FROM = 'STWatchListDetailScreen';

const EmptyList = ({ onAdd }: { onAdd: () => void }) => {
  const { t } = useTranslation();
  return (
    <Center flex={1} gap={8} padding={24}>
      <STEmptyFolderIcon width={160} height={160} />
      <STText bold size={18} lineHeight={26} textAlign="center">
        {t('stock.watch_list.empty_list')}
      </STText>
      <STText textAlign="center" marginBottom={16} color={themeColors.text60}>
        {t('stock.watch_list.add_first_stock')}
      </STText>
      <STButton
        width={180}
        title={t('stock.watch_list.add_stock')}
        accessibilityLabel="add-first-stock"
        onPress={onAdd}
      />
    </Center>
  );
};

type Page = ReturnType<typeof useWatchListPage>;

/** What can be changed of a list. */
const Options = ({ page }: { page: Page }) => {
  const { t } = useTranslation();
  const [open, setOpen] = useState<'menu' | 'name' | 'delete'>();
  const close = () => setOpen(undefined);
  const { watchListId, name, rename, remove, isRemoving } = page;
  const color = themeColors.primary100;
  return (
    <Box paddingLeft={8}>
      <CircleButton
        accessibilityLabel="edit-watch-list"
        spokenLabel={t('stock.watch_list.edit_watch_list')}
        onPress={() => setOpen('menu')}
      >
        <DotsThreeIcon size={24} weight="bold" color={themeColors.text100} />
      </CircleButton>
      <STBottomSheet visible={open === 'menu'} title={t('stock.watch_list.edit_watch_list')} onClose={close}>
        <STBottomMenuItem
          icon={<HeartIcon size={20} color={color} />}
          title={t('stock.watch_list.edit_stock_on_watch_list')}
          onPress={() => {
            close();
            navigate('STAddStockToWatchListScreen', { watchListId, isUpdateWatchList: true });
          }}
        />
        <STBottomMenuItem
          icon={<PencilSimpleIcon size={20} color={color} />}
          title={t('stock.watch_list.edit_watch_list_name')}
          onPress={() => setOpen('name')}
        />
        <STBottomMenuItem
          icon={<TrashIcon size={20} color={color} />}
          title={t('stock.watch_list.delete_list')}
          onPress={() => setOpen('delete')}
        />
      </STBottomSheet>
      <STCreateWatchListPopup
        visible={open === 'name'}
        watchListId={watchListId}
        defaultValue={name}
        customTitle={t('stock.watch_list.edit_name_label')}
        customCTATitle={t('stock.watch_list.save')}
        fromScreen={FROM}
        onClose={close}
        onCreatedWatchList={(list) => rename(list.name)}
      />
      <Question
        visible={open === 'delete'}
        title={t('stock.watch_list.delete_list')}
        description={t('stock.watch_list.confirm_delete_list', { watchlist_name: name })}
        keepLabel={t('stock.watch_list.no_delete')}
        deleteLabel={t('stock.watch_list.delete_list')}
        isDeleting={isRemoving}
        onClose={close}
        onDelete={() => void remove().then(close)}
      />
    </Box>
  );
};

/** The stocks of a watch list. */
export const STWatchListDetailScreen = () => {
  const { t } = useTranslation();
  const page = useWatchListPage();
  const { watchListId, name, order, stocks, state, retry, refreshing, refresh } = page;
  const [text, setText] = useState('');
  const openStock = useCallback(
    ({ code }: WatchListStock) =>
      push('STStockDetailScreen', {
        code: code ?? '',
        fromScreen: FROM,
        watchlist_id: watchListId,
        watchlist_name: name,
        watchlist_order: order,
      }),
    [watchListId, name, order],
  );
  const found = matching(stocks, text);
  useAnnouncedMatches(text, found.length);
  return (
    <STSafeAreaView edges={['top']}>
      <STAnimationSearchHeader
        title={name}
        onBack={goBack}
        value={text}
        onChangeText={setText}
        onCloseSearch={() => setText('')}
        hideSearchButton={!stocks.length}
        extraRightComponent={<Options page={page} />}
      />
      {state === 'read' && !stocks.length ? (
        <EmptyList onAdd={() => navigate('STAddStockToWatchListScreen', { watchListId })} />
      ) : (
        <FlashList
          data={found}
          keyExtractor={({ id }) => id}
          keyboardDismissMode="on-drag"
          contentContainerStyle={{ paddingHorizontal: 24, paddingTop: 16 }}
          refreshing={refreshing}
          onRefresh={refresh}
          renderItem={({ item }) => (
            <StockRow stock={item} id={`click-${item.code}-in-watch-list-detail`} onPress={openStock} />
          )}
          ListEmptyComponent={
            <WListState
              state={state}
              emptyMessage={t('stock.st_no_search_result')}
              onRetry={retry}
              testIDScreen="st_watch_list"
            />
          }
          ListFooterComponent={<Box height={96} />}
        />
      )}
    </STSafeAreaView>
  );
};
