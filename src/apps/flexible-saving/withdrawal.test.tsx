import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { checkReKyc } from '@/core/kyc';
import { navigationRef } from '@/core/navigation';
import { GET_BASIC_USER_INFO } from '@/core/session';
import { client } from '@/core/graphql';
import { forgetCustomer, store, updateIsFsMaintaining, updateUserInfo } from '@/core/state';
import { updateLastTimeWithdraw } from '@/core/state/slices/fs';
import { setNeedReKyc } from '@/core/state/slices/kyc';
import { initCustomerTier } from '@/core/tier';
import { changeAnswers, connectBackend, signInAs } from '@/testing/backend';
import { typeDigits } from '@/testing/numberPad';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { checkOf } from '../../../backend/kyc/records';
import { flexibleSavingRoutes } from './routes';
import './screens/FSDetailScreen';
import './screens/FSWithdrawConfirmScreen';
import './screens/FSWithdrawInputPinCodeScreen';
import './screens/FSWithdrawInputScreen';
import './screens/FSWithdrawSuccessScreen';

const { id, pin } = seededCustomers.invested;
let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  store.dispatch(forgetCustomer());
  store.dispatch(updateIsFsMaintaining(false));
  backend = connectBackend();
  await signInAs('invested');
  const { data } = await client.query({ query: GET_BASIC_USER_INFO });
  store.dispatch(updateUserInfo(data?.me));
});

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const withdrawals = () => backend.control.savings.withdrawals({ customerId: id });

const FLOW: [string][] = [['HomeTabBar'], ['FSDetailScreen'], ['FSWithdrawReasonScreen']];
const open = (name: string, params?: object) =>
  openApp({
    routes: { ...flexibleSavingRoutes, FSDetailScreen: () => null },
    open: [...FLOW, [name, params]],
  });

const toPin = async () => {
  await press('Xác nhận');
  await press('Rút tiền');
  await screen.findByText('Nhập mã PIN');
};

test('a withdrawal goes through its PIN, less the fee, and leaves none of its steps open', async () => {
  backend.control.savings.setWithdrawalFee({ rate: 0.002 });
  await open('FSWithdrawInputScreen', { reason: 'Lý do khác' });
  await screen.findByText(/^12,[\d,]+ đ$/);
  await typeDigits('500000');
  await press('Tiếp tục');
  await screen.findByText('499,000 đ');
  await toPin();
  const before = Date.now();
  await typeDigits(pin);
  await screen.findByText('Đã nhận lệnh rút tiền');
  expect(openScreens()).toEqual(['HomeTabBar', 'FSDetailScreen', 'FSWithdrawSuccessScreen']);
  expect(withdrawals()).toMatchObject([{ amount: 500_000, fee: 1_000, reason: 'Lý do khác', status: 'new' }]);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ receiveAmount: 499_000 });
  expect(store.getState().fs.lastTimeWithdraw).toBeGreaterThanOrEqual(before);
});

test('who is told no amount has none to withdraw, which is no failure', async () => {
  changeAnswers((text) => text.replace(/"fs_withdrawable_amount":{[^}]*}/, '"fs_withdrawable_amount":null'));
  await open('FSWithdrawInputScreen');
  expect(await screen.findByText('0 đ')).toBeTruthy();
  expect(screen.queryByText('Thử lại')).toBeNull();
});

test('what is approved at once is told as it is configured, whatever the rank', async () => {
  await initCustomerTier();
  await open('FSWithdrawInputScreen', { reason: 'Lý do khác' });
  await screen.findByText(/^12,[\d,]+ đ$/);
  await typeDigits('500000');
  await screen.findByText('Lệnh rút đến 50 triệu đồng được duyệt tự động.');
});

test('a refused withdrawal can be tried again; one without an answer cannot', async () => {
  await open('FSWithdrawInputPinCodeScreen', { amount: 100_000, receiveAmount: 100_000 });
  await screen.findByText('Nhập mã PIN');
  const refusal = {
    kind: 'refusing',
    operation: 'create_withdrawal',
    message: 'balance_not_enough',
  } as const;
  backend.control.faults.add({ ...refusal, times: 1 });
  await typeDigits(pin);
  await waitFor(() => expect(backend.sent.at(-1)?.body).toContain('create_withdrawal'));
  expect(withdrawals()).toEqual([]);

  backend.control.faults.add({ kind: 'lost', operation: 'create_withdrawal', times: 1 });
  backend.control.faults.add({ kind: 'failing', operation: 'latest_withdrawals' });
  await waitFor(() => expect(screen.getAllByTestId('verify_pin_screen.pin_code.box')).toHaveLength(6));
  await typeDigits(pin);
  await screen.findByText('Chưa rõ lệnh rút đã được tạo hay chưa');
  expect(screen.queryByText('Nhập mã PIN')).toBeNull();
  expect(withdrawals()).toHaveLength(1);
  await press('Xem giao dịch');
  expect(openScreens()).toEqual(['HomeTabBar', 'FSDetailScreen', 'FSHomeScreen']);
});

test('a withdrawal whose answer is lost is found', async () => {
  await open('FSWithdrawInputPinCodeScreen', { amount: 100_000, receiveAmount: 100_000 });
  await screen.findByText('Nhập mã PIN');
  backend.control.faults.add({ kind: 'lost', operation: 'create_withdrawal', times: 1 });
  await typeDigits(pin);
  expect(await screen.findByText(withdrawals()[0]?.code ?? /FM/)).toBeTruthy();
  expect(openScreens().at(-1)).toBe('FSWithdrawSuccessScreen');
});

test('who tries an unclear withdrawal again, and names another reason, withdraws once', async () => {
  const send = async (reason: string) => {
    await open('FSWithdrawInputPinCodeScreen', { amount: 100_000, receiveAmount: 100_000, reason });
    await screen.findByText('Nhập mã PIN');
    await typeDigits(pin);
  };
  backend.control.faults.add({ kind: 'lost', operation: 'create_withdrawal' });
  backend.control.faults.add({ kind: 'failing', operation: 'latest_withdrawals' });
  await send('Mua sắm');
  await screen.findByText('Chưa rõ lệnh rút đã được tạo hay chưa');
  backend.control.faults.clear();
  await cleanup();
  await send('Lý do khác');
  await screen.findByText('Đã nhận lệnh rút tiền');
  expect(withdrawals()).toHaveLength(1);
});

test('nobody confirms a withdrawal whose fee is not known; giving up leads back to where it began', async () => {
  backend.control.faults.add({ kind: 'failing', operation: 'savings_fee' });
  await open('FSWithdrawConfirmScreen', { amount: 100_000 });
  await screen.findByText('Thử lại');
  expect(screen.queryByText('Xác nhận')).toBeNull();
  expect(screen.queryByText('100,000 đ')).toBeNull();
  backend.control.faults.clear();
  await press('Thử lại');
  await screen.findByText('100,000 đ');
  await press('Xác nhận');
  await press('Không rút nữa');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'FSDetailScreen']));
});

afterEach(() => jest.restoreAllMocks());

/** However long the test takes, no more time has gone by since the last withdrawal. */
const withdrawnBefore = (seconds: number) => {
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now);
  store.dispatch(updateLastTimeWithdraw(now - seconds * 1000));
};

const set = {
  nothing: () => undefined,
  forcedKyc: () => {
    backend.control.kyc.demand({ customerId: id, reason: 'idcard_expired' });
    return checkReKyc();
  },
  newKycInReview: () => {
    const { store: server } = backend;
    checkOf(server, id).review = { kyc: server.customers.get(id)!.kyc!, askedAt: server.clock.now() };
    return set.forcedKyc();
  },
  pastKyc: () => store.dispatch(setNeedReKyc({ isForceUpdate: true })),
  maintenance: () => backend.control.system.setMaintenance({ type: 'sa_merging', maintenanceMode: 'on' }),
  pastMaintenance: () => store.dispatch(updateIsFsMaintaining(true)),
  justWithdrawn: () => withdrawnBefore(9),
  withdrawnBefore: () => withdrawnBefore(11),
  clockSetBack: () => withdrawnBefore(-24 * 3600),
  noContract: () => store.dispatch(updateUserInfo({ confirm_contract: false })),
  noPin: () => store.dispatch(updateUserInfo({ confirm_contract: false, has_pin_code: false })),
};

test.each<[string, (keyof typeof set)[], string, string]>([
  ['opens', ['nothing'], 'FSWithdrawReasonScreen', ''],
  ['opens some seconds after the last one', ['withdrawnBefore'], 'FSWithdrawReasonScreen', ''],
  ['opens when the clock was a day ahead at the last one', ['clockSetBack'], 'FSWithdrawReasonScreen', ''],
  ['waits some seconds after the last one', ['justWithdrawn'], 'FSDetailScreen', 'Bạn vừa tạo lệnh rút tiền'],
  ['opens when the maintenance of last night is over', ['pastMaintenance'], 'FSWithdrawReasonScreen', ''],
  ['opens when a clerk has accepted the new KYC', ['pastKyc'], 'FSWithdrawReasonScreen', ''],
  ['waits for maintenance', ['maintenance'], 'FSDetailScreen', 'Tạm dừng rút tiền'],
  ['asks for a new KYC first', ['maintenance', 'forcedKyc'], 'FSDetailScreen', 'Xác minh lại danh tính'],
  ['waits for the clerk who looks at a new KYC', ['newKycInReview'], 'FSDetailScreen', 'Đang xét duyệt'],
  ['shows what is missing', ['noContract'], 'WithdrawConditionsScreen', ''],
  [
    'asks for a PIN',
    ['noPin'],
    'FSDetailScreen',
    'Bạn chưa có mã PIN. Mã PIN bảo vệ tài sản của bạn mỗi khi giao dịch.',
  ],
])('a withdrawal %s', async (_, states, route, notice) => {
  for (const state of states) await set[state]();
  await openApp({
    routes: { FSDetailScreen: flexibleSavingRoutes.FSDetailScreen },
    open: [['HomeTabBar'], ['FSDetailScreen']],
    others: ['FSWithdrawReasonScreen', 'WithdrawConditionsScreen'],
  });
  await settled(backend);
  await fireEvent.press(await screen.findByTestId('fs_detail_screen.fs_detail.withdraw.touch_area'));
  if (notice) await screen.findByText(notice);
  await waitFor(() => expect(openScreens().at(-1)).toBe(route));
});
