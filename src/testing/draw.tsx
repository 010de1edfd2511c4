// Draws a part of the app as it stands on a screen: with the store, a navigator and a phone's edges.
import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { resetPinCode } from '@/core/session';
import { store } from '@/core/state';
import { SheetLayer } from '@/libs/ui/molecules/SheetLayer';
// The app loads these as it starts.
import '@/libs/ui/texts';
import '@/libs/ui/texts/wealth';

// The first press starts the minutes until the app locks: no test run waits for their end.
afterAll(resetPinCode);

export const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};

const Frame = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <SafeAreaProvider initialMetrics={PHONE}>
      <GestureHandlerRootView>
        <NavigationContainer>
          <SheetLayer>{children}</SheetLayer>
        </NavigationContainer>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  </Provider>
);

export const draw = (part: ReactElement) => render(part, { wrapper: Frame });
