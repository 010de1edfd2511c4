import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HomeAvatarIcon } from '@/assets/icons/HomeAvatarIcon';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { getResizedLink } from '@/core/utils';
import { Box, Center, Image, SCREEN_PADDING_HORIZONTAL, TouchArea } from '@/libs/ui';
import { HeaderText, type HeaderTextHandle } from './HeaderText';
import { NotificationBadge } from './NotificationBadge';

const SIZE = 40;

const Avatar = () => {
  const avatar = useAppSelector((state) => state.user?.avatar);
  // The server draws a picture for customers who have chosen none.
  if (!avatar || avatar.endsWith('svg')) return <HomeAvatarIcon width={SIZE} height={SIZE} />;
  return (
    <Image
      source={{ uri: getResizedLink(avatar, 2 * SIZE) }}
      width={SIZE}
      height={SIZE}
      borderRadius={SIZE / 2}
    />
  );
};

/** The way to the menu and to the notifications; between them the greeting. */
export const HomeHeader = ({ textRef }: { textRef: Ref<HeaderTextHandle> }) => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      paddingTop={top + 8}
      paddingBottom={8}
      minHeight={top + 64}
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
    >
      <TouchArea
        testID="home_screen.header_avatar.touch_area"
        label="menu"
        spokenLabel={t('common.menu')}
        onPress={() => navigate('MenuScreen')}
      >
        <Avatar />
      </TouchArea>
      <Box flex={1} marginHorizontal={12}>
        <HeaderText ref={textRef} testIDScreen="home_screen" />
      </Box>
      <TouchArea
        testID="home_screen.header_notifications.touch_area"
        label="notifications"
        spokenLabel={t('common.notifications')}
        onPress={() => navigate('NotificationCenterScreen')}
      >
        <Center
          width={SIZE}
          height={SIZE}
          borderRadius={SIZE / 2}
          backgroundColor={themeColors.cardBackground}
        >
          <BellIcon size={22} color={themeColors.text100} />
        </Center>
        <NotificationBadge />
      </TouchArea>
    </Box>
  );
};
