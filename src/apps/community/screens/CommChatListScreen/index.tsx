/*
 * Lists the customer's chats with the bot, page by page, and leads from a row to its conversation.
 * `useForumList` reads the pages and holds the rows, `usePagedList` turns that into list props,
 * and the screen adds its own separator, empty view and rows on top. Pressing a row marks its
 * posts as read and opens the chat screen with the row's id.
 */
import { ChatsIcon } from 'phosphor-react-native/src/icons/Chats';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate } from '@/core/utils';
import { Box, Center, FlashList, NavigationBar, Text, TouchArea, usePagedList, WTag } from '@/libs/ui';
import { fetchListPM, markingPostsRead } from '../../api/forum/chats';
import type { CommunityTopic } from '../../api/forum/records';
import { stripHtmlTags } from '../../logic/texts';
import { useForumList } from '../../logic/useForumList';

const ID = 'comm_chat_list_screen';

const CommChatListItem = ({ data }: { data: CommunityTopic }) => {
  // The defaults cover fields left out of the record: without `unread_posts` the count is 0 and no
  // tag is drawn.
  const { id, title, excerpt, bumped_at, unread_posts: unread = 0, highest_post_number = 0 } = data;
  // The marking is not awaited, so the chat opens at once however long the request takes. The
  // highest post number tells how far the chat has been read. `initialQuestion` is empty because
  // an existing chat is opened without asking anything new.
  const open = () => {
    void markingPostsRead(id, highest_post_number);
    navigate('CommAIChatScreen', { title, initialQuestion: '', chatId: id });
  };
  // The tag shows the exact count up to 99; from 100 on it reads "+99".
  return (
    <TouchArea flexDirection="row" paddingVertical={14} testID={`${ID}.chat_${id}.touch_area`} onPress={open}>
      <Box flex={1} marginRight={12}>
        <Text bold numberOfLines={1}>
          {title}
        </Text>
        <Text marginTop={2} numberOfLines={2} color={themeColors.text70}>
          {stripHtmlTags(excerpt)}
        </Text>
      </Box>
      <Box alignItems="flex-end">
        <Text size={12} lineHeight={18} marginBottom={4} color={themeColors.text60}>
          {formatDate(bumped_at, { format: 'h:mma' })}
        </Text>
        {unread > 0 ? <WTag label={unread < 100 ? String(unread) : '+99'} /> : null}
      </Box>
    </TouchArea>
  );
};

/**
 * Shared by `useForumList` and `keyExtractor`, so the rows are told apart by the same id in both
 * places.
 */
const idOf = ({ id }: CommunityTopic) => id;

const Line = () => <Box height={1} backgroundColor={themeColors.breakLine} />;

const NoChats = () => {
  const { t } = useTranslation();
  return (
    <Center paddingTop={120}>
      <ChatsIcon size={64} color={themeColors.text40} />
      <Text marginTop={12} color={themeColors.text60}>
        {t('comm_chat_list.empty_chat')}
      </Text>
    </Center>
  );
};

/** The customer's chats with the bot. */
export const CommChatListScreen = () => {
  const { t } = useTranslation();
  // `NoChats` is added only once the state is 'read', so an empty list during loading or after a
  // failure is not taken for having no chats. In the other states the spread of `false` adds
  // nothing and the props from `usePagedList` stand.
  const listPM = useForumList(fetchListPM, idOf);
  const props = usePagedList({ pages: listPM, what: t('comm_ai_chat.chats'), testIDScreen: ID });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('comm_chat_list.title')} testIDScreen={ID} />
      <FlashList<CommunityTopic>
        {...props}
        {...(listPM.state === 'read' && { ListEmptyComponent: NoChats })}
        ItemSeparatorComponent={Line}
        showsVerticalScrollIndicator={false}
        data={listPM.rows}
        keyExtractor={(chat) => String(idOf(chat))}
        renderItem={({ item }) => <CommChatListItem data={item} />}
      />
    </Box>
  );
};
