import { screen, waitFor } from '@testing-library/react-native';
import { forgetCustomer, store as appStore } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { createOrder, payOrder } from '../../../backend/savings/orders';
import { createTermWithdrawal, previewTermWithdrawal } from '../../../backend/savings/termWithdrawals';
import { termSavingRoutes } from './routes';
import './screens/TSHomeScreen';

const { id: customerId, pin } = seededCustomers.invested;
const PENDING = 'Đang có lệnh rút chờ xử lý';

beforeEach(() => void appStore.dispatch(forgetCustomer()));

test('a term that is withdrawn whole says so on the open home, and is gone there once it is paid out', async () => {
  const backend = connectBackend();
  const { store, control, sent } = backend;
  await signInAs('invested');
  const customer = store.customers.get(customerId)!;
  const accountPid = control.savings.orders({ customerId }).find(({ kind }) => kind === 'ts')!.partId;
  const wish = { accountPid, withdrawalAmount: 30_000_000 };
  const { interestRate, total: totalAmount } = previewTermWithdrawal(store, customer, wish);
  createTermWithdrawal(store, customer, {
    ...wish,
    interestRate,
    totalAmount,
    receiveMethod: 'bank_transfer',
    pinCode: pin,
  });
  await openApp({ routes: termSavingRoutes, open: [['HomeTabBar'], ['TSHomeScreen']] });
  await screen.findByText(PENDING);
  const total = await screen.findByTestId('ts_home_screen.total_card_total.text');
  expect(total).toHaveTextContent('30,000,000 đ');
  control.clock.advance({ minutes: 1 });
  await screen.findByText('Bạn chưa có khoản tích luỹ kỳ hạn nào.');
  await waitFor(() => expect(total).toHaveTextContent(/^0 đ$/));

  // Nothing waits any more: nothing is asked.
  await settled(backend);
  const asked = sent.length;
  await new Promise((resolve) => setTimeout(resolve, 5500));
  expect(sent).toHaveLength(asked);
}, 40_000);

test('who has paid before signing the contract sees the money, and what it waits for', async () => {
  const { store } = connectBackend();
  await signInAs('withoutContract');
  const customer = store.customers.get(seededCustomers.withoutContract.id)!;
  const order = createOrder(store, customer, { kind: 'ts', productPid: 'ts-6m', amount: 5_000_000 });
  payOrder(store, customer, order, order.content);
  await openApp({ routes: termSavingRoutes, open: [['HomeTabBar'], ['TSHomeScreen']] });
  await screen.findByText('Khoản tích luỹ của bạn bắt đầu ngay khi bạn ký hợp đồng.');
  expect(screen.getByTestId('ts_home_screen.total_card_total.text')).toHaveTextContent('5,000,000 đ');
  expect(await screen.findByText('Ký hợp đồng dịch vụ')).toBeTruthy();
});
