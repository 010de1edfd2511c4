import { DotsSixVerticalIcon } from 'phosphor-react-native/src/icons/DotsSixVertical';
import { LightbulbIcon } from 'phosphor-react-native/src/icons/Lightbulb';
import { useCallback, useRef } from 'react';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { STAngleRightIcon } from '@/assets/icons/STAngleRightIcon';
import { LIMIT_TO_CREATE_WATCH_LIST } from '@/core/constants/stock';
import { navigate, push } from '@/core/navigation';
import { setScrolling, store } from '@/core/state';
import type { WatchListCategory } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { HStack, STHeader, STSafeAreaView, STText, TouchArea, WListState } from '@/libs/ui';
import { ListName } from '../components/lists/ListName';
import { NewListButton } from '../components/lists/NewListButton';
import { STCreateWatchListPopup } from '../components/lists/STCreateWatchListPopup';
import { STReachLimitedCreateWatchList } from '../components/lists/STReachLimitedCreateWatchList';
import { useNewList } from '../logic/useNewList';
import { useWatchLists } from '../logic/useWatchLists';

const FROM = 'STListOfAllWatchListScreen';

const Row = ({ list, onPress }: { list: WatchListCategory; onPress: () => void }) => (
  <TouchArea
    accessibilityLabel={`view-watch-list-${list.id}`}
    label={list.name ?? ''}
    flexDirection="row"
    alignItems="center"
    gap={12}
    padding={12}
    borderRadius={16}
    backgroundColor={themeColors.surfacePrimary}
    // It is seen while the finger carries it.
    activeOpacity={0.9}
    onPress={onPress}
  >
    <DotsSixVerticalIcon size={20} color={themeColors.text40} />
    <ListName {...list} />
    <STAngleRightIcon width={16} height={16} fill={themeColors.text40} />
  </TouchArea>
);

/** The customer's watch lists, in an order that a finger changes. */
export const STListOfAllWatchListScreen = () => {
  const { t } = useTranslation();
  const { lists, state, retry, reorder } = useWatchLists();
  const { popup, close, start } = useNewList(lists.length, FROM);
  const scroll = useAnimatedRef<Animated.ScrollView>();
  const isDragging = useRef(false);
  const count = lists.length;
  const renderItem = useCallback(
    ({ item }: { item: WatchListCategory }) => (
      <Row
        list={item}
        onPress={() => {
          if (isDragging.current) return;
          push('STWatchListDetailScreen', {
            watchListId: item.id,
            name: item.name ?? '',
            fromScreen: FROM,
            numberOfCategories: count,
          });
        }}
      />
    ),
    [count],
  );
  return (
    <STSafeAreaView edges={['top']}>
      <STHeader title={t('stock.watch_list.title')} titleSize={18} paddingHorizontal={24}>
        <NewListButton disabled={state !== 'read'} onPress={start} />
      </STHeader>
      <Animated.ScrollView
        ref={scroll}
        contentContainerStyle={{ padding: 24 }}
        onScrollBeginDrag={() => store.dispatch(setScrolling(true))}
        onScrollEndDrag={() => store.dispatch(setScrolling(false))}
      >
        {count ? (
          <>
            <Sortable.Grid
              columns={1}
              rowGap={12}
              data={lists}
              keyExtractor={({ id }) => id}
              renderItem={renderItem}
              scrollableRef={scroll}
              activeItemScale={1.04}
              inactiveItemOpacity={1}
              enableActiveItemSnap={false}
              overDrag="vertical"
              onDragStart={() => void (isDragging.current = true)}
              onDragEnd={({ data }) => {
                void reorder(data);
                // The press that ends with the drop is none.
                setTimeout(() => (isDragging.current = false), 100);
              }}
            />
            <HStack justifyContent="flex-start" gap={8} marginTop={24}>
              <LightbulbIcon size={20} weight="fill" color={themeColors.warning100} />
              <STText flex={1} size={12} lineHeight={18} color={themeColors.text80}>
                {t('stock.watch_list.category_tips', {
                  remainingCategories: Math.max(0, LIMIT_TO_CREATE_WATCH_LIST - count),
                })}
              </STText>
            </HStack>
          </>
        ) : (
          <WListState
            state={state}
            emptyMessage={t('stock.watch_list.no_lists')}
            onRetry={retry}
            testIDScreen="st_watch_lists"
          />
        )}
      </Animated.ScrollView>
      <STCreateWatchListPopup
        visible={popup === 'create'}
        customCTATitle={t('stock.watch_list.create_cta_title')}
        fromScreen={FROM}
        onClose={close}
        onCreatedWatchList={({ id }) => navigate('STAddStockToWatchListScreen', { watchListId: id })}
      />
      <STReachLimitedCreateWatchList visible={popup === 'limit'} onClose={close} onPressButton={close} />
    </STSafeAreaView>
  );
};
