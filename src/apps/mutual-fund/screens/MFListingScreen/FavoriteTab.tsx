import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedRead } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import {
  Box,
  FlashList,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  WListState,
  WMFListItem,
  type MFListItem,
} from '@/libs/ui';
import { readFavorites } from '../../api/funds';
import { ItemListSkeleton } from './Skeletons';

const ID = 'mf_listing_screen';

const Gap = () => <Box height={12} />;
const renderFund = ({ item }: { item: MFListItem }) => (
  <WMFListItem item={item} growthPeriod={1} fromSection="mf-listing-favorite" testIDScreen={ID} />
);

/** The funds that the customer has chosen before. */
export const FavoriteTab = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { data, ...read } = useFocusedRead(readFavorites);
  return (
    <FlashList
      testID={`${ID}.favorite.list`}
      data={data}
      keyExtractor={({ id }) => id ?? ''}
      renderItem={renderFund}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={
        <WListState
          state={read.state}
          what={t('mf_listing.funds')}
          emptyMessage={t('mf_listing.favorite_mf_empty_message')}
          placeholder={<ItemListSkeleton />}
          onRetry={read.retry}
          testIDScreen={ID}
        />
      }
      contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 + bottom }}
      refreshControl={<RefreshControl refreshing={read.refreshing} onRefresh={read.refresh} />}
    />
  );
};
