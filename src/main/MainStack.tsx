import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { memo, useEffect, useMemo } from 'react';
import { usePreload } from '@/core/hooks';
import { EachSubject, HOLDERS, RouteScreens, type RouteName } from '@/core/navigation';
import { useDeepLink, useFcmForegroundNotification, useFirebaseDynamicLink } from '@/core/links';
import { useAppSelector } from '@/core/state';
import { Box, FloatingButton } from '@/libs/ui';
import { covered } from '@/platform/dialogs';
import { LockCurtain } from './LockCurtain';
import { PinOverlay } from './PinOverlay';
import { ScreenFrame } from './ScreenFrame';
import { loadScreens, openWaiting, useScreens } from './screens';
import { useOnlineReports } from './useOnlineReports';

const MainStack = createNativeStackNavigator<Record<string, object | undefined>>();

const OPTIONS: NativeStackNavigationOptions = { headerShown: false, animation: 'slide_from_right' };

/** Several hundred routes: the navigator goes through them only when the customer moves on. */
const Screens = memo(() => {
  const { screens } = useScreens();
  useEffect(openWaiting, [screens]);
  return (
    <MainStack.Navigator
      initialRouteName="FlashScreen"
      screenOptions={OPTIONS}
      screenLayout={({ children, route }) => (
        <LockCurtain route={route.name}>
          <EachSubject names={screens[route.name as RouteName]?.subject} params={route.params}>
            <ScreenFrame route={route.name}>{children}</ScreenFrame>
          </EachSubject>
        </LockCurtain>
      )}
    >
      {Object.entries(screens)
        .filter(([name]) => !(name in HOLDERS))
        .map(([name, screen]) => (
          <MainStack.Screen key={name} name={name} component={screen} options={screen.options} />
        ))}
    </MainStack.Navigator>
  );
});

export const MainStackNavigator = ({ isBehindNotice }: { isBehindNotice: boolean }) => {
  useDeepLink();
  useFirebaseDynamicLink();
  useFcmForegroundNotification();
  useOnlineReports();
  usePreload(loadScreens);
  const isUnderMenu = useAppSelector((state) => state.fab.isMenuOpen);
  const { screens, parts } = useScreens();
  const all = useMemo(() => ({ ...screens, ...parts }), [screens, parts]);

  return (
    <RouteScreens value={all}>
      {/* In a frame of its own the button stays below the sheets. */}
      <Box flex={1}>
        <Box flex={1} {...covered(isUnderMenu)}>
          <Screens />
        </Box>
        <FloatingButton OrderMenu={parts.STFABMenu} />
      </Box>
      {/* On iOS the lock would hide the notice, and whoever must update may not get past it. */}
      {!isBehindNotice && <PinOverlay />}
    </RouteScreens>
  );
};
