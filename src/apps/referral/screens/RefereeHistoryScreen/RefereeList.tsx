import { ActivityIndicator } from 'react-native';
import { usePaginatedList } from '@/core/hooks';
import { useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showApiError } from '@/core/toast';
import { FlashList, RefreshControl, WEmpty } from '@/libs/ui';
import { GET_REFERRALS, type Referral } from '../../api/referees';
import { updateRefreshingReferral } from '../../state';
import { FriendItem } from './FriendItem';

interface RefereeListProps {
  /** All friends without it. */
  statuses?: string[];
}

/** The friends of one tab. */
export const RefereeList = ({ statuses }: RefereeListProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const list = usePaginatedList(GET_REFERRALS, {
    parseVariables: (page, limit) => ({ input: { page, limit, ...(statuses && { filter: { statuses } }) } }),
    parseData: ({ referrals_v4 }) =>
      referrals_v4 && { docs: referrals_v4.docs ?? [], total: referrals_v4.total ?? 0 },
    onError: (error) => {
      showApiError(error);
      dispatch(updateRefreshingReferral(false));
    },
  });
  const refresh = async () => {
    if (list.refreshing) return;
    dispatch(updateRefreshingReferral(true));
    await list.refresh();
    dispatch(updateRefreshingReferral(false));
  };
  const spinner = <ActivityIndicator color={themeColors.primary100} style={{ height: 80 }} />;
  return (
    <FlashList<Referral>
      data={list.data?.docs ?? []}
      keyExtractor={({ refereeInfo }, index) => refereeInfo?.id ?? String(index)}
      renderItem={({ item }) => <FriendItem data={item} hasCTA={statuses !== undefined} />}
      onScroll={list.onScroll}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.01}
      refreshControl={<RefreshControl refreshing={list.refreshing} onRefresh={() => void refresh()} />}
      ListEmptyComponent={
        list.firstTimeLoading ? (
          spinner
        ) : (
          <WEmpty marginTop={40} message={t('referral_history.invite_to_receive_reward')} />
        )
      }
      ListFooterComponent={list.loadingMore ? spinner : null}
      testID={`referee_history_screen.${statuses?.[0] ?? 'all'}.list`}
    />
  );
};
