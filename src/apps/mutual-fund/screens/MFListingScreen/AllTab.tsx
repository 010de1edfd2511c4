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
  const options = useMemo(() => optionsOf(funds ?? []), [funds]);
  const shown = useMemo(() => arranged(funds ?? [], sort, filter), [funds, sort, filter]);
  const entries = useMemo<Entry[]>(() => (funds?.length ? [BAR, ...shown] : []), [funds, shown]);

  const renderItem = useCallback(
    ({ item }: { item: Entry }) =>
      item === BAR ? (
        <SortAndFilterSection {...{ sort, setSort, options, filter, setFilter }} />
      ) : (
        <WMFListItem item={item} fromSection="mf-listing-all" marginTop={12} testIDScreen={ID} />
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
        funds?.length ? (
          <>
            <PartnerOffer fromScreen="MFListingScreen" testIDScreen={ID} />
            <HotSection data={funds} />
            <Text bold size={16} lineHeight={24}>
              {t('mf_listing.list_title')}
            </Text>
          </>
        ) : null
      }
      ListEmptyComponent={
        <WListState
          state={read.state}
          what={t('mf_listing.funds')}
          emptyMessage={t('mf_listing.all_mf_empty_message')}
          onRetry={read.retry}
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
      contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 + bottom }}
      refreshControl={<RefreshControl refreshing={read.refreshing} onRefresh={read.refresh} />}
    />
  );
};
