import { createBottomTabNavigator, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { ChatsCircleIcon } from 'phosphor-react-native/src/icons/ChatsCircle';
import { GiftIcon } from 'phosphor-react-native/src/icons/Gift';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FontIcon } from '@/assets/icons/FontIcon';
import { InvestSolidIcon } from '@/assets/icons/InvestSolidIcon';
import { PortfolioIcon } from '@/assets/icons/PortfolioIcon';
import { PortfolioSolidIcon } from '@/assets/icons/PortfolioSolidIcon';
import { useEnabledCommunityFeature } from '@/core/hooks';
import { useRouteScreen } from '@/core/navigation';
import { useIsPremium } from '@/core/state';
import { themeColors } from '@/core/theme';
import { Box, TabPage, useKeptClear } from '@/libs/ui';
import { HomeScreen } from '../HomeScreen';
import { PortfolioScreen } from '../PortfolioScreen';
import { TabBarLabel } from './TabBarLabel';

const BAR_HEIGHT = 56;

const Bar = () => <Box ref={useKeptClear()} style={StyleSheet.absoluteFill} />;

const Tab = createBottomTabNavigator();

interface Focus {
  focused: boolean;
}

const colorOf = ({ focused }: Focus) => (focused ? themeColors.primary100 : themeColors.text40);

const home: BottomTabNavigationOptions = {
  tabBarIcon: (focus) => <InvestSolidIcon fill={colorOf(focus)} testID="main_screen.home_tab_invest.icon" />,
  tabBarLabel: (focus) => (
    <TabBarLabel text="bottom_tab.invest" color={colorOf(focus)} testID="main_screen.home_tab_invest.text" />
  ),
};

const portfolio: BottomTabNavigationOptions = {
  tabBarIcon: (focus) => {
    const Icon = focus.focused ? PortfolioSolidIcon : PortfolioIcon;
    return <Icon fill={colorOf(focus)} testID="main_screen.home_tab_portfolio.icon" />;
  },
  tabBarLabel: (focus) => (
    <TabBarLabel
      text="bottom_tab.portfolio"
      color={colorOf(focus)}
      testID="main_screen.home_tab_portfolio.text"
    />
  ),
};

const referral: BottomTabNavigationOptions = {
  tabBarIcon: (focus) => <FontIcon icon={GiftIcon} weight="solid" size={20} color={colorOf(focus)} />,
  tabBarLabel: (focus) => (
    <TabBarLabel
      text="bottom_tab.referral"
      color={colorOf(focus)}
      testID="main_screen.home_tab_referral.text"
    />
  ),
};

const community: BottomTabNavigationOptions = {
  tabBarIcon: (focus) => <FontIcon icon={ChatsCircleIcon} weight="solid" size={20} color={colorOf(focus)} />,
  tabBarLabel: (focus) => (
    <TabBarLabel
      text="bottom_tab.community"
      color={colorOf(focus)}
      testID="main_screen.home_tab_community.text"
    />
  ),
};

/**
 * Where a signed-in customer lives: the home, what the customer holds, the invitation of friends, and the community
 * while there is one.
 */
export const HomeTabBar = () => {
  const { bottom } = useSafeAreaInsets();
  const ReferralScreen = useRouteScreen('ReferralScreen');
  const CommFeedScreen = useRouteScreen('CommFeedScreen');
  const { isEnabledCommunity } = useEnabledCommunityFeature();
  // Colours follow the look.
  useIsPremium();

  return (
    <Tab.Navigator
      initialRouteName="HomeScreen"
      screenLayout={({ children }) => <TabPage>{children}</TabPage>}
      screenOptions={{
        headerShown: false,
        tabBarBackground: Bar,
        tabBarStyle: {
          height: BAR_HEIGHT + bottom,
          paddingBottom: bottom + 4,
          backgroundColor: themeColors.background700,
          borderTopWidth: 1,
          borderTopColor: themeColors.borderBottomTabBar,
          shadowColor: themeColors.generalShadowColor,
          shadowOffset: { width: 0, height: -2 },
          shadowOpacity: 0.04,
          shadowRadius: 8,
          elevation: 4,
        },
      }}
    >
      <Tab.Screen name="HomeScreen" component={HomeScreen} options={home} />
      <Tab.Screen name="PortfolioScreen" component={PortfolioScreen} options={portfolio} />
      <Tab.Screen
        name="ReferralScreen"
        component={ReferralScreen}
        initialParams={{ noBackButton: true }}
        options={referral}
      />
      {isEnabledCommunity ? (
        <Tab.Screen name="CommFeedScreen" component={CommFeedScreen} options={community} />
      ) : null}
    </Tab.Navigator>
  );
};
