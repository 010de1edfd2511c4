import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { services } from '@/core/graphql/services';
import { navigationRef } from '@/core/navigation';
import { toastConfig } from '@/libs/ui';
import { connectBackend } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { latestCode, signInToWallet, walletCodeFor } from '@/testing/wallet';
import { sentMessages } from '../../../backend/identity/messages';
import { addBankAccount } from './api/bankAccounts';
import { UnclearOutcome } from './api/calls';
import { zlpApiClient } from './api/client';
import type { WalletTransaction } from './api/records';
import { depositBankTransfer } from './api/savings';
import { walletModeRoutes } from './routes';
import './screens/ZLPAddBankScreen';
import './screens/ZLPConfirmPaymentScreen';
import './screens/ZLPPaymentInformationScreen';
import './screens/ZLPUpdateBankOTPScreen';
import './screens/ZLPWithdrawalConfirmScreen';
import './screens/ZLPWithdrawalOtpScreen';
import './screens/ZLPWithdrawalSuccess';

let backend: ReturnType<typeof connectBackend>;
beforeEach(async () => {
  backend = connectBackend();
  await signInToWallet(backend);
});

const press = async (text: string) => fireEvent.press((await screen.findAllByText(text)).at(-1)!);
const open = (...steps: [name: string, params?: object][]) =>
  openApp({
    routes: walletModeRoutes,
    open: [['ZLPHomeScreen'], ...steps],
    above: <Toast config={toastConfig} />,
  });
const transactions = async (description: string) => {
  const params = { descriptions: [description], limit: 100 };
  const answer = await zlpApiClient.get<{ transactions: object[] }>('/transactions', { params });
  return answer.transactions;
};
const enterCode = async (isNew: () => boolean) => {
  await waitFor(() => expect(isNew()).toBe(true));
  await fireEvent.changeText(screen.getByTestId(/otp.text_input$/), latestCode(backend));
  await press('Xác nhận');
};
/** Whether a further message has come. */
const nextMessage = () => {
  const before = sentMessages(backend.store).length;
  return () => sentMessages(backend.store).length > before;
};

const wish = { schemePid: 'wallet-daily', amount: 2_000_000 };

test('a deposit whose answer was lost is found, and leads to its payment, which sees the money arrive', async () => {
  backend.control.faults.add({ kind: 'lost', path: '/wallet/savings/deposit/bank-transfer', times: 1 });
  await open(['ZLPDepositInputScreen', wish], ['ZLPConfirmPaymentScreen', { ...wish, interest: 0.05 }]);
  await press('Xác nhận');
  await waitFor(() => expect(openScreens()).toEqual(['ZLPHomeScreen', 'ZLPPaymentInformationScreen']));
  expect(await transactions('DEPOSIT')).toHaveLength(1);
  await screen.findByText('1. Lưu mã QR');
  // Nobody has to say that the money was sent.
  expect(screen.queryByText('Tôi đã chuyển khoản')).toBeNull();
  backend.control.clock.advance({ seconds: 600 });
  await screen.findByText('Đã nhận được tiền');
});

test('an unpaid deposit is paid from its details, which need an account', async () => {
  await depositBankTransfer(wish.schemePid, wish.amount);
  const [deposit] = (await transactions('DEPOSIT')) as WalletTransaction[];
  await open(['ZLPPendingTransactionDetailScreen', deposit]);
  await screen.findByText('+2,000,000 đ');
  await screen.findByText(/%\/năm/);
  await press('Tiếp tục nạp tiền');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ZLPPaymentInformationScreen',
    params: { amount: 2_000_000, bankMemo: deposit!.bankMemo },
  });

  await screen.unmount();
  await open(['ZLPPendingTransactionDetailScreen', { ...deposit, accountId: undefined }]);
  await waitFor(() => expect(openScreens()).toEqual(['ZLPHomeScreen']));
});

test('as long as nobody knows of a deposit, the same wish is done once; then the customer is asked', async () => {
  const { control } = backend;
  control.faults.add({ kind: 'lost', path: '/wallet/savings/deposit/bank-transfer', times: 1 });
  control.faults.add({ kind: 'unreachable', path: '/wallet/transactions', times: 1 });
  await open(['ZLPConfirmPaymentScreen', { ...wish, interest: 0.05 }]);
  await press('Xác nhận');
  await screen.findByText('Chưa rõ kết quả');
  await depositBankTransfer(wish.schemePid, wish.amount);
  expect(await transactions('DEPOSIT')).toHaveLength(1);

  control.faults.add({ kind: 'lost', path: '/wallet/savings/deposit/bank-transfer', times: 1 });
  control.faults.add({ kind: 'unreachable', path: '/wallet/transactions', times: 1 });
  await expect(depositBankTransfer(wish.schemePid, wish.amount)).rejects.toThrow();
  control.clock.advance({ seconds: 20 * 60 });
  expect(await transactions('DEPOSIT')).toHaveLength(2);
  jest.spyOn(services, 'askForMore').mockResolvedValueOnce(true);
  await depositBankTransfer(wish.schemePid, wish.amount);
  expect(await transactions('DEPOSIT')).toHaveLength(3);
});

test.each(['null', '{}', '[]'])(
  'an answer that tells nothing, %s, is no failure: it is done once',
  async (nothing) => {
    const order = () => depositBankTransfer(wish.schemePid, wish.amount);
    backend.control.faults.add({ kind: 'unreachable', path: '/wallet/transactions', times: 1 });
    const { fetch } = globalThis;
    globalThis.fetch = async (...request) => {
      const answer = await fetch(...request);
      return String(request[0]).includes('/deposit/') ? new Response(nothing) : answer;
    };
    await expect(order()).rejects.toThrow(UnclearOutcome);
    globalThis.fetch = fetch;
    await order();
    expect(await transactions('DEPOSIT')).toHaveLength(1);
  },
);

test('a refusal on the way to the server makes no new wish of an unclear one', async () => {
  const { control } = backend;
  const order = () => depositBankTransfer(wish.schemePid, wish.amount);
  control.faults.add({ kind: 'lost', path: '/wallet/savings/deposit/bank-transfer', times: 1 });
  control.faults.add({ kind: 'unreachable', path: '/wallet/transactions', times: 1 });
  await expect(order()).rejects.toThrow(UnclearOutcome);
  const { fetch } = globalThis;
  globalThis.fetch = async () => new Response('<html>', { status: 403 });
  await expect(order()).rejects.toThrow(UnclearOutcome);
  globalThis.fetch = fetch;
  await order();
  expect(await transactions('DEPOSIT')).toHaveLength(1);
});

const save = async () => {
  await depositBankTransfer(wish.schemePid, wish.amount);
  backend.control.clock.advance({ seconds: 600 });
  const { accounts } = await zlpApiClient.get<{ accounts: { pid: string }[] }>('/accounts');
  return accounts[0]!.pid;
};

test('a refused bank account can be corrected, and then receives a withdrawal, which is sent once', async () => {
  const accountId = await save();
  await addBankAccount(
    { bankCode: 'Vietcombank', accountNumber: '0123456789' },
    await walletCodeFor(backend, 'UPDATE_BANK_ACCOUNT'),
  );
  await open(
    ['ZLPWithdrawalInputScreen', { accountId }],
    ['ZLPWithdrawalConfirmScreen', { accountId, amount: 500_000 }],
  );
  await screen.findByText('0123456789');
  await press('Thêm tài khoản');
  await press('Chọn ngân hàng');
  await press('BIDV');
  const number = await screen.findByPlaceholderText('Nhập số tài khoản');
  await fireEvent.changeText(number, '0123456789');
  let isNew = nextMessage();
  await press('Thêm tài khoản');
  await enterCode(isNew);
  await screen.findByText(/0123456789 đã có trong danh sách/);
  await press('Kiểm tra lại');
  await fireEvent.changeText(number, '19033344455566');
  isNew = nextMessage();
  backend.control.faults.add({ kind: 'lost', path: '/wallet/user/update-bank-account', times: 1 });
  await press('Thêm tài khoản');
  await enterCode(isNew);
  await waitFor(() => expect(openScreens().at(-1)).toBe('ZLPWithdrawalConfirmScreen'));

  await press('19033344455566');
  isNew = nextMessage();
  await press('Tiếp tục');
  backend.control.faults.add({ kind: 'lost', path: '/wallet/savings/withdraw', times: 1 });
  await enterCode(isNew);
  await screen.findByText('Đã nhận yêu cầu rút tiền');
  expect(openScreens()).toEqual(['ZLPHomeScreen', 'ZLPWithdrawalSuccess']);
  expect(await transactions('WITHDRAW')).toMatchObject([{ totalAmount: 500_000 }]);
});
