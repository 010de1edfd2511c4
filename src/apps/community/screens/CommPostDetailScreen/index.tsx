/*
 * Shows one post with its comments and a box for asking the bot about it. `useTopic` delivers the
 * post together with the state of its comment list; until the post is there, the middle part shows
 * a placeholder or the failure with a retry. The question box stays below in either case and
 * reports what the customer does with it through `log`. The outer component keys the whole by its
 * parameters, so nothing carries over to another post.
 */
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  getWidth,
  NavigationBar,
  RenderHTML,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  TypingPage,
  WListState,
  WPlaceholder,
} from '@/libs/ui';
import type { TopicDetail } from '../../api/forum/records';
import { CommQuiz } from '../../components/chat/CommQuiz';
import { CommCommentListing } from '../../components/comments/CommCommentListing';
import { CommAvatar } from '../../components/news/CommAvatar';
import { NewsPicture } from '../../components/news/NewsPicture';
import { postEvent } from '../../logic/newsEvents';
import { sourceLine } from '../../logic/texts';
import { useTopic } from '../../logic/useTopic';

const ID = 'comm_post_detail_screen';
/**
 * The room left for the HTML between the side paddings: a screen 390 wide with a padding of 16
 * would leave 358. The renderer needs it as a number to size its content.
 */
const WIDTH = getWidth(100) - 2 * SCREEN_PADDING_HORIZONTAL;

/**
 * Carries no colour, which is why it can be a constant while the muted style has to be made at
 * render time.
 */
const paragraph = { fontFamily: 'Nunito-Regular', marginTop: 0, marginBottom: 12 };
const head = { ...paragraph, marginVertical: 12 };
/**
 * Hides elements of this class in the post's HTML, along with what they contain. The post's
 * picture is drawn separately by `NewsPicture`.
 */
const CLASSES_STYLES = { 'lightbox-wrapper': { display: 'none' } } as const;

/** In the colours of the look that the customer has now. */
const tagsStyles = () => {
  const muted = { ...paragraph, color: themeColors.text80 };
  return { p: paragraph, h3: head, h6: head, strong: head, h2: muted, em: muted };
};

const Post = ({ topic }: { topic: TopicDetail }) => {
  // The details may be missing, and the avatar then gets undefined for the name and the picture.
  const author = topic.details?.created_by;
  return (
    <Box>
      <CommAvatar
        verified
        avatarSize={42}
        username={author?.name}
        avatarUrl={author?.avatar_template}
        subText={sourceLine(topic)}
      />
      <Text bold size={20} lineHeight={28} marginTop={12} marginBottom={12}>
        {topic.title}
      </Text>
      <NewsPicture url={topic.image_url} />
      <Box marginTop={16}>
        <RenderHTML
          source={{ html: topic.content }}
          contentWidth={WIDTH}
          ignoredDomTags={['svg']}
          tagsStyles={tagsStyles()}
          classesStyles={CLASSES_STYLES}
        />
      </Box>
    </Box>
  );
};

/**
 * The bars follow the layout of `Post` from top to bottom, author, title, picture and text, so the
 * page moves little when the real content takes their place.
 */
const Placeholder = () => (
  <Box gap={16}>
    <WPlaceholder width="60%" height={40} />
    <WPlaceholder height={56} />
    <WPlaceholder height={180} radius={16} />
    <WPlaceholder height={160} />
  </Box>
);

/**
 * Both fields go into the key of `PostDetail`. Opening post 12 first plainly and then at its
 * comments changes the key from "12 undefined" to "12 comment", and the fresh mount lets the
 * default for the comment sheet apply again.
 */
interface PostParams {
  topicId: number;
  section?: string;
}

/**
 * Of the values of `section`, 'comment' alone has an effect here: it opens the comment sheet from
 * the start.
 */
const PostDetail = ({ topicId, section = 'post' }: PostParams) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  // `list` is all that `useTopic` returns apart from the post. The comment listing takes it whole,
  // while the waiting view uses its `state` and `retry`.
  const { topicDetail, ...list } = useTopic(topicId);
  // The question box can be used before the post has arrived. Such events are dropped, because
  // `postEvent` needs the post to describe it. The fields in `more` are spread last and win over
  // equal names.
  const log = (event: string, more?: object) => {
    if (topicDetail) logEvent(event, { ...postEvent(topicDetail), ...more });
  };
  return (
    <TypingPage>
      <NavigationBar testIDScreen={ID} />
      <Box flex={1}>
        {topicDetail ? (
          <CommCommentListing
            topic={topicDetail}
            list={list}
            header={<Post topic={topicDetail} />}
            showCommentSheetByDefault={section === 'comment'}
          />
        ) : (
          <WListState
            state={list.state}
            what={t('comm_news_home.post')}
            onRetry={list.retry}
            placeholder={<Placeholder />}
            padding={SCREEN_PADDING_HORIZONTAL}
            testIDScreen={ID}
          />
        )}
      </Box>
      <CommQuiz
        showCollapse
        topicId={topicId}
        topicTitle={topicDetail?.title}
        questions={topicDetail?.questions}
        onOpenChatScreen={() => log('news_view_chat_detail')}
        onFocusInput={() => log('news_input_chat')}
        onQuestionPress={(message) => log('news_send_chat', { message, origin: 'suggestions' })}
        onSendChat={(message) => log('news_send_chat', { message, origin: 'user_input' })}
        style={{ marginHorizontal: 12, marginBottom: 12 }}
      />
    </TypingPage>
  );
};

/** One piece of news, with its comments and the way to the AI bot. Another post begins anew. */
export const CommPostDetailScreen = ({ route: { params } }: { route: { params: PostParams } }) => (
  <PostDetail key={`${params.topicId} ${params.section}`} {...params} />
);
