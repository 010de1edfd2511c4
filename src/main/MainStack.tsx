import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { ROUTE_GROUPS, ROUTE_OPTIONS, RouteScreens } from '@/core/navigation';
import { useDeepLink, useFcmForegroundNotification, useFirebaseDynamicLink } from '@/core/links';
import { Box, FloatingButton } from '@/libs/ui';

import { NotBuiltScreen } from './screens/NotBuiltScreen';

import { LockCurtain } from './LockCurtain';
import { PinOverlay } from './PinOverlay';
import { SCREENS } from './routes';
import { ScreenFrame } from './ScreenFrame';
import { useOnlineReports } from './useOnlineReports';

const MainStack = createNativeStackNavigator<Record<string, object | undefined>>();

const OPTIONS: NativeStackNavigationOptions = { headerShown: false, animation: 'slide_from_right' };

export const MainStackNavigator = ({ isBehindNotice }: { isBehindNotice: boolean }) => {
  useDeepLink();
  useFirebaseDynamicLink();
  useFcmForegroundNotification();
  useOnlineReports();

  return (
    <RouteScreens value={SCREENS}>
      {/* In a frame of its own the button stays below the sheets. */}
      <Box flex={1}>
        <MainStack.Navigator
          initialRouteName="FlashScreen"
          screenOptions={OPTIONS}
          screenLayout={({ children, route }) => (
            <LockCurtain route={route.name}>
              <ScreenFrame waitingText={route.name === 'StockApp' ? 'Loading Stock App...' : undefined}>
                {children}
              </ScreenFrame>
            </LockCurtain>
          )}
        >
          {Object.values(ROUTE_GROUPS)
            .flat()
            .map((name) => (
              <MainStack.Screen
                key={name}
                name={name}
                component={SCREENS[name] ?? NotBuiltScreen}
                options={ROUTE_OPTIONS[name]}
              />
            ))}
        </MainStack.Navigator>
        <FloatingButton />
      </Box>
      {/* On iOS the lock would hide the notice, and who must update may not get past it. */}
      {!isBehindNotice && <PinOverlay />}
    </RouteScreens>
  );
};
