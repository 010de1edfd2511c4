import { ArrowBendUpLeftIcon } from 'phosphor-react-native/src/icons/ArrowBendUpLeft';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, HStack, Text, TouchArea } from '@/libs/ui';
import { isVerified, likesOf, type CommunityPost } from '../../api/forum/records';
import { ageOf, stripHtmlTags } from '../../logic/texts';
import { useLike } from '../../logic/useLike';
import { CommAvatar } from '../news/CommAvatar';
import { LikeButton } from '../news/Reactions';

interface CommCommentItemProps {
  data: CommunityPost;
  /** The way to its replies may show. */
  showReply?: boolean;
  /** A reply under its comment. */
  isSubComment?: boolean;
  onReply: (id: number) => void;
}

const PICTURE = 28;
/** The texts stand below the name. */
const COLUMN = PICTURE + 12;

const CommentLike = ({ data }: { data: CommunityPost }) => {
  const likes = likesOf(data);
  const { isLiked, count, toggle } = useLike({
    record: data,
    id: data.id,
    isLiked: likes?.acted,
    count: likes?.count,
  });
  return (
    <LikeButton isLiked={isLiked} count={count} disabled={data.yours} marginRight={20} onPress={toggle} />
  );
};

export const CommCommentItem = (props: CommCommentItemProps) => {
  const { data, showReply = true, isSubComment = false, onReply } = props;
  const { t } = useTranslation();
  const { id, reply_count: replies = 0 } = data;
  return (
    <Box marginTop={16} paddingLeft={isSubComment ? COLUMN : 0}>
      <CommAvatar
        avatarSize={PICTURE}
        username={data.name}
        avatarUrl={data.avatar_template}
        verified={isVerified(data)}
        subText={ageOf(data.created_at)}
      />
      <Box paddingLeft={COLUMN}>
        <Text marginTop={4}>{stripHtmlTags(data.cooked)}</Text>
        <HStack justifyContent="flex-start">
          {isSubComment ? null : <CommentLike data={data} />}
          <TouchArea
            flexDirection="row"
            alignItems="center"
            paddingVertical={8}
            accessibilityLabel="reply"
            onPress={() => onReply(id)}
          >
            <ArrowBendUpLeftIcon size={16} color={themeColors.text60} />
            <Text semiBold marginLeft={4} color={themeColors.text60}>
              {t('comm_comment_section.reply')}
            </Text>
          </TouchArea>
        </HStack>
        {showReply && replies > 0 ? (
          <TouchArea accessibilityLabel="watch-replies" paddingVertical={4} onPress={() => onReply(id)}>
            <Text semiBold color={themeColors.primary100}>
              {t('comm_comment_section.watch_reply', { number: replies, count: replies })}
            </Text>
          </TouchArea>
        ) : null}
      </Box>
    </Box>
  );
};
