import { XIcon } from 'phosphor-react-native/src/icons/X';
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackHandler } from '@/core/hooks';
import { setIsMenuOpen, useAppDispatch } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { ONLY_TOUCHED } from '../../atoms/onlyTouched';
import { MARGIN, TAB_BAR } from '../../constants/floatingButton';
import { DialogFrame } from '../../molecules/DialogFrame';
import { FABMenuItem } from '../../molecules/FABMenuItem';
import { RoundButton } from './RoundButton';
import type { useFloatingButton } from './useFloatingButton';

type Props = Pick<ReturnType<typeof useFloatingButton>, 'entries' | 'toggleMenu' | 'closeMenu'> & {
  hasUnread: boolean;
};

/** The button's menu over the whole window. It stands where the button starts, wherever that was dragged. */
export const FABMenu = ({ entries, toggleMenu, closeMenu, hasUnread }: Props) => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  useBackHandler(closeMenu);
  useEffect(() => {
    dispatch(setIsMenuOpen(true));
    return () => void dispatch(setIsMenuOpen(false));
  }, [dispatch]);
  return (
    <DialogFrame
      role="dialog"
      aria-modal
      onEscape={closeMenu}
      style={[styles.window, { backgroundColor: themeColors.mono70 }]}
    >
      <Pressable {...ONLY_TOUCHED} style={StyleSheet.absoluteFill} onPress={closeMenu} />
      <Box position="absolute" right={MARGIN} bottom={bottom + TAB_BAR + MARGIN} alignItems="flex-end">
        {entries.map(({ text, icon: Icon, onPress, disabled, isChat }) => (
          <FABMenuItem
            key={text}
            text={text}
            onPress={onPress}
            disabled={disabled}
            isBadge={isChat && hasUnread}
          >
            <Icon color={themeColors.iconInSecondaryWhite} />
          </FABMenuItem>
        ))}
        <RoundButton
          testID="floating_button.close.touch_area"
          spokenLabel={t('common.close')}
          backgroundColor={themeColors.white}
          onPress={toggleMenu}
        >
          <XIcon size={20} color={themeColors.primary100} />
        </RoundButton>
      </Box>
    </DialogFrame>
  );
};

const styles = StyleSheet.create({ window: { ...StyleSheet.absoluteFill, zIndex: 100 } });
