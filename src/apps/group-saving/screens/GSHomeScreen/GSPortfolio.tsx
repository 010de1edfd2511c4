import { PiggyBankDollarIcon } from '@/assets/icons/PiggyBankDollarIcon';
import { useFocusedRead } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { getSavingPortfolio } from '@/core/portfolio';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { inDong } from '@/core/utils';
import {
  Box,
  Button,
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

const GroupSection = ({ title, groups }: { title: string; groups: OwnGroup[] }) =>
  groups.length > 0 ? (
    <Box marginTop={24} gap={12}>
      <Text extraBold size={18} lineHeight={26}>
        {title}
      </Text>
      {groups.map((group) => (
        <GSGroupItem key={group.pid} group={group} testIDScreen={ID} />
      ))}
    </Box>
  ) : null;

const NoGroups = () => {
  const { t } = useTranslation();
  return (
    <Center marginTop={48} gap={16}>
      <PiggyBankDollarIcon />
      <Text textAlign="center" color={themeColors.text70}>
        {t('gs_home.empty_message')}
      </Text>
      <Button
        label={t('gs_home.see_campaigns')}
        accessibilityLabel="see_campaigns"
        paddingHorizontal={36}
        testIDScreen={ID}
        onPress={() => navigate('GSCampaignListScreen')}
      />
    </Center>
  );
};

/** The groups that wait for their start, and those that run; both or nothing, so that none seems to be missing. */
const useGroups = () => {
  const readGroups = useReadGroups();
  return useFocusedRead(async () => {
    const [waiting, running] = await Promise.all([
      readGroups('new'),
      readGroups('active'),
      getSavingPortfolio(),
    ]);
    return waiting && running ? { waiting, running } : undefined;
  });
};

/** What the customer saves with friends. */
export const GSPortfolio = () => {
  const { t } = useTranslation();
  const { data: groups, state, refreshing, refresh, retry } = useGroups();
  const isEmpty = groups?.waiting.length === 0 && groups.running.length === 0;
  return (
    <ScrollView
      contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 48 }}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    >
      <Total />
      <WRemindContractCard marginTop={16} marginHorizontal={0} marginBottom={0} />
      {groups ? (
        <>
          <GroupSection title={t('gs_home.waiting_active_group')} groups={groups.waiting} />
          <GroupSection title={t('gs_home.active_group')} groups={groups.running} />
        </>
      ) : (
        <WListState
          marginTop={24}
          state={state}
          what={t('gs_home.groups')}
          onRetry={retry}
          placeholder={<WPlaceholderCards height={140} count={3} />}
          testIDScreen={ID}
        />
      )}
      {isEmpty ? <NoGroups /> : null}
    </ScrollView>
  );
};
