/*
 * Follows the way from the lists of stocks to buy or sell into the forms, the deposits and back.
 * Each test opens a stack of screens, presses its way on, and compares openScreens or the current
 * route with what is expected. Several stacks already hold the screen that comes next, to show
 * that a new one is opened on top instead of the old one being used. The order type picks the
 * account: LO stands for the broker's, MP for the own one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { goBack, navigate, navigationRef } from '@/core/navigation';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { stockOrdersRoutes } from './routes';
import './screens/STBuyListing';
import './screens/STFRSSellInput';
import './screens/STSellListing';

const { STBuyListing, STSellListing, STFRSSellInput } = stockOrdersRoutes;

const { id: customerId } = seededCustomers.investor;
let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  // A new backend for each test, so holdings, faults and the clock don't carry over from the one
  // before.
  backend = connectBackend();
  const { control, store } = backend;
  // Brings the backend's clock to ten in the morning in Vietnam, so the tests don't depend on the
  // hour at which they run.
  control.clock.advance({ seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000 });
  await clearCustomer();
  await signInAs('investor');
});

test.each([
  ['STBuyListing', 'Mua tại ACBS'],
  ['STSellListing', 'Bán tại ACBS'],
] as const)('%s keeps no search when it is asked for another account', async (name, title) => {
  await openApp({ routes: { STBuyListing, STSellListing }, open: [[name, { orderType: 'MP' }]] });
  await fireEvent.press(await screen.findByLabelText('Tìm kiếm'));
  // The same screen is asked for with other params while its search is open; the title found next
  // shows only if the search has given way.
  await act(() => navigate(name, { orderType: 'LO' }));
  await screen.findByText(title);
  await settled(backend);
});

test.each([
  ['STBuyListing', 'MP', 'STFRSBuyInput'],
  ['STBuyListing', 'LO', 'STWSBuyInput'],
  ['STSellListing', 'MP', 'STFRSSellInput'],
  ['STSellListing', 'LO', 'STWSSellInput'],
] as const)('from %s (%s) a stock leads on, whatever is open below', async (name, orderType, form) => {
  // The form already lies at the bottom with AAA. From STBuyListing with MP the end has to be
  // STFRSBuyInput, STBuyListing, STFRSBuyInput.
  const open = [form, name];
  await openApp({
    routes: { STBuyListing, STSellListing },
    open: [
      [form, { code: 'AAA' }],
      [name, { orderType }],
    ],
  });
  const account = orderType === 'LO' ? 'broker' : 'own';
  // Taken from the account that the order type leads to, so the code is one that this list can
  // show.
  const { code } = backend.control.trading.records({ customerId, account }).account.holdings[0]!;
  await fireEvent.press((await screen.findAllByText(code))[0]!);
  expect(openScreens()).toEqual([...open, form]);
});

test.each([
  ['MP', 'STFRSDepositInfo'],
  ['LO', 'STWSDeposit'],
] as const)('the list of stocks (%s) stays open below the way to more money', async (orderType, deposit) => {
  await openApp({
    routes: { STBuyListing },
    open: [
      [deposit, { from_screen: 'STHomeScreen' }],
      ['STBuyListing', { orderType }],
    ],
  });
  await settled(backend);
  await fireEvent.press(screen.getByLabelText(/^Nạp tiền/));
  expect(openScreens()).toEqual([deposit, 'STBuyListing', deposit]);
});

test('the way back from a confirmation leads to its own form, not to one of an order begun before', async () => {
  const below = ['STFRSSellInput', 'STFRSConfirmOrder', 'STSellListing'];
  await openApp({
    routes: { STSellListing, STFRSSellInput },
    open: [
      ['STFRSSellInput', { code: 'AAA' }],
      ['STFRSConfirmOrder', { code: 'AAA' }],
      ['STSellListing', {}],
    ],
  });
  await fireEvent.press(await screen.findByText('FPT'));
  // The form for AAA is still open further down and can hold the same texts, so the last match is
  // pressed, which belongs to the form on top.
  await fireEvent.press((await screen.findAllByText(/^\d+ cp$/)).at(-1)!);
  await fireEvent.press(screen.getAllByText('Tiếp tục').at(-1)!);
  await waitFor(() => expect(openScreens()).toEqual([...below, 'STFRSSellInput', 'STFRSConfirmOrder']));
  await act(() => goBack());
  // The name alone would not tell the two forms apart; the code FPT shows that this is the one
  // just filled in, not the one begun with AAA.
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'STFRSSellInput', params: { code: 'FPT' } });
});
