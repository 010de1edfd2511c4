import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWQuery } from '@/core/graphql';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate, normalizeDate, readStateOf } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WEmpty,
  WListState,
  WPlaceholder,
  WPlaceholderCards,
  WFriendAvatar,
} from '@/libs/ui';
import { GET_REFERRAL_DETAIL, type RewardPeriod } from '../../api/referees';
import { CardItem } from './CardItem';

const ID = 'referee_detail_screen';

const useReferee = () => {
  const { id } = useRouteParams('RefereeDetailScreen');
  const { data, loading, refetch } = useWQuery(GET_REFERRAL_DETAIL, {
    variables: { input: { refereeId: id } },
  });
  const { refereeInfo, refereeFirstInvestmentAt, rewardPeriods } = data?.referral_detail ?? {};
  return {
    referee: refereeInfo,
    investedAt: refereeFirstInvestmentAt,
    periods: rewardPeriods ?? [],
    state: readStateOf(refereeInfo, loading),
    retry: () => void refetch(),
  };
};

const Header = ({ referee, investedAt }: Pick<ReturnType<typeof useReferee>, 'referee' | 'investedAt'>) => {
  const { t } = useTranslation();
  const since = investedAt
    ? t('referee_detail.invested', { date: formatDate(normalizeDate(investedAt)) })
    : t('referee_detail.joinedAt', { date: formatDate(normalizeDate(referee?.createdAt)) });
  return (
    <Box alignItems="center">
      <WFriendAvatar avatar={referee?.avatar} size={80} />
      {referee ? (
        <>
          <Text bold size={20} lineHeight={28} marginTop={12} textAlign="center">
            {referee.fullName}
          </Text>
          <Text marginTop={4} textAlign="center" color={themeColors.text70}>
            {[referee.phone, since].filter(Boolean).join(' • ')}
          </Text>
        </>
      ) : null}
    </Box>
  );
};

const Periods = ({ periods }: { periods: readonly RewardPeriod[] }) => {
  const { t } = useTranslation();
  if (periods.length === 0) return <WEmpty message={t('referee_detail.empty_reward')} testIDScreen={ID} />;
  return (
    <Box gap={12}>
      {periods.map((period, place) => (
        <CardItem key={place} data={period} index={place + 1} />
      ))}
    </Box>
  );
};

const FriendPlaceholder = () => (
  <Box alignItems="center" gap={12}>
    <WPlaceholder width={80} height={80} radius={40} />
    <WPlaceholder width="45%" height={22} />
    <WPlaceholder width="65%" />
    <Box alignSelf="stretch" marginTop={48}>
      <WPlaceholderCards height={72} count={2} />
    </Box>
  </Box>
);

/** One friend, and every reward that comes through them. */
export const RefereeDetailScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { state, retry, periods, ...header } = useReferee();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 + bottom }}
      >
        {state === 'read' ? (
          <>
            <Header {...header} />
            <Text bold size={16} lineHeight={24} marginTop={32} marginBottom={12}>
              {t('referee_detail.reward_history')}
            </Text>
            <Periods periods={periods} />
          </>
        ) : (
          <WListState
            state={state}
            what={t('referee_detail.friend')}
            onRetry={retry}
            placeholder={<FriendPlaceholder />}
            testIDScreen={ID}
          />
        )}
      </ScrollView>
    </Box>
  );
};
