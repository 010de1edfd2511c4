import { XIcon } from 'phosphor-react-native/src/icons/X';
import { Pressable, StyleSheet, TouchableOpacity } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Center } from '../../molecules/Center';
import { FABMenuItem } from '../../molecules/FABMenuItem';
import { BUTTON_SIZE, MARGIN, TAB_BAR } from './useDrag';
import type { useFloatingButton } from './useFloatingButton';

const SLOP = { top: 20, right: 20, bottom: 20, left: 20 };

type Props = Pick<ReturnType<typeof useFloatingButton>, 'entries' | 'toggleMenu' | 'closeMenu'> & {
  hasUnread: boolean;
};

/** The button's menu over the whole window. It stands where the button starts, wherever that was dragged. */
export const FABMenu = ({ entries, toggleMenu, closeMenu, hasUnread }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box style={StyleSheet.absoluteFill} zIndex={100} backgroundColor={themeColors.mono70}>
      <Pressable style={StyleSheet.absoluteFill} onPress={closeMenu} />
      <Box position="absolute" right={MARGIN} bottom={bottom + TAB_BAR + MARGIN} alignItems="flex-end">
        {entries.map(({ text, icon: Icon, onPress, disabled, isChat }) => (
          <FABMenuItem
            key={text}
            text={text}
            onPress={onPress}
            disabled={disabled}
            isBadge={isChat && hasUnread}
          >
            <Icon color={themeColors.opulentBlue100} />
          </FABMenuItem>
        ))}
        <TouchableOpacity
          testID="floating_button.close.touch_area"
          accessibilityRole="button"
          hitSlop={SLOP}
          onPress={toggleMenu}
        >
          <Center
            width={BUTTON_SIZE}
            height={BUTTON_SIZE}
            borderRadius={BUTTON_SIZE / 2}
            backgroundColor={themeColors.white}
          >
            <XIcon size={20} color={themeColors.primary100} />
          </Center>
        </TouchableOpacity>
      </Box>
    </Box>
  );
};
