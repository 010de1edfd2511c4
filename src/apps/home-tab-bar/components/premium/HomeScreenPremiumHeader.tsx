import { useState, type Ref } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BellPremiumIcon } from '@/assets/icons/BellPremiumIcon';
import { DrawerPremiumIcon } from '@/assets/icons/DrawerPremiumIcon';
import { HomeHeaderBackground } from '@/assets/images/HomeHeaderBackground';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { Box, Image, SCREEN_PADDING_HORIZONTAL, TouchArea } from '@/libs/ui';
import type { HeaderTextHandle } from '../header/HeaderText';
import { NotificationBadge } from '../header/NotificationBadge';
import { HomeScreenPremiumHeaderText } from './HomeScreenPremiumHeaderText';

const handleAvatarPress = () => navigate('MenuScreen');
const handleNotificationsPress = () => navigate('NotificationCenterScreen');

/** The configured picture; our own while there is none, or when it can't be loaded. */
const Background = () => {
  const { data } = useSubscriberDocument<{ home_premium_background: string }>(DocumentPath.remote_images);
  const configured = data.home_premium_background;
  const [failed, setFailed] = useState<string>();
  const picture = configured === failed ? undefined : configured;
  const onBgImageError = () => setFailed(configured);
  return (
    <Box style={StyleSheet.absoluteFill}>
      {picture ? (
        <Image source={{ uri: picture }} width="100%" height="100%" onError={onBgImageError} />
      ) : (
        <HomeHeaderBackground />
      )}
    </Box>
  );
};

const useScrollStyles = (scroll: SharedValue<number>) => ({
  row: useAnimatedStyle(() => ({ height: interpolate(scroll.get(), [0, 140], [115, 90], 'clamp') })),
  button: useAnimatedStyle(() => {
    const size = interpolate(scroll.get(), [0, 140], [44, 32], 'clamp');
    return { width: size, height: size };
  }),
  bell: useAnimatedStyle(() => {
    const size = interpolate(scroll.get(), [0, 140], [44, 30], 'clamp');
    return { width: size, height: size };
  }),
  // The text changes at 120, while nobody sees it.
  text: useAnimatedStyle(() => ({
    height: interpolate(scroll.get(), [0, 140], [44, 32], 'clamp'),
    opacity: interpolate(scroll.get(), [0, 120, 250], [1, 0, 1], 'clamp'),
  })),
});

interface HomeScreenPremiumHeaderProps {
  /** How far the content has been scrolled. */
  scroll: SharedValue<number>;
  headerRef: Ref<HeaderTextHandle>;
}

/** Shrinks while the content scrolls. */
export const HomeScreenPremiumHeader = ({ scroll, headerRef }: HomeScreenPremiumHeaderProps) => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const motion = useScrollStyles(scroll);
  return (
    <Box paddingTop={top + 16}>
      <StatusBar barStyle="light-content" />
      <Background />
      <Animated.View style={[styles.row, motion.row]}>
        <TouchArea
          testID="home_screen.header_menu.touch_area"
          label="menu"
          spokenLabel={t('common.menu')}
          onPress={handleAvatarPress}
        >
          <Animated.View style={motion.button}>
            <DrawerPremiumIcon width="100%" height="100%" />
          </Animated.View>
        </TouchArea>
        <Animated.View style={[styles.text, motion.text]}>
          <HomeScreenPremiumHeaderText ref={headerRef} />
        </Animated.View>
        <TouchArea
          testID="home_screen.header_notifications.touch_area"
          label="notifications"
          spokenLabel={t('common.notifications')}
          onPress={handleNotificationsPress}
        >
          <Animated.View style={[styles.center, motion.button]}>
            <Animated.View style={motion.bell}>
              <BellPremiumIcon width="100%" height="100%" />
            </Animated.View>
          </Animated.View>
          <NotificationBadge />
        </TouchArea>
      </Animated.View>
    </Box>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: SCREEN_PADDING_HORIZONTAL },
  text: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  center: { alignItems: 'center', justifyContent: 'center' },
});
