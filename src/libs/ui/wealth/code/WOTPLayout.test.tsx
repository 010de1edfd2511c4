import { act, fireEvent, screen } from '@testing-library/react-native';
import { WOTPLayout, type WOTPLayoutProps } from '@/libs/ui';
import { connectBackend } from '@/testing/backend';
import { draw } from '@/testing/draw';

const PHONE = '0901234504';

let backend: ReturnType<typeof connectBackend>;
beforeEach(() => {
  jest.useFakeTimers();
  backend = connectBackend();
});
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const open = async (props: Partial<WOTPLayoutProps> = {}) => {
  await draw(<WOTPLayout testIDScreen="test_screen" input={PHONE} onSubmit={() => undefined} {...props} />);
  await wait(0);
};

const field = () => screen.getByTestId('test_screen.otp.text_input');
const type = (text: string) => fireEvent.changeText(field(), text);
const resend = () => screen.getByTestId('test_screen.send_otp.touch_area');
const confirm = () => screen.getByTestId('test_screen.submit_otp.touch_area');
const messagesTo = (to: string) =>
  backend.control.identity.sentMessages().filter((message) => message.to === to).length;

test('the code is sent on open, and again when the count-down has ended', async () => {
  await open();
  expect(messagesTo(PHONE)).toBe(1);
  expect(screen.getByText('Gửi lại mã (60s)')).toBeTruthy();

  await wait(59_000);
  await fireEvent.press(resend());
  expect(messagesTo(PHONE)).toBe(1);

  await wait(1_000);
  expect(screen.getByText('Gửi lại mã')).toBeTruthy();
  await fireEvent.press(resend());
  await wait(0);
  expect(messagesTo(PHONE)).toBe(2);
  expect(screen.getByText('Gửi lại mã (60s)')).toBeTruthy();
});

test('a number that was typed without its leading 0 is shown with it', async () => {
  await open({ input: PHONE.slice(1) });
  expect(screen.getByText(PHONE)).toBeTruthy();
});

test('a code that was not sent is not called sent, and can be asked for again at once', async () => {
  backend.control.faults.add({ kind: 'unreachable', operation: 'send_phone_otp', times: 1 });
  await open();
  expect(screen.getByText('Chưa gửi được mã xác thực đến')).toBeTruthy();
  await fireEvent.press(resend());
  await wait(0);
  expect(screen.getByText('Mã xác thực đã được gửi đến')).toBeTruthy();
  expect(messagesTo(PHONE)).toBe(1);
  expect(screen.getByText('Gửi lại mã (60s)')).toBeTruthy();
});

test.each([
  ['a short code', ['12'], '12'],
  ['a code that is pasted', ['123456'], '123456'],
  ['too long', ['12', '1234567'], '12'],
  ['not only digits', ['12', '12a'], '12'],
  ['deleted', ['12', ''], ''],
])('typed: %s', async (_, texts, code) => {
  await open();
  for (const text of texts) await type(text);
  expect(field().props.value).toBe(code);
});

test('nothing is sent when the owner has sent the code', async () => {
  await open({ enableAutoSendOTP: false, otpLength: 8 });
  await wait(60_000);
  expect(messagesTo(PHONE)).toBe(0);
  await fireEvent.press(resend());
  await wait(0);
  expect(backend.control.identity.sentCode({ to: PHONE })).toHaveLength(8);
});

test("the owner's own way of sending is awaited, and not started twice", async () => {
  let finish = () => {};
  const onSendOTP = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  await open({ onSendOTP, enableAutoSendOTP: false });
  await wait(60_000);
  await fireEvent.press(resend());
  await fireEvent.press(resend());
  await wait(5_000);
  expect(onSendOTP).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Gửi lại mã')).toBeTruthy();

  await act(async () => finish());
  expect(screen.getByText('Gửi lại mã (60s)')).toBeTruthy();
  expect(messagesTo(PHONE)).toBe(0);
});

test('one submission; the boxes empty when it has ended', async () => {
  let finish = () => {};
  const onSubmit = jest.fn((_code: string) => new Promise<void>((resolve) => (finish = resolve)));
  await open({ onSubmit });
  await type('12345');
  await fireEvent.press(confirm());
  expect(onSubmit).not.toHaveBeenCalled();

  await type('123456');
  await fireEvent.press(confirm());
  await fireEvent.press(confirm());
  expect(onSubmit.mock.calls).toEqual([['123456']]);
  expect(field().props.value).toBe('123456');

  await act(async () => finish());
  expect(field().props.value).toBe('');
});

test('a submission that fails leaves the code', async () => {
  await open({ onSubmit: () => Promise.reject(new Error('no network')) });
  await type('123456');
  await fireEvent.press(confirm());
  await wait(0);
  expect(field().props.value).toBe('123456');
});

test.each([
  [{ hideInfo: true }, '090****504', true],
  [{ type: 'verify_phone' as const }, PHONE, true],
  [{ hideCommonError: true }, PHONE, false],
  [{ type: 'email' as const, input: 'thuha@tamberlow.example' }, 'thuha@tamberlow.example', false],
])('with %j it says where the code went', async (props, target, hasGuide) => {
  await open(props);
  expect(screen.getByText(target)).toBeTruthy();
  expect(!!screen.queryByText('Xem các lỗi thường gặp')).toBe(hasGuide);
});
