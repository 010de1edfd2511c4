// Opening an account at the partner securities firm.
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { goBack } from '@/core/navigation';
import { useRequestOpenRodizoMarginAccount } from '@/core/securities';
import { getKYCState } from '@/core/session';
import { store } from '@/core/state';
import { setCompletedUpdatePhone, setRodizoAccount } from '@/core/state/slices/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { openApp, openScreens } from '@/testing/openApp';
import { settled } from '@/testing/turns';
import { seededCustomers } from '../../../backend/index';
import { apply, signApplication } from '../../../backend/stocks/partner-pages/mainAccounts';
import { STRodizoOpenAccountCard } from './components/STRodizoOpenAccountCard';
import { securitiesRoutes } from './routes';

jest.mock('@/platform/web-view', () => ({ WebView: () => null }));
const mockReadSms = jest.fn<() => void, [onMessage: (text: string) => void]>(() => () => undefined);
jest.mock('@/platform/sms-code', () => ({
  readSms: (onMessage: (text: string) => void) => mockReadSms(onMessage),
}));

let backend: ReturnType<typeof connectBackend>;

beforeEach(async () => {
  backend = connectBackend();
  await clearCustomer();
  await signInAs('verified');
  for (const route of Object.values(securitiesRoutes)) await route.preload?.();
});
afterEach(() => jest.useRealTimers());

test('who leaves before the firm has answered has applied all the same', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  await openApp({
    routes: securitiesRoutes,
    open: [['STPortfolioScreen'], ['STRodizoAccountProcessScreen']],
  });
  await act(() => goBack());
  expect(openScreens()).toEqual(['STPortfolioScreen']);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(backend.sent.some(({ body }) => body.includes('st_partner_switch_to_pending_review'))).toBe(true);
});

test('who has signed, and closed the app before the firm heard that they wait, is told how it stands', async () => {
  const { store: books, control } = backend;
  control.outside.hold({ actor: 'securities partner' });
  signApplication(books, apply(books, books.customers.get(seededCustomers.verified.id)!, false));
  await openApp({ routes: securitiesRoutes, open: [['STRodizoIntroductionScreen']] });
  await fireEvent.press(screen.getByTestId('stock.rodizo_introduction.agree_with_terms.checkbox'));
  await fireEvent.press(screen.getByText('Mở tài khoản'));
  await screen.findByText('Đang mở tài khoản');
  await screen.findByText('Hồ sơ đang được xét duyệt');
});

test('who waits hears that the account is open, though the answer that says so was lost', async () => {
  const { store: books, control } = backend;
  signApplication(books, apply(books, books.customers.get(seededCustomers.verified.id)!, false));
  control.clock.advance({ seconds: 3 });
  control.faults.add({ kind: 'lost', operation: 'st_partner_switch_to_pending_review' });
  await openApp({ routes: securitiesRoutes, open: [['STRodizoAccountProcessScreen']] });
  await screen.findByText('Tài khoản đã được mở');
  await waitFor(() => expect(openScreens().at(-1)).toBe('STRodizoWebview'));
});

test('a margin account that is there already is no refused one, when the answer to its opening was lost', async () => {
  await clearCustomer();
  await signInAs('investor');
  await openApp({ routes: securitiesRoutes, open: [['StockApp']] });
  const { result } = await renderHook(useRequestOpenRodizoMarginAccount);
  const open = await act(() => result.current.requestOpenRodizoMarginAccount());
  await act(async () => open?.());
  expect(openScreens().at(-1)).toBe('STRodizoCreateMarginSubAccountSuccessScreen');
});

test('a login that has opened by itself says why, and leads back to the stocks', async () => {
  await openApp({
    routes: securitiesRoutes,
    open: [['HomeTabBar'], ['StockApp'], ['STRodizoWebview', { url: 'about:blank', variant: 'LOGIN' }]],
  });
  await screen.findByText('Phiên đăng nhập tại Rodizo đã hết hạn. Hãy đăng nhập lại.');
  await fireEvent.press(screen.getByTestId(/_back\.touch_area/));
  expect(openScreens()).toEqual(['HomeTabBar', 'StockApp']);
});

test.each([
  ['INVALID_KYC', 'selfie_not_clear', 'Ảnh chân dung chưa rõ. Hãy chụp lại.'],
  ['INVALID_KYC', 'a_new_reason', 'Chưa kết nối được với Rodizo. Hãy thử lại.'],
  ['INVALID_PHONE_NUMBER', 'another_one', 'Chưa kết nối được với Rodizo. Hãy thử lại.'],
])('the refusal %s, %s is told in words', async (error_code, error_message, words) => {
  const show = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const isOpening = String(init?.body).includes('st_partner_request_open_account');
    const answer = { data: { st_partner_request_open_account: { error_code, error_message } } };
    return isOpening ? Response.json(answer) : fetch(input, init);
  };
  await openApp({
    routes: securitiesRoutes,
    open: [['STRodizoIntroductionScreen']],
    others: ['KYCFaceIdGuide', 'UpdatePhoneInputScreen'],
  });
  await fireEvent.press(screen.getByTestId('stock.rodizo_introduction.agree_with_terms.checkbox'));
  await fireEvent.press(screen.getByText('Mở tài khoản'));
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.objectContaining({ text1: words })));
});

test('an application that was begun and has no page to go on with is not sent to review', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const answer = { st_partner_main_account: { id: '1', status: 'NEW' }, open_account_url: null, step: 1 };
    const isOpening = String(init?.body).includes('st_partner_request_open_account');
    return isOpening
      ? Response.json({ data: { st_partner_request_open_account: answer } })
      : fetch(input, init);
  };
  await openApp({ routes: securitiesRoutes, open: [['STRodizoIntroductionScreen']] });
  await fireEvent.press(screen.getByTestId('stock.rodizo_introduction.agree_with_terms.checkbox'));
  await fireEvent.press(screen.getByText('Mở tài khoản'));
  const text1 = 'Chưa kết nối được với Rodizo. Hãy thử lại.';
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.objectContaining({ text1 })));
  expect(openScreens()).toEqual(['STRodizoIntroductionScreen']);
});

test('nobody applies without having asked for it: a phone number is also verified for other reasons', async () => {
  store.dispatch(setCompletedUpdatePhone(true));
  await openApp({ routes: securitiesRoutes, open: [['STRodizoIntroductionScreen']] });
  await settled(backend);
  expect(backend.sent.some(({ body }) => body.includes('st_partner_request_open_account'))).toBe(false);
  expect(openScreens()).toEqual(['STRodizoIntroductionScreen']);
});

test('who verifies the phone number that was missing goes on with the application', async () => {
  const { fetch } = globalThis;
  let count = 0;
  globalThis.fetch = async (input, init) => {
    if (!String(init?.body).includes('st_partner_request_open_account')) return fetch(input, init);
    count += 1;
    const missing = { error_code: 'INVALID_PHONE_NUMBER', error_message: 'phone_number_invalid' };
    return Response.json({ data: { st_partner_request_open_account: missing } });
  };
  await openApp({
    routes: securitiesRoutes,
    open: [['STRodizoIntroductionScreen']],
    others: ['UpdatePhoneInputScreen'],
  });
  await fireEvent.press(screen.getByTestId('stock.rodizo_introduction.agree_with_terms.checkbox'));
  await fireEvent.press(screen.getByText('Mở tài khoản'));
  await waitFor(() => expect(openScreens().at(-1)).toBe('UpdatePhoneInputScreen'));
  store.dispatch(setCompletedUpdatePhone(true));
  await act(() => goBack());
  await waitFor(() => expect(count).toBe(2));
});

test('who was told to wait for the identity check gets on once a clerk has decided', async () => {
  const customer = backend.store.customers.get(seededCustomers.verified.id)!;
  customer.kyc!.status = 'pending';
  await getKYCState();
  const { STRodizoIntroductionScreen } = securitiesRoutes;
  await openApp({
    routes: { STRodizoIntroductionScreen },
    open: [['STRodizoIntroductionScreen']],
    others: ['STRodizoWebview'],
  });
  await fireEvent.press(screen.getByTestId('stock.rodizo_introduction.agree_with_terms.checkbox'));
  await fireEvent.press(screen.getByText('Mở tài khoản'));
  await fireEvent.press(await screen.findByText('Đã hiểu'));
  customer.kyc!.status = 'approved';
  await fireEvent.press(screen.getByText('Mở tài khoản'));
  await waitFor(() => expect(openScreens().at(-1)).toBe('STRodizoWebview'));
});

test('an account that the firm has opened is linked by its code, even when the answer is lost', async () => {
  const { store: books, control } = backend;
  const customer = books.customers.get(seededCustomers.verified.id)!;
  signApplication(books, apply(books, customer, false));
  control.clock.advance({ seconds: 3 });
  await openApp({ routes: securitiesRoutes, open: [['STRodizoIntroductionScreen']] });
  await fireEvent.press(screen.getByTestId('stock.rodizo_introduction.agree_with_terms.checkbox'));
  await fireEvent.press(screen.getByText('Mở tài khoản'));
  await fireEvent.press(await screen.findByText('Tiếp tục'));
  await screen.findByText('Liên kết tài khoản Rodizo');
  const code = await waitFor(() => control.partnerPages.sentCode({ customerId: customer.id })!);
  control.faults.add({ kind: 'lost', operation: 'st_partner_verify_otp' });
  const field = screen.getByTestId('STRodizoBindingPinCodeScreen.otp.text_input');
  await fireEvent.changeText(field, code);
  await fireEvent.press(screen.getByText('Xác nhận'));
  await screen.findByText('Đã liên kết tài khoản Rodizo');
});

test('an account whose login has run out can be logged in to, also when its number is missing', async () => {
  store.dispatch(setRodizoAccount({ status: 'APPROVED', tokenExpired: true, custody_code: null }));
  await openApp({
    routes: { StockApp: STRodizoOpenAccountCard },
    open: [['StockApp']],
    others: ['STRodizoIntroductionScreen'],
  });
  await fireEvent.press(await screen.findByText('Đăng nhập'));
  await waitFor(() => expect(openScreens().at(-1)).toBe('STRodizoIntroductionScreen'));
});

test('a wrong code is called wrong however long the account takes', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  const { phone } = seededCustomers.verified;
  await openApp({ routes: securitiesRoutes, open: [['STRodizoBindingPinCodeScreen', { phone }]] });
  await settled(backend);
  const account = backend.holdAnswer({ operation: 'st_partner_main_account' });
  await fireEvent.changeText(screen.getByTestId('STRodizoBindingPinCodeScreen.otp.text_input'), '000000');
  await fireEvent.press(screen.getByText('Xác nhận'));
  const text1 = 'Mã xác thực chưa đúng hoặc đã hết hạn.';
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.objectContaining({ text1 })));
  account.answer();
});

test('a wrong code of the firm renews no login', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  const { phone } = seededCustomers.verified;
  store.dispatch(setRodizoAccount({ status: 'APPROVED', tokenExpired: true }));
  await openApp({
    routes: securitiesRoutes,
    open: [['STRodizoBindingPinCodeScreen', { phone, type: 'login' }]],
  });
  await settled(backend);
  await fireEvent.changeText(screen.getByTestId('STRodizoBindingPinCodeScreen.otp.text_input'), '000000');
  await fireEvent.press(screen.getByText('Xác nhận'));
  const text1 = 'Mã xác thực chưa đúng hoặc đã hết hạn.';
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.objectContaining({ text1 })));
  await settled(backend);
  expect(store.getState().stock.rodizoAccount?.tokenExpired).toBe(true);
});

test('the code of the firm is taken from its message, and confirmed by the customer', async () => {
  await openApp({
    routes: securitiesRoutes,
    open: [['STRodizoBindingPinCodeScreen', { phone: seededCustomers.verified.phone, type: 'login' }]],
  });
  await waitFor(() => expect(mockReadSms).toHaveBeenCalled());
  await act(() => mockReadSms.mock.lastCall![0]('Rodizo: 123456'));
  const field = screen.getByTestId('STRodizoBindingPinCodeScreen.otp.text_input');
  expect(field.props.value).toBe('123456');
  expect(backend.sent.some(({ body }) => body.includes('st_partner_verify_otp'))).toBe(false);
});
