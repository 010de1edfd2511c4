import { PiggyBankDollarIcon } from '@/assets/icons/PiggyBankDollarIcon';
import { useFocusedRead } from '@/core/hooks';
import { getSavingPortfolio } from '@/core/portfolio';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  Box,
  Center,
  HStack,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WListState,
  WPlaceholderCards,
  WRemindContractCard,
} from '@/libs/ui';
import { useReadGroups, type OwnGroup } from '../../api/groups';
import { GSGroupItem } from '../../components/GSGroupItem';

const ID = 'gs_home_screen';

const Total = () => {
  const { t } = useTranslation();
  const portfolio = useAppSelector((state) => state.portfolio);
  const interest = portfolio?.group_savings_interest;
  return (
    <Box padding={16} borderRadius={16} backgroundColor={themeColors.surfacePrimary}>
      <Text color={themeColors.text70}>{t('gs_home.cumulative_total')}</Text>
      <Text bold size={24} lineHeight={34} testID={`${ID}.total.text`}>
        {inDong(portfolio?.group_savings_balance)}
      </Text>
      {interest ? (
        <HStack marginTop={12} paddingTop={12} borderTopWidth={1} borderTopColor={themeColors.breakLine}>
          <Text color={themeColors.text70}>{t('common.interest')}</Text>
          <Text bold color={themeColors.interestColor}>
            {inDong(interest)}
          </Text>
        </HStack>
      ) : null}
    </Box>
  );
};

type Groups = Pick<ReturnType<typeof useFocusedRead<OwnGroup[]>>, 'data' | 'state' | 'retry'>;

/** One of the lists, by itself: when it can't be read the other one still shows. */
const GroupSection = ({ title, data, state, retry }: Groups & { title: string }) => {
  const { t } = useTranslation();
  if (data?.length === 0) return null;
  return (
    <Box marginTop={24} gap={12}>
      <Text extraBold size={18} lineHeight={26}>
        {title}
      </Text>
      {data ? (
        data.map((group) => <GSGroupItem key={group.pid} group={group} testIDScreen={ID} />)
      ) : (
        <WListState
          state={state}
          what={t('gs_home.these_groups')}
          onRetry={retry}
          placeholder={<WPlaceholderCards height={140} count={1} />}
          testIDScreen={ID}
        />
      )}
    </Box>
  );
};

const NoGroups = () => {
  const { t } = useTranslation();
  return (
    <Center marginTop={48} gap={16}>
      <PiggyBankDollarIcon />
      <Text textAlign="center" color={themeColors.text70}>
        {t('gs_home.empty_message')}
      </Text>
    </Center>
  );
};

/** The groups that wait for their start, those that run, and what the customer has in all of them. */
const useGroups = () => {
  const readGroups = useReadGroups();
  const waiting = useFocusedRead(() => readGroups('new'));
  const running = useFocusedRead(() => readGroups('active'));
  const total = useFocusedRead(getSavingPortfolio);
  const parts = [waiting, running, total];
  return {
    waiting,
    running,
    refreshing: parts.some(({ refreshing }) => refreshing),
    refresh: () => parts.forEach(({ refresh }) => void refresh()),
    retry: () => [waiting, running].forEach(({ retry }) => void retry()),
  };
};

/** What the customer saves with friends. */
export const GSPortfolio = () => {
  const { t } = useTranslation();
  const { waiting, running, refreshing, refresh, retry } = useGroups();
  const isLoading = waiting.state === 'loading' || running.state === 'loading';
  return (
    <ScrollView
      contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 48 }}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    >
      <Total />
      <WRemindContractCard marginTop={16} marginHorizontal={0} marginBottom={0} />
      {waiting.data || running.data ? (
        <>
          <GroupSection title={t('gs_home.waiting_active_group')} {...waiting} />
          <GroupSection title={t('gs_home.active_group')} {...running} />
        </>
      ) : (
        <WListState
          marginTop={24}
          state={isLoading ? 'loading' : 'failed'}
          what={t('gs_home.groups')}
          onRetry={retry}
          placeholder={<WPlaceholderCards height={140} count={3} />}
          testIDScreen={ID}
        />
      )}
      {waiting.data?.length === 0 && running.data?.length === 0 ? <NoGroups /> : null}
    </ScrollView>
  );
};
