import { useEffect, useRef, useState, type ReactElement } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import {
  Box,
  FlashList,
  HStack,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  Text,
  WNextPage,
  type BottomSheetRef,
} from '@/libs/ui';
import { likesOf, type CommunityPost, type TopicDetail } from '../../api/forum/records';
import { postEvent } from '../../logic/newsEvents';
import { useLike } from '../../logic/useLike';
import type { Topic } from '../../logic/useTopic';
import { CommentButton, commentsOf, LikeButton } from '../news/Reactions';
import { CommCommentItem } from './CommCommentItem';
import { CommCommentMethod, NoComments } from './CommCommentMethod';

interface CommCommentListingProps {
  topic: TopicDetail;
  list: Omit<Topic, 'topicDetail'>;
  header: ReactElement;
  /** Opens the sheet in which comments are written. */
  showCommentSheetByDefault: boolean;
}

const TopicReactions = ({ topic, onComment }: { topic: TopicDetail; onComment: () => void }) => {
  const logEvent = useLogEvent();
  const likes = likesOf(topic.originalPost);
  const { isLiked, count, toggle } = useLike({
    record: topic,
    id: topic.originalPost?.id ?? 0,
    isLiked: likes?.acted,
    count: topic.like_count,
  });
  const press = () => {
    logEvent('news_action_like', postEvent(topic));
    if (topic.originalPost) toggle();
  };
  return (
    <HStack marginTop={12} borderTopWidth={1} borderColor={themeColors.breakLine}>
      <LikeButton
        flex={1}
        isLiked={isLiked}
        count={count}
        disabled={likes?.can_act === false}
        onPress={press}
      />
      <CommentButton flex={1} count={commentsOf(topic.posts_count)} onPress={onComment} />
    </HStack>
  );
};

/** The sheet, and what the next comment in it answers. */
const useCommentSheet = (topic: TopicDetail, isOpenAtFirst: boolean) => {
  const logEvent = useLogEvent();
  const sheet = useRef<BottomSheetRef>(null);
  const [idToReply, setIdToReply] = useState<number>();
  const choose = (id?: number) => {
    logEvent('news_action_comment', postEvent(topic));
    setIdToReply(id);
  };
  const openForPost = () => {
    choose();
    sheet.current?.present();
  };
  const openForComment = (id: number) => {
    setIdToReply(id);
    sheet.current?.present();
  };
  const first = useLatest(() => (isOpenAtFirst ? openForPost() : undefined));
  useEffect(() => first.current(), [first]);
  return { sheet, idToReply, setIdToReply, choose, openForPost, openForComment };
};

/** A post with what was written about it. */
export const CommCommentListing = (props: CommCommentListingProps) => {
  const { topic, list, header, showCommentSheetByDefault } = props;
  const { comments, isMoreUnread, loadMore, refreshing, refresh, addComment } = list;
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const sheet = useCommentSheet(topic, showCommentSheetByDefault);

  const close = () => {
    sheet.setIdToReply(undefined);
    void refresh();
  };
  const keepComment = (comment: CommunityPost, message: string) => {
    logEvent('news_send_comment', { ...postEvent(topic), message, origin: 'suggestions' });
    if (!comment.reply_to_post_number) addComment(comment);
  };

  return (
    <FlashList<CommunityPost>
      data={comments}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <CommCommentItem data={item} onReply={sheet.openForComment} />}
      ListHeaderComponent={
        <Box>
          {header}
          <TopicReactions topic={topic} onComment={sheet.openForPost} />
          <CommCommentMethod
            ref={sheet.sheet}
            topicId={topic.id}
            comments={comments}
            idToReply={sheet.idToReply}
            onPressReply={sheet.openForPost}
            onPressComment={sheet.choose}
            onClose={close}
            onSendComment={keepComment}
          />
          {comments.length > 0 ? (
            <Text bold size={16} lineHeight={24} marginTop={24}>
              {t('comm_comment_section.comment')}
            </Text>
          ) : null}
        </Box>
      }
      ListEmptyComponent={NoComments}
      ListFooterComponent={<WNextPage pages={list} testIDScreen="comm_post_detail_screen" />}
      onEndReached={() => void (isMoreUnread || loadMore())}
      onEndReachedThreshold={0.1}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 24 }}
      testID="comm_post_detail_screen.list"
    />
  );
};
