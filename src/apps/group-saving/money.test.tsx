import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { updateGSDepositInformation } from '@/core/state/slices/gs';
import { seededCustomers } from '../../../backend/index';
import { createDeposit, declareDeposit } from '../../../backend/group-saving/deposits';
import { createGroup, joinGroup } from '../../../backend/group-saving/groups';
import { initPortfolio } from '@/core/portfolio';
import { navigationRef } from '@/core/navigation';
import { visitAgain } from '@/core/reading';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { changeAnswers, connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { groupSavingRoutes } from './routes';
import './screens/GSActiveGroupDetailsScreen';
import './screens/GSBankMethodInfoScreen';
import './screens/GSConfirmDepositScreen';
import './screens/GSConfirmWithdrawScreen';
import './screens/GSDepositInputScreen';
import './screens/GSHomeScreen';
import './screens/GSTransactionDetailScreen';
import './screens/GSTransactionResultScreen';

const MILLION = 1_000_000;
const PRODUCT = 'gsp-travel-1';

let backend: ReturnType<typeof connectBackend>;
let groupPid: string;
type Name = keyof typeof seededCustomers;
const customer = (name: Name) => backend.store.customers.get(seededCustomers[name].id)!;
const deposits = (name: Name) => backend.control.groupSaving.transactions({ customerId: customer(name).id });

const begin = async (name: Name) => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs(name);
  groupPid = createGroup(backend.store, customer(name), { name: 'Hội', campaignPid: 'gsc-travel-1' }).pid;
};

const openConfirmation = async (amount: number) => {
  store.dispatch(updateGSDepositInformation({ groupPid, productPid: PRODUCT, amount }));
  await openApp({
    routes: groupSavingRoutes,
    open: [['HomeTabBar'], ['GSDetailScreen', { groupPid }], ['GSConfirmDepositScreen']],
    others: ['SavingPortfolioScreen'],
  });
};

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);

test('a deposit whose answer is lost is found, and not made twice', async () => {
  await begin('invested');
  await openConfirmation(2 * MILLION);
  await screen.findByText(/12,580,846 đ|12,\d{3},\d{3} đ/);
  backend.control.faults.add({ kind: 'lost', operation: 'create_gs_deposit', times: 1 });
  await press('Xác nhận');
  expect(await screen.findByText('Nạp tiền thành công')).toBeTruthy();
  expect(deposits('invested')).toHaveLength(1);
});

test('who closes the result of a deposit doesn’t come back to it', async () => {
  await begin('invested');
  await openConfirmation(2 * MILLION);
  await press('Xác nhận');
  await screen.findByText('Nạp tiền thành công');
  await fireEvent.press(screen.getByTestId('gs_transaction_result_screen.close.touch_area'));
  await waitFor(() =>
    expect(openScreens()).toEqual(['HomeTabBar', 'GSDetailScreen', 'SavingPortfolioScreen']),
  );
});

test('while nobody knows about a deposit, it can’t be sent again', async () => {
  await begin('invested');
  await openConfirmation(2 * MILLION);
  backend.control.faults.add({ kind: 'lost', operation: 'create_gs_deposit', times: 1 });
  backend.control.faults.add({ kind: 'failing', operation: 'latest_gs_transactions', times: 1 });
  await press('Xác nhận');
  expect(await screen.findByText('Chưa rõ lệnh nạp đã được tạo hay chưa')).toBeTruthy();
  expect(screen.queryByText('Xác nhận')).toBeNull();
});

test('what is read anew in vain while the customer types closes no page', async () => {
  await begin('invested');
  store.dispatch(updateGSDepositInformation({ groupPid, productPid: PRODUCT }));
  await openApp({ routes: groupSavingRoutes, open: [['HomeTabBar'], ['GSDepositInputScreen']] });
  await settled(backend);
  backend.control.faults.add({ kind: 'failing', operation: 'get_gs_remaining_amount', times: 1 });
  visitAgain();
  await settled(backend);
  expect(openScreens()).toEqual(['HomeTabBar', 'GSDepositInputScreen']);
});

test('no way to pay is chosen before the balance is known', async () => {
  await begin('invested');
  const balance = backend.holdAnswer({ operation: 'fs_withdrawable_amount' });
  await openConfirmation(2 * MILLION);
  await press('Xác nhận');
  expect(screen.queryByText(/Hãy nhập số tiền nhỏ hơn/)).toBeNull();
  balance.answer();
  await screen.findByText(/^12,\d{3},\d{3} đ$/);
  expect(deposits('invested')).toHaveLength(0);
  await press('Xác nhận');
  expect(await screen.findByText('Nạp tiền thành công')).toBeTruthy();
  expect(deposits('invested')).toMatchObject([{ paymentMethod: 'flexible_savings' }]);
});

test('where neither savings nor the bank can pay, nothing is sent', async () => {
  await begin('premium');
  await initPortfolio();
  await openConfirmation(50 * MILLION);
  // The flexible savings pay; an amount above them can't come by bank beside 950 million of term savings.
  await screen.findByText('Số dư tích luỹ linh hoạt');
  expect(screen.queryByText('Chuyển khoản ngân hàng')).toBeNull();
  await act(async () => store.dispatch(updateGSDepositInformation({ amount: 400 * MILLION })));
  expect(await screen.findByText(/Hãy nhập số tiền nhỏ hơn/)).toBeTruthy();
  await press('Xác nhận');
  expect(deposits('premium')).toHaveLength(0);
});

test.each<[Name, screenName: string, said: string]>([
  ['withoutContract', 'GSTransactionResultScreen', 'Tiền đã đến, đang chờ bạn ký hợp đồng'],
  ['verified', 'GSBankMethodInfoScreen', 'Đã nhận được tiền'],
])('%s has paid: %s says so', async (name, screenName, said) => {
  await begin(name);
  const wish = { groupPid, productPid: PRODUCT, amount: MILLION };
  const { pid } = createDeposit(backend.store, customer(name), wish);
  backend.control.clock.advance({ minutes: 1 });
  await openApp({ routes: groupSavingRoutes, open: [['HomeTabBar'], [screenName, { pid }]] });
  expect(await screen.findByText(said)).toBeTruthy();
  expect(screen.queryByText('Lưu mã QR')).toBeNull();
});

test('a deposit that the server still works on waits for no contract that is signed', async () => {
  await begin('invested');
  store.dispatch(updateUserInfo({ confirm_contract: true }));
  await openConfirmation(2 * MILLION);
  changeAnswers((text) => text.replace(/(?<="status":)"success"(?=,"createdAt")/, '"processing"'));
  await press('Xác nhận');
  expect(await screen.findByText('Đang xử lý lệnh nạp tiền')).toBeTruthy();
});

test('who has said too early that a deposit is paid still finds where to transfer it', async () => {
  await begin('verified');
  backend.control.outside.hold({ actor: 'transfers' });
  const wish = { groupPid, productPid: PRODUCT, amount: MILLION };
  const deposit = createDeposit(backend.store, customer('verified'), wish);
  declareDeposit(backend.store, deposit);
  await openApp({
    routes: groupSavingRoutes,
    open: [['HomeTabBar'], ['GSTransactionDetailScreen', { pid: deposit.pid }]],
  });
  await press('Xem thông tin chuyển khoản');
  await waitFor(() => expect(openScreens().at(-1)).toBe('GSBankMethodInfoScreen'));
});

test('running groups show when those that wait can’t be read, and nobody is told that they have none', async () => {
  await begin('verified');
  const failing = { kind: 'failing', operation: 'gs_groups_by_user', times: 1 } as const;
  backend.control.faults.add(failing);
  await openApp({ routes: groupSavingRoutes, open: [['HomeTabBar'], ['GSHomeScreen']] });
  await screen.findByText('Chưa tải được các nhóm này');
  expect(screen.queryByText('Bạn chưa ở trong nhóm nào.')).toBeNull();
  await press('Thử lại');
  await screen.findByText('Hội');
  const [group] = backend.control.groupSaving.groups();
  Object.assign(group!, { startedAt: backend.store.clock.now(), interestRate: 0.06 });
  await screen.unmount();
  backend.control.faults.add(failing);
  await openApp({ routes: groupSavingRoutes, open: [['HomeTabBar'], ['GSHomeScreen']] });
  await screen.findByText('Hội');
  expect(screen.getByText('Chưa tải được các nhóm này')).toBeTruthy();
});

test('a withdrawal without its figures can’t be confirmed', async () => {
  await begin('verified');
  const other = customer('invested');
  joinGroup(backend.store, other, groupPid);
  for (const each of [customer('verified'), other]) {
    backend.control.savings.grantReward({ customerId: each.id, amount: MILLION });
    const paid = { groupPid, productPid: PRODUCT, amount: MILLION, rewardAmount: MILLION };
    createDeposit(backend.store, each, paid);
  }
  backend.control.clock.advance({ days: 25 });
  await signInAs('verified');
  const accountPid = backend.control.groupSaving.groups()[0]!.members[0]!.pid;
  const route = { groupPid, accountPid, withdrawalAmount: MILLION };
  backend.control.faults.add({ kind: 'failing', operation: 'preview_gs_withdrawal', times: 1 });
  await openApp({
    routes: groupSavingRoutes,
    open: [['HomeTabBar'], ['GSActiveGroupDetailsScreen', { groupPid }], ['GSConfirmWithdrawScreen', route]],
  });
  await screen.findByText('Chưa tải được số tiền bạn nhận được');
  await press('Xác nhận');
  expect(screen.queryByText('Rút tiền và rời nhóm?')).toBeNull();
  await press('Thử lại');
  await screen.findByText('Bạn nhận được');
  await press('Xác nhận');
  await press('Đồng ý');
  await screen.findByText('Đã rút tiền khỏi nhóm');
  await settled(backend);
  expect(navigationRef.getCurrentOptions()).toMatchObject({ gestureEnabled: false });
  // The push that tells of it has the page read anew, which the customer has left the group for.
  const toast = jest.spyOn(Toast, 'show');
  visitAgain();
  await settled(backend);
  expect(toast).not.toHaveBeenCalled();
  await press('Hoàn tất');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
});

test('who has saved nothing leaves a running group, too, and takes nothing along', async () => {
  await begin('verified');
  for (const name of ['invested', 'premium'] as const) {
    joinGroup(backend.store, customer(name), groupPid);
    const paid = { groupPid, productPid: PRODUCT, amount: MILLION, paymentMethod: 'flexible_savings' };
    createDeposit(backend.store, customer(name), paid);
  }
  backend.control.clock.advance({ days: 25 });
  await signInAs('verified');
  await openApp({
    routes: groupSavingRoutes,
    open: [['HomeTabBar'], ['GSActiveGroupDetailsScreen', { groupPid }]],
  });
  await press('Của tôi');
  await press('Rút tiền');
  await screen.findByText('Bạn nhận được');
  // A server may tell no more of a withdrawal than that it was made.
  backend.control.faults.add({ kind: 'failing', operation: 'gs_transaction' });
  await press('Xác nhận');
  await press('Đồng ý');
  await screen.findByText('Bạn đã rời nhóm');
  expect(backend.control.groupSaving.groups()[0]!.members[0]!.leftAt).toBeTruthy();
  await press('Hoàn tất');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
});

test('a member’s money shows also where the server tells a group’s balance in lists alone', async () => {
  await begin('verified');
  for (const name of ['verified', 'invested'] as const) {
    if (name === 'invested') joinGroup(backend.store, customer(name), groupPid);
    backend.control.savings.grantReward({ customerId: customer(name).id, amount: MILLION });
    const paid = { groupPid, productPid: PRODUCT, amount: MILLION, rewardAmount: MILLION };
    createDeposit(backend.store, customer(name), paid);
  }
  backend.control.clock.advance({ days: 25 });
  await signInAs('verified');
  changeAnswers((text) => text.replace(/(?<="totalBalance":\d+,"balance":)\d+/, 'null'));
  await openApp({
    routes: groupSavingRoutes,
    open: [['HomeTabBar'], ['GSActiveGroupDetailsScreen', { groupPid }]],
  });
  await press('Của tôi');
  expect(await screen.findByText('1,000,000 đ')).toBeTruthy();
});

test('what a member has paid in before signing is shown as waiting, and can’t be taken out', async () => {
  await begin('withoutContract');
  const other = customer('invested');
  joinGroup(backend.store, other, groupPid);
  for (const each of [customer('withoutContract'), other])
    createDeposit(backend.store, each, { groupPid, productPid: PRODUCT, amount: 3 * MILLION });
  backend.control.clock.advance({ minutes: 5 });
  backend.control.clock.advance({ days: 25 });
  await signInAs('withoutContract');
  await openApp({
    routes: groupSavingRoutes,
    open: [['HomeTabBar'], ['GSActiveGroupDetailsScreen', { groupPid }]],
  });
  await press('Của tôi');
  await screen.findByText('Đang chờ bạn ký hợp đồng');
  expect(screen.queryByText('0 đ')).toBeNull();
  expect(screen.getAllByText('3,000,000 đ')).not.toHaveLength(0);
  await press('Rút tiền');
  expect(openScreens()).toEqual(['HomeTabBar', 'GSActiveGroupDetailsScreen']);
  expect(screen.getByText('Ký hợp đồng dịch vụ')).toBeTruthy();
});

test.each([
  ['has not signed yet reads that the money waits, and how to get it', 'withoutContract'],
  ['has signed is led to the money', 'verified'],
] as const)('after the end of a group, who %s', async (_, name) => {
  await begin(name);
  const other = customer('invested');
  joinGroup(backend.store, other, groupPid);
  for (const each of [customer(name), other])
    createDeposit(backend.store, each, { groupPid, productPid: PRODUCT, amount: 3 * MILLION });
  backend.control.clock.advance({ minutes: 5 });
  for (const days of [25, 100]) backend.control.clock.advance({ days });
  // The first session has ended by now.
  store.dispatch(forgetCustomer());
  await signInAs(name);
  await openApp({
    routes: groupSavingRoutes,
    open: [['HomeTabBar'], ['GSActiveGroupDetailsScreen', { groupPid }]],
    others: ['KYCGuide', 'FSDetailScreen'],
  });
  const isWaiting = name === 'withoutContract';
  await screen.findByText(isWaiting ? /^Tiền của bạn đang chờ bạn ký hợp đồng/ : /^Gốc và lãi đã về/);
  expect(screen.getByRole('heading', { name: /^Chúc mừng! Nhóm đã hoàn thành/ })).toBeTruthy();
  await press(isWaiting ? 'Ký hợp đồng dịch vụ' : 'Xem tích luỹ linh hoạt');
  await waitFor(() => expect(openScreens().at(-1)).toBe(isWaiting ? 'KYCGuide' : 'FSDetailScreen'));
});
