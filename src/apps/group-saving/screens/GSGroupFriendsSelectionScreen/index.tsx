import { LoadingAnimation } from '@/assets/animations/LoadingAnimation';
import { AddGroup } from '@/assets/icons/AddGroup';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  Center,
  Image,
  Loading,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WListState,
} from '@/libs/ui';
import type { FriendsGroup } from '../../api/friends';
import { GSMembersQuantity } from '../../components/GSMembersQuantity';
import { ErrorModal } from '../../components/ErrorModal';
import { GSCreateGroupModal } from '../../components/GSCreateGroupModal';
import { GSJoinGroupModal } from '../../components/GSJoinGroupModal';
import { useFriendsGroups } from './useFriendsGroups';

const ID = 'gs_group_friends_selection_screen';

const GSGroupByContact = ({ group, onPress }: { group: FriendsGroup; onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box marginBottom={16} borderRadius={16} overflow="hidden" backgroundColor={themeColors.surfacePrimary}>
      <Image
        source={{ uri: group.groupImage ?? '' }}
        useFastImage
        width="100%"
        height={120}
        resizeMode="cover"
        backgroundColor={themeColors.primary10}
      />
      <Box padding={16} gap={12}>
        <Text bold size={16} lineHeight={24}>
          {group.groupName}
        </Text>
        <GSMembersQuantity groupMembers={group.members ?? []} isNamed />
        <Button
          variation="secondary"
          label={t('find_groups_friends.join')}
          accessibilityLabel={`join_${group.pid}`}
          testIDScreen={ID}
          onPress={onPress}
        />
      </Box>
    </Box>
  );
};

const CreateSection = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Center marginTop={12} gap={12}>
      <AddGroup width={80} height={80} />
      <Text color={themeColors.text70}>{t('find_groups_friends.create_group_label')}</Text>
      <Button
        alignSelf="stretch"
        label={t('find_groups_friends.create_group')}
        accessibilityLabel="create_group"
        testIDScreen={ID}
        onPress={onPress}
      />
    </Center>
  );
};

const Searching = () => {
  const { t } = useTranslation();
  return (
    <Center>
      <LoadingAnimation size={200} />
      <Text textAlign="center" color={themeColors.text70}>
        {t('find_groups_friends.loading_group_by_contact')}
      </Text>
    </Center>
  );
};

/** The groups of friends that the customer can join, and the way to one of their own. */
export const GSGroupFriendsSelectionScreen = () => {
  const { t } = useTranslation();
  const view = useFriendsGroups();
  const { groups = [], noneFound, question, chosen } = view;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('find_groups_friends.title')} testIDScreen={ID} />
      <ScrollView
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}
        refreshControl={
          <RefreshControl refreshing={view.isReading && groups.length > 0} onRefresh={view.findAgain} />
        }
      >
        {groups.map((group) => (
          <GSGroupByContact key={group.pid} group={group} onPress={() => view.choose(group)} />
        ))}
        {groups.length > 0 ? null : (
          <WListState
            state={view.state}
            what={t('find_groups_friends.groups')}
            emptyMessage={t('find_groups_friends.empty_group')}
            onRetry={view.findAgain}
            placeholder={<Searching />}
            testIDScreen={ID}
          />
        )}
        {view.state === 'loading' ? null : <CreateSection onPress={view.createGroup} />}
      </ScrollView>
      <GSCreateGroupModal
        isVisible={noneFound.isVisible}
        onChangeIsVisible={noneFound.onHide}
        onCreateGroupNow={view.createGroup}
        testIDScreen={ID}
      />
      <GSJoinGroupModal
        isVisible={question.isVisible}
        onChangeIsVisible={question.onHide}
        onJoinGroup={() => void view.join()}
        group={chosen}
        disableJoinGroup={view.isJoining}
        testIDScreen={ID}
      />
      <ErrorModal {...view.explanation} testIDScreen={ID} />
      <Loading loading={view.isJoining} testIDScreen={ID} />
    </Box>
  );
};
