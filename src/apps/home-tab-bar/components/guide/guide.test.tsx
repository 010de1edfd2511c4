import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  updateHomeLoading,
  updateHomeRefreshing,
  updateMFBuyInfo,
  updateProduct,
} from '@/core/state/slices/home';
import { setDisableStockFeatures } from '@/core/state/slices/stock';
import { createBuyOrder, declareSent } from '../../../../../backend/funds/buying';
import { issuePolicy } from '../../../../../backend/insurance/policies';
import { createOrder, type NewOrder } from '../../../../../backend/savings/orders';
import { FLEXIBLE_OFFER } from '../../../../../backend/savings/products';
import { navigationRef } from '@/core/navigation';
import { getOnboardingProduct } from '@/core/onboarding';
import { store } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp } from '@/testing/openApp';
import { texts } from '../../texts';
import { GuideCard } from './GuideCard';

let backend: ReturnType<typeof connectBackend>;
beforeAll(async () => {
  backend = connectBackend();
  await Promise.all([texts.load(), signInAs('new')]);
});
beforeEach(() => {
  store.dispatch(updateProduct('sa'));
  store.dispatch(updateHomeLoading(false));
  store.dispatch(setDisableStockFeatures({ disabledFeatures: {} }));
});

const openGuide = () =>
  openApp({
    routes: { HomeTabBar: GuideCard },
    open: [['HomeTabBar']],
    others: ['TSBankMethodInfoScreen', 'PaymentInfoScreen', 'STRodizoBuyListing'],
  });

test('another product covers the home until its guide has loaded, and is kept for the customer', async () => {
  await openGuide();
  await screen.findByText('Chọn gói tích luỹ');
  await fireEvent.press(screen.getByText('Tích luỹ'));
  backend.control.faults.add({ kind: 'failing', operation: 'insurance_transactions' });
  const covered = new Set<boolean>();
  const stop = store.subscribe(() => void covered.add(store.getState().home.homeLoading));
  await fireEvent.press(screen.getByText('Bảo hiểm'));
  expect(await screen.findByText('Chọn gói bảo hiểm')).toBeTruthy();
  await waitFor(() => expect(store.getState().home.homeLoading).toBe(false));
  stop();
  expect(covered).toContain(true);
  expect(await getOnboardingProduct()).toBe('is');
});

test('a customer who wanted stocks is led to savings once these are withdrawn', async () => {
  store.dispatch(updateProduct('st'));
  store.dispatch(setDisableStockFeatures({ disabledFeatures: { hideMPOrder: true } }));
  await openGuide();
  await screen.findByText('Chọn gói tích luỹ');
  expect(store.getState().home).toMatchObject({ product: 'sa', homeLoading: false });
  expect(await getOnboardingProduct()).toBe('sa');
});

const order = (wish: Omit<NewOrder, 'amount'>) => {
  const customer = backend.store.customers.get('customer-new');
  if (!customer) throw new Error('no customer');
  return createOrder(backend.store, customer, { amount: 2_000_000, ...wish });
};

test('an unpaid order leads to its payment, the one with a term first', async () => {
  order({ kind: 'fs', productPid: FLEXIBLE_OFFER.id });
  const { id } = order({ kind: 'ts', productPid: 'ts-6m' });
  await openGuide();
  expect(await screen.findByText('6 tháng')).toBeTruthy();
  await fireEvent.press(screen.getByText('Kiểm tra'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'TSBankMethodInfoScreen',
    params: { id, type: 'ts', canGoBack: true },
  });
});

test('a fund order leads to its payment until the money has come, and nobody is led to the next one meanwhile', async () => {
  store.dispatch(updateProduct('mf'));
  const { control, store: books } = backend;
  const customer = books.customers.get('customer-new');
  if (!customer) throw new Error('no customer');
  const wish = { fundId: 'fund-mvsf', amount: 1_000_000, rewardAmount: 0, isFromSavings: false };
  const { id } = createBuyOrder(books, customer, wish);
  declareSent(books, customer, id);
  store.dispatch(updateMFBuyInfo({ id: wish.fundId, code: 'MVSF', amount: wish.amount }));
  control.faults.add({ kind: 'failing', operation: 'pending_order' });

  await openGuide();
  expect(await screen.findByText('Thử lại')).toBeTruthy();
  expect(screen.queryByText('Tiếp tục')).toBeNull();
  control.faults.clear();
  await fireEvent.press(screen.getByText('Thử lại'));
  expect(await screen.findByText('Chúng tôi đang chờ tiền của bạn về')).toBeTruthy();
  await fireEvent.press(screen.getByText('Kiểm tra'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'PaymentInfoScreen', params: { id } });
});

test('an insurance asks for money until that has arrived', async () => {
  store.dispatch(updateProduct('is'));
  const customer = backend.store.customers.get('customer-new');
  if (!customer) throw new Error('no customer');
  const { control, store: books } = backend;
  control.faults.clear();
  issuePolicy(books, customer, {
    planId: 'plan-motorbike',
    insurerId: 'insurer-pvi',
    email: 'minhanh@tamberlow.example',
    years: 1,
    start: new Date(books.clock.now() + 24 * 60 * 60 * 1000).toISOString(),
    isRenewal: false,
    paymentMethod: 'BANK_TRANSFER',
    answers: {
      VEHCILE_INSURANCE_DRIVER_NAME: 'Nguyễn Minh Anh',
      COMMON_ADDRESS: 'Hà Nội',
      VEHICLE_INSURANCE_MOTOR_TYPE: 'motor-50',
      VEHICLE_INSURANCE_VIN_NUMBER: 'RLH1',
      VEHICLE_INSURANCE_ENGINE_NUMBER: 'JF58',
    },
  });
  await openGuide();
  await screen.findByText('Chọn gói bảo hiểm');
  await waitFor(() => expect(screen.queryByText('Chọn')).toBeNull());
  await fireEvent.press(screen.getByTestId('home_guide_card.toggle.touch_area'));
  expect(await screen.findByText('Tiếp tục')).toBeTruthy();
  control.clock.advance({ minutes: 1 });
  await act(() => void store.dispatch(updateHomeRefreshing(true)));
  expect(await screen.findByText('Đã thanh toán, giấy chứng nhận nằm trong ứng dụng')).toBeTruthy();
  expect(screen.queryByText('Tiếp tục')).toBeNull();
});

test('stocks lead from the account over the money to the order', async () => {
  store.dispatch(updateProduct('st'));
  backend.control.faults.clear();
  const whose = { customerId: 'customer-new', account: 'normal' } as const;
  const refresh = async () => {
    await act(() => void store.dispatch(updateHomeRefreshing(false)));
    await act(() => void store.dispatch(updateHomeRefreshing(true)));
  };
  store.dispatch(updateHomeLoading(true));
  await openGuide();
  expect(await screen.findByText('Mở tài khoản')).toBeTruthy();
  expect(screen.queryByText('Tổng tài sản')).toBeNull();
  // The stocks proposed below end that, when they are there.
  expect(store.getState().home.homeLoading).toBe(true);

  const { number } = backend.control.trading.records(whose).account;
  await refresh();
  expect(await screen.findByText('0 đ')).toBeTruthy();
  await fireEvent.press(screen.getByTestId('home_guide_card.st_step.touch_area'));
  expect(await screen.findByText('Rodizo thường')).toBeTruthy();
  expect(screen.queryByText('Mua')).toBeNull();

  backend.control.trading.deposit({ ...whose, amount: 3_000_000 });
  await refresh();
  expect(await screen.findByText('3,000,000 đ')).toBeTruthy();
  expect(screen.getByText('Nạp thêm')).toBeTruthy();
  await fireEvent.press(screen.getByText('Mua'));
  // The choice stays open while the accounts are read anew.
  await refresh();
  await fireEvent.press(await screen.findByText('Rodizo thường'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'STRodizoBuyListing',
    params: { orderType: 'LO', accountType: 'NM', subAccountNo: number },
  });
});
