import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { forgetCustomer, store, updateUserInfo } from '@/core/state';
import { updateUser } from '@/core/state/slices/dcAccount';
import { setRodizoAccount } from '@/core/state/slices/stock';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { profileRoutes } from './routes';
import './screens/UpdateBankDoneScreen';

let backend: ReturnType<typeof connectBackend>;
beforeEach(async () => {
  store.dispatch(forgetCustomer());
  backend = connectBackend();
  await signInAs('new');
});

const open = (params: object = { fromScreen: 'update_info' }) =>
  openApp({
    routes: profileRoutes,
    open: [
      ['HomeTabBar'],
      ['WithdrawConditionsScreen'],
      ['UserProfileScreen'],
      ['UpdateBankDoneScreen', params],
    ],
    others: ['UpdateBankScreen', 'StockApp'],
  });
const own = { bank_info: { bank_name: 'Techcombank', account_number: '19033344455566' } };

test('the own account is added, then shown with the way to change it', async () => {
  await open();
  await fireEvent.press(await screen.findByText('Thêm tài khoản ngân hàng'));
  expect(openScreens().at(-1)).toBe('UpdateBankScreen');
  expect(screen.queryByText(/Rodizo|Dragon/)).toBeNull();
});

test('partners show their accounts; an expired login has to be renewed first', async () => {
  store.dispatch(updateUserInfo(own));
  store.dispatch(updateUser({ user: { id: 'dc', bank_info: { bank_name: 'ACB', account_number: '8899' } } }));
  store.dispatch(setRodizoAccount({ status: 'APPROVED', custody_code: '081C000001', tokenExpired: true }));
  backend.control.faults.add({
    kind: 'refusing',
    operation: 'st_partner_main_account',
    message: 'CUSTOMER_REFRESH_TOKEN_EXPIRED',
  });
  await open();
  expect(screen.getByText('19033344455566')).toBeTruthy();
  expect(screen.getByText('8899')).toBeTruthy();
  await fireEvent.press(await screen.findByText('Đăng nhập lại'));
  // The partner gives no address: the stock portfolio opens.
  await waitFor(() => expect(openScreens().at(-1)).toBe('StockApp'));
});

test.each([
  ['withdraw_conditions', ['HomeTabBar', 'WithdrawConditionsScreen']],
  ['home', ['HomeTabBar']],
  ['update_info', ['HomeTabBar', 'WithdrawConditionsScreen', 'UserProfileScreen']],
])('back leads to where the change began: %s', async (fromScreen, expected) => {
  store.dispatch(updateUserInfo(own));
  await open({ fromScreen });
  await fireEvent.press(screen.getByTestId(/update_bank_done_screen.*_back\.touch_area/));
  expect(openScreens()).toEqual(expected);
});
