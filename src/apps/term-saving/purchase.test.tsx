import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { visitAgain } from '@/core/reading';
import { loadSavingProducts } from '@/core/savings';
import { forgetCustomer, store } from '@/core/state';
import { updateListNormalProducts, updateListProducts, updatePurchaseInfo } from '@/core/state/slices/ts';
import { initCustomerTier } from '@/core/tier';
import { changeAnswers, connectBackend, signInAs } from '@/testing/backend';
import { typeDigits } from '@/testing/numberPad';
import { openApp, openScreens } from '@/testing/openApp';
import { nextTurn, settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { VIP_PRODUCTS } from '../../../backend/savings/products';
import { termSavingRoutes } from './routes';
import './screens/TSConfirmPurchaseScreen';
import './screens/TSProductIntroScreen';
import './screens/TSSavingInputScreen';

const { id } = seededCustomers.invested;
const { TSConfirmPurchaseScreen, TSProductIntroScreen, TSSavingInputScreen } = termSavingRoutes;
const OTHERS = ['TSBankMethodInfoScreen', 'TSPaymentResultScreen', 'SavingsPendingTransactionScreen'];

let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('invested');
  await loadSavingProducts();
});

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const lastOrder = () => backend.control.savings.orders({ customerId: id }).at(-1);
const orders = () => backend.control.savings.orders({ customerId: id }).length;

const open = (name: string, params?: object) =>
  openApp({
    routes: { TSConfirmPurchaseScreen, TSProductIntroScreen, TSSavingInputScreen },
    open: [['HomeTabBar'], [name, params]],
    others: OTHERS,
  });

const confirm = async (amount: number, productPid = 'ts-6m', productType = 'ts') => {
  store.dispatch(updatePurchaseInfo({ amount, productPid, productType }));
  await open('TSConfirmPurchaseScreen');
  if (productType === 'ts') await screen.findByText('Tự động tái tục');
};

test('the chosen term stands when the products are loaded anew', async () => {
  await open('TSSavingInputScreen', { quickFlow: true });
  await press('12 tháng');
  await act(loadSavingProducts);
  await typeDigits('3000000');
  await press('Tiếp tục');
  await waitFor(() =>
    expect(store.getState().ts.purchaseInfo).toMatchObject({ amount: 3_000_000, productPid: 'ts-12m' }),
  );
});

test('a VIP chooses among the own offers, as long as these last', async () => {
  const path = 'documents/vip_configs/special_products';
  const offer = (endDate: string) =>
    backend.control.documents.change({
      path,
      fields: { whitelist: [{ userIds: [id], productIds: VIP_PRODUCTS, endDate }] },
    });
  offer('2099-12-31T00:00:00.000Z');
  backend.control.tiers.setTier({ customer: seededCustomers.invested.phone, tier: 'diamond' });
  await initCustomerTier();
  await open('TSSavingInputScreen', { quickFlow: true });
  await press('7.2%');
  await typeDigits('300000000');
  await press('Tiếp tục');
  await waitFor(() => expect(store.getState().ts.purchaseInfo.productPid).toBe('ts-6m-vip'));
  await act(() => offer('2026-01-01T00:00:00.000Z'));
  await waitFor(() => expect(screen.queryByText('7.2%')).toBeNull());

  // What the own rank offers can be bought, too, though the better one has its place.
  await act(() => offer('2099-12-31T00:00:00.000Z'));
  await screen.unmount();
  await open('TSSavingInputScreen', { productPid: 'ts-6m-diamond', promotionFlow: true });
  await typeDigits('300000000');
  await press('Tiếp tục');
  await waitFor(() => expect(store.getState().ts.purchaseInfo.productPid).toBe('ts-6m-diamond'));
});

test('a promotion of flexible savings is bought as it was promised', async () => {
  const { listProducts } = store.getState().ts;
  const promotion = { ...listProducts[0], pid: 'fs-first', specialProduct: true, type: 'fs' };
  const matureInterestRate = { interestRate: 0.08, duration: 365 };
  store.dispatch(updateListProducts([...listProducts, { ...promotion, matureInterestRate }]));
  await confirm(3_000_000, 'fs-first', 'fs');
  await screen.findByText('8.00%/năm');
  await press('Xác nhận');
  await waitFor(() =>
    expect(backend.sent.some(({ body }) => /create_package.*"offer":"fs-first"/.test(body))).toBe(true),
  );
});

test('whoever comes for an ordinary term gets the better one of the own rank, also by its introduction', async () => {
  backend.control.tiers.setTier({ customer: seededCustomers.invested.phone, tier: 'diamond' });
  await initCustomerTier();
  await open('TSProductIntroScreen', { productPid: 'ts-12m' });
  await waitFor(() => expect(screen.getAllByText('7.60%/năm')).toHaveLength(2));
  await press('Tích luỹ ngay');
  await typeDigits('50000000');
  await press('Tiếp tục');
  await screen.findByText(/ - 7.00%/);
  await press('Xác nhận');
  await waitFor(() =>
    expect(lastOrder()).toMatchObject({ productPid: 'ts-12m-diamond', interestRate: 0.076 }),
  );
});

test('an introduction stands when the rank, and with it the better rate, is told late', async () => {
  backend.control.tiers.setTier({ customer: seededCustomers.invested.phone, tier: 'diamond' });
  await open('TSProductIntroScreen', { productPid: 'ts-12m' });
  await screen.findAllByText('7.00%/năm');
  await act(initCustomerTier);
  await waitFor(() => expect(screen.getAllByText('7.60%/năm')).toHaveLength(2));
});

test.each([
  ['read before', false],
  ['read by the introduction', true],
])('who comes back to the introduction of a withdrawn term leaves it; products %s', async (_, isFirst) => {
  if (isFirst) {
    store.dispatch(updateListProducts([]));
    store.dispatch(updateListNormalProducts([]));
  }
  await open('TSProductIntroScreen', { productPid: 'ts-12m' });
  await screen.findAllByText('7.00%/năm');
  changeAnswers((text) => text.replaceAll('"pid":"ts-12m"', '"pid":"ts-other"'));
  await press('Tích luỹ ngay');
  const isSold = () => store.getState().ts.listProducts.some(({ pid }) => pid === 'ts-12m');
  await waitFor(() => expect(isSold()).toBe(false));
  expect(openScreens().at(-1)).toBe('TSSavingInputScreen');
  await act(() => navigationRef.goBack());
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
});

test('an introduction whose products could not be read is read again on request', async () => {
  store.dispatch(forgetCustomer());
  await signInAs('invested');
  backend.control.faults.add({ kind: 'unreachable', operation: 'ts_products|offers' });
  await open('TSProductIntroScreen', { productPid: 'ts-12m' });
  await screen.findByText('Thử lại');
  backend.control.faults.clear();
  await press('Thử lại');
  await waitFor(() => expect(screen.getAllByText('7.00%/năm')).toHaveLength(2));
});

test('a term can be chosen where none is proposed', async () => {
  const products = store.getState().ts.listProducts.filter(({ duration }) => duration !== 90);
  store.dispatch(updateListProducts(products));
  store.dispatch(updateListNormalProducts(products.filter(({ specialProduct }) => !specialProduct)));
  backend.control.faults.add({ kind: 'failing', operation: 'ts_products' });
  await open('TSSavingInputScreen');
  await press('Chọn');
  await press('6 tháng');
  await typeDigits('3000000');
  await press('Tiếp tục');
  await waitFor(() => expect(store.getState().ts.purchaseInfo.productPid).toBe('ts-6m'));
});

test('the typed amount is still there after a look at what speaks for its term', async () => {
  await open('TSProductIntroScreen', { productPid: 'ts-12m' });
  await press('Tích luỹ ngay');
  await typeDigits('3000000');
  await press('Tìm hiểu kỳ hạn này');
  await press('Tích luỹ ngay');
  await press('Tiếp tục');
  await waitFor(() => expect(store.getState().ts.purchaseInfo.amount).toBe(3_000_000));
});

test('a term is followed by what can follow it, also when another one is bought on the open screen', async () => {
  await confirm(50_000_000, 'ts-3m');
  await act(async () => store.dispatch(updatePurchaseInfo({ productPid: 'ts-12m' })));
  await press('Xác nhận');
  await waitFor(() =>
    expect(lastOrder()).toMatchObject({ productPid: 'ts-12m', settlementProductPid: 'ts-12m' }),
  );
});

test('what was pressed for the end of the term stands when the rank’s better term is told late', async () => {
  backend.control.tiers.setTier({ customer: seededCustomers.invested.phone, tier: 'diamond' });
  await confirm(50_000_000);
  await press('Thay đổi');
  await press('Tích luỹ linh hoạt - 4.00%/năm');
  await act(initCustomerTier);
  await screen.findByText('6.80%/năm');
  await settled(backend);
  await press('Xác nhận');
  await waitFor(() =>
    expect(lastOrder()).toMatchObject({ productPid: 'ts-6m-diamond', settlementType: 'flexible_savings' }),
  );
});

test('a link to flexible savings names the rate of the own rank', async () => {
  backend.control.tiers.setTier({ customer: seededCustomers.invested.phone, tier: 'diamond' });
  await initCustomerTier();
  await open('TSSavingInputScreen', { productPid: 'offer-flexible-2026' });
  expect(await screen.findByLabelText(/thay cho 4.00%/)).toBeTruthy();
});

test('the rate that a promotion replaces is told of that promotion only', async () => {
  store.dispatch(updatePurchaseInfo({ oldInterestRate: 0.03 }));
  await open('TSSavingInputScreen', { quickFlow: true, promotionFlow: true, productPid: 'ts-12m' });
  await screen.findByLabelText(/thay cho 3.00%/);
  await press('3 tháng');
  await waitFor(() => expect(screen.queryByLabelText(/thay cho 3.00%/)).toBeNull());
});

test('what the flexible balance covers is paid from it; its steps are gone then', async () => {
  await confirm(5_000_000);
  await screen.findByText(/^12,[\d,]+ đ$/);
  await press('Xác nhận');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'TSPaymentResultScreen']));
  expect(lastOrder()).toMatchObject({
    amount: 5_000_000,
    paymentMethod: 'flexible_savings',
    settlementType: 'term_savings',
    settlementProductPid: 'ts-6m',
  });
  expect(lastOrder()?.activeAt).toBeDefined();
});

test('a larger purchase waits for its transfer; flexible savings need no product to follow', async () => {
  await confirm(50_000_000);
  await press('Thay đổi');
  await press('Tích luỹ linh hoạt - 4.00%/năm');
  await press('Xác nhận');
  await waitFor(() => expect(openScreens().at(-1)).toBe('TSBankMethodInfoScreen'));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: lastOrder()?.id, type: 'ts' });
  expect(lastOrder()).toMatchObject({ settlementType: 'flexible_savings', settlementProductPid: null });
});

test('who comes back to the confirmation reads the rate of today; a term that is withdrawn keeps its name', async () => {
  await confirm(5_000_000);
  await screen.findByText('6.20%/năm');
  changeAnswers((text) => text.replaceAll('"interestRate":0.062', '"interestRate":0.05'));
  await act(async () => visitAgain());
  await screen.findByText('5.00%/năm');
  changeAnswers((text) => text.replaceAll('"pid":"ts-6m"', '"pid":"ts-other"'));
  await act(async () => visitAgain());
  await settled(backend);
  expect(screen.getByText('5.00%/năm')).toBeTruthy();
});

test('new terms that could not be read are there when the customer asks for them', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'get_ts_rollover_products', times: 1 });
  store.dispatch(updatePurchaseInfo({ amount: 50_000_000, productPid: 'ts-6m', productType: 'ts' }));
  await open('TSConfirmPurchaseScreen');
  await screen.findByText('Tích luỹ linh hoạt');
  await press('Thay đổi');
  await press('Tự động tái tục');
  await press('Xác nhận');
  await waitFor(() => expect(lastOrder()).toMatchObject({ settlementProductPid: 'ts-6m' }));
});

test('new terms that come while the order is sent open nothing: it is sent as it was confirmed', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'get_ts_rollover_products', times: 1 });
  store.dispatch(updatePurchaseInfo({ amount: 50_000_000, productPid: 'ts-6m', productType: 'ts' }));
  await open('TSConfirmPurchaseScreen');
  await screen.findByText('Tích luỹ linh hoạt');
  const terms = backend.holdAnswer({ operation: 'get_ts_rollover_products' });
  const order = backend.holdAnswer({ operation: 'create_ts_account' });
  await press('Thay đổi');
  await terms.arrived;
  await press('Xác nhận');
  await order.arrived;
  await act(async () => terms.answer());
  await nextTurn();
  expect(screen.queryByText('Tự động tái tục')).toBeNull();
  await act(async () => order.answer());
  await waitFor(() => expect(lastOrder()).toMatchObject({ settlementType: 'flexible_savings' }));
});

test.each([
  ['product_not_start', 'Sản phẩm chưa mở bán'],
  ['reward_balance_not_enough', 'Tự động tái tục'],
])('after the refusal %s the customer can go on', async (message, text) => {
  const before = orders();
  await confirm(50_000_000);
  backend.control.faults.add({ kind: 'refusing', operation: 'create_ts_account', message, times: 1 });
  await press('Xác nhận');
  await screen.findByText(text);
  expect(openScreens().at(-1)).toBe('TSConfirmPurchaseScreen');
  expect(orders()).toBe(before);
});

test('a purchase without an answer is not sent again, but looked for', async () => {
  const before = orders();
  await confirm(50_000_000);
  backend.control.faults.add({ kind: 'lost', operation: 'create_ts_account' });
  backend.control.faults.add({ kind: 'failing', operation: 'placed_ts_accounts' });
  await press('Xác nhận');
  await screen.findByText('Chưa rõ khoản tích luỹ đã được tạo hay chưa');
  expect(orders()).toBe(before + 1);
  backend.control.faults.clear();
  await press('Xem khoản tích luỹ của tôi');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'TSBankMethodInfoScreen']));
});
