/*
 * Mounts the hook in a real navigation container whose screens are empty, moves between them and
 * compares the store and the recorded tracking calls. The hook sets the button's mode at once but
 * leaves the log and the screen names to a timer, so the checks of those wait.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigate, navigationRef } from '@/core/navigation';
import { FABMode, store } from '@/core/state';
import { recordedCalls } from '@/platform/recorded-calls';
import { nextTurn } from '@/testing/turns';
import { loadScreens } from './screens';
import { useScreenChanges } from './useScreenChanges';

const Stack = createNativeStackNavigator();
const Empty = () => null;

const App = () => {
  const { onReady, onStateChange } = useScreenChanges();
  return (
    <NavigationContainer ref={navigationRef} onReady={onReady} onStateChange={onStateChange}>
      <Stack.Navigator>
        {['FlashScreen', 'MenuScreen', 'STOrderDetail', 'HomeTabBar'].map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
};

test('each change of screen is logged and kept, the first screen and a change of parameters are not', async () => {
  await loadScreens();
  await render(
    <Provider store={store}>
      <App />
    </Provider>,
  );
  const screens = () => {
    const { previousScreen, currentScreen } = store.getState().navigator;
    return [previousScreen, currentScreen];
  };
  const logged = () =>
    recordedCalls.filter(({ values }) => JSON.stringify(values).includes('MenuScreen')).length;
  // Gives a timer the chance to run, so that the empty names show that onReady set none.
  await nextTurn();
  expect(screens()).toEqual(['', '']);

  await act(() => {
    navigate('MenuScreen');
  });
  await waitFor(() => expect(screens()).toEqual(['FlashScreen', 'MenuScreen']));
  await waitFor(() => expect(logged()).toBeGreaterThan(0));
  const once = logged();
  // New parameters change the navigation state too, but the name is the same, so onStateChange
  // returns before it sets its timer.
  await act(() => navigationRef.setParams({ tab: 'other' }));
  await nextTurn();
  expect([logged(), ...screens()]).toEqual([once, 'FlashScreen', 'MenuScreen']);

  await act(() => (navigate as (name: string) => void)('STOrderDetail'));
  // Needs no waiting: the mode is dispatched in onStateChange itself.
  expect(store.getState().fab.mode).toBe(FABMode.st_full);
  await waitFor(() => expect(screens()).toEqual(['MenuScreen', 'STOrderDetail']));

  // The tabs' own code is not there yet.
  await act(() => navigate('HomeScreen'));
  // The focused route is HomeTabBar, for which focusedScreen gives the screen named in its
  // parameters, or HomeScreen when there is none.
  await waitFor(() => expect(screens()).toEqual(['STOrderDetail', 'HomeScreen']));
});
