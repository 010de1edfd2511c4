/*
 * Opens the broker's screens against the backend of this repository and checks what customers get
 * to see when money arrives, a request fails or an answer stays out. Each test connects a backend,
 * clears the customer and signs in, in that order, before it does anything in the app. After that
 * it plays two sides: the customer, who presses, and the broker, through control, the books or an
 * answer held back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { formatDong } from '@/core/stock';
import { store, updateUserInfo } from '@/core/state';
import { clearCustomer } from '@/core/user';
import { visitAgain } from '@/core/reading';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { endCheck } from '../../../backend/stocks/broker-account/opening';
import { applyAtBroker } from '../../../backend/stocks/trading/brokerApplications';
import { isReportHeard, useWSUpdateAccountStatus } from './api/opening';
import { stockBrokerRoutes } from './routes';
import './screens/STWSDeposit';
import './screens/STWSPrerequisiteEKYC';
import './screens/STWSResultEKYC';
import './screens/STWSWithdrawal';

test('who waits on the deposit’s page sees the money arrive', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  const ofCustomer = { customerId: seededCustomers.investor.id, account: 'broker' } as const;
  // The expected amounts build on what the books say, so the test holds whatever the seeded
  // customer owns.
  const { cash } = control.trading.records(ofCustomer);
  await openApp({ routes: stockBrokerRoutes, open: [['STWSDeposit']] });
  await screen.findByText(`Sức mua: ${formatDong(cash)}`);
  // Nothing is pressed or visited again after this: the open page has to show the 300,000 more by
  // itself.
  control.trading.deposit({ ...ofCustomer, amount: 300_000 });
  await screen.findByText(`Sức mua: ${formatDong(cash + 300_000)}`);
});

test('what can be withdrawn is read again by who could not read it, and after the call', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  const ofCustomer = { customerId: seededCustomers.investor.id, account: 'broker' } as const;
  const { cash } = control.trading.records(ofCustomer);
  // The fault has to be in place before the screen opens, since it is the first read that must
  // fail.
  control.faults.add({ kind: 'failing', operation: 'get_stock_trading_account' });
  await openApp({ routes: stockBrokerRoutes, open: [['STWSWithdrawal']] });
  await screen.findByText('Chưa tải được dữ liệu');
  // Cleared before the press, or the second try would fail like the first.
  control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText(formatDong(cash));
  control.trading.deposit({ ...ofCustomer, amount: 300_000 });
  // Stands for the customer's return to the screen, which makes it read the amount again.
  await act(visitAgain);
  await screen.findByText(formatDong(cash + 300_000));
});

test('who has passed the identity check, and lost the answer, goes on with the contract', async () => {
  const { store: books } = connectBackend();
  await clearCustomer();
  await signInAs('verified');
  await openApp({ routes: stockBrokerRoutes, open: [['STWSPrerequisiteEKYC']] });
  // The approval enters the books only once the screen is open, so the press has to find it out.
  // The screen is then replaced by the result, not covered by it.
  endCheck(books, applyAtBroker(books, seededCustomers.verified), 'APPROVED');
  await fireEvent.press(screen.getByText('Bắt đầu xác minh'));
  await waitFor(() => expect(openScreens()).toEqual(['STWSResultEKYC']));
});

test('what the app has seen of the check is told until the server has heard it', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('verified');
  control.faults.add({ kind: 'unreachable', operation: 'update_stock_account' });
  // The hook keeps no React state and just returns a function, so it can be called outside a
  // component.
  useWSUpdateAccountStatus()('APPROVED');
  // The first report got lost, and asking tells it a second time, which fails as well. With 2
  // tries, below the limit of 5, the answer is false.
  expect(await isReportHeard()).toBe(false);
  control.faults.clear();
  // Asking tells the report once more, and now it arrives.
  expect(await isReportHeard()).toBe(true);
});

test('a broker that doesn’t answer keeps nobody from the identity check', async () => {
  const { holdAnswer } = connectBackend();
  await clearCustomer();
  await signInAs('verified');
  await openApp({ routes: stockBrokerRoutes, open: [['STWSPrerequisiteEKYC']] });
  // Held back only after the screen has opened, so that it is the press that meets the silence.
  const { answer } = holdAnswer({ operation: 'get_stock_trading_account' });
  await fireEvent.press(screen.getByText('Bắt đầu xác minh'));
  // The check goes on to what this phone can show.
  await screen.findByText('Phiên bản iOS chưa được hỗ trợ');
  // Lets the waiting request end with the test.
  answer();
});

test('a rejection stays one on a phone that can’t show the broker’s pages', async () => {
  const backend = connectBackend();
  await clearCustomer();
  await signInAs('verified');
  await openApp({ routes: stockBrokerRoutes, open: [['STWSResultEKYC', { ekycStatus: 'REJECTED' }]] });
  await fireEvent.press(screen.getByText('Xác minh lại'));
  await screen.findByText('Phiên bản iOS chưa được hỗ trợ');
  // Without waiting for the requests to finish, the check below could pass merely because nothing
  // had been sent yet.
  await settled(backend);
  expect(backend.sent.some(({ body }) => body.includes('MANUAL_SUPPORT'))).toBe(false);
});

test('who has no confirmed e-mail address is sent to no inbox: the contract comes by SMS', async () => {
  connectBackend();
  await clearCustomer();
  await signInAs('investor');
  // Starts with a confirmed address, so that the button is seen first and its absence later means
  // something.
  store.dispatch(updateUserInfo({ email: 'a@tamberlow.example', verified_email: true }));
  await openApp({
    routes: stockBrokerRoutes,
    open: [['STWSResultEKYC', { ekycStatus: 'APPROVED', successIndex: 2 }]],
  });
  await screen.findByText('Mở email');
  await act(() => store.dispatch(updateUserInfo({ verified_email: false })));
  expect(screen.queryByText('Mở email')).toBeNull();
  await screen.findByText(/qua SMS/);
});

test('whoever has come from outside the stock section doesn’t go back to the result that they have left', async () => {
  connectBackend();
  await clearCustomer();
  await signInAs('verified');
  await openApp({
    routes: stockBrokerRoutes,
    open: [['HomeScreen'], ['STWSResultEKYC', { ekycStatus: 'REJECTED' }]],
    others: ['StockApp'],
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Quay lại' }));
  // The list is exact: the result is gone from the stack, and the stock section stands in its
  // place.
  await waitFor(() => expect(openScreens()).toEqual(['HomeScreen', 'StockApp']));
});
