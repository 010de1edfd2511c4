import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { seededCustomers } from '../../../backend/index';
import { createCustomer } from '../../../backend/identity/accounts';
import { deactivate } from '../../../backend/profile/accounts';
import { visitAgain } from '@/core/reading';
import { loadSavingProducts } from '@/core/savings';
import { navigationRef } from '@/core/navigation';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { updateSADepositInfo } from '@/core/state/slices/onboardingV2';
import { changeAnswers, connectBackend, signInAs } from '@/testing/backend';
import { typeDigits } from '@/testing/numberPad';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { savingsRoutes } from './routes';
import './screens/OnboardingSAConfirmScreen';
import './screens/OnboardingSADepositScreen';
import './screens/OnboardingSavingScreen';
import './screens/OnBoardingTermSelectionScreen';

let backend: ReturnType<typeof connectBackend>;

const begin = async (name: Parameters<typeof signInAs>[0] = 'verified') => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs(name);
  await loadSavingProducts();
};

const openEntry = () =>
  openApp({
    routes: savingsRoutes,
    open: [['HomeTabBar'], ['OnboardingSavingScreen']],
    others: ['OnboardingSAPaymentScreen', 'PortfolioScreen'],
  });

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
/** The cards stand above the table that names the products too. */
const chooseCard = async (text: string) => fireEvent.press((await screen.findAllByText(text))[0]!);
const enter = async (digits: string) => {
  await screen.findByText('Bạn muốn tích luỹ bao nhiêu?');
  await press('0 đ');
  await typeDigits(digits);
};

const orders = () => backend.control.savings.orders({ customerId: 'customer-verified' });
const purchase = () => store.getState().onboardingV2.saDeposit;

const toConfirmation = async (amount: string) => {
  await openEntry();
  await chooseCard('Tích luỹ kỳ hạn');
  await press('Tích luỹ 6 tháng');
  await enter(amount);
  await press('Tiếp tục');
  await screen.findByText('Xác nhận khoản tích luỹ');
};

test('a term order goes on to its payment by its transaction', async () => {
  await begin();
  await toConfirmation('5000000');
  expect(screen.getByText('6.20%/năm')).toBeTruthy();
  await press('Tiếp tục');
  await waitFor(() =>
    expect(openScreens()).toEqual([
      'HomeTabBar',
      'OnboardingSavingScreen',
      'OnBoardingTermSelectionScreen',
      'OnboardingSAPaymentScreen',
    ]),
  );
  const [order] = orders();
  expect(order).toMatchObject({ kind: 'ts', productPid: 'ts-6m', amount: 5_000_000 });
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: order!.id, type: 'ts' });
  expect(purchase()).toEqual({ amount: 0, productInfo: {} });
});

test('who comes back to the confirmation reads the rate of today, under the name that was chosen', async () => {
  await begin();
  await toConfirmation('5000000');
  // The configuration may call a promotion otherwise than the server does.
  const productInfo = { ...purchase().productInfo, name: 'Chào bạn mới' };
  await act(async () => void store.dispatch(updateSADepositInfo({ productInfo })));
  changeAnswers((text) => text.replaceAll('"interestRate":0.062', '"interestRate":0.05'));
  await act(async () => visitAgain());
  expect(await screen.findByText('5.00%/năm')).toBeTruthy();
  expect(screen.getByText('Chào bạn mới')).toBeTruthy();
});

test('a flexible order goes on to its payment by its package', async () => {
  await begin();
  await openEntry();
  await chooseCard('Tích luỹ linh hoạt');
  await enter('200000');
  await press('Tiếp tục');
  await screen.findByText('4.00%/năm');
  await press('Tiếp tục');
  await waitFor(() => expect(openScreens()).toContain('OnboardingSAPaymentScreen'));
  const [order] = orders();
  expect(order).toMatchObject({ kind: 'fs', amount: 200_000 });
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: order!.id, type: 'fs' });
});

test('an amount lies between the least and the most that the product takes', async () => {
  await begin();
  await openEntry();
  await chooseCard('Tích luỹ linh hoạt');
  await enter('199999');
  expect(await screen.findByText('Số tiền tối thiểu là 200,000 đ')).toBeTruthy();
  await typeDigits('9999');
  expect(await screen.findByText('Số tiền tối đa là 500,000,000 đ')).toBeTruthy();
  await press('Tiếp tục');
  expect(openScreens().at(-1)).toBe('OnboardingSADepositScreen');
});

test('two quick presses send one order', async () => {
  await begin();
  await toConfirmation('5000000');
  const button = screen.getByTestId('onboarding_sa_confirm_screen.continue.touch_area');
  await act(async () => {
    for (const press of [1, 2]) button.props.onClick({ persist: () => press });
  });
  await waitFor(() => expect(openScreens()).toContain('OnboardingSAPaymentScreen'));
  expect(orders()).toHaveLength(1);
});

test('who has come back by a friend’s code reads of no promotions where they have none', async () => {
  await begin();
  const titles = () => screen.queryAllByText('Ưu đãi cho khoản tích luỹ đầu tiên').length;
  const look = async () => {
    await openEntry();
    await settled(backend);
    const onEntry = titles();
    await chooseCard('Tích luỹ kỳ hạn');
    await screen.findByText('Tích luỹ 6 tháng');
    await settled(backend);
    return [onEntry, titles()];
  };
  store.dispatch(updateUserInfo({ referred_code: 'BAN123' }));
  expect(await look()).toEqual([1, 1]);
  await screen.unmount();
  const { kyc } = backend.store.customers.get(seededCustomers.verified.id)!;
  const former = createCustomer(backend.store, { kyc });
  former.invested_status.savings = true;
  deactivate(backend.store, former);
  expect(await look()).toEqual([0, 0]);
});

test('terms that could not be read are read again', async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('verified');
  backend.control.faults.add({ kind: 'failing', operation: 'ts_products' });
  await openApp({ routes: savingsRoutes, open: [['OnBoardingTermSelectionScreen']] });
  const retry = await screen.findByText('Thử lại');
  backend.control.faults.clear();
  await fireEvent.press(retry);
  expect(await screen.findByText('Tích luỹ 6 tháng')).toBeTruthy();
});

test('nobody goes back to order again while the first order is on its way', async () => {
  await begin();
  await toConfirmation('5000000');
  const order = backend.holdAnswer({ operation: 'create_ts_account' });
  await press('Tiếp tục');
  await act(() => navigationRef.goBack());
  expect(openScreens().at(-1)).toBe('OnboardingSAConfirmScreen');
  order.answer();
  await waitFor(() => expect(openScreens().at(-1)).toBe('OnboardingSAPaymentScreen'));
  await act(() => navigationRef.goBack());
  expect(openScreens().at(-1)).toBe('OnBoardingTermSelectionScreen');
});

test('a refused order can be tried again', async () => {
  await begin();
  await toConfirmation('5000000');
  const refusal = { kind: 'refusing', operation: 'create_ts_account', message: 'product_not_found' } as const;
  backend.control.faults.add({ ...refusal, times: 1 });
  await press('Tiếp tục');
  await waitFor(() =>
    expect(backend.sent.filter(({ body }) => body.includes('create_ts_account'))).toHaveLength(1),
  );
  expect(purchase()).toMatchObject({ amount: 5_000_000, productInfo: { pid: 'ts-6m' } });
  await waitFor(async () => {
    await press('Tiếp tục');
    expect(openScreens()).toContain('OnboardingSAPaymentScreen');
  });
  expect(orders()).toHaveLength(1);
});

test('a lost answer is told as unclear, and nothing is left to send', async () => {
  await begin();
  await toConfirmation('5000000');
  backend.control.faults.add({ kind: 'lost', operation: 'create_ts_account', times: 1 });
  backend.control.faults.add({ kind: 'failing', operation: 'placed_ts_accounts', times: 1 });
  await press('Tiếp tục');
  await screen.findByText('Chưa rõ lệnh đã được tạo hay chưa');
  expect(screen.queryByText('Tiếp tục')).toBeNull();
  expect(openScreens()).not.toContain('OnboardingSADepositScreen');
  expect(purchase()).toEqual({ amount: 0, productInfo: {} });
  expect(orders()).toHaveLength(1);
});

test('an unclear order of flexible savings that is found later is paid as what it is', async () => {
  await begin();
  await openEntry();
  await chooseCard('Tích luỹ linh hoạt');
  await enter('5000000');
  await press('Tiếp tục');
  await screen.findByText('Xác nhận khoản tích luỹ');
  backend.control.faults.add({ kind: 'lost', operation: 'create_package', times: 1 });
  backend.control.faults.add({ kind: 'failing', operation: 'placed_packages', times: 1 });
  await press('Tiếp tục');
  await press('Xem các lệnh của tôi');
  await waitFor(() => expect(openScreens().at(-1)).toBe('OnboardingSAPaymentScreen'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ type: 'fs' });
});

test('who was referred sees what a first purchase earns, until there is one', async () => {
  await begin();
  store.dispatch(updateUserInfo({ referred_code: 'BAN123', completed_challenge: null }));
  await openEntry();
  expect(await screen.findByText('8.00%/năm')).toBeTruthy();
  await chooseCard('Tích luỹ kỳ hạn');
  await screen.findByText('Các kỳ hạn khác');
  await waitFor(() => store.dispatch(updateUserInfo({ invested_status: { savings: true } })));
  expect(await screen.findByText('Chọn kỳ hạn')).toBeTruthy();
  expect(screen.queryByText('8.00%/năm')).toBeNull();
});
