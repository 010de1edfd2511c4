/*
 * Builds the top bar of the feed: the customer's picture leading to their own comments, the title,
 * and two round buttons for chats and notifications. The picture and the unread count are read
 * from the store by small components of their own, so a change in either redraws just that part
 * and not the whole bar.
 */
import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import { ChatCircleDotsIcon } from 'phosphor-react-native/src/icons/ChatCircleDots';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HomeAvatarIcon } from '@/assets/icons/HomeAvatarIcon';
import { useEnabledCommunityFeature } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { getResizedLink } from '@/core/utils';
import { Center, HStack, Image, SCREEN_PADDING_HORIZONTAL, Text, TouchArea } from '@/libs/ui';

/**
 * Used for the picture and the round buttons alike; half of it as the radius turns a 40 by 40 box
 * into a circle.
 */
const SIZE = 40;

const Avatar = () => {
  // A missing user or picture becomes an empty string, so the tests on `link` below have text to
  // work with.
  const avatar = useAppSelector((state) => state.user?.avatar) ?? '';
  const link = getResizedLink(avatar, 150);
  // A link ending in "svg" is replaced by the bundled icon, another non-empty link is loaded as an
  // image, and an empty link leaves the plain circle.
  return (
    <Center
      width={SIZE}
      height={SIZE}
      borderRadius={SIZE / 2}
      overflow="hidden"
      backgroundColor={themeColors.surfacePrimary}
    >
      {link.endsWith('svg') ? <HomeAvatarIcon width={SIZE} height={SIZE} /> : null}
      {link && !link.endsWith('svg') ? <Image source={{ uri: link }} width={SIZE} height={SIZE} /> : null}
    </Center>
  );
};

interface EntryProps {
  id: string;
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The children are placed inside the circle, not beside it, which is what lets `Unread` pin itself
 * to the circle's corner.
 */
const Entry = ({ id, label, onPress, children }: EntryProps) => (
  <TouchArea marginLeft={12} testID={id} spokenLabel={label} onPress={onPress}>
    <Center width={SIZE} height={SIZE} borderRadius={SIZE / 2} backgroundColor={themeColors.surfacePrimary}>
      {children}
    </Center>
  </TouchArea>
);

const Unread = () => {
  const count = useAppSelector((state) => state.discourse.unReadNotifications);
  // Zero draws no badge. A count of 9 is shown as it is and 10 becomes "9+"; the badge has a
  // minimum width instead of a fixed one, so the longer label can widen it.
  if (count <= 0) return null;
  return (
    <Center
      position="absolute"
      top={-4}
      right={-4}
      minWidth={18}
      height={18}
      paddingHorizontal={4}
      borderRadius={9}
      backgroundColor={themeColors.destructive}
    >
      <Text bold size={10} lineHeight={14} color={themeColors.white}>
        {count > 9 ? '9+' : count}
      </Text>
    </Center>
  );
};

/** The ways to the customer's own comments, to the chats, and to what the forum has to tell. */
export const FeedHeader = () => {
  const { t } = useTranslation();
  // The bar draws up to the top edge of the screen, so the safe area is added to its padding: an
  // inset of 47 gives 55. Without it the content would slide under the status bar.
  const { top } = useSafeAreaInsets();
  // Decides which tab the notification centre opens on: index 3 with the community enabled, index
  // 0 without it.
  const { isEnabledCommunity } = useEnabledCommunityFeature();
  return (
    <HStack
      alignItems="center"
      paddingTop={top + 8}
      paddingBottom={8}
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
    >
      <TouchArea
        testID="user-profile-entry"
        spokenLabel={t('comm_user_profile.your_activities')}
        onPress={() => navigate('CommUserProfileScreen')}
      >
        <Avatar />
      </TouchArea>
      <Text bold size={18} lineHeight={26} flex={1} marginLeft={12}>
        {t('comm_news_home.title')}
      </Text>
      <Entry id="chat-entry" label={t('comm_chat_list.title')} onPress={() => navigate('CommChatListScreen')}>
        <ChatCircleDotsIcon size={22} color={themeColors.text100} />
      </Entry>
      <Entry
        id="notification-entry"
        label={t('common.notifications')}
        onPress={() => navigate('NotificationCenterScreen', { tabIndex: isEnabledCommunity ? 3 : 0 })}
      >
        <BellIcon size={22} color={themeColors.text100} />
        <Unread />
      </Entry>
    </HStack>
  );
};
