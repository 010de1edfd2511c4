import { createBottomTabNavigator, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { ClockCounterClockwiseIcon } from 'phosphor-react-native/src/icons/ClockCounterClockwise';
import { MagnifyingGlassIcon } from 'phosphor-react-native/src/icons/MagnifyingGlass';
import { WalletIcon } from 'phosphor-react-native/src/icons/Wallet';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useVisits } from '@/core/hooks';
import { useRouteScreen } from '@/core/navigation';
import { store, useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { STTabbarButton, TabPage } from '@/libs/ui';
import { useCheckHasNewNotification } from '../../api/notifications';
import { STDiscoveryScreen } from '../STDiscoveryScreen';

const Tab = createBottomTabNavigator();

const BAR_HEIGHT = 56;

const withIcon =
  (Icon: typeof WalletIcon): BottomTabNavigationOptions['tabBarIcon'] =>
  ({ focused }) => (
    <STTabbarButton focused={focused}>
      <Icon size={24} color={focused ? themeColors.primary100 : themeColors.text100} />
    </STTabbarButton>
  );

const PORTFOLIO = withIcon(WalletIcon);
const DISCOVERY = withIcon(MagnifyingGlassIcon);
const HISTORY = withIcon(ClockCounterClockwiseIcon);

/** The frame of the stock section: what the customer holds, what there is to buy, and what has happened. */
export const StockTabNavigator = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const logEvent = useLogEvent();
  const { checkHasNewNotification } = useCheckHasNewNotification();
  const STPortfolioScreen = useRouteScreen('STPortfolioScreen');
  const STHistoryScreen = useRouteScreen('STHistoryScreen');
  // Colours follow the look.
  useIsPremium();
  useVisits(checkHasNewNotification);

  const visits = (event: string) => ({
    tabPress: () => logEvent(event, { status: store.getState().user?.status || 'registered' }),
  });
  return (
    <Tab.Navigator
      backBehavior="none"
      initialRouteName="STPortfolioScreen"
      screenLayout={({ children }) => <TabPage>{children}</TabPage>}
      screenOptions={{
        headerShown: false,
        tabBarShowLabel: false,
        tabBarIconStyle: { width: 40, height: 40 },
        tabBarStyle: {
          height: BAR_HEIGHT + bottom,
          paddingTop: 4,
          paddingBottom: bottom,
          backgroundColor: themeColors.background700,
          borderTopColor: themeColors.borderBottomTabBar,
        },
      }}
    >
      <Tab.Screen
        name="STPortfolioScreen"
        component={STPortfolioScreen}
        listeners={visits('stock_visit_portfolio_page')}
        options={{ tabBarIcon: PORTFOLIO, tabBarAccessibilityLabel: t('stock.tabs.portfolio') }}
      />
      <Tab.Screen
        name="STDiscoveryScreen"
        component={STDiscoveryScreen}
        listeners={visits('stock_visit_discovery_page')}
        options={{ tabBarIcon: DISCOVERY, tabBarAccessibilityLabel: t('stock.tabs.discovery') }}
      />
      <Tab.Screen
        name="STHistoryScreen"
        component={STHistoryScreen}
        options={{ tabBarIcon: HISTORY, tabBarAccessibilityLabel: t('stock.tabs.history') }}
      />
    </Tab.Navigator>
  );
};
