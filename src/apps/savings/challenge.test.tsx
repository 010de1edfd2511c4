/*
 * Tests the savings challenge through the opened app against the test backend. Each test starts
 * from a fresh customer, answers on the screen, and then compares what is shown with what the
 * backend and the store have recorded.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { seededCustomers } from '../../../backend/index';
import { loadSavingProducts } from '@/core/savings';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { toastConfig } from '@/libs/ui';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { savingsRoutes } from './routes';
import './screens/SavingsChallengeScreen';

let backend: ReturnType<typeof connectBackend>;

/**
 * The backend has to be connected before signing in. The user's fields are set after that, so the
 * store starts with a challenge not yet answered and no savings.
 */
const open = async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('verified');
  store.dispatch(updateUserInfo({ completed_challenge: null, invested_status: {} }));
  await loadSavingProducts();
  await openApp({
    routes: savingsRoutes,
    open: [['HomeTabBar'], ['SavingsChallengeScreen']],
    others: ['SavingsHomeScreen'],
    above: <Toast config={toastConfig} />,
  });
  await screen.findByText('600,000 đ');
};

/**
 * A function and not a constant, because `open` replaces the backend in each test.
 */
const customer = () => backend.store.customers.get(seededCustomers.verified.id)!;
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const answers = () => backend.sent.filter(({ body }) => body.includes('complete_challenge(')).length;

test('the right answer earns what the sheet lists, and leads to the savings', async () => {
  await open();
  await press('Trả lời');
  // Without a choice the button must send nothing.
  expect(answers()).toBe(0);
  await press('60,000 đ');
  // A second choice replaces the first: the right answer counts although 60,000 was pressed before
  // it.
  await press('600,000 đ');
  await press('Trả lời');
  expect(await screen.findByText('Chính xác!')).toBeTruthy();
  // Accepts a point or a comma and one or two decimals, such as 7.0% or 7,00%.
  expect(await screen.findByText(/7[.,]00?%/)).toBeTruthy();
  expect([customer().completed_challenge, store.getState().user?.completed_challenge]).toEqual([true, true]);
  await press('Xem ưu đãi');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'SavingsHomeScreen']));
});

test('a wrong answer ends the challenge', async () => {
  await open();
  await press('6,000,000 đ');
  await press('Trả lời');
  expect(await screen.findByText(/câu trả lời chưa đúng/)).toBeTruthy();
  // False means answered wrongly, unlike the null that `open` starts with.
  expect([customer().completed_challenge, store.getState().user?.completed_challenge]).toEqual([
    false,
    false,
  ]);
  expect(screen.getByText('600,000 đ').parent).toBeDisabled();
  expect([screen.queryByText('Trả lời'), screen.queryByText('Chính xác!')]).toEqual([null, null]);
  await press('Đóng');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
});

test.each([
  [
    'savings',
    () => (customer().invested_status.term_savings = true),
    'Thử thách này không còn dành cho bạn.',
  ],
  ['another answer', () => (customer().completed_challenge = false), 'Bạn đã trả lời thử thách này rồi.'],
])('who has %s by now is told so, and earns nothing', async (_, change, reason) => {
  await open();
  // Changes the customer at the backend only after the screen is open, so the app still offers the
  // challenge and the refusal comes from the backend.
  change();
  await press('600,000 đ');
  await press('Trả lời');
  expect(await screen.findByText(reason)).toBeTruthy();
  expect(customer().completed_challenge).not.toBe(true);
  expect(screen.queryByText('Chính xác!')).toBeNull();
});
