import { ChatCircleIcon } from 'phosphor-react-native/src/icons/ChatCircle';
import { HeartIcon } from 'phosphor-react-native/src/icons/Heart';
import type { ReactNode } from 'react';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { Text, TouchArea, type TouchAreaProps } from '@/libs/ui';

interface CountedProps extends TouchAreaProps {
  count: number;
  icon: ReactNode;
}

const Counted = ({ count, icon, ...props }: CountedProps) => (
  <TouchArea flexDirection="row" alignItems="center" justifyContent="center" paddingVertical={8} {...props}>
    {icon}
    <Text semiBold marginLeft={6} color={themeColors.text60}>
      {count}
    </Text>
  </TouchArea>
);

interface LikeButtonProps extends TouchAreaProps {
  isLiked: boolean;
  count: number;
}

export const LikeButton = ({ isLiked, ...props }: LikeButtonProps) => {
  const { t } = useTranslation();
  const color = isLiked ? colorSet.community.alert.default : themeColors.text60;
  return (
    <Counted
      accessibilityLabel="like"
      spokenLabel={t(isLiked ? 'comm_news_component.liked' : 'comm_news_component.like')}
      icon={<HeartIcon size={20} weight={isLiked ? 'fill' : 'regular'} color={color} />}
      {...props}
    />
  );
};

export const CommentButton = (props: TouchAreaProps & { count: number }) => {
  const { t } = useTranslation();
  return (
    <Counted
      accessibilityLabel="comment"
      spokenLabel={t('comm_news_component.comment')}
      icon={<ChatCircleIcon size={20} color={themeColors.text60} />}
      {...props}
    />
  );
};

/** The first post of a topic is no comment. */
export const commentsOf = (posts: number | undefined) => Math.max(0, (posts ?? 0) - 1);
