/*
 * Shows one conversation with the bot: a bar, the messages or the state of their reading, and a
 * composer for the next question. All data and actions come from `useNewsChat`, whose result is
 * passed on to the list, the footer and the composer. The outer screen does no more than key the
 * inner one by its parameters, so that state from one conversation cannot leak into the next.
 */
import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate } from '@/core/utils';
import { Box, FlatList, NavigationBar, Text, TypingPage, WListState } from '@/libs/ui';
import { Composer } from '../../components/Composer';
import type { ChatMessage } from '../../logic/messages';
import { useNewsChat, type ChatParams } from '../../logic/useNewsChat';
import { ChatFooter } from './ChatFooter';

const ID = 'comm_ai_chat_screen';

/**
 * Side and colours both follow from `isOwn`: the customer's messages stand on the right in the
 * primary colour, the others on the left.
 */
const Bubble = ({ message, isOwn }: { message: ChatMessage; isOwn: boolean }) => (
  <Box
    maxWidth="84%"
    marginTop={8}
    paddingVertical={10}
    paddingHorizontal={14}
    borderRadius={16}
    alignSelf={isOwn ? 'flex-end' : 'flex-start'}
    backgroundColor={isOwn ? themeColors.primary100 : themeColors.surfacePrimary}
  >
    <Text color={isOwn ? themeColors.iconInButton : themeColors.text100}>{message.text}</Text>
    <Text
      size={10}
      lineHeight={14}
      marginTop={2}
      textAlign="right"
      color={isOwn ? themeColors.iconInButton : themeColors.text60}
    >
      {formatDate(message.createdAt, { format: 'HH:mm' })}
    </Text>
  </Box>
);

const Chat = (params: ChatParams) => {
  const { t } = useTranslation();
  const chat = useNewsChat(params);
  // No question can be sent before the conversation is read, while an answer is awaited, or with a
  // credit of 0. An unknown quota does not lock the composer.
  const isLocked = chat.state !== 'read' || chat.question === 'waiting' || chat.quota?.credit === 0;
  // The list is inverted, so its first row lies at the bottom and `messages` must run from newest
  // to oldest. For the same reason the list header sits below the latest message, the footer
  // spinner sits at the top, and reaching the "end" means scrolling up to earlier messages. While
  // `ownId` is unknown, -1 is compared in its place.
  return (
    <TypingPage>
      <NavigationBar border title={params.title} testIDScreen={ID} />
      {chat.state === 'read' ? (
        <FlatList<ChatMessage>
          inverted
          style={{ flex: 1 }}
          data={[...chat.messages]}
          keyExtractor={({ _id }: ChatMessage) => String(_id)}
          renderItem={({ item }: { item: ChatMessage }) => (
            <Bubble message={item} isOwn={item.user._id === (chat.ownId ?? -1)} />
          )}
          ListHeaderComponent={<ChatFooter {...chat} />}
          ListFooterComponent={
            chat.isLoadingEarlier ? <ActivityIndicator color={themeColors.primary100} /> : undefined
          }
          onEndReached={() => void chat.handleLoadEarlier()}
          onEndReachedThreshold={0.1}
          contentContainerStyle={{ padding: 16 }}
          testID={`${ID}.list`}
        />
      ) : (
        <WListState
          flex={1}
          padding={24}
          state={chat.state}
          what={t('comm_ai_chat.chat')}
          onRetry={() => void chat.retry()}
          testIDScreen={ID}
        />
      )}
      <Composer
        text={chat.text}
        setText={chat.setText}
        isLocked={isLocked}
        send={chat.ask}
        placeholder={t('comm_news_component.enter_message')}
        testIDScreen={ID}
      />
    </TypingPage>
  );
};

/** A chat with the bot that knows the news. Another chat is another conversation from its first message on. */
export const CommAIChatScreen = ({ route }: { route: { params: ChatParams } }) => {
  // A changed key makes React mount a fresh `Chat`. Opened from the chat list with id 7, the key
  // is "7 undefined " because there is no topic and the question is empty.
  const { chatId, topicId, initialQuestion } = route.params;
  return <Chat key={`${chatId} ${topicId} ${initialQuestion}`} {...route.params} />;
};
