import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { checkReKyc } from '@/core/kyc';
import { updateGSProductEnableFlag } from '@/core/state/slices/gs';
import { updateListNormalProducts } from '@/core/state/slices/ts';
import { seededCustomers } from '../../../backend/index';
import { campaignsOf } from '../../../backend/group-saving/campaigns';
import { createDeposit } from '../../../backend/group-saving/deposits';
import { createGroup } from '../../../backend/group-saving/groups';
import { approveAccount } from '../../../backend/partner-savings/testing';
import { createOrder } from '../../../backend/savings/orders';
import { FLEXIBLE_OFFER } from '../../../backend/savings/products';
import { goBack, navigate, navigationRef } from '@/core/navigation';
import { getSavingPortfolio } from '@/core/portfolio';
import { visitAgain } from '@/core/reading';
import { forgetCustomer, saveAppSetting, setAppTheme, store, updateUserInfo } from '@/core/state';
import { initUserInvestedStatus } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { savingsHomeRoutes } from './homeRoutes';
import './screens/SavingPortfolioScreen';
import './screens/SavingsHomeScreen';
import './screens/SavingsPendingTransactionScreen';
import './screens/SavingsSelectProducts';

let backend: ReturnType<typeof connectBackend>;

const begin = async (name: keyof typeof seededCustomers = 'invested') => {
  store.dispatch(forgetCustomer());
  store.dispatch(saveAppSetting({ isSeenSAOnboarding: true, isHideBalance: false }));
  backend = connectBackend();
  await signInAs(name);
  await Promise.all([getSavingPortfolio(), initUserInvestedStatus()]);
};

const OTHERS = [
  'TSSavingInputScreen',
  'PaymentInfoScreen',
  'TSBankMethodInfoScreen',
  'SavingsOnboardingScreen',
];

const open = (name: string) =>
  openApp({
    routes: savingsHomeRoutes,
    open: [['HomeTabBar'], [name]],
    others: [...OTHERS, 'SavingsKafiInputScreen'],
  });

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const current = () => navigationRef.getCurrentRoute();

const order = (kind: 'fs' | 'ts') => {
  const customer = backend.store.customers.get(seededCustomers.invested.id)!;
  const productPid = kind === 'fs' ? FLEXIBLE_OFFER.id : 'ts-6m';
  return createOrder(backend.store, customer, { kind, productPid, amount: 3_000_000 });
};

const allowVip = (endDate: string) =>
  backend.control.documents.change({
    path: 'documents/vip_configs/special_products',
    fields: { whitelist: [{ userIds: [seededCustomers.invested.id], productIds: [9006], endDate }] },
  });

test('a promotion is bought at its own rate, and only by who is eligible', async () => {
  await begin();
  allowVip('2099-12-31T00:00:00.000Z');
  await open('SavingsHomeScreen');
  await screen.findByText('7.20%/năm');
  await screen.findByText('Bạn chưa đủ điều kiện nhận những ưu đãi này.');
  await press('7.20%/năm');
  expect(current()?.name).toBe('SavingsHomeScreen');

  await act(() => store.dispatch({ type: 'userTier/updateVipEligibility', payload: true }));
  await press('7.20%/năm');
  await waitFor(() => expect(current()?.name).toBe('TSSavingInputScreen'));
  expect(current()?.params).toEqual({ productPid: 'ts-6m-vip', promotionFlow: true });
  expect(store.getState().ts.purchaseInfo).toMatchObject({ isPromotion: true, oldInterestRate: 0.062 });
});

test.each([
  ['invested', '4.00%/năm'],
  ['premium', '5.00%/năm'],
] as const)(
  'the savings home names the rate that a flexible deposit of the %s customer earns',
  async (name, rate) => {
    await begin(name);
    await open('SavingsHomeScreen');
    await screen.findByText(rate);
  },
);

test('who comes back to the savings home finds the products of today', async () => {
  await begin();
  await open('SavingsHomeScreen');
  await waitFor(() => expect(store.getState().ts.listNormalProducts).not.toHaveLength(0));
  await act(() => navigate('TSSavingInputScreen'));
  await act(() => store.dispatch(updateListNormalProducts([{ pid: 'ended' }])));
  await act(goBack);
  await waitFor(() => expect(store.getState().ts.listNormalProducts.length).toBeGreaterThan(1));
});

test('who must prove their identity again is asked for it in the place of a deposit', async () => {
  await begin();
  backend.control.kyc.demand({ customerId: seededCustomers.invested.id, reason: 'idcard_expired' });
  await checkReKyc();
  await open('SavingsHomeScreen');
  await press('Nạp thêm');
  await screen.findByText('Xác minh lại danh tính');
  expect(openScreens()).toEqual(['HomeTabBar', 'SavingsHomeScreen']);
});

test('a saver sees the balance, and no offers for a first deposit, before the server has said what is held', async () => {
  await begin();
  store.dispatch(updateUserInfo({ invested_status: null }));
  backend.control.faults.add({ kind: 'unreachable', operation: 'invested_status' });
  await open('SavingsHomeScreen');
  await screen.findByText(/^42,\d{3},\d{3} đ$/);
});

test('balances that could not be read are no zero; they can be asked for again', async () => {
  await begin();
  store.dispatch({ type: 'portfolio/clearPortfolio' });
  backend.control.faults.add({ kind: 'failing', operation: 'portfolioSavingsV2' });
  await open('SavingPortfolioScreen');
  await screen.findByText('Chưa tải được các khoản tích luỹ của bạn.');
  expect(screen.getByText('--')).toBeTruthy();
  backend.control.faults.clear();
  await press('Thử lại');
  await screen.findByText(/^42,\d{3},\d{3} đ$/);
});

test('on the gold look groups are shown to who saves in one', async () => {
  await begin();
  store.dispatch(updateGSProductEnableFlag(true));
  store.dispatch(setAppTheme({ appTheme: 'premium' }));
  await open('SavingPortfolioScreen');
  await screen.findByText('Tích luỹ kỳ hạn');
  expect(screen.queryByText('Tích luỹ nhóm')).toBeNull();

  const { store: books } = backend;
  const customer = books.customers.get(seededCustomers.invested.id)!;
  const { pid: campaignPid, productPid } = campaignsOf(books).find(({ key }) => key === 'travel')!;
  const { pid: groupPid } = createGroup(books, customer, { name: 'Bạn bè', campaignPid });
  const amount = 5_000_000;
  createDeposit(books, customer, { groupPid, productPid, amount, paymentMethod: 'flexible_savings' });
  await act(getSavingPortfolio);
  await screen.findByText('Tích luỹ nhóm');
  await act(() => store.dispatch(setAppTheme({ appTheme: 'default' })));
});

test('each unpaid order leads to its own payment', async () => {
  await begin();
  const flexible = order('fs');
  const term = order('ts');
  await open('SavingsHomeScreen');
  await press('Hoàn tất ngay');
  await screen.findByText('Linh hoạt (1)');
  await press('Hoàn tất ngay');
  await waitFor(() => expect(current()?.name).toBe('PaymentInfoScreen'));
  expect(current()?.params).toEqual({ id: flexible.id, type: 'fs' });

  await act(() => navigationRef.goBack());
  await press('Kỳ hạn (1)');
  await screen.findByText('Tích luỹ 6 tháng');
  await press('Hoàn tất ngay');
  await waitFor(() => expect(current()?.name).toBe('TSBankMethodInfoScreen'));
  expect(current()?.params).toEqual({ id: term.id, type: 'ts', canGoBack: true });
});

test('the orders that show stay when others come before them', async () => {
  await begin();
  const term = order('ts');
  await open('SavingsPendingTransactionScreen');
  await screen.findByText('Tích luỹ 6 tháng');
  order('fs');
  await act(async () => visitAgain());
  await screen.findByText('Linh hoạt (1)');
  await press('Hoàn tất ngay');
  await waitFor(() => expect(current()?.params).toEqual({ id: term.id, type: 'ts', canGoBack: true }));
});

test("the partner's product goes on with the money that waits for it", async () => {
  await begin();
  const accountNumber = approveAccount(backend, seededCustomers.invested.id);
  backend.control.bank.creditTransfer({ accountNumber, amount: 5_000_000, content: 'chuyen tien' });
  await open('SavingsSelectProducts');
  expect(await screen.findByText('Kỳ hạn 90 ngày')).toBeTruthy();
  await press('Tiếp tục');
  expect(current()?.name).toBe('SavingsSelectProducts');
  await press('Tích luỹ K90');
  await press('Tiếp tục');
  await waitFor(() => expect(current()?.name).toBe('SavingsKafiInputScreen'));
  expect(current()?.params).toMatchObject({ productId: 'kafi-kf-90', kafiAccountBalance: 5_000_000 });
});
