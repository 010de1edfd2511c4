import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { navigationRef } from '@/core/navigation';
import { initFS } from '@/core/savings';
import { forgetCustomer, store } from '@/core/state';
import { updateFSRemainingAmount } from '@/core/state/slices/fs';
import { updateUserTierInfo } from '@/core/state/slices/userTier';
import { changeAnswers, connectBackend, signInAs } from '@/testing/backend';
import { typeDigits } from '@/testing/numberPad';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { flexibleSavingRoutes } from './routes';
import './screens/FSDepositConfirmScreen';
import './screens/FSDepositInputScreen';

const id = 'customer-verified';
let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('verified');
  await initFS();
});

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const orders = () => backend.control.savings.orders({ customerId: id });

const FIRST_RUN = ['ReferralInputScreen', 'ProductTypeSelectionScreen', 'ProductSuggestionScreen'];

const openAmount = (params?: { fromScreen?: string }) =>
  openApp({
    routes: flexibleSavingRoutes,
    open: [
      ['HomeTabBar'],
      ...(params?.fromScreen ? FIRST_RUN : []).map((name): [string] => [name]),
      ['ReferrerScreen'],
      ['FSDepositInputScreen', params],
    ],
    others: ['PaymentInfoScreen', 'FSDetailScreen'],
  });

const openConfirmation = (params: object) =>
  openApp({
    routes: flexibleSavingRoutes,
    open: [['HomeTabBar'], ['FSDepositConfirmScreen', params]],
    others: ['PaymentInfoScreen'],
  });

test('an amount lies between the least deposit and the room that is left', async () => {
  await openAmount();
  await screen.findByText('Bạn muốn tích luỹ bao nhiêu?');
  await typeDigits('199999');
  expect(await screen.findByText('Số tiền tối thiểu là 200,000 đ')).toBeTruthy();
  expect(screen.queryByText(/Lợi nhuận dự kiến/)).toBeNull();
  await typeDigits('9999');
  expect(await screen.findByText('Bạn có thể nạp tối đa 500,000,000 đ')).toBeTruthy();
  await press('Tiếp tục');
  expect(openScreens().at(-1)).toBe('FSDepositInputScreen');
});

test('room that could not be read is not called none', async () => {
  store.dispatch(forgetCustomer());
  await signInAs('verified');
  backend.control.faults.add({ kind: 'failing', operation: 'savings_remaining_amount' });
  await openAmount();
  await screen.findByText('Thử lại');
  await typeDigits('500000');
  expect(screen.queryByText(/tối đa|nạp thêm/)).toBeNull();
  backend.control.faults.clear();
  await press('Thử lại');
  expect(await screen.findByText('500,000,000 đ')).toBeTruthy();
});

test('without a room and a ceiling in the answer nothing is called none', async () => {
  store.dispatch(forgetCustomer());
  await signInAs('verified');
  changeAnswers((text) => text.replaceAll(/"(limit_savings|remaining)_amount":\d+/g, '"$1_amount":null'));
  await openAmount();
  await screen.findByText('Thử lại');
  expect(screen.queryByText(/đạt hạn mức|nạp thêm/)).toBeNull();
});

test('room without a ceiling is room', async () => {
  store.dispatch(forgetCustomer());
  await signInAs('verified');
  changeAnswers((text) => text.replace(/"limit_savings_amount":\d+/, '"limit_savings_amount":null'));
  await openAmount();
  await screen.findByText('500,000,000 đ');
  await typeDigits('500000');
  await press('Tiếp tục');
  await waitFor(() => expect(openScreens().at(-1)).toBe('FSDepositConfirmScreen'));
});

test('room for less than the least deposit is none', async () => {
  changeAnswers((text) => text.replace(/"remaining_amount":\d+/, '"remaining_amount":150000'));
  await openAmount();
  await screen.findByText(/^Bạn đã đạt hạn mức/);
  expect(screen.queryByText('10,000,000')).toBeNull();
  await typeDigits('200000');
  expect(screen.getByText(/^Bạn đã đạt hạn mức/)).toBeTruthy();
  expect(screen.queryByTestId('fs_deposit_input_screen.suggest_amount.touch_area')).toBeNull();
});

test.each([
  ['the home', undefined, ['HomeTabBar', 'ReferrerScreen', 'PaymentInfoScreen'], undefined],
  [
    'the onboarding',
    { fromScreen: 'DepositFSFlowScreen' },
    ['HomeTabBar', 'PaymentInfoScreen'],
    'FSDetailScreen',
  ],
])('a deposit begun from %s leaves its payment open', async (_, params, stack, nextScreen) => {
  await openAmount(params);
  await screen.findByText('Bạn muốn tích luỹ bao nhiêu?');
  await typeDigits('500000');
  await press('Tiếp tục');
  await press('Xác nhận');
  await waitFor(() => expect(openScreens()).toEqual(stack));
  const [order] = orders();
  expect(order).toMatchObject({ amount: 500_000, rewardAmount: 0, productPid: 'offer-flexible-2026' });
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: order!.id, type: 'fs', nextScreen });
});

test('the reward pays its part, and a refusal leaves the customer where they are', async () => {
  backend.control.savings.grantReward({ customerId: id, amount: 80_000 });
  await openConfirmation({ amount: 500_000 });
  const toggle = await screen.findByTestId('fs_deposit_confirm_screen.use_reward.switch');
  expect(screen.getByText('Tiền thưởng hiện có: 80,000 đ')).toBeTruthy();
  await fireEvent.press(toggle);
  expect(await screen.findByText('-80,000 đ')).toBeTruthy();
  expect(screen.getByText('420,000 đ')).toBeTruthy();

  const refusal = {
    kind: 'refusing',
    operation: 'create_package',
    message: 'reward_balance_not_enough',
  } as const;
  backend.control.faults.add({ ...refusal, times: 1 });
  await press('Xác nhận');
  await waitFor(() =>
    expect(backend.sent.filter(({ body }) => body.includes('create_package'))).toHaveLength(1),
  );
  expect(openScreens().at(-1)).toBe('FSDepositConfirmScreen');
  await waitFor(async () => {
    await press('Xác nhận');
    expect(openScreens().at(-1)).toBe('PaymentInfoScreen');
  });
  expect(orders()).toHaveLength(1);
  expect(orders()[0]).toMatchObject({ rewardAmount: 80_000 });
});

test('who has lost a rank, and its offer, saves at the rate of the new one', async () => {
  const toast = jest.spyOn(Toast, 'show');
  const fsProductOffer = { id: 'offer-flexible-diamond', interest_rate: 0.05 };
  store.dispatch(updateUserTierInfo({ tier: { tierBenefit: { fsProductOffer } } }));
  await openConfirmation({ amount: 500_000 });
  await screen.findByText('5.00%/năm');
  await press('Xác nhận');
  await screen.findByText('4.00%/năm');
  await waitFor(() => expect(toast.mock.lastCall?.[0].text1).toMatch(/^Lãi suất của bạn vừa thay đổi/));
  await press('Xác nhận');
  await waitFor(() => expect(openScreens().at(-1)).toBe('PaymentInfoScreen'));
  expect(orders()).toHaveLength(1);
});

test('a large first deposit gets the special rate that it was shown', async () => {
  const tierBenefit = {
    fsProductOffer: { id: 'offer-flexible-2026', interest_rate: 0.045 },
    fsProductSpecialOffer: { id: 'offer-flexible-diamond', interest_rate: 0.05 },
  };
  store.dispatch(updateUserTierInfo({ tier: { tierBenefit } }));
  await openAmount();
  await screen.findByText('Bạn muốn tích luỹ bao nhiêu?');
  // The screen has read the room by itself.
  await settled(backend);
  const room = { remaining_amount: 1e11, limit_savings_amount: 1e11 };
  await act(async () => store.dispatch(updateFSRemainingAmount(room)));
  await typeDigits('999999999');
  expect(await screen.findByText('Lợi nhuận dự kiến (4.50%)')).toBeTruthy();
  await typeDigits('0');
  expect(await screen.findByText('Lợi nhuận dự kiến (5.00%)')).toBeTruthy();
  await press('Tiếp tục');
  await screen.findByText('5.00%/năm');
  await press('Xác nhận');
  const sent = () => backend.sent.find(({ body }) => body.includes('create_package'));
  await waitFor(() => expect(sent()?.body).toContain('offer-flexible-diamond'));
});

test('what became of a lost answer is looked up; until that is known it is unclear', async () => {
  await openConfirmation({ amount: 500_000 });
  backend.control.faults.add({ kind: 'lost', operation: 'create_package', times: 1 });
  backend.control.faults.add({ kind: 'failing', operation: 'placed_packages', times: 1 });
  await press('Xác nhận');
  await screen.findByText('Chưa rõ lệnh đã được tạo hay chưa');
  expect(screen.queryByText('Xác nhận')).toBeNull();
  expect(orders()).toHaveLength(1);
  await press('Xem giao dịch đang chờ');
  await waitFor(() => expect(openScreens().at(-1)).toBe('PaymentInfoScreen'));
});
