import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cancelOrder, createOrder, declareOrder, type Order } from '../../../../backend/savings/orders';
import { FLEXIBLE_OFFER } from '../../../../backend/savings/products';
import { navigationRef } from '@/core/navigation';
import { store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { homeTabBarRoutes } from '../routes';

let backend: ReturnType<typeof connectBackend>;
let unpaid: Order;
let declared: Order;

beforeAll(async () => {
  backend = connectBackend();
  await signInAs('verified');
  const customer = backend.store.customers.get('customer-verified')!;
  const order = (amount: number) =>
    createOrder(backend.store, customer, { kind: 'fs', productPid: FLEXIBLE_OFFER.id, amount });
  unpaid = order(300_000);
  declared = order(400_000);
  declareOrder(backend.store, declared);
});

const open = (name: string, params?: object) =>
  openApp({ routes: homeTabBarRoutes, open: [[name, params]], others: ['PaymentInfoScreen'] });

test.each([
  ['PendingPaymentListingScreen', 'Thanh toán', () => unpaid],
  ['PendingConfirmListingScreen', 'Chi tiết', () => declared],
])('%s lists its orders alone, and each leads to its payment', async (name, button, order) => {
  await open(name);
  await fireEvent.press(await screen.findByText(button));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'PaymentInfoScreen',
    params: { id: order().id, type: 'fs' },
  });
});

test('an order that waits for confirmation tells its amount and code', async () => {
  await open('PendingConfirmDetailScreen', { type: 'fs', id: declared.id });
  expect(await screen.findByText(declared.code)).toBeTruthy();
  expect(screen.getAllByText('400,000 đ')).toHaveLength(2);
});

test('an order that can not be read is asked for again', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'investment_package', times: 1 });
  await open('PendingConfirmDetailScreen', { type: 'fs', id: declared.id });
  expect(await screen.findByText('Chưa tải được lệnh này')).toBeTruthy();
  await fireEvent.press(screen.getByText('Thử lại'));
  expect(await screen.findByText(declared.code)).toBeTruthy();
});

test('what the fund partner has is missed beside the own orders, and alone', async () => {
  const silence = () =>
    backend.control.faults.add({ kind: 'failing', operation: 'mf_partner_orders', times: 1 });
  silence();
  await open('PendingPaymentListingScreen');
  expect(await screen.findByText('Thanh toán')).toBeTruthy();
  await fireEvent.press(await screen.findByText('Thử lại'));
  await waitFor(() => expect(screen.queryByText('Thử lại')).toBeNull());
  // As long as the partner itself isn't known, nobody knows what is held there.
  expect(store.getState().dcAccount.arePortfoliosRead).toBeFalsy();

  await signInAs('new');
  silence();
  await open('PendingPaymentListingScreen');
  await fireEvent.press(await screen.findByText('Thử lại'));
  expect(await screen.findByText('Bạn không có lệnh nào chờ thanh toán.')).toBeTruthy();
  await signInAs('verified');
});

test('a silent fund partner keeps nobody from the next page of the own orders', async () => {
  await signInAs('new');
  const customer = backend.store.customers.get('customer-new')!;
  const wish = { kind: 'fs', productPid: FLEXIBLE_OFFER.id, amount: 300_000 } as const;
  const orders = Array.from({ length: 21 }, () => createOrder(backend.store, customer, wish));
  backend.control.faults.add({ kind: 'failing', operation: 'mf_partner_orders' });
  await open('PendingPaymentListingScreen');
  await waitFor(() => expect(screen.getAllByText('Thanh toán')).toHaveLength(20));
  const list = screen.getByTestId('pending_payment_listing_screen.list');
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { y: 100 } } });
  await act(async () => list.props.onEndReached?.());
  await waitFor(() => expect(screen.getAllByText('Thanh toán')).toHaveLength(21));
  await screen.findByText('Thử lại');
  backend.control.faults.clear();
  // Whoever has not scrolled to the end pulls the list down.
  const looks = () => backend.sent.filter(({ body }) => body.includes('mf_partner_orders')).length;
  const before = looks();
  await act(async () => list.props.refreshControl.props.onRefresh());
  await waitFor(() => expect(looks()).toBeGreaterThan(before));
  orders.forEach((order) => cancelOrder(backend.store, customer, order));
  await signInAs('verified');
});

test('an empty list that tells of its end asks a silent partner no more', async () => {
  await signInAs('new');
  backend.control.faults.add({ kind: 'failing', operation: 'mf_partner_orders' });
  await open('PendingPaymentListingScreen');
  await screen.findByText('Thử lại');
  const count = () => backend.sent.filter(({ body }) => body.includes('mf_partner_orders')).length;
  const before = count();
  const list = screen.getByTestId('pending_payment_listing_screen.list');
  await act(async () => list.props.onEndReached?.());
  await settled(backend);
  expect(count()).toBe(before);
  backend.control.faults.clear();
  await signInAs('verified');
});

test.each([
  ['PendingPaymentListingScreen', 'Thanh toán'],
  ['PendingConfirmListingScreen', 'Chi tiết'],
])('%s calls nothing empty that it could not read', async (name, button) => {
  backend.control.faults.add({ kind: 'failing', operation: 'pending_order', times: 1 });
  await open(name);
  await fireEvent.press(await screen.findByText('Thử lại'));
  expect(await screen.findByText(button)).toBeTruthy();
});
