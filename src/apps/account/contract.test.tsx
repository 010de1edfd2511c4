import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import Toast from 'react-native-toast-message';
import { navigationRef } from '@/core/navigation';
import { store, updateUserInfo } from '@/core/state';
import { toastConfig } from '@/libs/ui';
import { announce } from '@/platform/announce';
import type { PdfViewProps } from '@/platform/pdf';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { contractRoutes } from './contractRoutes';
import './screens/ContractOTPInputScreen';
import './screens/ContractScreen';
import './screens/SignContractSuccessScreen';

jest.mock('@/platform/announce', () => ({ announce: jest.fn() }));
jest.mock('@/platform/pdf', () => ({
  PdfView: ({ onLoadComplete, text }: PdfViewProps) => {
    jest.requireActual<typeof import('react')>('react').useEffect(() => onLoadComplete?.(1), []);
    return text ?? null;
  },
}));

const backend = connectBackend();
const PHONE = '0901234503';
const customer = () => [...backend.store.customers.values()].find(({ phone }) => phone === PHONE)!;
beforeAll(() => signInAs('withoutContract'));

const open = (name: string, params?: object) =>
  openApp({
    routes: contractRoutes,
    open: [['HomeTabBar'], [name, params]],
    above: <Toast config={toastConfig} />,
  });

const enter = async (code: string) => {
  await fireEvent.changeText(screen.getByTestId('contract_otp_input_screen.otp.text_input'), code);
  await fireEvent.press(screen.getByText('Xác nhận'));
};

const codeSentAfter = (earlier?: string | null) =>
  waitFor(() => {
    const code = backend.control.identity.sentCode({ to: PHONE });
    expect(code).toBeTruthy();
    expect(code).not.toBe(earlier);
    return code!;
  });

test('only the right code signs the contract, and who listens to the phone hears that it is signed', async () => {
  await open('ContractOTPInputScreen', { type: 'phone', input: PHONE });
  const sentCode = await codeSentAfter();
  await enter(sentCode === '111111' ? '222222' : '111111');
  expect(await screen.findByText(/Mã xác thực chưa đúng/)).toBeTruthy();
  expect(customer().confirm_contract).toBe(false);

  await enter(sentCode);
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'SignContractSuccessScreen']));
  expect(customer().confirm_contract).toBe(true);
  expect(store.getState().user?.confirm_contract).toBe(true);
  expect(announce).toHaveBeenLastCalledWith('Hợp đồng đã có hiệu lực');
});

test('a signature whose answer was lost is found by the next press, not called a wrong code', async () => {
  const { add, clear } = backend.control.faults;
  store.dispatch(updateUserInfo({ confirm_contract: false, contract_signed_at: null }));
  await open('ContractOTPInputScreen', { type: 'phone', input: PHONE });
  const sentCode = await codeSentAfter();
  add({ kind: 'lost', operation: 'update_user', times: 1 });
  add({ kind: 'unreachable', operation: 'contract_signed_at' });
  await enter(sentCode);
  await waitFor(() => expect(backend.control.identity.sentCode({ to: PHONE })).toBeFalsy());
  await screen.findByTestId('toastContentContainer');
  await settled(backend);
  clear();
  await enter(sentCode);
  await waitFor(() => expect(openScreens()).toEqual(['HomeTabBar', 'SignContractSuccessScreen']));
});

test('whoever listens to the phone hears the contract, its headings included', async () => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(true);
  await open('ContractScreen');
  expect(await screen.findByRole('heading', { name: 'Điều 1. Dịch vụ' })).toBeTruthy();
  expect(screen.getByText(/^Bên A nhận khoản tích luỹ/)).toBeTruthy();
});

test('a contract that could not be loaded can be asked for again; without a phone the code goes by e-mail', async () => {
  store.dispatch(updateUserInfo({ phone: null, email: 'bao@tamberlow.example' }));
  backend.control.faults.add({
    kind: 'unreachable',
    operation: 'generate_savings_contract_preview',
    times: 1,
  });
  await open('ContractScreen');
  const retry = await screen.findByText('Thử lại');
  expect(screen.getByTestId('contract_screen.show_confirm.touch_area')).toBeDisabled();
  await fireEvent.press(retry);
  await waitFor(() => expect(screen.getByTestId('contract_screen.show_confirm.touch_area')).toBeEnabled());
  await fireEvent.press(screen.getByText('Ký hợp đồng'));
  await fireEvent.press(await screen.findByText('Đồng ý và nhận mã'));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'ContractOTPInputScreen',
      params: { type: 'email', input: 'bao@tamberlow.example' },
    }),
  );
});
