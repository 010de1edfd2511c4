import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { forgetCustomer, store } from '@/core/state';
import { DEEP_LINK_BANKS } from '@/libs/ui';
import { openUrl } from '@/platform/open-url';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { cancelOrder, createOrder, payOrder } from '../../../backend/savings/orders';
import { savingsPaymentRoutes } from './paymentRoutes';
import './screens/OnboardingSAPaymentDetailScreen';
import './screens/OnboardingSAPaymentResultScreen';
import './screens/OnboardingSAPaymentScreen';
import './screens/PaymentInfoScreen';

jest.mock('@/platform/open-url', () => ({ openUrl: jest.fn(async () => false) }));
jest.mock('@/platform/video', () => ({ Video: () => null }));
const opened = jest.mocked(openUrl);

let backend: ReturnType<typeof connectBackend>;

const orderAs = async (name: 'verified' | 'withoutContract', kind: 'fs' | 'ts' = 'fs') => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs(name);
  const phone = name === 'verified' ? '0901234504' : '0901234503';
  const customer = [...backend.store.customers.values()].find((one) => one.phone === phone)!;
  const productPid = kind === 'fs' ? 'offer-flexible-2026' : 'ts-6m';
  return createOrder(backend.store, customer, { kind, productPid, amount: 1_000_000 });
};

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);

const open = (...last: Parameters<typeof openApp>[0]['open'][number]) =>
  openApp({
    routes: savingsPaymentRoutes,
    open: [['HomeTabBar'], last],
    others: ['ContractIntroductionScreen', 'SavingPortfolioScreen'],
  });

test('without a contract the customer’s word leads to it; the order stays unpaid', async () => {
  const order = await orderAs('withoutContract');
  await open('PaymentInfoScreen', { id: order.id, type: 'fs' });
  await press('Nhập thông tin');
  await press('Tôi đã chuyển khoản');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'ContractIntroductionScreen']));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ fromScreen: 'PaymentInfoScreen' });
  await settled(backend);
  expect(order.declaredAt).toBeUndefined();
});

test('money that arrives before the contract is signed leads to the contract', async () => {
  const order = await orderAs('withoutContract');
  await open('PaymentInfoScreen', { id: order.id, type: 'fs' });
  await screen.findByText('Số tiền cần chuyển');
  const customer = backend.store.customers.get(order.customerId)!;
  payOrder(backend.store, customer, order, order.content);
  await screen.findByText(/ký hợp đồng dịch vụ/);
  expect(screen.queryByText('Chúng tôi đang chờ tiền về')).toBeNull();
  await press('Ký hợp đồng');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'ContractIntroductionScreen']));
}, 20_000);

test.each([
  ['during the steps of its transfer', 'OnboardingSAPaymentDetailScreen', 'Tiếp tục'],
  ['while its way is still chosen', 'OnboardingSAPaymentScreen', 'Bạn muốn chuyển khoản thế nào?'],
])('money that arrives %s opens the result', async (_, name, shown) => {
  const order = await orderAs('withoutContract');
  await open(name, { method: 'copy', id: order.id, type: 'fs' });
  await screen.findByText(shown);
  const customer = backend.store.customers.get(order.customerId)!;
  payOrder(backend.store, customer, order, order.content);
  await screen.findByText('Đã nhận được tiền');
  expect(openScreens()).toEqual(['HomeTabBar', 'OnboardingSAPaymentResultScreen']);
});

test('closing an order leads to the screen that it names', async () => {
  const order = await orderAs('verified');
  await open('PaymentInfoScreen', { id: order.id, type: 'fs', nextScreen: 'SavingPortfolioScreen' });
  await screen.findByText('Số tiền cần chuyển');
  await fireEvent.press(screen.getByTestId('payment_info_screen.close.touch_area'));
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'SavingPortfolioScreen']));
});

test('nobody waits for the money of an order that has been cancelled', async () => {
  const order = await orderAs('withoutContract');
  cancelOrder(backend.store, backend.store.customers.get(order.customerId)!, order);
  await open('OnboardingSAPaymentResultScreen', { id: order.id, type: 'fs' });
  await screen.findByText('Giao dịch này đã bị huỷ');
  expect(screen.queryByText('Chúng tôi đang chờ tiền về')).toBeNull();
  await press('Tiếp tục');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
});

test('a result that could not be read names no amount', async () => {
  const order = await orderAs('verified');
  backend.control.faults.add({ kind: 'failing', operation: 'investment_package' });
  await open('OnboardingSAPaymentResultScreen', { id: order.id, type: 'fs' });
  await screen.findByText('Chúng tôi đang chờ tiền về');
  await waitFor(() =>
    expect(backend.sent.some(({ body }) => body.includes('investment_package'))).toBe(true),
  );
  expect(screen.getAllByText('---')).toHaveLength(3);
  expect(screen.queryByText('0 đ')).toBeNull();
});

test('a bank without its app on the phone leads to the store, and the details wait for the way back', async () => {
  const order = await orderAs('verified', 'ts');
  await open('OnboardingSAPaymentDetailScreen', { method: 'copy', id: order.id, type: 'ts' });
  await press('Tiếp tục');
  await press('Vietcombank');
  await screen.findByText('3. Sao chép thông tin và chuyển khoản');
  const { deeplink, iOSStoreId } = DEEP_LINK_BANKS.find((bank) => bank.bank_name === 'Vietcombank')!;
  expect(opened.mock.calls).toEqual([[deeplink], [expect.stringContaining(iOSStoreId!)]]);
  expect(await screen.findByText(order.content)).toBeTruthy();
});
