import { ChatCircleDotsIcon } from 'phosphor-react-native/src/icons/ChatCircleDots';
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import { QuestionMarkIcon } from 'phosphor-react-native/src/icons/QuestionMark';
import { Suspense } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { FABMode, useAppSelector, useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { FloatingButtonProps } from '.';
import { Button } from '../../atoms/Button';
import { UnreadDot } from '../../atoms/UnreadDot';
import { BUTTON_SIZE, UPRIGHT_SLOP } from '../../constants/floatingButton';
import { FABMenu } from './FABMenu';
import { RoundButton } from './RoundButton';
import { useDrag } from './useDrag';
import { useFloatingButton } from './useFloatingButton';

const SHADOW = {
  elevation: 2,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.25,
  shadowRadius: 3.84,
};

interface SignedButtonProps {
  /** Of the sign on the button. */
  sign: AnimatedStyle<ViewStyle>;
  onPress: () => void;
}

const ChatButton = ({ sign, onPress }: SignedButtonProps) => {
  const { t } = useTranslation();
  return (
    <Button
      accessibilityLabel="floating_chat"
      spokenLabel={t('fab.open_chat_label')}
      width={BUTTON_SIZE}
      minHeight={BUTTON_SIZE}
      borderRadius={BUTTON_SIZE / 2}
      label=""
      leftLabel={
        <Animated.View style={sign}>
          <ChatCircleDotsIcon size={24} color={themeColors.iconInButton} />
        </Animated.View>
      }
      onPress={onPress}
    />
  );
};

const MenuButton = ({ mode, sign, onPress }: SignedButtonProps & { mode: FABMode }) => {
  const { t } = useTranslation();
  const Icon = mode === FABMode.default ? QuestionMarkIcon : PlusIcon;
  return (
    <RoundButton
      testID="floating_button.open.touch_area"
      spokenLabel={t('fab.menu')}
      backgroundColor={themeColors.primary100}
      onPress={onPress}
      hitSlop={UPRIGHT_SLOP}
      {...SHADOW}
    >
      <Animated.View style={sign}>
        <Icon weight="bold" size={20} color={themeColors.iconInButton} />
      </Animated.View>
    </RoundButton>
  );
};

/** The button where the customer has put it, its menu, or the stock section's. */
export const MovableButton = ({ OrderMenu }: FloatingButtonProps) => {
  const isPremium = useIsPremium();
  const hasUnread = useAppSelector((state) => state.freshchat.unreadCount > 0);
  const isScrolling = useAppSelector((state) => state.fab.scrolling);
  const { mode, isMenuOpen, orderMenu, entries, startChat, toggleMenu, closeMenu } = useFloatingButton();
  const { pan, style, sign, corner } = useDrag({ isShown: mode !== FABMode.invisible });

  if (mode === FABMode.invisible) return null;
  if (orderMenu && OrderMenu) {
    return (
      <Suspense>
        <OrderMenu {...orderMenu} />
      </Suspense>
    );
  }
  if (isMenuOpen) {
    return <FABMenu entries={entries} toggleMenu={toggleMenu} closeMenu={closeMenu} hasUnread={hasUnread} />;
  }
  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={[styles.button, { opacity: isScrolling ? 0.4 : 1 }, style]}>
        {isPremium ? (
          <ChatButton sign={sign} onPress={startChat} />
        ) : (
          <MenuButton mode={mode} sign={sign} onPress={toggleMenu} />
        )}
        {hasUnread && (
          <Animated.View style={[styles.corner, corner]}>
            <UnreadDot borderColor={themeColors.inputBorder} />
          </Animated.View>
        )}
      </Animated.View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, left: 0, zIndex: 100 },
  corner: { position: 'absolute', top: 0, right: 0 },
});
