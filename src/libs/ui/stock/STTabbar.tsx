import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';
import { Center } from '../molecules/Center';
import { WTab, WTabBar } from '../wealth/selectors/WTabBar';
import type { ReactNode } from 'react';

export interface STTabbarProps {
  /** The titles are texts' keys, or texts of a server. */
  routes: readonly { key: string; title: string }[];
  currentIndex: number;
  onPress: (index: number) => void;
  scrollable?: boolean;
  /** Leaves a margin before the first of the tabs that scroll. */
  marginFirstItem?: boolean;
  tabbarItemTextStyle?: StyleProp<TextStyle>;
  barStyle?: StyleProp<ViewStyle>;
}

const tabId = (title: string) => `st_tab_${title}`;

/** The pills over the tabs of a stock screen. */
export const STTabbar = ({
  routes,
  currentIndex,
  onPress,
  scrollable,
  marginFirstItem = true,
  tabbarItemTextStyle,
  barStyle,
}: STTabbarProps) => {
  const { tx } = useTranslation();
  return (
    <Box paddingBottom={16}>
      <WTabBar
        navigationState={{
          index: currentIndex,
          routes: routes.map(({ key, title }) => ({ key, title: tx(title), id: tabId(title) })),
        }}
        setIndex={onPress}
        slideTab={scrollable}
        labelStyle={[{ color: themeColors.text100 }, tabbarItemTextStyle]}
        activeLabelStyle={{ color: themeColors.primary100 }}
        scrollViewContainerStyle={{
          paddingLeft: marginFirstItem ? SCREEN_PADDING_HORIZONTAL : 0,
          paddingRight: SCREEN_PADDING_HORIZONTAL,
        }}
        style={barStyle}
      />
    </Box>
  );
};

export interface STTabbarItemProps {
  /** A text's key. */
  label: string;
  isSelected?: boolean;
  isDisabled?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/** One such pill by itself. */
export const STTabbarItem = ({ label, isSelected, isDisabled, labelStyle, onPress }: STTabbarItemProps) => {
  const { tx } = useTranslation();
  return (
    <WTab
      title={tx(label)}
      isActive={!!isSelected}
      disabled={isDisabled}
      activeFill={themeColors.primary10}
      look={{
        labelStyle: [{ color: isSelected ? themeColors.primary100 : themeColors.text100 }, labelStyle],
      }}
      testID={tabId(label)}
      onPress={onPress}
    />
  );
};

/** The ground of an icon in the section's own tab bar. */
export const STTabbarButton = ({ focused, children }: { focused?: boolean; children: ReactNode }) => (
  <Center
    width={40}
    height={40}
    borderRadius={20}
    backgroundColor={focused ? themeColors.surfacePrimary : themeColors.transparent}
  >
    {children}
  </Center>
);
