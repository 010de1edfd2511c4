import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWQuery } from '@/core/graphql';
import { useRefreshing } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { readStateOf } from '@/core/utils';
import {
  Box,
  FlatList,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  WListState,
  WPlaceholderRows,
} from '@/libs/ui';
import { GET_REWARD_TRANSACTIONS } from '../../api/rewards';
import { BountyItemHistory } from '../../components/BountyItemHistory';

const ID = 'bounty_history_screen';

const Gap = () => <Box height={12} />;

/** Every movement of the reward balance. */
export const BountyHistoryScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { data, loading, refetch } = useWQuery(GET_REWARD_TRANSACTIONS);
  const transactions = data?.me?.reward_transactions ?? undefined;
  const { refreshing, handleRefreshing } = useRefreshing({ onRefreshing: refetch });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('referral.bounty_history')} testIDScreen={ID} />
      <FlatList
        data={transactions}
        keyExtractor={(item) => item.id ?? ''}
        renderItem={({ item }) => <BountyItemHistory item={item} />}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={{
          flexGrow: 1,
          padding: SCREEN_PADDING_HORIZONTAL,
          paddingBottom: 24 + bottom,
        }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={handleRefreshing} />}
        ListEmptyComponent={
          <WListState
            state={readStateOf(data?.me, loading)}
            what={t('referral.bounties')}
            emptyMessage={t('referral.empty_history')}
            onRetry={() => void refetch()}
            placeholder={<WPlaceholderRows hasPictures={false} />}
            testIDScreen={ID}
          />
        }
        testID={`${ID}.list`}
      />
    </Box>
  );
};
