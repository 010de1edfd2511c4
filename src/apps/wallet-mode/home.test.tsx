import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { ZLP_KEYCHAIN_KEY_REFRESH_TOKEN, getCredentials } from '@/core/config';
import { goBack, navigate } from '@/core/navigation';
import { visitAgain } from '@/core/reading';
import { forgetWalletCustomer } from '@/core/session';
import { store } from '@/core/state';
import { toastConfig } from '@/libs/ui';
import { connectBackend } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { nextTurn, settled } from '@/testing/turns';
import { signInToWallet, walletCodeFor } from '@/testing/wallet';
import { addBankAccount } from './api/bankAccounts';
import { zlpApiClient } from './api/client';
import { depositBankTransfer } from './api/savings';
import { enterWallet } from './logic/session';
import { walletModeRoutes } from './routes';
import './screens/ZLPHomeScreen';
import './screens/ZLPPendingTransactionScreen';

const DEPOSIT = 'zlp_home_screen.deposit.touch_area';

let backend: ReturnType<typeof connectBackend>;
beforeEach(async () => {
  backend = connectBackend();
  await signInToWallet(backend);
});

const open = () =>
  openApp({ routes: walletModeRoutes, open: [['ZLPHomeScreen']], above: <Toast config={toastConfig} /> });
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
/** The home reads anew on each visit. */
const comeBack = async () => {
  await act(async () => navigate('ZLPSideMenuScreen'));
  await act(async () => goBack());
};
const linkBank = async () => {
  const account = { bankCode: 'Vietcombank', accountNumber: '0123456789' };
  await addBankAccount(account, await walletCodeFor(backend, 'UPDATE_BANK_ACCOUNT'));
};
const save = async (amount: number) => {
  await depositBankTransfer('wallet-daily', amount);
  backend.control.clock.advance({ seconds: 600 });
};

test('a withdrawal needs a bank account, then money, then a server that pays', async () => {
  await open();
  await press('Rút tiền');
  await screen.findByText('Thêm tài khoản');
  await fireEvent.press(screen.getByTestId('tooltip_popup.close.touch_area'));

  await linkBank();
  await comeBack();
  await waitFor(() => expect(store.getState().zlp.banks).toHaveLength(1));
  await press('Rút tiền');
  await press('Đã hiểu');

  await save(2_000_000);
  backend.control.wallet.maintain({ deposit: false, withdraw: true });
  await comeBack();
  await screen.findAllByText('2,000,000 đ');
  await press('Rút tiền');
  await screen.findByText('Đang bảo trì');
  await press('Đã hiểu');
  expect(openScreens()).toEqual(['ZLPHomeScreen']);

  backend.control.wallet.maintain({ deposit: false, withdraw: false });
  await comeBack();
  await waitFor(async () => {
    await press('Rút tiền');
    expect(openScreens()).toEqual(['ZLPHomeScreen', 'ZLPWithdrawalInputScreen']);
  });
});

test.each(['/wallet/user', '/wallet/schemes'])('no money moves before %s has answered', async (path) => {
  await save(2_000_000);
  backend.control.wallet.maintain({ deposit: true, withdraw: true });
  const late = backend.holdAnswer({ path });
  await open();
  await late.arrived;
  expect((await screen.findAllByText('2,000,000 đ')).length).toBeGreaterThan(0);
  for (let turn = 0; turn < 20; turn += 1) await nextTurn();
  expect(screen.queryByTestId(DEPOSIT)).toBeNull();
  late.answer();
  await fireEvent.press(await screen.findByTestId(DEPOSIT));
  expect(await screen.findByText('Đang bảo trì')).toBeTruthy();
});

test('nobody waits long for a record that does not come', async () => {
  const silent = backend.holdAnswer({ path: '/wallet/user' });
  await open();
  await fireEvent.press(await screen.findByTestId(DEPOSIT, {}, { timeout: 8000 }));
  await waitFor(() => expect(openScreens()).toContain('ZLPDepositInputScreen'));
  silent.answer();
  await settled(backend);
});

test('a balance that is known does not wait for the latest transactions', async () => {
  await save(2_000_000);
  const late = backend.holdAnswer({ path: '/wallet/transactions' });
  await open();
  await late.arrived;
  expect((await screen.findAllByText('2,000,000 đ')).length).toBeGreaterThan(0);
  expect(screen.getByTestId(DEPOSIT)).toBeTruthy();
  late.answer();
  await settled(backend);
});

test.each([
  ['/wallet/schemes', 'lãi suất'],
  ['/wallet/user', 'thông tin của bạn'],
  ['/wallet/transactions', 'lịch sử giao dịch'],
  ['/wallet/accounts', 'số dư của bạn'],
])('when only %s fails, the home says once that it misses %s', async (path, what) => {
  await save(2_000_000);
  backend.control.faults.add({ kind: 'failing', path });
  await open();
  expect(await screen.findByText(new RegExp(`^Chưa tải được ${what}$`, 'i'))).toBeTruthy();
  await settled(backend);
  expect(screen.getAllByText('Thử lại')).toHaveLength(1);
  expect(screen.getByTestId(DEPOSIT)).toBeTruthy();
});

test('what is missing is named until it is there, also while it is read anew', async () => {
  await save(2_000_000);
  backend.control.faults.add({ kind: 'failing', path: '/wallet/user' });
  await open();
  const missing = 'Chưa tải được thông tin của bạn';
  await screen.findByText(missing);
  await settled(backend);
  backend.control.faults.clear();
  const again = backend.holdAnswer({ path: '/wallet/user' });
  await act(async () => {
    visitAgain();
    await again.arrived;
  });
  expect(screen.getByText(missing)).toBeTruthy();
  again.answer();
  await waitFor(() => expect(screen.queryByText(missing)).toBeNull());
});

test('what could not be read is no empty balance; an unpaid deposit is told of', async () => {
  await depositBankTransfer('wallet-daily', 300_000);
  backend.control.faults.add({ kind: 'failing', path: '/wallet/' });
  await open();
  await screen.findByText('Chưa tải được số dư của bạn');
  expect(screen.queryByText('0 đ')).toBeNull();

  backend.control.faults.clear();
  await press('Thử lại');
  await press('1 giao dịch');
  await screen.findByText('Chờ chuyển khoản');
  expect(openScreens()).toEqual(['ZLPHomeScreen', 'ZLPPendingTransactionScreen']);
});

test('an expired token is renewed once for all calls; a session that has ended leads to the sign-in', async () => {
  const renewals = () => backend.sent.filter(({ path }) => path.endsWith('/refresh-token')).length;
  const ask = () =>
    act(() => Promise.allSettled(['/user', '/accounts'].map((path) => zlpApiClient.get(path))));
  await open();
  backend.control.clock.advance({ minutes: 20 });
  expect(await ask()).toMatchObject([{ status: 'fulfilled' }, { status: 'fulfilled' }]);
  expect(renewals()).toBe(1);

  backend.control.clock.advance({ days: 40 });
  expect(await ask()).toMatchObject([{ status: 'rejected' }, { status: 'rejected' }]);
  expect(renewals()).toBe(2);
  await screen.findByText('Phiên đăng nhập đã kết thúc. Hãy đăng nhập lại.');
  expect(openScreens()).toEqual(['ZLPLoginScreen']);
  expect(await getCredentials(ZLP_KEYCHAIN_KEY_REFRESH_TOKEN)).toBe('');
  expect(store.getState().zlp).toMatchObject({ accessToken: '', phone: '0987654321' });
});

test('a server that is asked too often ends no session', async () => {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) =>
    String(input).endsWith('/refresh-token') ? new Response('', { status: 429 }) : fetch(input, init);
  backend.control.clock.advance({ minutes: 20 });
  await expect(zlpApiClient.get('/user')).rejects.toThrow();
  globalThis.fetch = fetch;
  expect(await zlpApiClient.get('/user')).toBeTruthy();
});

test('who signs in after somebody whose session has expired finds nothing of theirs', async () => {
  await linkBank();
  await open();
  await waitFor(() => expect(store.getState().zlp.banks).toHaveLength(1));
  backend.control.clock.advance({ days: 40 });
  await act(() => Promise.allSettled([zlpApiClient.get('/user')]));
  await enterWallet('0912345670', { accessToken: 'a', refreshToken: 'r' });
  expect(store.getState().zlp).toEqual({ accessToken: 'a', phone: '0912345670', fullName: '', banks: [] });
});

test.each([
  ['an answer is', '/wallet/user', 0],
  ['a new token is', '/wallet/auth/refresh-token', 20],
])('who signs out while %s on its way stays out', async (_, late, minutes) => {
  backend.control.clock.advance({ minutes });
  const held = backend.holdAnswer({ path: late });
  const reading = expect(zlpApiClient.get('/user')).rejects.toThrow();
  await held.arrived;
  await forgetWalletCustomer();
  held.answer();
  await reading;
  expect(store.getState().zlp.accessToken).toBe('');
  expect(await getCredentials(ZLP_KEYCHAIN_KEY_REFRESH_TOKEN)).toBe('');
});
