import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { goBack, navigate, navigationRef } from '@/core/navigation';
import { FlashScreen } from './FlashScreen';

jest.mock('../useStartDecision', () => ({ useStartDecision: () => ({ hasFailed: false }) }));

const Stack = createNativeStackNavigator();
const Other = () => null;

test('who goes back from what a link has opened comes to the welcome screen', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="FlashScreen" component={FlashScreen} />
        <Stack.Screen name="GiftReceiveIntroScreen" component={Other} />
        <Stack.Screen name="WelcomeScreen" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigate('GiftReceiveIntroScreen', { ids: ['1'], fromDeeplink: true }));
  await act(async () => goBack());
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('WelcomeScreen'));
});
