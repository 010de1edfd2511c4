import { useCallback, useEffect, useRef, type ComponentRef, type ReactNode, type Ref } from 'react';
import {
  ScrollView,
  type LayoutChangeEvent,
  type LayoutRectangle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';

interface TabLook {
  /** A pill around the title that is filled while its tab is active. */
  roundedWrapper?: boolean;
  tabStyle?: StyleProp<ViewStyle>;
  activeTabStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  activeLabelStyle?: StyleProp<TextStyle>;
}

export interface WTabBarProps extends TabLook {
  /** A route's `id` names its tab in events and tests. */
  navigationState: { index: number; routes: readonly { key: string; title?: string; id?: string }[] };
  setIndex?: (index: number) => void;
  /** A row that scrolls, in place of tabs that share the width. */
  slideTab?: boolean;
  fixedItemWidth?: number;
  style?: StyleProp<ViewStyle>;
  scrollViewStyle?: StyleProp<ViewStyle>;
  scrollViewContainerStyle?: StyleProp<ViewStyle>;
  bottom?: ReactNode;
  testIDScreen?: string;
  /** The row that scrolls. Whoever takes it scrolls it; otherwise it keeps the active tab in sight. */
  ref?: Ref<ComponentRef<typeof ScrollView>>;
}

interface TabProps {
  title?: string;
  isActive: boolean;
  /** One of the tabs over a tab view, and no choice by itself. */
  isInBar?: boolean;
  activeFill: string;
  /** Shares the row's width with the others. */
  isEven?: boolean;
  width?: number;
  look: TabLook;
  disabled?: boolean;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID: string;
}

export const WTab = ({
  title,
  isActive,
  isInBar,
  activeFill,
  isEven,
  width,
  look,
  disabled,
  onPress,
  onLayout,
  testID,
}: TabProps) => {
  const { roundedWrapper = true, tabStyle, activeTabStyle, labelStyle, activeLabelStyle } = look;
  const pill = {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: isActive ? activeFill : themeColors.transparent,
  };
  return (
    <TouchArea
      accessibilityRole={isInBar ? 'tab' : undefined}
      isChosen={isActive}
      testID={testID}
      disabled={disabled}
      label={title}
      style={[isEven && { flex: 1 }, tabStyle, isActive && activeTabStyle, width !== undefined && { width }]}
      onPress={onPress}
      onLayout={onLayout}
    >
      <Box {...(roundedWrapper && pill)}>
        <Text
          semiBold
          textAlign="center"
          numberOfLines={1}
          color={isActive ? themeColors.primary100 : themeColors.wTabBarLabelColor}
          style={[labelStyle, isActive && activeLabelStyle]}
        >
          {title}
        </Text>
      </Box>
    </TouchArea>
  );
};

/** Keeps the active tab in the middle of a row that scrolls, from the start on. */
const useTabInSight = (index: number) => {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const width = useRef(0);
  const tabs = useRef<LayoutRectangle[]>([]);
  const show = useCallback((position: number, animated: boolean) => {
    const tab = tabs.current[position];
    if (!tab || !width.current) return;
    row.current?.scrollTo({ x: Math.max(0, tab.x + (tab.width - width.current) / 2), animated });
  }, []);
  useEffect(() => show(index, true), [index, show]);
  return {
    row,
    measureRow: ({ nativeEvent }: LayoutChangeEvent) => {
      width.current = nativeEvent.layout.width;
      show(index, false);
    },
    measureTab:
      (position: number) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        tabs.current[position] = nativeEvent.layout;
        if (position === index) show(index, false);
      },
  };
};

interface ScrollingRowProps extends WTabBarProps {
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

const ScrollingRow = ({ children, ...props }: ScrollingRowProps) => (
  <ScrollView
    ref={props.ref}
    onLayout={props.onLayout}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={[{ flexGrow: 0 }, props.scrollViewStyle]}
    contentContainerStyle={[{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL }, props.scrollViewContainerStyle]}
  >
    <Box role="tablist" flexDirection="row" style={props.style}>
      {children}
    </Box>
  </ScrollView>
);

/** The tabs over a tab view. */
export const WTabBar = (props: WTabBarProps) => {
  const { navigationState, setIndex, slideTab = false, fixedItemWidth, bottom, testIDScreen = '' } = props;
  const { row, measureRow, measureTab } = useTabInSight(navigationState.index);
  const tabs = navigationState.routes.map(({ key, title, id }, position) => (
    <WTab
      key={key}
      isInBar
      title={title}
      isActive={position === navigationState.index}
      activeFill={slideTab ? themeColors.wTabBarBackgroundColor : themeColors.primary10}
      isEven={!slideTab}
      width={slideTab ? fixedItemWidth : undefined}
      look={props}
      onPress={() => setIndex?.(position)}
      onLayout={slideTab ? measureTab(position) : undefined}
      testID={id ?? `${testIDScreen}.tab_bar_${key}.touch_area`}
    />
  ));
  return (
    <>
      {slideTab ? (
        <ScrollingRow {...props} ref={props.ref ?? row} onLayout={measureRow}>
          {tabs}
        </ScrollingRow>
      ) : (
        <Box
          role="tablist"
          flexDirection="row"
          paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
          style={props.style}
        >
          {tabs}
        </Box>
      )}
      {bottom}
    </>
  );
};
