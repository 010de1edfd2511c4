import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { goBack, navigationRef } from '@/core/navigation';
import { store, updateUserInfo } from '@/core/state';
import { FlashScreen } from './FlashScreen';

jest.mock('../useStartDecision', () => ({ useStartDecision: () => ({ hasFailed: false }) }));

const Stack = createNativeStackNavigator();
const Other = () => null;

const comeBackFrom = async (
  screen: 'GiftReceiveIntroScreen' | 'ForgotPinCodeScreen',
  customer?: { id: string },
) => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['FlashScreen', screen, 'WelcomeScreen'].map((name) => (
          <Stack.Screen key={name} name={name} component={name === 'FlashScreen' ? FlashScreen : Other} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate(screen));
  if (customer) store.dispatch(updateUserInfo(customer));
  await act(async () => goBack());
  return navigationRef.getCurrentRoute()?.name;
};

test('who goes back from what a link has opened comes to the welcome screen', async () => {
  expect(await comeBackFrom('GiftReceiveIntroScreen')).toBe('WelcomeScreen');
});

test('who is signed in and goes back from the recovery of the PIN does not', async () => {
  expect(await comeBackFrom('ForgotPinCodeScreen', { id: 'a' })).toBe('FlashScreen');
});
