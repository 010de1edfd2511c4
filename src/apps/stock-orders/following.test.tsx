/*
 * Keeps order screens and lists open while the backend changes, fails or falls silent, and checks
 * what stays on them. The tests steer the backend through its control: they hold the exchange, add
 * faults and let time pass, then read the screen before and after. What is already shown has to
 * survive a poor second reading, and a failed first reading has to offer a retry.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { visitAgain } from '@/core/reading';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { nextTurn, settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { numberOf } from '../../../backend/stocks/trading/records';
import { stockOrdersRoutes } from './routes';
import './screens/STBuyListing';
import './screens/STFRSBuyInput';
import './screens/STOrderDetail';
import './screens/STOrderMSHistoryScreen';
import './screens/STThemeTransDetailScreen';
import './screens/STWSTransDetailScreen';

test.each([
  ['own', 'STOrderDetail'],
  ['broker', 'STWSTransDetailScreen'],
] as const)('who looks on sees an order in the account "%s" be filled', async (account, name) => {
  const { control, store } = connectBackend();
  // The clock takes seconds, while both times are in milliseconds, hence the division. The +07:00
  // in the date fixes the moment at 03:00 UTC, whatever time zone the tests run in.
  control.clock.advance({ seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000 });
  await clearCustomer();
  await signInAs('investor');
  // Held before the order is placed; otherwise it could be filled before the screen has shown it
  // as waiting.
  control.outside.hold({ actor: 'exchange' });
  const { id: customerId } = seededCustomers.investor;
  // A sale needs shares, so the code is taken from what the account already holds.
  const { code } = control.trading.records({ customerId, account }).account.holdings[0]!;
  const order = control.trading.placeLimitOrder({
    customerId,
    account,
    code,
    side: 'SELL',
    quantity: 1,
    price: 1,
  });
  // One failure only: the first question for the market's phase goes wrong, and the button to
  // cancel appears only if the screen asks again.
  control.faults.add({ kind: 'failing', operation: 'getMarketInformation', times: 1 });
  await openApp({
    routes: stockOrdersRoutes,
    open: [[name, { orderId: account === 'own' ? order.id : numberOf(order) }]],
  });
  await screen.findByText('Chờ khớp');
  // The broker's orders can be cancelled once the market has told its phase.
  await screen.findByText('Huỷ lệnh');
  control.outside.release({ actor: 'exchange' });
  await screen.findByText('Đã khớp');
});

test('the own orders stay as they are while the broker is silent, and when its orders join them', async () => {
  const backend = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  // The test holds resolve itself, so the broker's answer stays out until the checks on the own
  // orders are done.
  const { promise, resolve } = Promise.withResolvers<void>();
  backend.control.faults.add({
    kind: 'slow',
    operation: 'get_stock_trading_account',
    until: () => promise,
  });
  await openApp({ routes: stockOrdersRoutes, open: [['STOrderMSHistoryScreen', { code: 'FPT' }]] });
  // Kept as an element, not as text: the toBe at the end fails if the row was mounted anew, even
  // when it reads the same.
  const order = (await screen.findAllByText(/FPT/))[0]!;
  expect(screen.queryByText('ACBS')).toBeNull();
  await screen.findByText('ACBS');
  await act(visitAgain);
  await nextTurn();
  expect(screen.getByText('ACBS')).toBeTruthy();
  resolve();
  await settled(backend);
  expect(screen.getAllByText(/FPT/)[0]).toBe(order);
});

test('lists of stocks to buy that can’t be read anew keep their tabs', async () => {
  const backend = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  await openApp({ routes: stockOrdersRoutes, open: [['STBuyListing', { orderType: 'MP' }]] });
  await fireEvent.press(await screen.findByText('Tất cả'));
  // Added after the tabs have shown, so only the second reading fails and there is something to
  // keep.
  for (const operation of ['stock_assets_in_watch_list', 'portfolio'])
    backend.control.faults.add({ kind: 'failing', operation });
  await act(visitAgain);
  await settled(backend);
  for (const tab of ['Đang sở hữu', 'Tất cả']) expect(screen.getByText(tab)).toBeTruthy();
});

test('what an order stands on is read again when that has failed, and an unread order isn’t called unknown', async () => {
  const { control } = connectBackend();
  await clearCustomer();
  await signInAs('investor');
  control.faults.add({ kind: 'failing', path: '/graphql' });
  await openApp({
    routes: stockOrdersRoutes,
    open: [['STThemeTransDetailScreen', { orderId: 'basket-1', themeId: 'theme-banks' }]],
  });
  await screen.findByText('Thử lại');
  // A failed read says nothing about whether the order exists, so the text for an unknown order
  // must not stand beside the retry.
  expect(screen.queryByText(/Không tìm thấy lệnh/)).toBeNull();
  // The fault outlives this screen: the buy form opened next meets the same failing path until the
  // faults are cleared.
  await screen.unmount();

  await openApp({ routes: stockOrdersRoutes, open: [['STFRSBuyInput', { code: 'FPT' }]] });
  const retry = await screen.findByText('Thử lại');
  // Dashes stand for a buying power that is not known; the pattern after the retry asks for
  // digits, so dashes no longer pass.
  expect(screen.getByText(/Sức mua: --/)).toBeTruthy();
  control.faults.clear();
  await fireEvent.press(retry);
  await screen.findByText(/Sức mua: [\d,]+/);
  expect(screen.queryByText('Thử lại')).toBeNull();
});
