// What the PIN releases, on good days and on bad ones.
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate, navigationRef } from '@/core/navigation';
import { cancelFRSOrderNotifer } from '@/core/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { typeDigits } from '@/testing/numberPad';
import { openApp, openScreens } from '@/testing/openApp';
import { seededCustomers } from '../../../backend/index';
import { stockOrdersRoutes } from './routes';

const PIN = '135790';
const { id: customerId } = seededCustomers.firstShares;
const ORDER = {
  stock_code: 'FPT',
  orderType: 'Buy',
  type: 'quantity',
  value: 2,
  estimate: 200_000,
  buying_power: 1_000_000,
  with_reward: false,
  rewardBalance: 0,
  usingRewardBalance: 0,
  kindOfOrder: 'MP',
  fromScreen: 'STBuyListing',
  logo: '',
  commission: 300,
  tradingTime: 'in-hour',
} as const;

let backend: ReturnType<typeof connectBackend>;
const goTo = (moment: string) =>
  backend.control.clock.advance({
    seconds: (Date.parse(`${moment}:00+07:00`) - backend.store.clock.now()) / 1000,
  });
const records = () => backend.control.trading.records({ customerId, account: 'own' });

beforeEach(async () => {
  backend = connectBackend();
  goTo('2027-03-10T10:00');
  backend.control.stocks.setPrice({ code: 'FPT', price: 100_000 });
  await clearCustomer();
  await signInAs('firstShares');
  for (const name of [
    'STFRSOrderMSInputPinCode',
    'STFRSOrderInputPinCode',
    'STFRSCancelOrderMSPincode',
    'STFRSCancelOrderPincode',
  ] as const)
    await stockOrdersRoutes[name]?.preload?.();
});

const open = (name: string, params: object) =>
  openApp({
    routes: stockOrdersRoutes,
    open: [['HomeTabBar'], ['STBuyListing'], [name, params]],
    others: ['STOrderMSSuccess', 'STOrderSuccess', 'STOrderMSHistoryScreen'],
  });
const result = () => navigationRef.getCurrentRoute();

test('an order whose answer was lost is found in the books, and stands there once', async () => {
  const { orders } = records();
  backend.control.faults.add({ kind: 'lost', operation: 'place_order_by_quantity', times: 1 });
  await open('STFRSOrderMSInputPinCode', ORDER);
  await typeDigits(PIN);
  await waitFor(() => expect(result()?.name).toBe('STOrderMSSuccess'));
  expect(result()?.params).toMatchObject({ orderId: records().orders.at(-1)?.id, amount: 200_000 });
  expect(records().orders).toHaveLength(orders.length + 1);
});

test('the older service places an order, too, and tells its price in thousands', async () => {
  const { orders } = records();
  await open('STFRSOrderInputPinCode', ORDER);
  await typeDigits(PIN);
  await waitFor(() => expect(result()?.name).toBe('STOrderSuccess'));
  expect(result()?.params).toMatchObject({ stockPrice: 100, amount: 200_000, status: 'FF' });
  expect(records().orders).toHaveLength(orders.length + 1);
});

test('a wrong PIN is told with what is left; the right one places the order, and nobody goes back to it', async () => {
  await open('STFRSOrderMSInputPinCode', ORDER);
  await typeDigits('111111');
  expect(await screen.findByText(/còn 4 lần thử/)).toBeTruthy();
  const { orders } = records();
  await typeDigits(PIN);
  await waitFor(() => expect(result()?.name).toBe('STOrderMSSuccess'));
  expect(result()?.params).toMatchObject({
    stockPrice: 100_000,
    amount: 200_000,
    status: 'FULLY_FILLED',
    commission: 300,
  });
  expect(openScreens()).toEqual(['HomeTabBar', 'STBuyListing', 'STOrderMSSuccess']);
  expect(records().orders).toHaveLength(orders.length + 1);
});

test('an order confirmed for open trading is not placed in the closing auction', async () => {
  const { orders } = records();
  goTo('2027-03-10T14:31');
  await clearCustomer();
  await signInAs('firstShares');
  await open('STFRSOrderMSInputPinCode', ORDER);
  await typeDigits(PIN);
  await waitFor(() => expect(result()?.name).toBe('STBuyListing'));
  expect(records().orders).toHaveLength(orders.length);
});

test('once the maintenance of orders is over, the PIN can be typed again', async () => {
  const { orders } = records();
  goTo('2027-03-10T20:00');
  await clearCustomer();
  await signInAs('firstShares');
  backend.control.stocks.maintain({ gtc_order: true });
  await open('STFRSOrderMSInputPinCode', { ...ORDER, tradingTime: 'gtc-hour' });
  await typeDigits(PIN);
  await fireEvent.press(await screen.findByText('Đã hiểu'));
  expect(records().orders).toHaveLength(orders.length);
  backend.control.stocks.maintain({ gtc_order: false });
  await typeDigits(PIN);
  await waitFor(() => expect(result()?.name).toBe('STOrderMSSuccess'));
});

test('as long as nobody knows whether it was placed, it is neither called a failure nor sent again', async () => {
  const { orders } = records();
  backend.control.faults.add({ kind: 'lost', operation: 'place_order_by_quantity', times: 1 });
  backend.control.faults.add({ kind: 'failing', operation: 'orders' });
  await open('STFRSOrderMSInputPinCode', ORDER);
  await typeDigits(PIN);
  await fireEvent.press(await screen.findByText('Xem lệnh của tôi'));
  expect(result()).toMatchObject({ name: 'STOrderMSHistoryScreen', params: { code: 'FPT' } });
  expect(records().orders).toHaveLength(orders.length + 1);
});

test('no link leads away before the customer reads at what price the market has filled the order', async () => {
  const filled = backend.holdAnswer({ operation: 'query order' });
  await open('STFRSOrderMSInputPinCode', ORDER);
  await typeDigits(PIN);
  await filled.arrived;
  await act(() => navigate('HomeTabBar'));
  filled.answer();
  await waitFor(() => expect(result()?.name).toBe('STOrderMSSuccess'));
});

test('an order that the exchange rejects leads back out of its steps', async () => {
  backend.control.trading.refuse({ customerId, status: 'REJECTED' });
  await open('STFRSOrderMSInputPinCode', ORDER);
  await typeDigits(PIN);
  expect(await screen.findByText(/Thị trường không đủ cổ phiếu/)).toBeTruthy();
  await fireEvent.press(screen.getByText('Quay lại'));
  await waitFor(() => expect(result()?.name).toBe('STBuyListing'));
});

test.each([
  ['STFRSCancelOrderMSPincode', { orderStatus: 'QUEUED' }],
  ['STFRSCancelOrderPincode', { orderType: 'ATO' }],
])('%s says of an order that was filled meanwhile only that it is not cancelled', async (name, params) => {
  backend.control.outside.hold({ actor: 'exchange' });
  const place = { customerId, account: 'own', code: 'FPT', side: 'SELL', quantity: 1, price: 1 } as const;
  const { id: orderId } = backend.control.trading.placeLimitOrder(place);
  await openApp({ routes: stockOrdersRoutes, open: [['STOrderDetail'], [name, { orderId, ...params }]] });
  backend.control.outside.release({ actor: 'exchange' });
  await typeDigits(PIN);
  expect(await screen.findByText('Chưa huỷ được lệnh')).toBeTruthy();
  expect(screen.getByText('Lệnh không còn chờ khớp nên không thể huỷ.')).toBeTruthy();
  expect(records().orders.at(-1)).toMatchObject({ id: orderId, status: 'FULLY_FILLED' });
});

test.each([
  ['STFRSCancelOrderMSPincode', { orderStatus: 'QUEUED' }],
  ['STFRSCancelOrderPincode', { orderType: 'GTC' }],
])('%s cancels a waiting order, also when the answer is lost, and tells which', async (name, params) => {
  goTo('2027-03-10T20:00');
  await clearCustomer();
  await signInAs('firstShares');
  const place = { customerId, account: 'own', code: 'FPT', side: 'SELL', quantity: 1, price: 1 } as const;
  const { id: orderId } = backend.control.trading.placeLimitOrder(place);
  const heard: string[] = [];
  const Listener = () => {
    cancelFRSOrderNotifer.useEventListener((order) => heard.push(order.orderId));
    return null;
  };
  backend.control.faults.add({ kind: 'lost', operation: 'pin_code', times: 1 });
  await openApp({
    routes: stockOrdersRoutes,
    open: [['STOrderDetail'], [name, { orderId, ...params }]],
    above: <Listener />,
  });
  await typeDigits(PIN);
  await waitFor(() => expect(result()?.name).toBe('STOrderDetail'));
  expect(heard).toEqual([orderId]);
  expect(records().orders.at(-1)).toMatchObject({ id: orderId, status: 'CANCELLED' });
  await act(async () => undefined);
});
