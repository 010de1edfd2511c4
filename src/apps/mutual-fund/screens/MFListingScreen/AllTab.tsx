import { useCallback, useMemo, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import {
  Box,
  FlashList,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WEmpty,
  WListState,
  WMFListItem,
  type MFListItem,
} from '@/libs/ui';
import { PartnerOffer } from '../../components/PartnerOffer';
import { arranged, NO_FILTER, optionsOf, type Sort } from '../../logic/catalogue';
import { HotSection } from './HotSection';
import { AllTabSkeleton } from './Skeletons';
import { SortAndFilterSection } from './SortAndFilterSection';
import { useFunds } from './useFunds';

const ID = 'mf_listing_screen';

/** Stands before the rows, and stays in sight. */
const BAR = 'bar';
type Entry = MFListItem | typeof BAR;

const keyOf = (entry: Entry) => (entry === BAR ? BAR : (entry.id ?? ''));
const kindOf = (entry: Entry) => (entry === BAR ? BAR : 'fund');

/** Every fund, sorted and filtered as the customer likes. */
export const AllTab = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { data: funds, ...read } = useFunds();
  const [sort, setSort] = useState<Sort>('growth-desc');
  const [filter, setFilter] = useState(NO_FILTER);
  const [headerHeight, setHeaderHeight] = useState(0);
  const options = useMemo(() => optionsOf(funds ?? []), [funds]);
  const shown = useMemo(() => arranged(funds ?? [], sort, filter), [funds, sort, filter]);
  const entries = useMemo<Entry[]>(() => (funds?.length ? [BAR, ...shown] : []), [funds, shown]);

  const renderItem = useCallback(
    ({ item }: { item: Entry }) =>
      item === BAR ? (
        <SortAndFilterSection {...{ sort, setSort, options, filter, setFilter }} />
      ) : (
        <WMFListItem
          item={item}
          fromSection="mf-listing-all"
          marginTop={12}
          marginHorizontal={SCREEN_PADDING_HORIZONTAL}
          testIDScreen={ID}
        />
      ),
    [sort, options, filter],
  );

  return (
    <FlashList
      testID={`${ID}.all.list`}
      data={entries}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={renderItem}
      stickyHeaderIndices={entries.length ? [0] : undefined}
      ListHeaderComponent={
        funds ? (
          <Box
            paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
            onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
          >
            <PartnerOffer fromScreen="MFListingScreen" testIDScreen={ID} />
            {funds.length ? <HotSection data={funds} /> : null}
            <Text bold size={16} lineHeight={24}>
              {t('mf_listing.list_title')}
            </Text>
          </Box>
        ) : null
      }
      ListEmptyComponent={
        <WListState
          state={read.state}
          what={t('mf_listing.funds')}
          emptyMessage={t('mf_listing.all_mf_empty_message')}
          placeholder={<AllTabSkeleton />}
          onRetry={read.retry}
          marginHorizontal={SCREEN_PADDING_HORIZONTAL}
          testIDScreen={ID}
        />
      }
      ListFooterComponent={
        funds?.length && !shown.length ? (
          <WEmpty message={t('mf_listing.all_mf_empty_message')} testIDScreen={ID} />
        ) : (
          <Box />
        )
      }
      // The list finds out where its rows begin when it is drawn, and parts of the header come late.
      extraData={headerHeight}
      contentContainerStyle={{ paddingTop: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 + bottom }}
      refreshControl={<RefreshControl refreshing={read.refreshing} onRefresh={read.refresh} />}
    />
  );
};
