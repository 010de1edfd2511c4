/*
 * Runs the deposit screen against a simulated backend, from the first visit to the arrival of the
 * money. Each test connects a backend, clears the customer and signs in before it opens any
 * screen, and then acts through the rendered texts and test ids. Faults and a movable clock in the
 * backend's control bring about failed reads and late deposits. What the app did is read from the
 * recorded analytics, the open screens and the requests sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FRSPortfolioTabIndex, StockAccount } from '@/core/constants/stock';
import { navigationRef } from '@/core/navigation';
import { visitAgain } from '@/core/reading';
import { store, updateUserInfo } from '@/core/state';
import { setIsEnabledFRS } from '@/core/state/slices/stock';
import { clearCustomer } from '@/core/user';
import { recordedCalls } from '@/platform/recorded-calls';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { stockPortfolioRoutes } from './routes';

/**
 * The floating button is looked up by this id, both where it has to show and where it must not.
 */
const ADVICE = 'w_floating_button.open.touch_area';

/** What reports have heard of an event. */
const told = (event: string) =>
  recordedCalls.flatMap(({ service, values: [name, params] }) =>
    service === 'analytics' && name === event ? [params] : [],
  );

// The last copy item pressed is the payment content, as the title in the expected event tells.
test('reports hear of each way to deposit once, and of what was copied', async () => {
  connectBackend();
  await clearCustomer();
  await signInAs('investor');
  await stockPortfolioRoutes.STFRSDepositInfo?.preload?.();
  // Drops what sign-in and preloading have recorded. The array is emptied in place because an
  // imported binding can't be assigned.
  recordedCalls.length = 0;
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STFRSDepositInfo', { from_screen: 'STBuyListing' }]],
  });
  // Manual is pressed twice on purpose: three presses may give only two visit events, one for each
  // way to deposit.
  for (const tab of ['manual', 'qr', 'manual'])
    await fireEvent.press(await screen.findByTestId(`tab_${tab}_tab`));
  await fireEvent.press(screen.getAllByTestId('copy-item').at(-1)!);
  await waitFor(() =>
    expect(told('stock_deposit_copy')).toEqual([
      expect.objectContaining({
        title: 'stock.frs_deposit_info.payment_content_required',
        stock_account: 'Mavelo',
      }),
    ]),
  );
  // toEqual compares the whole array, so a third event would fail the test as well. The two events
  // differ in from_screen: one carries the route's parameter, the other an empty text.
  expect(told('stock_visit_deposit')).toEqual([
    expect.objectContaining({ stock_account: 'Mavelo', from_screen: '' }),
    expect.objectContaining({ stock_account: 'Mavelo', from_screen: 'STBuyListing' }),
  ]);
});

test("who has paid in goes back to the account's own screen", async () => {
  connectBackend();
  await clearCustomer();
  await signInAs('investor');
  // The account starts on the alerts tab, so that the change to the assets tab at the end can be
  // seen.
  const own = { accountType: StockAccount.FRS, tabIndex: FRSPortfolioTabIndex.priceAlerts };
  await openApp({
    routes: stockPortfolioRoutes,
    open: [['STPortfolioDetailScreen', own], ['STFRSDepositInfo']],
  });
  await fireEvent.press(await screen.findByTestId('tab_manual_tab'));
  await fireEvent.press(await screen.findByText('Tôi đã chuyển khoản'));
  await fireEvent.press(await screen.findByText('Xem tài sản'));
  // The deposit screen has to be gone from the stack, with the account's screen left once and not
  // opened a second time.
  expect(openScreens()).toEqual(['STPortfolioDetailScreen']);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ tabIndex: FRSPortfolioTabIndex.assets });
});

test('who pays in again finds the details, above the end of the first deposit', async () => {
  connectBackend();
  await clearCustomer();
  await signInAs('firstShares');
  store.dispatch(setIsEnabledFRS(true));
  const open = ['STFRSDepositInfo', 'STPortfolioScreen'];
  await openApp({ routes: stockPortfolioRoutes, open: open.map((name) => [name]) });
  await screen.findByText('VNM');
  await fireEvent.press(screen.getByText('Nạp tiền'));
  // The stack has to grow: a navigation that went back to the deposit screen below would leave one
  // entry and show the end of the first deposit.
  expect(openScreens()).toEqual([...open, 'STFRSDepositInfo']);
});

// Only the first kind of code brings up the advice button; a partner's code and a missing one both
// leave it out.
test.each([
  ['a friend', '0901234505', true],
  ['a partner', 'DOITAC2024', false],
  ['nobody', null, false],
])('a newcomer who was invited by %s', async (_, code, isAdvised) => {
  const backend = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  store.dispatch(updateUserInfo({ referred_code: code }));
  await openApp({ routes: stockPortfolioRoutes, open: [['STFRSDepositInfo', {}]] });
  await screen.findByTestId('tab_manual_tab');
  // queryByTestId doesn't wait. Without settling first, the cases that expect no button could pass
  // before the answers are in.
  await settled(backend);
  expect(!!screen.queryByTestId(ADVICE)).toBe(isAdvised);
});

// Nothing is pressed after the fault is cleared, so the message has to come from the screen asking
// again by itself. The wait of 10 seconds exceeds the library's default, and the test's own limit
// is raised to 20 to leave room for it.
test('who has no message for the transfer still pays into an own number, and finds it soon', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  control.faults.add({ kind: 'failing', operation: 'deposit_message' });
  await openApp({ routes: stockPortfolioRoutes, open: [['STFRSDepositInfo', {}]] });
  await fireEvent.press(await screen.findByTestId('tab_manual_tab'));
  await screen.findByText('------');
  // Only the account number can be copied while dashes stand for the message; the second item
  // appears with the message.
  expect(screen.getAllByTestId('copy-item')).toHaveLength(1);
  control.faults.clear();
  await waitFor(() => expect(screen.getAllByTestId('copy-item')).toHaveLength(2), { timeout: 10_000 });
}, 20_000);

test('who comes back from the bank’s app without a network still copies the same', async () => {
  const backend = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  await openApp({ routes: stockPortfolioRoutes, open: [['STFRSDepositInfo', {}]] });
  await fireEvent.press(await screen.findByTestId('tab_manual_tab'));
  await settled(backend);
  expect(screen.getAllByTestId('copy-item')).toHaveLength(2);
  // The fault comes after the first successful read, so only the repeated read fails. Both copy
  // items must then survive on what was read before.
  backend.control.faults.add({ kind: 'failing', operation: 'deposit_message' });
  await act(visitAgain);
  await settled(backend);
  expect(screen.getAllByTestId('copy-item')).toHaveLength(2);
});

test('the money is seen to arrive by who has sent it', async () => {
  const backend = connectBackend();
  const { control } = backend;
  await clearCustomer();
  await signInAs('investor');
  await openApp({ routes: stockPortfolioRoutes, open: [['STFRSDepositInfo', {}]] });
  await screen.findByTestId('tab_manual_tab');
  // Time moves on before the deposit, so that it doesn't share its second with the opening of the
  // screen.
  control.clock.advance({ seconds: 1 });
  control.trading.deposit({ customerId: seededCustomers.investor.id, account: 'own', amount: 300_000 });
  await settled(backend);
  // The details stay as long as the customer needs them.
  await fireEvent.press(screen.getByTestId('tab_manual_tab'));
  // The money is already there, but the confirmation is expected only after the customer says that
  // the transfer was made.
  await fireEvent.press(await screen.findByText('Tôi đã chuyển khoản'));
  expect(await screen.findByText('Đã nhận được tiền của bạn')).toBeTruthy();
});

test('so it is by who could not be told at first what had come before', async () => {
  const backend = connectBackend();
  const { control, sent } = backend;
  await clearCustomer();
  await signInAs('investor');
  // With times: 1 only the first look at the cash transactions fails, and the next one succeeds.
  control.faults.add({ kind: 'failing', operation: 'get_cash_transactions', times: 1 });
  await openApp({ routes: stockPortfolioRoutes, open: [['STFRSDepositInfo', {}]] });
  const looks = () => sent.filter(({ body }) => body.includes('get_cash_transactions'));
  // The second request is the retry. The deposit has to wait for it, or the new money could be
  // taken for something that had come before.
  await waitFor(() => expect(looks()).toHaveLength(2), { timeout: 10_000 });
  await settled(backend);
  control.clock.advance({ seconds: 1 });
  control.trading.deposit({ customerId: seededCustomers.investor.id, account: 'own', amount: 300_000 });
  await fireEvent.press(screen.getByTestId('tab_manual_tab'));
  await fireEvent.press(await screen.findByText('Tôi đã chuyển khoản'));
  expect(await screen.findByText('Đã nhận được tiền của bạn')).toBeTruthy();
}, 20_000);
