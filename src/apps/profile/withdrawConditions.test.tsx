import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { forgetCustomer, store, updateUserInfo, type User } from '@/core/state';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { profileRoutes } from './routes';
import './screens/UpdateBankScreen';
import './screens/WithdrawConditionsScreen';

const GATE = 'WithdrawConditionsScreen';
const ID = 'withdraw_conditions_screen';

let backend: ReturnType<typeof connectBackend>;
beforeEach(async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('withoutContract');
});

const customer = () => backend.store.customers.get('customer-without-contract')!;

/** The server knows the same of the customer as the phone. */
const open = (user: User, gates: object[] = [{}]) => {
  const { kyc, bank_info, ...rest } = user;
  Object.assign(customer(), rest, { bank_info });
  Object.assign(customer().kyc!, kyc);
  store.dispatch(updateUserInfo(user));
  return openApp({
    routes: profileRoutes,
    open: [
      ['HomeTabBar'],
      ['FSDetailScreen'],
      ...gates.map((params) => [GATE, { nextScreen: 'FSWithdrawReasonScreen', ...params }] as const),
    ] as [string, object?][],
    others: ['FSWithdrawReasonScreen', 'KYCGuide', 'ContractScreen', 'UpdateBankDoneScreen'],
  });
};

const canGoOn = () => !screen.getByTestId(`${ID}.continue.touch_area`).props.accessibilityState?.disabled;
const offers = (row: string) => !!screen.queryByTestId(`${ID}.${row}.update.touch_area`);

const verified = { kyc: { status: 'approved' }, confirm_contract: true };
const bank = (bank_support: boolean, isVerified: boolean) => ({
  bank_info: { bank_name: 'Techcombank', bank_support, verified: isVerified },
});

test.each<[string, User, { goesOn: boolean; kyc: boolean; bank: boolean; contract: boolean; says?: RegExp }]>(
  [
    [
      'nothing done',
      { kyc: { status: 'rejected' } },
      { goesOn: false, kyc: true, bank: false, contract: false },
    ],
    [
      'identity under review',
      { ...verified, ...bank(true, true), kyc: { status: 'pending' } },
      { goesOn: false, kyc: false, bank: false, contract: false, says: /đang được kiểm tra/ },
    ],
    ['no bank account', verified, { goesOn: false, kyc: false, bank: true, contract: false }],
    [
      'a bank account that the bank has not confirmed',
      { ...verified, ...bank(true, false) },
      { goesOn: false, kyc: false, bank: true, contract: false, says: /chưa xác nhận/ },
    ],
    [
      'a bank that gets no withdrawals',
      { ...verified, ...bank(false, false) },
      { goesOn: false, kyc: false, bank: false, contract: false, says: /Chưa thể rút tiền về ngân hàng này/ },
    ],
    [
      'no contract',
      { ...verified, ...bank(true, true), confirm_contract: false },
      { goesOn: false, kyc: false, bank: false, contract: true },
    ],
    [
      'everything done',
      { ...verified, ...bank(true, true) },
      { goesOn: true, kyc: false, bank: false, contract: false },
    ],
  ],
)('%s', async (_, user, expected) => {
  await open(user);
  expect({
    goesOn: canGoOn(),
    kyc: offers('kyc'),
    bank: offers('bank'),
    contract: offers('contract'),
  }).toEqual({
    goesOn: expected.goesOn,
    kyc: expected.kyc,
    bank: expected.bank,
    contract: expected.contract,
  });
  if (expected.says) expect(screen.getByText(expected.says)).toBeTruthy();
});

test('a signed contract counts while the bank account is still missing', async () => {
  await open(verified);
  expect(screen.getByTestId(`${ID}.contract.box`)).toHaveStyle({ opacity: 1 });
});

test('a partner also pays to a bank that we can’t pay to', async () => {
  await open({ ...verified, ...bank(false, false), confirm_contract: false }, [{ hideSignContract: true }]);
  expect(canGoOn()).toBe(true);
  expect(screen.queryByText(/Chưa thể rút tiền/)).toBeNull();
});

test('going on leaves no conditions behind, and hands the parameters on', async () => {
  const otherParams = { id: 'tsa-1' };
  await open({ ...verified, ...bank(true, true) }, [
    {},
    { nextScreen: 'FSWithdrawReasonScreen', otherParams },
  ]);
  await fireEvent.press(screen.getByTestId(`${ID}.continue.touch_area`));
  expect(openScreens()).toEqual(['HomeTabBar', 'FSDetailScreen', 'FSWithdrawReasonScreen']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual(otherParams);
});

test('what was done on another device counts', async () => {
  await open({ ...verified, ...bank(true, true) });
  await screen.unmount();
  store.dispatch(updateUserInfo({ kyc: { status: 'rejected' }, confirm_contract: false }));
  await openApp({ routes: profileRoutes, open: [[GATE, { nextScreen: 'FSWithdrawReasonScreen' }]] });
  await waitFor(() => expect(canGoOn()).toBe(true));
});

test('an account that the bank confirms while the customer waits opens the way', async () => {
  await open({ ...verified, ...bank(true, false) });
  expect(canGoOn()).toBe(false);
  customer().bank_info!.verified = true;
  await waitFor(() => expect(canGoOn()).toBe(true));
}, 15_000);

test('a chosen city stands when the list comes late; a refused account leaves the form as it was', async () => {
  const stored = { ...bank(true, true).bank_info, bank_city: 'Hà Nội', account_number: '19033344455566' };
  await open({ ...verified, bank_info: { ...stored, account_owner: 'TRẦN QUỐC BẢO' } });
  await act(async () => navigationRef.navigate('UpdateBankScreen', { fromScreen: 'withdraw_conditions' }));
  expect(await screen.findByText('Hà Nội')).toBeTruthy();
  await fireEvent.press(screen.getByTestId('update_bank_screen.choose-city.touch_area'));
  await fireEvent.press((await screen.findAllByText('Đà Nẵng'))[0]!);
  await fireEvent.changeText(screen.getByDisplayValue('19033344455566'), '1000000004');
  await fireEvent.press(screen.getByText('Lưu tài khoản'));
  await fireEvent.press(await screen.findByText('Chọn lại'));
  expect(screen.getByDisplayValue('1000000004')).toBeTruthy();
  await fireEvent.changeText(screen.getByDisplayValue('1000000004'), '19033344455567');
  await fireEvent.press(screen.getByText('Lưu tài khoản'));
  await waitFor(() => expect(openScreens().at(-1)).toBe(GATE));
  expect(store.getState().user?.bank_info).toMatchObject({ bank_city: 'Đà Nẵng', verified: true });
});
