/*
 * Shows the signed-in member's picture and name, and below them the comments they have written
 * under the news. The actions are read in pages by `useForumList` and drawn by `usePagedList` and
 * the list, while the header and the rows take the member from the store themselves. Pressing a
 * row leads to the post it belongs to, with the comments already open.
 */
import { LightningIcon } from 'phosphor-react-native/src/icons/Lightning';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showFailure } from '@/core/toast';
import { Box, Center, FlashList, HStack, NavigationBar, Text, TouchArea, usePagedList } from '@/libs/ui';
import { fetchUserActions } from '../../api/forum/news';
import { isVerified, type CommunityUserAction } from '../../api/forum/records';
import { CommAvatar, ForumPicture } from '../../components/news/CommAvatar';
import { ageOf, stripHtmlTags } from '../../logic/texts';
import { useForumList } from '../../logic/useForumList';

const ID = 'comm_user_profile_screen';

const Header = () => {
  const { t } = useTranslation();
  // The member may not be known yet. The picture then gets an empty name and no link, and the line
  // for the name stays empty.
  const user = useAppSelector((state) => state.discourse.user);
  return (
    <Box>
      <Center marginBottom={24}>
        <ForumPicture url={user?.avatar_template} name={user?.name ?? ''} size={80} />
        <Text bold size={18} lineHeight={26} marginTop={12}>
          {user?.name}
        </Text>
      </Center>
      <Text bold size={16} lineHeight={24} marginBottom={12}>
        {t('comm_user_profile.your_activities')}
      </Text>
    </Box>
  );
};

const CommUserActionItem = ({ data }: { data: CommunityUserAction }) => {
  // Needed for the verified mark alone: it is worked out from the member in the store, while the
  // name and the picture come from the action itself.
  const user = useAppSelector((state) => state.discourse.user);
  // The section 'comment' makes the post screen open its comment sheet at once, since the customer
  // comes from a comment. A null title is turned into undefined for `label`, and the excerpt loses
  // its HTML tags before it is cut to two lines.
  return (
    <TouchArea
      accessibilityLabel="news-item"
      label={data.title ?? undefined}
      onPress={() =>
        navigate('CommPostDetailScreen', { topicId: data.topic_id, slug: '', section: 'comment' })
      }
    >
      <HStack alignItems="center">
        <CommAvatar
          flex={1}
          avatarSize={36}
          username={data.name}
          avatarUrl={data.avatar_template}
          verified={isVerified(user)}
        />
        <Text size={12} lineHeight={18} color={themeColors.text60}>
          {ageOf(data.created_at)}
        </Text>
      </HStack>
      <Box marginVertical={8} padding={12} borderRadius={12} backgroundColor={themeColors.surfacePrimary}>
        <Text bold>{data.title}</Text>
      </Box>
      <Text numberOfLines={2}>{stripHtmlTags(data.excerpt)}</Text>
    </TouchArea>
  );
};

/**
 * The id of the post and not of the topic: two comments under the same news share a `topic_id`,
 * and as keys they would clash.
 */
const idOf = ({ post_id }: CommunityUserAction) => post_id;

/**
 * Has less space above it than the empty view of the chat list, as the member's header already
 * stands on top of it.
 */
const NoActions = () => {
  const { t } = useTranslation();
  return (
    <Center paddingTop={48}>
      <LightningIcon size={48} color={themeColors.text40} />
      <Text marginTop={8} textAlign="center" color={themeColors.text60}>
        {t('comm_user_profile.empty_list_message')}
      </Text>
    </Center>
  );
};

/** What the customer has written below the news. */
export const CommUserProfileScreen = () => {
  const { t } = useTranslation();
  // A failed read is handed to `showFailure`, so the customer hears of it as a message as well.
  const userActions = useForumList(fetchUserActions, idOf, { isReadOnce: true, onFailure: showFailure });
  const props = usePagedList({
    pages: userActions,
    what: t('comm_user_profile.activities'),
    testIDScreen: ID,
  });
  // The empty view is added after the spread props and only in the state 'read', so it replaces
  // theirs just when it is certain that there are no comments. `Header` is passed as a component
  // without props, which works because it reads the store itself.
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} />
      <FlashList<CommunityUserAction>
        {...props}
        {...(userActions.state === 'read' && { ListEmptyComponent: NoActions })}
        ItemSeparatorComponent={() => <Box height={24} />}
        ListHeaderComponent={Header}
        data={userActions.rows}
        keyExtractor={(action) => String(idOf(action))}
        renderItem={({ item }) => <CommUserActionItem data={item} />}
      />
    </Box>
  );
};
