import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { client } from '@/core/graphql';
import { checkReKyc } from '@/core/kyc';
import { initFS } from '@/core/savings';
import { GET_BASIC_USER_INFO } from '@/core/session';
import { forgetCustomer, saveAppSetting, store, updateUserInfo } from '@/core/state';
import { updateLatestFSOffer } from '@/core/state/slices/fs';
import { connectBackend, signInAs } from '@/testing/backend';
import { typeDigits } from '@/testing/numberPad';
import { openApp, openScreens } from '@/testing/openApp';
import { seededCustomers } from '../../../backend/index';
import { beginTerm, termAccount } from '../../../backend/savings/term';
import { termSavingRoutes } from './routes';
import './screens/TSAccountDetailScreen';
import './screens/TSTransactionDetailScreen';
import './screens/TSWithdrawConfirmationScreen';
import './screens/TSWithdrawInputPinCodeScreen';
import './screens/TSWithdrawInputScreen';
import './screens/TSWithdrawSuccessScreen';

const { id: customerId, pin } = seededCustomers.invested;
let backend: ReturnType<typeof connectBackend>;
let id: string;

beforeEach(async () => {
  store.dispatch(forgetCustomer());
  store.dispatch(saveAppSetting({ isSeenTSChangePolicy: true }));
  backend = connectBackend();
  await signInAs('invested');
  const { data } = await client.query({ query: GET_BASIC_USER_INFO });
  store.dispatch(updateUserInfo(data?.me));
  id = backend.control.savings.orders({ customerId }).find(({ kind }) => kind === 'ts')!.partId;
});

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const withdrawals = () => backend.control.savings.termWithdrawals({ customerId });

const open = (name: string) =>
  openApp({
    routes: termSavingRoutes,
    open: [['HomeTabBar'], [name, { id, reason: 'Lý do khác' }]],
    others: ['WithdrawConditionsScreen'],
  });

const toPin = async () => {
  await open('TSWithdrawInputScreen');
  await screen.findByText('30,000,000 đ');
  await press('Tiếp tục');
  // 50,000 đ at 1% for 41 days.
  await screen.findByText('50,053 đ');
  await press('Xác nhận');
  await press('Rút tiền');
  await screen.findByText('Nhập mã PIN');
};

test('a withdrawal is sent as it was priced, and leaves none of its steps open', async () => {
  await toPin();
  await typeDigits(pin);
  await screen.findByText('Đã nhận lệnh rút tiền');
  expect(openScreens()).toEqual(['HomeTabBar', 'TSWithdrawSuccessScreen']);
  expect(withdrawals()).toMatchObject([
    {
      amount: 50_000,
      interest: 56,
      tax: 3,
      receiveMethod: 'bank_transfer',
      reason: 'Lý do khác',
      status: 'new',
    },
  ]);
});

test('a price that has changed is confirmed anew', async () => {
  await toPin();
  backend.control.clock.advance({ days: 10 });
  await act(() => signInAs('invested'));
  await typeDigits(pin);
  await screen.findByText('Thông tin vừa thay đổi');
  expect(withdrawals()).toEqual([]);
  await press('Đã hiểu');
  await screen.findByText('50,066 đ');
  expect(openScreens().at(-1)).toBe('TSWithdrawConfirmationScreen');
});

test('any other refusal leads back to the account', async () => {
  await toPin();
  backend.control.faults.add({
    kind: 'refusing',
    operation: 'create_ts_withdrawal',
    message: 'withdrawal_pending',
  });
  await typeDigits(pin);
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'TSAccountDetailScreen']));
  expect(store.getState().ts.withdrawInfo.account).toBeNull();
});

const set = {
  nothing: () => undefined,
  forcedKyc: () => {
    backend.control.kyc.demand({ customerId, reason: 'idcard_expired' });
    return checkReKyc();
  },
  noContract: () => store.dispatch(updateUserInfo({ confirm_contract: false })),
  noPin: () => store.dispatch(updateUserInfo({ has_pin_code: false })),
};

test.each<[string, keyof typeof set, string, string]>([
  ['opens', 'nothing', 'TSWithdrawReasonScreen', ''],
  ['asks for a new KYC first', 'forcedKyc', 'TSAccountDetailScreen', 'Xác minh lại danh tính'],
  ['shows what is missing', 'noContract', 'WithdrawConditionsScreen', ''],
  ['asks for a PIN', 'noPin', 'TSAccountDetailScreen', 'Chỉ mất chưa đến một phút để tạo.'],
])('a withdrawal %s', async (_, state, route, notice) => {
  await set[state]();
  await open('TSAccountDetailScreen');
  await press('Rút tiền');
  if (notice) await screen.findByText(notice);
  await waitFor(() => expect(openScreens().at(-1)).toBe(route));
});

test('a term begins and ends on days in Vietnam, also for whoever is further west', async () => {
  beginTerm(termAccount(backend.store, id)!, Date.parse('2026-12-28T00:00+07:00'));
  await open('TSAccountDetailScreen');
  await screen.findByText('28/12/2026');
});

test('what follows a term can be changed; a choice that has ended is chosen again', async () => {
  const settlement = () => screen.getByTestId('ts_account_detail_screen.settlement.text').props.children;
  await initFS();
  await open('TSAccountDetailScreen');
  await press('Thay đổi');
  await press('Tự động tái tục');
  backend.control.faults.add({
    kind: 'refusing',
    operation: 'update_ts_account',
    message: 'product_not_found',
    key: 'product_not_found',
    times: 1,
  });
  await press('Xác nhận');
  await screen.findByText('Sản phẩm không còn nữa');
  expect(settlement()).toBe('Tích luỹ linh hoạt');
  await press('Chọn lại');
  await press('Tự động tái tục');
  await press('Xác nhận');
  await waitFor(() => expect(settlement()).toBe('Tự động tái tục'));
});

test('the rate of flexible savings is asked for when nobody has read it yet', async () => {
  store.dispatch(updateLatestFSOffer(undefined));
  await open('TSAccountDetailScreen');
  await press('Thay đổi');
  await screen.findByText('Tích luỹ linh hoạt - 4.00%/năm');
});

test('after a lost answer the account says what follows its term', async () => {
  await initFS();
  await open('TSAccountDetailScreen');
  await press('Thay đổi');
  await press('Tự động tái tục');
  backend.control.faults.add({ kind: 'lost', operation: 'update_ts_account', times: 1 });
  await press('Xác nhận');
  await waitFor(() =>
    expect(screen.getByTestId('ts_account_detail_screen.settlement.text')).toHaveTextContent(
      'Tự động tái tục',
    ),
  );
});

test('a movement that the server does not have leaves no page that loads for ever', async () => {
  const answer = async () => Response.json({ data: { ts_transaction: null } });
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  await open('TSTransactionDetailScreen');
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar']));
  fetch.mockRestore();
});
