/*
 * Opens the app at FlashScreen with a mocked wallet check and a test backend, and compares the
 * stack of open screens that results. The store outlives a test, so the customer, the lock and the
 * connection are set anew before each; without a connection the hook decides nothing. The cases
 * steer the decision through what the wallet, the launch link, the secure store and the server
 * answer, some of them late. A decision passes through several promises, so the checks wait for
 * the screens or let the backend settle.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { saveStorage, STORAGE_USER_ID } from '@/core/config';
import { FIREBASE_DOMAIN } from '@/core/links';
import { navigate } from '@/core/navigation';
import { checkZLPUserLogged } from '@/core/session';
import { forgetCustomer, setIsConnected, setIsFirstVerifyPincode, store, updateUserInfo } from '@/core/state';
import { lock, unlock } from '@/core/state/slices/pinCode';
import { analytics } from '@/platform/analytics';
import { appLinks } from '@/platform/app-links';
import { secureStore } from '@/platform/secure-store';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../backend/index';
import { FlashScreen } from './screens/FlashScreen';

// Only the wallet check is replaced; the rest of the session code runs as it is. By default nobody
// is in the wallet.
jest.mock('@/core/session', () => ({
  ...jest.requireActual('@/core/session'),
  checkZLPUserLogged: jest.fn(async () => false),
}));

const start = () =>
  openApp({
    routes: { FlashScreen },
    open: [['FlashScreen']],
    others: [
      'WelcomeScreen',
      'SignInScreen',
      'GiftReceiveIntroScreen',
      'HomeTabBar',
      'PendingPaymentListingScreen',
      'ZLPHomeScreen',
    ],
  });

let backend: ReturnType<typeof connectBackend>;
beforeEach(() => {
  backend = connectBackend();
  store.dispatch(forgetCustomer());
  store.dispatch(unlock());
  store.dispatch(setIsConnected(true));
});
// Stands here rather than at the end of the test that fakes the clock, so that a failure there
// leaves no fake timers to the next one.
afterEach(() => jest.useRealTimers());

test('a gift whose link is found late is shown at once', async () => {
  const whole = Promise.withResolvers<{ url: string; utmParameters: Record<string, string> }>();
  jest.spyOn(appLinks, 'getLaunchUrl').mockResolvedValueOnce(`${FIREBASE_DOMAIN}/AbC1`);
  jest.spyOn(appLinks, 'resolve').mockReturnValue(whole.promise);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  await start();
  // Passes the 2000 ms that the decision waits for a link. The guest is led on without one, while
  // the search goes on.
  await act(() => jest.advanceTimersByTimeAsync(2500));
  expect(openScreens()).toEqual(['FlashScreen', 'WelcomeScreen']);
  await act(async () => whole.resolve({ url: `${FIREBASE_DOMAIN}/gift-sa/g1`, utmParameters: {} }));
  expect(openScreens()).toEqual(['FlashScreen', 'WelcomeScreen', 'GiftReceiveIntroScreen']);
});

test('a connection that returns takes nobody out of a sign-in', async () => {
  await start();
  await waitFor(() => expect(openScreens()).toEqual(['FlashScreen', 'WelcomeScreen']));
  const wallet = Promise.withResolvers<boolean>();
  // Holds the second decision at its wallet check, so that the customer can move on in the middle
  // of it.
  jest.mocked(checkZLPUserLogged).mockReturnValueOnce(wallet.promise);
  await act(() => void store.dispatch(setIsConnected(false)));
  await act(() => void store.dispatch(setIsConnected(true)));
  await act(() => navigate('SignInScreen'));
  // The decision began on WelcomeScreen, so it asks mayDecide again after this answer.
  // SignInScreen is not among the screens it may leave, and it ends there.
  wallet.resolve(false);
  await act(() => settled(backend));
  expect(openScreens()).toEqual(['FlashScreen', 'WelcomeScreen', 'SignInScreen']);
});

test('a silent wallet holds nobody on the first screen', async () => {
  // Undefined counts like false here: the decision goes on to the link and the stored session.
  jest.mocked(checkZLPUserLogged).mockResolvedValueOnce(undefined);
  await start();
  await waitFor(() => expect(openScreens()).toEqual(['FlashScreen', 'WelcomeScreen']));
});

test('a wallet that answers late opens its home, unless the customer has gone on', async () => {
  const checkWallet = jest.mocked(checkZLPUserLogged);
  const lateHome = async (meanwhile?: () => void) => {
    checkWallet.mockResolvedValueOnce(undefined);
    await start();
    await waitFor(() => expect(openScreens()).toEqual(['FlashScreen', 'WelcomeScreen']));
    // The argument is the hook's retry: calling it raises the attempt, which runs the effect
    // again.
    const [onLate] = checkWallet.mock.lastCall!;
    // Meant for the decision that the late answer starts. After a move to SignInScreen none
    // starts, and this value stays queued.
    checkWallet.mockResolvedValueOnce(true);
    await act(async () => meanwhile?.());
    await act(async () => onLate!());
    await act(() => settled(backend));
    // The reset drops a value left in the queue, which the next run would otherwise take as its
    // first answer, and then the default is put back.
    checkWallet.mockReset().mockResolvedValue(false);
    return openScreens();
  };
  expect(await lateHome(() => navigate('SignInScreen'))).toEqual([
    'FlashScreen',
    'WelcomeScreen',
    'SignInScreen',
  ]);
  expect(await lateHome()).toEqual(['ZLPHomeScreen']);
});

test('a phone that can’t read its secrets leads to the welcome screen', async () => {
  // The failed read counts as no stored session, so the customer goes on as a guest instead of
  // seeing an error.
  const read = jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('no such luck'));
  await start();
  await waitFor(() => expect(openScreens()).toEqual(['FlashScreen', 'WelcomeScreen']));
  read.mockRestore();
});

test('a phone that a push has started behind its lock waits for the customer, and finds the session', async () => {
  await signInAs('invested');
  await saveStorage(STORAGE_USER_ID, seededCustomers.invested.id);
  // Only the store forgets the customer; the stored user id remains for the decision to find.
  store.dispatch(forgetCustomer());
  const { currentState } = AppState;
  Object.assign(AppState, { currentState: 'background' });
  const listen = jest.spyOn(AppState, 'addEventListener');
  // While the app is away, this failure makes the decision wait until the app is in front.
  const read = jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('locked'));
  await start();
  await act(() => settled(backend));
  expect(openScreens()).toEqual(['FlashScreen']);

  Object.assign(AppState, { currentState });
  read.mockRestore();
  // Ends the wait. The secrets can be read by now, so the session is found and resumed.
  await act(() => listen.mock.calls.forEach(([, tell]) => tell('active')));
  await waitFor(() => expect(store.getState().user?.id).toBe(seededCustomers.invested.id));
  expect(openScreens()).not.toContain('WelcomeScreen');
});

test('a server that refuses the customer’s record says why, and a retry counts as no other opening', async () => {
  await signInAs('invested');
  await saveStorage(STORAGE_USER_ID, seededCustomers.invested.id);
  store.dispatch(forgetCustomer());
  // The session is found and its tokens are renewed, but the query for the customer fails, which
  // keeps the app on its first screen with the server's message.
  backend.control.faults.add({ kind: 'refusing', operation: 'me', message: 'Account is being checked' });
  const log = jest.spyOn(analytics, 'logEvent');
  await start();
  await screen.findByText('Account is being checked');
  const asked = backend.sent.length;
  await fireEvent.press(screen.getByText('Thử lại'));
  await waitFor(() => expect(backend.sent.length).toBeGreaterThan(asked));
  // The retry raises the attempt, and a decision with a raised attempt skips logOpenApp.
  expect(log.mock.calls.filter(([name]) => name === 'open_app')).toHaveLength(1);
});

/**
 * With a user id in the store mayDecide is false, so the hook leaves the screens alone.
 */
const beIn = () => {
  store.dispatch(updateUserInfo({ id: 'a', phone: '0901234500', verified_phone: true, has_pin_code: true }));
  store.dispatch(setIsFirstVerifyPincode(false));
};

test.each([
  ['unlocked', () => undefined],
  ['locked', lock],
])('whose phone begins the screens anew is at home: %s', async (_, change) => {
  beIn();
  // The unlocked case returns no action, as beforeEach has already unlocked the store.
  const action = change();
  if (action) store.dispatch(action);
  await start();
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
});

test('a link for which the phone begins the screens anew opens above the home', async () => {
  beIn();
  jest.spyOn(appLinks, 'getLaunchUrl').mockResolvedValueOnce('tamberlow://pending-payment');
  await start();
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'PendingPaymentListingScreen']));
});
