/*
 * Moves the app between states by calling the listeners that the hook has registered on AppState,
 * and reads the reports back from the requests that reached the test backend.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { useOnlineReports } from './useOnlineReports';

test('a customer who may need help is reported once for each coming and going', async () => {
  const { sent } = connectBackend();
  await signInAs('verified');
  store.dispatch(forgetCustomer());
  const reports = () =>
    sent.flatMap(({ body }) =>
      body.includes('update_online_status') ? JSON.parse(body).variables.status : [],
    );
  // Has to be in place before the hook renders, or its listener would not be among the recorded
  // calls.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const move = (state: AppStateStatus) => act(() => listen.mock.calls.forEach(([, tell]) => tell(state)));
  const signIn = (status: string) => act(() => void store.dispatch(updateUserInfo({ id: 'a', status })));

  await renderHook(useOnlineReports, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await move('active');
  await signIn('invested');
  await move('background');
  await move('active');
  expect(reports()).toEqual([]);

  await signIn('verified');
  // Signing in while active gives the first ONLINE. 'inactive' gives OFFLINE, 'background' is
  // still away and adds nothing, and 'active' gives the second ONLINE.
  for (const state of ['inactive', 'background', 'active'] as const) await move(state);
  await waitFor(() => expect(reports()).toEqual(['ONLINE', 'OFFLINE', 'ONLINE']));
});
