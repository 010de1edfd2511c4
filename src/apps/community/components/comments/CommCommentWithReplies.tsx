import { CaretLeftIcon } from 'phosphor-react-native/src/icons/CaretLeft';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import { BottomSheetScrollView, Text, TouchArea, WListState } from '@/libs/ui';
import { fetchCommentReplies } from '../../api/forum/news';
import type { CommunityPost } from '../../api/forum/records';
import { CommCommentItem } from './CommCommentItem';

interface CommCommentWithRepliesProps {
  data: CommunityPost;
  /** Written since the replies were read. */
  added: readonly CommunityPost[];
  /** Whoever answers a reply answers its comment. */
  onReply: (id: number) => void;
  onPressBackToAllComment: () => void;
}

const useReplies = (postId: number) => {
  const [commentReplies, setCommentReplies] = useState<readonly CommunityPost[]>([]);
  const [state, setState] = useState<ReadState>('loading');
  const load = useCallback(() => {
    let isWanted = true;
    fetchCommentReplies(postId).then(
      (read) => {
        if (!isWanted) return;
        setCommentReplies(read);
        setState('read');
      },
      () => isWanted && setState('failed'),
    );
    return () => {
      isWanted = false;
    };
  }, [postId]);
  useEffect(load, [load]);
  const retry = () => {
    setState('loading');
    load();
  };
  return { commentReplies, state, retry };
};

/** One comment with what was answered to it. */
export const CommCommentWithReplies = (props: CommCommentWithRepliesProps) => {
  const { data, added, onReply, onPressBackToAllComment } = props;
  const { t } = useTranslation();
  const { commentReplies, state, retry } = useReplies(data.id);
  const known = new Set(commentReplies.map(({ id }) => id));
  const all = [...commentReplies, ...added.filter(({ id }) => !known.has(id))];
  return (
    <BottomSheetScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: 24 }}
    >
      <TouchArea
        flexDirection="row"
        alignItems="center"
        accessibilityLabel="back-to-all-comment"
        onPress={onPressBackToAllComment}
      >
        <CaretLeftIcon size={16} color={themeColors.primary100} />
        <Text semiBold marginLeft={4} color={themeColors.primary100}>
          {t('comm_comment_input.back')}
        </Text>
      </TouchArea>
      <CommCommentItem data={data} showReply={false} onReply={onReply} />
      {all.map((reply) => (
        <CommCommentItem
          key={reply.id}
          data={reply}
          showReply={false}
          isSubComment
          onReply={() => onReply(data.id)}
        />
      ))}
      {state === 'read' || (data.reply_count ?? 0) === 0 ? null : (
        <WListState
          state={state}
          what={t('comm_comment_section.replies')}
          onRetry={retry}
          testIDScreen="comm_post_detail_screen"
        />
      )}
    </BottomSheetScrollView>
  );
};
