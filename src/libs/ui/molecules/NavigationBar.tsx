import { useNavigation } from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import { StatusBar, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsPremium } from '@/core/state';
import { colorSet, defaultTheme, themeColors } from '@/core/theme';
import { BackButton } from '../atoms/BackButton';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { NAVBAR_HEIGHT, SCREEN_PADDING_HORIZONTAL } from '../constants/layout';

export interface NavigationBarProps {
  title?: ReactNode;
  /** The back button unless it is given; null leaves the slot empty. */
  left?: ReactNode;
  right?: ReactNode;
  /** Called by the back button in place of going back. */
  onBack?: () => void;
  /** The way back's name in the events of its taps. */
  backId?: string;
  centerTitle?: boolean;
  shadow?: boolean;
  border?: boolean;
  transparent?: boolean;
  /** Lies on what follows it: readers and keyboards meet it first, as eyes do. */
  isOver?: boolean;
  backgroundColor?: string;
  color?: string;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testIDScreen?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
}

const SLOT = 90;
/** What a slot leaves free beside a back button: a long title reaches into it. */
const FREE_IN_SLOT = 30;

const styles = {
  over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  left: { width: SLOT, alignItems: 'flex-start', paddingLeft: 24, height: '100%', justifyContent: 'center' },
  right: { width: SLOT, alignItems: 'flex-end', paddingRight: 24, height: '100%', justifyContent: 'center' },
  center: { flex: 1, height: '100%', justifyContent: 'center' },
  reaching: { marginHorizontal: -FREE_IN_SLOT },
  shadow: {
    shadowOffset: { width: 0, height: 2 },
    shadowColor: defaultTheme.primary100,
    shadowOpacity: 0.1,
    shadowRadius: 4,
  },
  border: { borderBottomWidth: 1, borderBottomColor: colorSet.mono10 },
} satisfies Record<string, ViewStyle>;

interface GoBackProps extends Pick<NavigationBarProps, 'onBack' | 'backId'> {
  color: string;
  id: string;
}

const GoBack = ({ color, onBack, backId, id }: GoBackProps) => {
  const navigation = useNavigation();
  return (
    <BackButton
      color={color}
      onPress={onBack ?? (() => navigation.goBack())}
      tapId={backId}
      testID={`${id}_back.touch_area`}
      iconTestID={`${id}_back_icon.icon`}
    />
  );
};

export const NavigationBar = memo(
  ({
    title,
    left,
    right,
    onBack,
    backId,
    centerTitle = true,
    shadow,
    border,
    transparent,
    isOver,
    backgroundColor = themeColors.background700,
    color = themeColors.text100,
    leftStyle,
    rightStyle,
    style,
    testIDScreen = '',
    onLayout,
  }: NavigationBarProps) => {
    const { top } = useSafeAreaInsets();
    const isPremium = useIsPremium();
    const id = `${testIDScreen}.${centerTitle ? 'center' : 'left'}_nav_bar`;

    const reachesIntoSlots = typeof title === 'string' && left === undefined && !right;
    const leftContent = left === undefined ? <GoBack {...{ color, onBack, backId, id }} /> : left;
    const titleContent =
      typeof title === 'string' ? (
        <Text
          role="heading"
          bold
          size={16}
          lineHeight={24}
          textAlign="center"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          color={color}
          flexShrink={1}
          marginLeft={centerTitle ? undefined : 4}
          testID={`${testIDScreen}.center_nav_bar_title.text`}
        >
          {title}
        </Text>
      ) : (
        title
      );

    const bar = {
      flexDirection: 'row',
      alignItems: 'center',
      height: NAVBAR_HEIGHT + top,
      paddingTop: top,
      backgroundColor: transparent ? 'transparent' : backgroundColor,
      style: [isOver && styles.over, shadow && styles.shadow, border && styles.border, style],
      onLayout,
    } as const;
    const statusBar = <StatusBar barStyle={isPremium ? 'light-content' : 'dark-content'} />;

    if (!centerTitle) {
      return (
        <Box
          {...bar}
          justifyContent="space-between"
          gap={8}
          paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
          testID={`${id}_container.box`}
        >
          {statusBar}
          <Box flexDirection="row" alignItems="center" flexShrink={1} testID={`${id}_left_container.box`}>
            {leftContent}
            {titleContent}
          </Box>
          <Box testID={`${id}_right_container.box`}>{right}</Box>
        </Box>
      );
    }
    return (
      <Box {...bar} width="100%" testID={`${id}_container.view`}>
        {statusBar}
        <Box style={[styles.left, leftStyle]} testID={`${id}_left_container.view`}>
          {leftContent}
        </Box>
        {/* The title stays the same text when a button comes later: whoever is reading it keeps the place. */}
        <Box
          style={[styles.center, reachesIntoSlots && styles.reaching]}
          testID={`${id}_title_container.view`}
        >
          {titleContent}
        </Box>
        <Box style={[styles.right, rightStyle]} testID={`${id}_right_container.view`}>
          {right}
        </Box>
      </Box>
    );
  },
);
